/*
 * Keeps a read-only reference to the flight root store.
 */
import type { FlightRootStore } from './FlightRootStore';

export class FlightDetailStore {
  constructor(readonly rootStore: FlightRootStore) {}
}
