import { rootStore } from '@/core/rootStore';
import { CampaignManager } from './campaign/CampaignManager';
import { CustomerPromotionManager } from './customerPromotion/CustomerPromotionManager';

/** After a sign-out: what the phone has shown the member of promotions and campaigns. Never fails. */
export async function forgetPromotions(): Promise<void> {
  rootStore().AppStore.promotion = undefined;
  await Promise.allSettled([CustomerPromotionManager.clear(), CampaignManager.clearStorage()]);
}
