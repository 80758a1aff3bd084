import type { RootStore } from '@/app/RootStore';

/** The dialogs that link a referral. */
export class ReferralUIStore {
  constructor(readonly rootStore: RootStore) {}
}
