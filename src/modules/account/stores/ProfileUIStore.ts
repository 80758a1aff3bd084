import type { RootStore } from '@/app/RootStore';

/** The forms of the own profile. */
export class ProfileUIStore {
  constructor(readonly rootStore: RootStore) {}
}
