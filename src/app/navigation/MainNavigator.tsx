/*
 * Lists the routes of the main stack, which opens on the home tabs, and pairs each with a
 * component and, for some, options. The tabs are imported directly; every other route asks
 * lateScreen for an export by area and name once the route is rendered, so listing a route here
 * loads nothing by itself. lateScreen keeps one frame per export name, which lets the inline
 * getComponent callbacks be made anew on each render without remounting an open screen. Header
 * options come from titled, or from the two functions here that need the route's parameters or a
 * picture.
 */
import type { ComponentProps } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbar, getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { t } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { lateScreen } from './lateScreen';
import { MainTabNavigator } from './MainTabNavigator';

/**
 * Taken from the options prop of Stack.Screen, so the option functions below follow whatever
 * createStack accepts, with no second type to keep in step. It gives the destructured navigation
 * and route their types; without the annotation, strict TypeScript would reject them as implicit
 * any. Naming Stack one line before its const works here because typeof inside a type is erased
 * and reads nothing at run time. A value that read Stack at this spot would throw, since a const
 * cannot be read before its declaration has run.
 */
type ScreenOptions = ComponentProps<typeof Stack.Screen>['options'];
/**
 * Made once, when the module loads, and shared by all renders. Calling createStack inside
 * MainNavigator would give a new Navigator component type each time, and React would unmount the
 * old tree and lose the open screens with their state. RootNavigator calls createStack for itself,
 * so the two navigators hold separate route lists. The OTP screen is registered in both, and both
 * get the same frame from lateScreen, because the frame is stored under 'ConfirmOTPScreen' whoever
 * asks.
 */
const Stack = createStack();

/**
 * Lets whoever opens SelectionList choose the header text through the route's parameters. The
 * parameters may be absent, hence the optional chaining; a title that is missing or null gives way
 * to the string after ??. With params of { title: 'Size' } the navbar gets 'Size'; with params
 * undefined the lookup yields undefined instead of throwing. The cast only informs the compiler
 * and checks nothing at run time, so the caller must pass a string. React Navigation evaluates
 * option functions against the current route, so a title changed with setParams reaches the header
 * too.
 */
const withOwnTitle: ScreenOptions = ({ navigation, route }) =>
  getNormalNavbar(navigation, route, (route.params as { title?: string } | undefined)?.title ?? '');

/**
 * A function and not a ready object, so that t runs when the options are evaluated. Called at
 * module level, t would run once on import and the text would stay as it was then. This t is the
 * plain function from Translations, since an option function is no component and may not call a
 * hook such as useTranslation. Unlike withOwnTitle it takes no text from the route: navigation and
 * route are merely passed on to the navbar.
 */
const withPicture: ScreenOptions = ({ navigation, route }) =>
  getNormalNavbarWithIcon(navigation, route, t('nav.header.social.linked'), ImageManager.v2.icon32.link_illus);

