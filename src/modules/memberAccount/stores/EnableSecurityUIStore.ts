import type { RootStore } from '@/app/RootStore';

/** The switches after a new account's name have no state of their own: they are those of the security settings. */
export class EnableSecurityUIStore {
  constructor(readonly rootStore: RootStore) {}

  resetStore(): void {}
}
