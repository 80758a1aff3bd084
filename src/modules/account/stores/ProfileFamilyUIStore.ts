import type { RootStore } from '@/app/RootStore';

/** The forms of a family member. */
export class ProfileFamilyUIStore {
  constructor(readonly rootStore: RootStore) {}
}
