import type { RootStore } from '@/app/RootStore';
import { MemberQuestions } from '@/core/state/Questions';
import { ProfileManager } from '../managers/ProfileManager';
import { succeeds } from '../stores/succeeds';

/** What the account tab does: the photo, signing out, deleting the account. */
export class MainPageStore {
  private readonly questions = new MemberQuestions();

  constructor(readonly rootStore: RootStore) {}

  /** `image` is the local address of the picture. Answers whether the service took it. */
  async updateImageProfile(image: string): Promise<boolean> {
    const { ProfileStore } = this.rootStore;
    const counts = this.questions.ask('photo');
    if (!(await succeeds(() => ProfileStore.updateImageProfile(image)))) return false;
    try {
      const profile = await ProfileManager.getProfile();
      if (counts()) ProfileStore.updateProfileInfo(profile);
    } catch {
      // The photo is saved, and shows after the next load. The store's own reload would sign the member out here.
    }
    return true;
  }
}
