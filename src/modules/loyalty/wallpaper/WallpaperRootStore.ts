/*
 * Holds a read-only reference to the root store and nothing else.
 */
import type { RootStore } from '@/app/RootStore';

export class WallpaperRootStore {
  constructor(readonly rootStore: RootStore) {}
}
