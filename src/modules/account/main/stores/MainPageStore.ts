import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_SIGN_IN } from '@/core/constants';
import { accepts } from '@/core/network/memberCalls';
import { onMemberChange } from '@/core/state/onMemberChange';
import { CampaignManager } from '@/modules/promotion/campaign/CampaignManager';
import { forgetPromotions } from '@/modules/promotion/customerPromotion/forgetPromotions';
import { succeeds } from '../../stores/succeeds';
import { DeleteAccountAPIRequest, SignoutAPIRequest } from '../api/accountRequests';

const ignore = () => {};

/** What the account tab does: the photo, signing out, deleting the account. */
export class MainPageStore {
  constructor(readonly rootStore: RootStore) {
    onMemberChange(rootStore, () => {
      if (!rootStore.AuthStore.isAuthenticated) void forgetPromotions(rootStore);
    });
  }

  /** The phone forgets the member whatever the service says. Answers whether the service ended the sign-in too. */
  async signout(): Promise<boolean> {
    const isEnded = await accepts(new SignoutAPIRequest());
    this.forgetMember();
    if (isEnded) await CampaignManager.clearStorage().catch(ignore);
    return isEnded;
  }

  async deleteAccount(): Promise<boolean> {
    if (!(await accepts(new DeleteAccountAPIRequest()))) return false;
    this.forgetMember();
    // A sign-out keeps this lock for the member's return.
    await AuthManager.removeActivity(ACTIVITY_SIGN_IN).catch(ignore);
    return true;
  }

  /** Every store that holds something of the member empties itself on this. */
  private forgetMember(): void {
    AuthManager.clear();
    this.rootStore.ProfileStore.profileInfo = undefined;
  }

  /** `image` is the local address of the picture. Answers whether the service took it. */
  async updateImageProfile(image: string): Promise<boolean> {
    const { ProfileStore } = this.rootStore;
    const isSaved = await succeeds(() => ProfileStore.updateImageProfile(image));
    if (isSaved) await ProfileStore.setupProfileInfo();
    return isSaved;
  }
}
