import type { RootStore } from '@/app/RootStore';
import { CustomerPromotionManager } from './CustomerPromotionManager';

/** Forgets the promotions of a member who goes, and which of them the phone has shown. Never fails. */
export async function forgetPromotions({ AppStore }: RootStore): Promise<void> {
  AppStore.promotion = undefined;
  await CustomerPromotionManager.clear().catch(() => {});
}
