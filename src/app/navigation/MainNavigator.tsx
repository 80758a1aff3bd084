import type { ComponentProps } from 'react';
import { IconScreen } from '@/common/assets/IconScreen';
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbar, getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { Calendar } from '@/common/components/UI/Calendar';
import { CameraScanScreen } from '@/common/components/UI/CameraScanScreen';
import { SelectCountryPhoneCodeScreen } from '@/common/components/UI/SelectCountryPhoneCodeScreen';
import { SelectionList } from '@/common/components/UI/SelectionList';
import { WebViewScreen } from '@/common/components/UI/WebViewScreen';
import { createStack } from '@/common/functions/createStack';
import { t } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { AccountProfileStack } from '@/modules/account/AccountProfileStack';
import { ChangePasswordStack } from '@/modules/account/ChangePasswordStack';
import { EmailAccountStack } from '@/modules/account/EmailAccountStack';
import { FamilyMemberStack } from '@/modules/account/FamilyMemberStack';
import { HelpCenterStack } from '@/modules/account/HelpCenterStack';
import { MobileAccountStack } from '@/modules/account/MobileAccountStack';
import { ReportStack } from '@/modules/account/ReportStack';
import { SecurityStack } from '@/modules/account/SecurityStack';
import { SettingStack } from '@/modules/account/SettingStack';
import { SelectAirlineScreen } from '@/modules/account/screens/SelectAirlineScreen';
import { SelectCityScreen } from '@/modules/account/screens/SelectCityScreen';
import { SelectCountryScreen } from '@/modules/account/screens/SelectCountryScreen';
import { SelectDistrictScreen } from '@/modules/account/screens/SelectDistrictScreen';
import { SelectNationalityScreen } from '@/modules/account/screens/SelectNationalityScreen';
import { SelectSubDistrictScreen } from '@/modules/account/screens/SelectSubDistrictScreen';
import { SocialMediaLinkedScreen } from '@/modules/account/screens/SocialMediaLinkedScreen';
import { TestStack } from '@/modules/account/TestStack';
import { ActivitiesStack } from '@/modules/activities/ActivitiesStack';
import { ActivitiesMap } from '@/modules/activities/screens/ActivitiesMap';
import { ActivitiesRetrieveBookingScreen } from '@/modules/activities/screens/ActivitiesRetrieveBookingScreen';
import { CarStack } from '@/modules/carRent/CarStack';
import { CartGlobalStack } from '@/modules/cart/CartGlobalStack';
import { FlightStack } from '@/modules/flight/FlightStack';
import { FareRuleScreen } from '@/modules/flight/screens/FareRuleScreen';
import { FlightDetailScreen } from '@/modules/flight/screens/FlightDetailScreen';
import { FlightRetrieveBookingScreen } from '@/modules/flight/screens/FlightRetrieveBookingScreen';
import { HotelStack } from '@/modules/hotel/HotelStack';
import { HotelBookingRoomInfoScreen } from '@/modules/hotel/screens/HotelBookingRoomInfoScreen';
import { HotelConfirmedFailed } from '@/modules/hotel/screens/HotelConfirmedFailed';
import { HotelContentScreen } from '@/modules/hotel/screens/HotelContentScreen';
import { HotelRetrieveBookingScreen } from '@/modules/hotel/screens/HotelRetrieveBookingScreen';
import { KudoraStack } from '@/modules/loyalty/KudoraStack';
import { NTFStack } from '@/modules/loyalty/NTFStack';
import { GuideScreen } from '@/modules/loyalty/screens/GuideScreen';
import { KudoraScreen } from '@/modules/loyalty/screens/KudoraScreen';
import { WallpaperStack } from '@/modules/loyalty/WallpaperStack';
import { AuthStack } from '@/modules/memberAccount/AuthStack';
import { ChangePincodeScreen } from '@/modules/memberAccount/screens/ChangePincodeScreen';
import { ConfirmOTPScreen } from '@/modules/memberAccount/screens/ConfirmOTPScreen';
import { ConfirmPincodeScreen } from '@/modules/memberAccount/screens/ConfirmPincodeScreen';
import { CreateNewPasswordEmailScreen } from '@/modules/memberAccount/screens/CreateNewPasswordEmailScreen';
import { CreateNewPasswordMobileScreen } from '@/modules/memberAccount/screens/CreateNewPasswordMobileScreen';
import { CreatePincodeScreen } from '@/modules/memberAccount/screens/CreatePincodeScreen';
import { UpdateAccountStack } from '@/modules/memberAccount/UpdateAccountStack';
import { RetrieveBookingStack } from '@/modules/myBooking/RetrieveBookingStack';
import { NotificationSettingStack } from '@/modules/notification/NotificationSettingStack';
import { NotificationStack } from '@/modules/notification/NotificationStack';
import { CreditCardStack } from '@/modules/payment/CreditCardStack';
import { PaymentStack } from '@/modules/payment/PaymentStack';
import { TaxInvoiceAddressScreen } from '@/modules/payment/taxInvoice/TaxInvoiceAddressScreen';
import { CouponStack } from '@/modules/promotion/CouponStack';
import { CouponsHistoryScreen } from '@/modules/promotion/screens/CouponsHistoryScreen';
import { CouponsScreen } from '@/modules/promotion/screens/CouponsScreen';
import { PromotionProgram } from '@/modules/promotion/screens/PromotionProgram';
import { ReferralScreen } from '@/modules/promotion/screens/ReferralScreen';
import { TourRetrieveBooking } from '@/modules/tour/screens/TourRetrieveBooking';
import { TourStack } from '@/modules/tour/TourStack';
import { LoadingScreen } from '../screens/LoadingScreen';
import { ScannerScreen } from '../screens/ScannerScreen';
import { MainTabNavigator } from './MainTabNavigator';

