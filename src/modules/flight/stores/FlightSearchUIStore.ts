/*
 * Keeps a read-only reference to the app's root store; init does nothing.
 */
import type { RootStore } from '@/app/RootStore';

export class FlightSearchUIStore {
  constructor(readonly rootStore: RootStore) {}

  init(): void {}
}
