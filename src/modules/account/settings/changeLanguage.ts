import { LocaleManager } from '@/core/locale/LocaleManager';
import { AppCountryManager } from '@/core/lookups/AppCountryManager';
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

/** Makes `code` the language of the app, then asks again for the tables that were read in the old one. */
export async function changeLanguage(code: string): Promise<void> {
  const before = LocaleManager.locale;
  await LocaleManager.fetch(code);
  if (LocaleManager.locale === before) return;
  const { AccountProfileStore, FlightRootStore } = rootStore();
  FlightRootStore.FlightSearchUIStore.translatePlaces();
  const { CouponUIStore: coupons } = AccountProfileStore;
  if (coupons.coupons.length > 0) void coupons.refresh();
  void Promise.allSettled([
    PaymentResponseCodeManager.init(),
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
