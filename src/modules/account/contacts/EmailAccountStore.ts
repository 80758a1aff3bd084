import type { RootStore } from '@/app/RootStore';

/** Changes of the e-mail addresses of the account. */
export class EmailAccountStore {
  constructor(readonly rootStore: RootStore) {}
}
