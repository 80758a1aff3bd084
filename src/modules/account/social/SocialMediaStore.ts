import type { RootStore } from '@/app/RootStore';

/** Links to social accounts that sign in. */
export class SocialMediaStore {
  constructor(readonly rootStore: RootStore) {}
}
