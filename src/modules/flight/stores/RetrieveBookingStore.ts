/*
 * Keeps a read-only reference to the app's root store.
 */
import type { RootStore } from '@/app/RootStore';

export class RetrieveBookingStore {
  constructor(readonly rootStore: RootStore) {}
}