/** Every app-level route. All but the home tab are named in a file of `late/`. */
export function MainNavigator() {
  // The result is dropped; what counts is that the hook belongs to this component and can render
  // it again. Each render calls titled afresh and has withPicture evaluated again, so header texts
  // are looked up anew. Open screens survive such a render because lateScreen returns the stored
  // frame for a name. That store ignores the area, so an export name must be unique across areas:
  // two areas exporting the same name would both get whichever frame was made first. A name that
  // its area does not export is rejected by the compiler.
  useTranslation();
  return (
    <Stack.Navigator initialRouteName={MainStack.Home}>
      <Stack.Screen name={MainStack.Home} getComponent={() => MainTabNavigator} />
      <Stack.Screen name={MainStack.FlightStack} getComponent={() => lateScreen('flight', 'FlightStack')} />
      <Stack.Screen name={MainStack.HotelStack} getComponent={() => lateScreen('hotel', 'HotelStack')} />
      <Stack.Screen name={MainStack.TourStack} getComponent={() => lateScreen('tour', 'TourStack')} />
      <Stack.Screen name={MainStack.ActivitiesStack} getComponent={() => lateScreen('activities', 'ActivitiesStack')} />
      <Stack.Screen name={MainStack.AuthStack} getComponent={() => lateScreen('shared', 'AuthStack')} />
      <Stack.Screen
        name={MainStack.Calendar}
        getComponent={() => lateScreen('shared', 'Calendar')}
        options={titled('calendar.text.when')}
      />
      <Stack.Screen
        name={MainStack.SelectCountryPhoneCodeScreen}
        getComponent={() => lateScreen('shared', 'SelectCountryPhoneCodeScreen')}
        options={titled('member.select.country.header')}
      />
      <Stack.Screen
        name={MainStack.UpdateAccountStack}
        getComponent={() => lateScreen('shared', 'UpdateAccountStack')}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen name={MainStack.LoadingScreen} getComponent={() => lateScreen('shared', 'LoadingScreen')} />
      <Stack.Screen name={MainStack.KudoraScreen} getComponent={() => lateScreen('loyalty', 'KudoraScreen')} />
      <Stack.Screen name={MainStack.GuideScreen} getComponent={() => lateScreen('loyalty', 'GuideScreen')} />
      <Stack.Screen
        name={MainStack.AccountProfileStack}
        getComponent={() => lateScreen('account', 'AccountProfileStack')}
      />
      <Stack.Screen
        name={MainStack.FamilyMemberStack}
        getComponent={() => lateScreen('account', 'FamilyMemberStack')}
      />
      <Stack.Screen
        name={MainStack.SelectCountryScreen}
        getComponent={() => lateScreen('shared', 'SelectCountryScreen')}
        options={titled('member.select.country.header')}
      />
      <Stack.Screen
        name={MainStack.SelectCityScreen}
        getComponent={() => lateScreen('shared', 'SelectCityScreen')}
        options={titled('member.select.city.header')}
      />
      <Stack.Screen
        name={MainStack.SelectDistrictScreen}
        getComponent={() => lateScreen('shared', 'SelectDistrictScreen')}
        options={titled('member.select.district.header')}
      />
      <Stack.Screen
        name={MainStack.SelectSubDistrictScreen}
        getComponent={() => lateScreen('shared', 'SelectSubDistrictScreen')}
        options={titled('member.select.sub.district.header')}
      />
      <Stack.Screen
        name={MainStack.SelectAirlineScreen}
        getComponent={() => lateScreen('shared', 'SelectAirlineScreen')}
        options={titled('member.select.mileage.airline.header')}
      />
      <Stack.Screen
        name={MainStack.SelectNationalityScreen}
        getComponent={() => lateScreen('shared', 'SelectNationalityScreen')}
        options={titled('member.select.nationality.header')}
      />
      <Stack.Screen
        name={MainStack.CreateNewPasswordMobile}
        getComponent={() => lateScreen('shared', 'CreateNewPasswordMobileScreen')}
      />
      <Stack.Screen
        name={MainStack.CreateNewPasswordEmail}
        getComponent={() => lateScreen('shared', 'CreateNewPasswordEmailScreen')}
      />
      <Stack.Screen
        name={MainStack.InitialChangePasswordScreen}
        getComponent={() => lateScreen('account', 'ChangePasswordStack')}
      />
      <Stack.Screen
        name={MainStack.MobileAccountScreen}
        getComponent={() => lateScreen('account', 'MobileAccountStack')}
      />
      <Stack.Screen
        name={MainStack.EmailAccountScreen}
        getComponent={() => lateScreen('account', 'EmailAccountStack')}
      />
      <Stack.Screen name={MainStack.PaymentStack} getComponent={() => lateScreen('shared', 'PaymentStack')} />
      <Stack.Screen
        name={MainStack.SelectionList}
        getComponent={() => lateScreen('shared', 'SelectionList')}
        options={withOwnTitle}
      />
      <Stack.Screen name={MainStack.MainCouponScreen} getComponent={() => lateScreen('account', 'CouponStack')} />
      <Stack.Screen
        name={MainStack.ConfirmOTP}
        getComponent={() => lateScreen('shared', 'ConfirmOTPScreen')}
        options={titled('confirm.otp.header')}
      />
      <Stack.Screen
        name={MainStack.SocialMediaLinkedScreen}
        getComponent={() => lateScreen('account', 'SocialMediaLinkedScreen')}
        options={withPicture}
      />
      <Stack.Screen
        name={MainStack.NotificationSettingStack}
        getComponent={() => lateScreen('account', 'NotificationSettingStack')}
      />
      <Stack.Screen name={MainStack.SecurityStack} getComponent={() => lateScreen('account', 'SecurityStack')} />
      <Stack.Screen name={MainStack.HelpCenterStack} getComponent={() => lateScreen('account', 'HelpCenterStack')} />
      <Stack.Screen name={MainStack.ReportStack} getComponent={() => lateScreen('account', 'ReportStack')} />
      <Stack.Screen name={MainStack.TestStack} getComponent={() => lateScreen('account', 'TestStack')} />
      <Stack.Screen name={MainStack.SettingStack} getComponent={() => lateScreen('account', 'SettingStack')} />
      <Stack.Screen
        name={MainStack.CreatePincode}
        getComponent={() => lateScreen('shared', 'CreatePincodeScreen')}
        options={titled('navbar.create.pincode')}
      />
      <Stack.Screen
        name={MainStack.ChangePincode}
        getComponent={() => lateScreen('shared', 'ChangePincodeScreen')}
        options={titled('change.pincode.header')}
      />
      <Stack.Screen
        name={MainStack.ConfirmPincode}
        getComponent={() => lateScreen('shared', 'ConfirmPincodeScreen')}
        options={titled('confirm.pincode.header')}
      />
      <Stack.Screen name={MainStack.CarStack} getComponent={() => lateScreen('car', 'CarStack')} />
      <Stack.Screen name={MainStack.CameraScan} getComponent={() => lateScreen('account', 'CameraScanScreen')} />
      <Stack.Screen
        name={MainStack.FlightDetail}
        getComponent={() => lateScreen('flight', 'FlightDetailScreen')}
        options={titled('flight.nav.title.flight.detail')}
      />
      <Stack.Screen
        name={MainStack.FareRule}
        getComponent={() => lateScreen('flight', 'FareRuleScreen')}
        options={titled('flight.nav.title.fare.rule')}
      />
      <Stack.Screen
        name={MainStack.Coupons}
        getComponent={() => lateScreen('shared', 'CouponsScreen')}
        options={titled('discount.and.coupon.header')}
      />
      <Stack.Screen name={MainStack.IconScreen} getComponent={() => lateScreen('account', 'IconScreen')} />
      <Stack.Screen
        name={MainStack.FlightRetrieveBooking}
        getComponent={() => lateScreen('flight', 'FlightRetrieveBookingScreen')}
        options={titled('')}
      />
      <Stack.Screen
        name={MainStack.RetrieveBooking}
        getComponent={() => lateScreen('account', 'RetrieveBookingStack')}
      />
      <Stack.Screen
        name={MainStack.CouponsHistory}
        getComponent={() => lateScreen('account', 'CouponsHistoryScreen')}
        options={titled('my.history.coupon.header')}
      />
      <Stack.Screen
        name={MainStack.HotelRetrieveBooking}
        getComponent={() => lateScreen('hotel', 'HotelRetrieveBookingScreen')}
        options={titled('')}
        initialParams={{ isWaitingConfirm: false }}
      />
      <Stack.Screen
        name={MainStack.HotelBookingHotelInfo}
        getComponent={() => lateScreen('hotel', 'HotelContentScreen')}
      />
      <Stack.Screen
        name={MainStack.HotelBookingRoomInfo}
        getComponent={() => lateScreen('hotel', 'HotelBookingRoomInfoScreen')}
        options={titled('navbar.room.detail')}
      />
      <Stack.Screen name={MainStack.KudoraDetail} getComponent={() => lateScreen('loyalty', 'KudoraStack')} />
      <Stack.Screen
        name={MainStack.HotelConfirmedFailed}
        getComponent={() => lateScreen('hotel', 'HotelConfirmedFailed')}
        options={titled('hotel.HotelConfirmedFailed.navbar.header')}
      />
      <Stack.Screen name={MainStack.ReferralScreen} getComponent={() => lateScreen('account', 'ReferralScreen')} />
      <Stack.Screen
        name={MainStack.TourRetrieve}
        getComponent={() => lateScreen('tour', 'TourRetrieveBooking')}
        options={titled('')}
      />
      <Stack.Screen
        name={MainStack.NotificationStack}
        getComponent={() => lateScreen('account', 'NotificationStack')}
      />
      <Stack.Screen
        name={MainStack.WebView}
        getComponent={() => lateScreen('shared', 'WebViewScreen')}
        options={titled('web.view.title.not.found')}
      />
      <Stack.Screen
        name={MainStack.ActivitiesMap}
        getComponent={() => lateScreen('activities', 'ActivitiesMap')}
        options={titled('car.rental.Map')}
      />
      <Stack.Screen
        name={MainStack.ActivitiesRetrieve}
        getComponent={() => lateScreen('activities', 'ActivitiesRetrieveBookingScreen')}
        options={titled('')}
      />
      <Stack.Screen name={MainStack.WallpaperStack} getComponent={() => lateScreen('loyalty', 'WallpaperStack')} />
      <Stack.Screen name={MainStack.CartGlobal} getComponent={() => lateScreen('activities', 'CartGlobalStack')} />
      <Stack.Screen name={MainStack.Scanner} getComponent={() => lateScreen('account', 'ScannerScreen')} />
      <Stack.Screen name={MainStack.NTFStack} getComponent={() => lateScreen('loyalty', 'NTFStack')} />
      <Stack.Screen
        name={MainStack.TaxInvoice}
        getComponent={() => lateScreen('shared', 'TaxInvoiceAddressScreen')}
        options={titled('Billing Address')}
      />
      <Stack.Screen name={MainStack.PromotionProgram} getComponent={() => lateScreen('account', 'PromotionProgram')} />
      <Stack.Screen name={MainStack.CreditCard} getComponent={() => lateScreen('account', 'CreditCardStack')} />
    </Stack.Navigator>
  );
}
