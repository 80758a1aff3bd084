import type { RootStore } from '@/app/RootStore';

/** Changes of the mobile numbers of the account. */
export class MobileAccountStore {
  constructor(readonly rootStore: RootStore) {}
}
