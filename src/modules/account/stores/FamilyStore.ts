import type { RootStore } from '@/app/RootStore';

/** The travellers that booking forms offer and save. */
export class FamilyStore {
  constructor(readonly rootStore: RootStore) {}
}
