/*
 * Loads the app's data in stages, each of which may use what the one before has brought.
 * Configuration and languages come first, then the choice of locale, then one large group of calls
 * side by side, and last the search screens and fonts. `named` ties a failure to its step, which
 * `Startup` shows as the reason why the start stopped. `Startup` may run the whole function a
 * second time after a sign-in has ended, so each step must bear being repeated.
 */
import { Platform } from 'react-native';
import { AppImageManager } from '@/common/assets/AppImageManager';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { textFonts } from '@/common/components/Base/theme/fonts';
import { otherFonts } from '@/common/components/Base/theme/otherFonts';
import { LocalAuthenManager } from '@/core/auth/LocalAuthenManager';
import { AppAuthenConfigManager } from '@/core/config/AppAuthenConfigManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { CacheImageManager } from '@/core/device/CacheImageManager';
import { Datetime } from '@/core/locale/Datetime';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { AppCountryManager } from '@/core/lookups/AppCountryManager';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { DistanceUnitManager } from '@/core/lookups/DistanceUnitManager';
import { HolidayManager } from '@/core/lookups/HolidayManager';
import { APIManager } from '@/core/network/APIManager';
import { GenderManager } from '@/modules/account/lookups/GenderManager';
import { TitleNameManager } from '@/modules/account/lookups/TitleNameManager';
import { ActivitiesAlertManager } from '@/modules/activities/managers/ActivitiesAlertManager';
import { CarAlertManager } from '@/modules/carRent/managers/CarAlertManager';
import { FlightAlertManager } from '@/modules/flight/managers/FlightAlertManager';
import { HotelAlertManager } from '@/modules/hotel/managers/HotelAlertManager';
import { HotelDefaultValueManager } from '@/modules/hotel/managers/HotelDefaultValueManager';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { NotificationHistoryManager } from '@/modules/notification/managers/NotificationHistoryManager';
import { NotificationManager } from '@/modules/notification/managers/NotificationManager';
import { PaymentChannelManager } from '@/modules/payment/managers/PaymentChannelManager';
import { PaymentResponseCodeManager } from '@/modules/payment/managers/PaymentResponseCodeManager';
import { AdsPopupManager } from '@/modules/promotion/ads/AdsPopupManager';
import { CampaignManager } from '@/modules/promotion/campaign/CampaignManager';
import { CustomerPromotionManager } from '@/modules/promotion/customerPromotion/CustomerPromotionManager';
import { TourAlertManager } from '@/modules/tour/managers/TourAlertManager';
import { loadFonts } from '@/platform/screen/fonts';
import { ConsentManager } from '../consent/managers/ConsentManager';
import { TermPolicyManager } from '../consent/managers/TermPolicyManager';
import type { RootStore } from '../RootStore';
import { named } from './StartFailure';

/** Loads everything that the app needs before its first screen; fails with the step that failed. */
export async function loadResourcesAsync(store: RootStore): Promise<void> {
  // Tidying the picture cache is not waited for, as nothing below depends on it.
  void CacheImageManager.cleanupCache();
  // Stands before the first fetch, so that requests find the API set up.
  APIManager.init();
  for (const manager of [
    FlightAlertManager,
    CarAlertManager,
    HotelAlertManager,
    TourAlertManager,
    ActivitiesAlertManager,
  ])
    manager.init();
  // Begun here but awaited at the end, so that the fonts load alongside the requests instead of
  // adding their time to them.
  const faces = loadFonts(textFonts);

  // Both promises are already running when `named` receives them, so the two load at the same
  // time. Everything below waits for both.
  await Promise.all([
    named('configuration', ConfigurationManager.fetch()),
    named('languages', LanguageManager.fetch()),
  ]);
  // The calls below carry values of the configuration and the language, but none of them reads a text.
  await named('labels', LocaleManager.choose(store));
  // Starts after the locale is chosen, since it asks for that locale's texts. The promise is kept
  // because it is used twice: the group below waits for it, and `checkVersion` awaits it before
  // translating the update dialog.
  const labels = named('labels', LocaleManager.fetch(LocaleManager.locale));

  const { SettingUIStore } = store.AccountProfileStore;
  // The calls start together, so their order in the list promises nothing and none may count on
  // another's result; `checkVersion` gets `labels` handed over for that reason. The first failure
  // ends the wait and stops the start, but the other calls are not cancelled. A published version
  // other than this one counts as such a failure, while an empty list of versions lets the start
  // go on.
  await Promise.all([
    labels,
    named('colours', ColorManager.init()),
    named('sign-in methods', AppAuthenConfigManager.fetch()),
    named('holidays', HolidayManager.init()),
    named('phone codes', CountryPhoneCodeManager.fetch()),
    named('menus', AppMenuConfigManager.fetch()),
    named('titles', TitleNameManager.fetch()),
    named('genders', GenderManager.fetch()),
    named('countries', AppCountryManager.init(SettingUIStore)),
    named('points programme', KudoraManager.fetch()),
    named('campaigns', CampaignManager.fetch()),
    named('ads popups', AdsPopupManager.fetch()),
    named('currencies', CurrencyManager.init(SettingUIStore)),
    named('distance units', DistanceUnitManager.init(SettingUIStore)),
    named('payment channels', PaymentChannelManager.init()),
    named('notification types', NotificationManager.fetch()),
    named('consents', ConsentManager.init()),
    named('policies', TermPolicyManager.init()),
    named('dates', Datetime.init()),
    named('notification settings', NotificationManager.init()),
    named('pictures', AppImageManager.fetch()),
    named('biometrics', LocalAuthenManager.init()),
    named('notification inbox', NotificationHistoryManager.init()),
    named('promotions', CustomerPromotionManager.init(store.AuthStore.token)),
    named('payment response codes', PaymentResponseCodeManager.init()),
    named('version', store.AppStore.checkVersion(labels)),
  ]);

  // Placed after the group, so that its data is there when the home screen's store begins. It is
  // not awaited, so a slow answer does not delay the first screen.
  void store.HomeRootStore.WNDHomeUIStore.init();
  store.FlightRootStore.FlightSearchUIStore.init();
  store.HotelRootStore.HotelMainUIStore.setStay(HotelDefaultValueManager.defaultSearch(''));
  // The last thing waited for: if these fonts fail, the start stops at the step 'fonts', even
  // though the data has arrived.
  await named('fonts', faces);
  // These fonts may arrive after the first screen is drawn, and a failure is ignored. On the web
  // they are not requested here.
  if (Platform.OS !== 'web') loadFonts(otherFonts).catch(() => {});
}
