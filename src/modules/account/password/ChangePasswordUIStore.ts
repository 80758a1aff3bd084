import type { RootStore } from '@/app/RootStore';

/** The password forms. */
export class ChangePasswordUIStore {
  constructor(readonly rootStore: RootStore) {}
}
