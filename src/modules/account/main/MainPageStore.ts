import type { RootStore } from '@/app/RootStore';

/** What the account tab does: the photo, signing out, deleting the account. */
export class MainPageStore {
  constructor(readonly rootStore: RootStore) {}
}
