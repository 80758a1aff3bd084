import type { RootStore } from '@/app/RootStore';

/** The photo of the own passport. */
export class PassportUIStore {
  constructor(readonly rootStore: RootStore) {}
}
