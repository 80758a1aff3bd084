import type { RootStore } from '@/app/RootStore';

/** The screens of the mobile numbers. */
export class MobileAccountUIStore {
  constructor(readonly rootStore: RootStore) {}
}
