/*
 * Keeps only the root store that it is constructed with.
 */
import type { RootStore } from '@/app/RootStore';

/** Two-factor sign-in. */
export class SecurityMainStore {
  constructor(readonly rootStore: RootStore) {}
}