type ScreenOptions = ComponentProps<typeof Stack.Screen>['options'];
const Stack = createStack();

/** A titled header with a way back; the title is looked up whenever the header is drawn. */
const titled =
  (key: string): ScreenOptions =>
  ({ navigation, route }) =>
    getNormalNavbar(navigation, route, key && t(key));

const withOwnTitle: ScreenOptions = ({ navigation, route }) =>
  getNormalNavbar(navigation, route, (route.params as { title?: string } | undefined)?.title ?? '');

const withPicture: ScreenOptions = ({ navigation, route }) =>
  getNormalNavbarWithIcon(navigation, route, t('nav.header.social.linked'), ImageManager.v2.icon32.link_illus);

/** Every app-level route. A screen's module is loaded when it first opens. */
export function MainNavigator() {
  useTranslation();
  return (
    <Stack.Navigator initialRouteName={MainStack.Home}>
      <Stack.Screen name={MainStack.Home} getComponent={() => MainTabNavigator} />
      <Stack.Screen name={MainStack.FlightStack} getComponent={() => FlightStack} />
      <Stack.Screen name={MainStack.HotelStack} getComponent={() => HotelStack} />
      <Stack.Screen name={MainStack.TourStack} getComponent={() => TourStack} />
      <Stack.Screen name={MainStack.ActivitiesStack} getComponent={() => ActivitiesStack} />
      <Stack.Screen name={MainStack.AuthStack} getComponent={() => AuthStack} />
      <Stack.Screen name={MainStack.Calendar} getComponent={() => Calendar} options={titled('calendar.text.when')} />
      <Stack.Screen
        name={MainStack.SelectCountryPhoneCodeScreen}
        getComponent={() => SelectCountryPhoneCodeScreen}
        options={titled('member.select.country.header')}
      />
      <Stack.Screen name={MainStack.UpdateAccountStack} getComponent={() => UpdateAccountStack} />
      <Stack.Screen name={MainStack.LoadingScreen} getComponent={() => LoadingScreen} />
      <Stack.Screen name={MainStack.KudoraScreen} getComponent={() => KudoraScreen} />
      <Stack.Screen name={MainStack.GuideScreen} getComponent={() => GuideScreen} />
      <Stack.Screen name={MainStack.AccountProfileStack} getComponent={() => AccountProfileStack} />
      <Stack.Screen name={MainStack.FamilyMemberStack} getComponent={() => FamilyMemberStack} />
      <Stack.Screen
        name={MainStack.SelectCountryScreen}
        getComponent={() => SelectCountryScreen}
        options={titled('member.select.country.header')}
      />
      <Stack.Screen
        name={MainStack.SelectCityScreen}
        getComponent={() => SelectCityScreen}
        options={titled('member.select.city.header')}
      />
      <Stack.Screen
        name={MainStack.SelectDistrictScreen}
        getComponent={() => SelectDistrictScreen}
        options={titled('member.select.district.header')}
      />
      <Stack.Screen
        name={MainStack.SelectSubDistrictScreen}
        getComponent={() => SelectSubDistrictScreen}
        options={titled('member.select.sub.district.header')}
      />
      <Stack.Screen
        name={MainStack.SelectAirlineScreen}
        getComponent={() => SelectAirlineScreen}
        options={titled('member.select.mileage.airline.header')}
      />
      <Stack.Screen
        name={MainStack.SelectNationalityScreen}
        getComponent={() => SelectNationalityScreen}
        options={titled('member.select.nationality.header')}
      />
      <Stack.Screen name={MainStack.CreateNewPasswordMobile} getComponent={() => CreateNewPasswordMobileScreen} />
      <Stack.Screen name={MainStack.CreateNewPasswordEmail} getComponent={() => CreateNewPasswordEmailScreen} />
      <Stack.Screen name={MainStack.InitialChangePasswordScreen} getComponent={() => ChangePasswordStack} />
      <Stack.Screen name={MainStack.MobileAccountScreen} getComponent={() => MobileAccountStack} />
      <Stack.Screen name={MainStack.EmailAccountScreen} getComponent={() => EmailAccountStack} />
      <Stack.Screen name={MainStack.PaymentStack} getComponent={() => PaymentStack} />
      <Stack.Screen name={MainStack.SelectionList} getComponent={() => SelectionList} options={withOwnTitle} />
      <Stack.Screen name={MainStack.MainCouponScreen} getComponent={() => CouponStack} />
      <Stack.Screen
        name={MainStack.ConfirmOTP}
        getComponent={() => ConfirmOTPScreen}
        options={titled('confirm.otp.header')}
      />
      <Stack.Screen
        name={MainStack.SocialMediaLinkedScreen}
        getComponent={() => SocialMediaLinkedScreen}
        options={withPicture}
      />
      <Stack.Screen name={MainStack.NotificationSettingStack} getComponent={() => NotificationSettingStack} />
      <Stack.Screen name={MainStack.SecurityStack} getComponent={() => SecurityStack} />
      <Stack.Screen name={MainStack.HelpCenterStack} getComponent={() => HelpCenterStack} />
      <Stack.Screen name={MainStack.ReportStack} getComponent={() => ReportStack} />
      <Stack.Screen name={MainStack.TestStack} getComponent={() => TestStack} />
      <Stack.Screen name={MainStack.SettingStack} getComponent={() => SettingStack} />
      <Stack.Screen
        name={MainStack.CreatePincode}
        getComponent={() => CreatePincodeScreen}
        options={titled('navbar.create.pincode')}
      />
      <Stack.Screen
        name={MainStack.ChangePincode}
        getComponent={() => ChangePincodeScreen}
        options={titled('change.pincode.header')}
      />
      <Stack.Screen
        name={MainStack.ConfirmPincode}
        getComponent={() => ConfirmPincodeScreen}
        options={titled('confirm.pincode.header')}
      />
      <Stack.Screen name={MainStack.CarStack} getComponent={() => CarStack} />
      <Stack.Screen name={MainStack.CameraScan} getComponent={() => CameraScanScreen} />
      <Stack.Screen
        name={MainStack.FlightDetail}
        getComponent={() => FlightDetailScreen}
        options={titled('flight.nav.title.flight.detail')}
      />
      <Stack.Screen
        name={MainStack.FareRule}
        getComponent={() => FareRuleScreen}
        options={titled('flight.nav.title.fare.rule')}
      />
      <Stack.Screen
        name={MainStack.Coupons}
        getComponent={() => CouponsScreen}
        options={titled('discount.and.coupon.header')}
      />
      <Stack.Screen name={MainStack.IconScreen} getComponent={() => IconScreen} />
      <Stack.Screen
        name={MainStack.FlightRetrieveBooking}
        getComponent={() => FlightRetrieveBookingScreen}
        options={titled('')}
      />
      <Stack.Screen name={MainStack.RetrieveBooking} getComponent={() => RetrieveBookingStack} />
      <Stack.Screen
        name={MainStack.CouponsHistory}
        getComponent={() => CouponsHistoryScreen}
        options={titled('my.history.coupon.header')}
      />
      <Stack.Screen
        name={MainStack.HotelRetrieveBooking}
        getComponent={() => HotelRetrieveBookingScreen}
        options={titled('')}
        initialParams={{ isWaitingConfirm: false }}
      />
      <Stack.Screen name={MainStack.HotelBookingHotelInfo} getComponent={() => HotelContentScreen} />
      <Stack.Screen
        name={MainStack.HotelBookingRoomInfo}
        getComponent={() => HotelBookingRoomInfoScreen}
        options={titled('navbar.room.detail')}
      />
      <Stack.Screen name={MainStack.KudoraDetail} getComponent={() => KudoraStack} />
      <Stack.Screen
        name={MainStack.HotelConfirmedFailed}
        getComponent={() => HotelConfirmedFailed}
        options={titled('hotel.HotelConfirmedFailed.navbar.header')}
      />
      <Stack.Screen name={MainStack.ReferralScreen} getComponent={() => ReferralScreen} />
      <Stack.Screen name={MainStack.TourRetrieve} getComponent={() => TourRetrieveBooking} options={titled('')} />
      <Stack.Screen name={MainStack.NotificationStack} getComponent={() => NotificationStack} />
      <Stack.Screen
        name={MainStack.WebView}
        getComponent={() => WebViewScreen}
        options={titled('web.view.title.not.found')}
      />
      <Stack.Screen
        name={MainStack.ActivitiesMap}
        getComponent={() => ActivitiesMap}
        options={titled('car.rental.Map')}
      />
      <Stack.Screen
        name={MainStack.ActivitiesRetrieve}
        getComponent={() => ActivitiesRetrieveBookingScreen}
        options={titled('')}
      />
      <Stack.Screen name={MainStack.WallpaperStack} getComponent={() => WallpaperStack} />
      <Stack.Screen name={MainStack.CartGlobal} getComponent={() => CartGlobalStack} />
      <Stack.Screen name={MainStack.Scanner} getComponent={() => ScannerScreen} />
      <Stack.Screen name={MainStack.NTFStack} getComponent={() => NTFStack} />
      <Stack.Screen
        name={MainStack.TaxInvoice}
        getComponent={() => TaxInvoiceAddressScreen}
        options={titled('Billing Address')}
      />
      <Stack.Screen name={MainStack.PromotionProgram} getComponent={() => PromotionProgram} />
      <Stack.Screen name={MainStack.CreditCard} getComponent={() => CreditCardStack} />
    </Stack.Navigator>
  );
}
