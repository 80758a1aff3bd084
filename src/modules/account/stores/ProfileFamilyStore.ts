import type { RootStore } from '@/app/RootStore';

/** Saves of family members. */
export class ProfileFamilyStore {
  constructor(readonly rootStore: RootStore) {}
}
