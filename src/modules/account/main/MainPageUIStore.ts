import type { RootStore } from '@/app/RootStore';

/** The dialogs of the account tab. */
export class MainPageUIStore {
  constructor(readonly rootStore: RootStore) {}

  async updateImageProfile(image: string): Promise<void> {
    await this.rootStore.AccountProfileStore.MainPageStore.updateImageProfile(image);
  }
}
