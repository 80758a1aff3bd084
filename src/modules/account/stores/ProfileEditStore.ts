import type { RootStore } from '@/app/RootStore';

/** Saves of the own profile. */
export class ProfileEditStore {
  constructor(readonly rootStore: RootStore) {}
}
