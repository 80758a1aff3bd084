import type { ComponentProps } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbar, getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { t } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { lateScreen } from './lateScreen';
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

/** Every app-level route. All but the home tab are in `lateScreens`. */
export function MainNavigator() {
  useTranslation();
  return (
    <Stack.Navigator initialRouteName={MainStack.Home}>
      <Stack.Screen name={MainStack.Home} getComponent={() => MainTabNavigator} />
      <Stack.Screen name={MainStack.FlightStack} getComponent={() => lateScreen('FlightStack')} />
      <Stack.Screen name={MainStack.HotelStack} getComponent={() => lateScreen('HotelStack')} />
      <Stack.Screen name={MainStack.TourStack} getComponent={() => lateScreen('TourStack')} />
      <Stack.Screen name={MainStack.ActivitiesStack} getComponent={() => lateScreen('ActivitiesStack')} />
      <Stack.Screen name={MainStack.AuthStack} getComponent={() => lateScreen('AuthStack')} />
      <Stack.Screen
        name={MainStack.Calendar}
        getComponent={() => lateScreen('Calendar')}
        options={titled('calendar.text.when')}
      />
      <Stack.Screen
        name={MainStack.SelectCountryPhoneCodeScreen}
        getComponent={() => lateScreen('SelectCountryPhoneCodeScreen')}
        options={titled('member.select.country.header')}
      />
      <Stack.Screen name={MainStack.UpdateAccountStack} getComponent={() => lateScreen('UpdateAccountStack')} />
      <Stack.Screen name={MainStack.LoadingScreen} getComponent={() => lateScreen('LoadingScreen')} />
      <Stack.Screen name={MainStack.KudoraScreen} getComponent={() => lateScreen('KudoraScreen')} />
      <Stack.Screen name={MainStack.GuideScreen} getComponent={() => lateScreen('GuideScreen')} />
      <Stack.Screen name={MainStack.AccountProfileStack} getComponent={() => lateScreen('AccountProfileStack')} />
      <Stack.Screen name={MainStack.FamilyMemberStack} getComponent={() => lateScreen('FamilyMemberStack')} />
      <Stack.Screen
        name={MainStack.SelectCountryScreen}
        getComponent={() => lateScreen('SelectCountryScreen')}
        options={titled('member.select.country.header')}
      />
      <Stack.Screen
        name={MainStack.SelectCityScreen}
        getComponent={() => lateScreen('SelectCityScreen')}
        options={titled('member.select.city.header')}
      />
      <Stack.Screen
        name={MainStack.SelectDistrictScreen}
        getComponent={() => lateScreen('SelectDistrictScreen')}
        options={titled('member.select.district.header')}
      />
      <Stack.Screen
        name={MainStack.SelectSubDistrictScreen}
        getComponent={() => lateScreen('SelectSubDistrictScreen')}
        options={titled('member.select.sub.district.header')}
      />
      <Stack.Screen
        name={MainStack.SelectAirlineScreen}
        getComponent={() => lateScreen('SelectAirlineScreen')}
        options={titled('member.select.mileage.airline.header')}
      />
      <Stack.Screen
        name={MainStack.SelectNationalityScreen}
        getComponent={() => lateScreen('SelectNationalityScreen')}
        options={titled('member.select.nationality.header')}
      />
      <Stack.Screen
        name={MainStack.CreateNewPasswordMobile}
        getComponent={() => lateScreen('CreateNewPasswordMobileScreen')}
      />
      <Stack.Screen
        name={MainStack.CreateNewPasswordEmail}
        getComponent={() => lateScreen('CreateNewPasswordEmailScreen')}
      />
      <Stack.Screen
        name={MainStack.InitialChangePasswordScreen}
        getComponent={() => lateScreen('ChangePasswordStack')}
      />
      <Stack.Screen name={MainStack.MobileAccountScreen} getComponent={() => lateScreen('MobileAccountStack')} />
      <Stack.Screen name={MainStack.EmailAccountScreen} getComponent={() => lateScreen('EmailAccountStack')} />
      <Stack.Screen name={MainStack.PaymentStack} getComponent={() => lateScreen('PaymentStack')} />
      <Stack.Screen
        name={MainStack.SelectionList}
        getComponent={() => lateScreen('SelectionList')}
        options={withOwnTitle}
      />
      <Stack.Screen name={MainStack.MainCouponScreen} getComponent={() => lateScreen('CouponStack')} />
      <Stack.Screen
        name={MainStack.ConfirmOTP}
        getComponent={() => lateScreen('ConfirmOTPScreen')}
        options={titled('confirm.otp.header')}
      />
      <Stack.Screen
        name={MainStack.SocialMediaLinkedScreen}
        getComponent={() => lateScreen('SocialMediaLinkedScreen')}
        options={withPicture}
      />
      <Stack.Screen
        name={MainStack.NotificationSettingStack}
        getComponent={() => lateScreen('NotificationSettingStack')}
      />
      <Stack.Screen name={MainStack.SecurityStack} getComponent={() => lateScreen('SecurityStack')} />
      <Stack.Screen name={MainStack.HelpCenterStack} getComponent={() => lateScreen('HelpCenterStack')} />
      <Stack.Screen name={MainStack.ReportStack} getComponent={() => lateScreen('ReportStack')} />
      <Stack.Screen name={MainStack.TestStack} getComponent={() => lateScreen('TestStack')} />
      <Stack.Screen name={MainStack.SettingStack} getComponent={() => lateScreen('SettingStack')} />
      <Stack.Screen
        name={MainStack.CreatePincode}
        getComponent={() => lateScreen('CreatePincodeScreen')}
        options={titled('navbar.create.pincode')}
      />
      <Stack.Screen
        name={MainStack.ChangePincode}
        getComponent={() => lateScreen('ChangePincodeScreen')}
        options={titled('change.pincode.header')}
      />
      <Stack.Screen
        name={MainStack.ConfirmPincode}
        getComponent={() => lateScreen('ConfirmPincodeScreen')}
        options={titled('confirm.pincode.header')}
      />
      <Stack.Screen name={MainStack.CarStack} getComponent={() => lateScreen('CarStack')} />
      <Stack.Screen name={MainStack.CameraScan} getComponent={() => lateScreen('CameraScanScreen')} />
      <Stack.Screen
        name={MainStack.FlightDetail}
        getComponent={() => lateScreen('FlightDetailScreen')}
        options={titled('flight.nav.title.flight.detail')}
      />
      <Stack.Screen
        name={MainStack.FareRule}
        getComponent={() => lateScreen('FareRuleScreen')}
        options={titled('flight.nav.title.fare.rule')}
      />
      <Stack.Screen
        name={MainStack.Coupons}
        getComponent={() => lateScreen('CouponsScreen')}
        options={titled('discount.and.coupon.header')}
      />
      <Stack.Screen name={MainStack.IconScreen} getComponent={() => lateScreen('IconScreen')} />
      <Stack.Screen
        name={MainStack.FlightRetrieveBooking}
        getComponent={() => lateScreen('FlightRetrieveBookingScreen')}
        options={titled('')}
      />
      <Stack.Screen name={MainStack.RetrieveBooking} getComponent={() => lateScreen('RetrieveBookingStack')} />
      <Stack.Screen
        name={MainStack.CouponsHistory}
        getComponent={() => lateScreen('CouponsHistoryScreen')}
        options={titled('my.history.coupon.header')}
      />
      <Stack.Screen
        name={MainStack.HotelRetrieveBooking}
        getComponent={() => lateScreen('HotelRetrieveBookingScreen')}
        options={titled('')}
        initialParams={{ isWaitingConfirm: false }}
      />
      <Stack.Screen name={MainStack.HotelBookingHotelInfo} getComponent={() => lateScreen('HotelContentScreen')} />
      <Stack.Screen
        name={MainStack.HotelBookingRoomInfo}
        getComponent={() => lateScreen('HotelBookingRoomInfoScreen')}
        options={titled('navbar.room.detail')}
      />
      <Stack.Screen name={MainStack.KudoraDetail} getComponent={() => lateScreen('KudoraStack')} />
      <Stack.Screen
        name={MainStack.HotelConfirmedFailed}
        getComponent={() => lateScreen('HotelConfirmedFailed')}
        options={titled('hotel.HotelConfirmedFailed.navbar.header')}
      />
      <Stack.Screen name={MainStack.ReferralScreen} getComponent={() => lateScreen('ReferralScreen')} />
      <Stack.Screen
        name={MainStack.TourRetrieve}
        getComponent={() => lateScreen('TourRetrieveBooking')}
        options={titled('')}
      />
      <Stack.Screen name={MainStack.NotificationStack} getComponent={() => lateScreen('NotificationStack')} />
      <Stack.Screen
        name={MainStack.WebView}
        getComponent={() => lateScreen('WebViewScreen')}
        options={titled('web.view.title.not.found')}
      />
      <Stack.Screen
        name={MainStack.ActivitiesMap}
        getComponent={() => lateScreen('ActivitiesMap')}
        options={titled('car.rental.Map')}
      />
      <Stack.Screen
        name={MainStack.ActivitiesRetrieve}
        getComponent={() => lateScreen('ActivitiesRetrieveBookingScreen')}
        options={titled('')}
      />
      <Stack.Screen name={MainStack.WallpaperStack} getComponent={() => lateScreen('WallpaperStack')} />
      <Stack.Screen name={MainStack.CartGlobal} getComponent={() => lateScreen('CartGlobalStack')} />
      <Stack.Screen name={MainStack.Scanner} getComponent={() => lateScreen('ScannerScreen')} />
      <Stack.Screen name={MainStack.NTFStack} getComponent={() => lateScreen('NTFStack')} />
      <Stack.Screen
        name={MainStack.TaxInvoice}
        getComponent={() => lateScreen('TaxInvoiceAddressScreen')}
        options={titled('Billing Address')}
      />
      <Stack.Screen name={MainStack.PromotionProgram} getComponent={() => lateScreen('PromotionProgram')} />
      <Stack.Screen name={MainStack.CreditCard} getComponent={() => lateScreen('CreditCardStack')} />
    </Stack.Navigator>
  );
}
