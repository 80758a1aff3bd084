import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { APIManager } from '@/core/network/APIManager';
import { post } from '@/core/network/memberRequest';
import { rootStore } from '@/core/rootStore';
import { pause } from '@/core/state/pause';
import { whileBusy } from '@/core/state/whileBusy';
import type { CustomerPromotion } from './CustomerPromotion';
import { CustomerPromotionManager } from './CustomerPromotionManager';
import { promotionLabel } from './promotionLabel';

export const JoinPromotionProgramAPIRequest = post('/promotion', (code: string) => ({ code }));

/** The member reads the good news before the screen goes. */
const PAUSE = 1000;

/** The answer may be all that was lost, and every further try is refused: then the member has the promotion. */
async function join({ code: right }: CustomerPromotion, code: string, token?: string): Promise<void> {
  try {
    await APIManager.fetch(new JoinPromotionProgramAPIRequest(code));
  } catch (failure) {
    if (code.trim().toUpperCase() !== right.toUpperCase()) throw failure;
    await CustomerPromotionManager.fetchCRMPromotions(token);
    if (!CustomerPromotionManager.promotionActive(right)) throw failure;
  }
}

/** Joins with the code as it was typed, and tells the member. Gives whether that worked; then home is shown anew. */
export async function joinPromotion(promotion: CustomerPromotion, code: string): Promise<boolean> {
  const { AppStore, AuthStore, StickyStore } = rootStore();
  try {
    await whileBusy(async () => {
      await join(promotion, code, AuthStore.token);
      StickyStore.show({ message: t(promotionLabel(promotion, 'page.sticky.success')), success: true });
      await pause(PAUSE);
      await CustomerPromotionManager.init(AuthStore.token).catch(() => {}); // the member has joined all the same
    });
  } catch {
    StickyStore.show({ message: t(promotionLabel(promotion, 'page.sticky.fail')), success: false });
    return false;
  }
  AppStore.promotion = promotion;
  DeeplinkManager.navigation.reset(0, [{ name: MainStack.Home }]);
  return true;
}
