/*
 * Keeps a read-only reference to the root store given to it.
 */
import type { RootStore } from '@/app/RootStore';

export class NFTRootStore {
  constructor(readonly rootStore: RootStore) {}
}
