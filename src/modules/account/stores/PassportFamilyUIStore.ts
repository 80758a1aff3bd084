import type { RootStore } from '@/app/RootStore';

/** The photo of a family member's passport. */
export class PassportFamilyUIStore {
  constructor(readonly rootStore: RootStore) {}
}
