/*
 * Loads a language first and only then refreshes what depends on it. The order matters, because
 * the later calls are meant to read in the new language. The caller waits for the language itself
 * but not for the tables, which arrive in the background and replace the old texts one by one.
 */
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { AppCountryManager } from '@/core/lookups/AppCountryManager';
import { AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { DistanceUnitManager } from '@/core/lookups/DistanceUnitManager';
import { rootStore } from '@/core/rootStore';
import { NotificationHistoryManager } from '@/modules/notification/managers/NotificationHistoryManager';
import { PaymentResponseCodeManager } from '@/modules/payment/managers/PaymentResponseCodeManager';
import { AdsPopupManager } from '@/modules/promotion/ads/AdsPopupManager';
import { CampaignManager } from '@/modules/promotion/campaign/CampaignManager';
import { CustomerPromotionManager } from '@/modules/promotion/customerPromotion/CustomerPromotionManager';
import { GenderManager } from '../lookups/GenderManager';
import { TitleNameManager } from '../lookups/TitleNameManager';

/**
 * Makes `code` the language of the app, then asks again for the tables that were read in the old one. Says that a
 * language cannot be loaded, and fails.
 */
export async function changeLanguage(code: string): Promise<void> {
  // Read before the fetch, which may replace it; the comparison below needs the old value.
  const before = LocaleManager.locale;
  const { AccountProfileStore, FlightRootStore, KudoraRootStore, StickyStore } = rootStore();
  try {
    await LocaleManager.fetch(code);
  } catch (failure) {
    StickyStore.show({ success: false, message: t('setting.language.change.failed') });
    // Passed on so that the caller knows of the failure; nothing below runs, and the tables keep
    // their old texts.
    throw failure;
  }
  // Choosing the language already in use ends here and costs no further requests.
  if (LocaleManager.locale === before) return;
  FlightRootStore.FlightSearchUIStore.translatePlaces();
  KudoraRootStore.translate();
  const { CouponUIStore: coupons } = AccountProfileStore;
  // Coupons are asked for again only if some are held; an empty list has no text in the old
  // language.
  if (coupons.coupons.length > 0) void coupons.refresh();
  // `allSettled` lets each table succeed or fail on its own, so one failed request neither stops
  // the others nor rejects the combined promise. Nobody awaits it: a screen may show old texts for
  // a moment after this function has resolved.
  void Promise.allSettled([
    PaymentResponseCodeManager.init(),
    AppNationalityManager.fetch(),
    AppCountryManager.init(AccountProfileStore.SettingUIStore),
    CountryPhoneCodeManager.fetch(),
    CurrencyManager.fetch(),
    DistanceUnitManager.fetch(),
    TitleNameManager.fetch(),
    GenderManager.fetch(),
    NotificationHistoryManager.fetch(),
    AdsPopupManager.fetch(),
    CampaignManager.fetch(),
    CustomerPromotionManager.fetchCMSPromotions(),
  ]);
}
