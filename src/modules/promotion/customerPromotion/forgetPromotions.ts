import type { RootStore } from '@/app/RootStore';
import { CustomerPromotionManager } from './CustomerPromotionManager';

/** When the member goes: the promotions that they have, and which the phone has shown them. Never fails. */
export async function forgetPromotions({ AppStore }: RootStore): Promise<void> {
  AppStore.promotion = undefined;
  await CustomerPromotionManager.clear().catch(() => {});
}
