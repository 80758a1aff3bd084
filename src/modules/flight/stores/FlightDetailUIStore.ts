/*
 * Keeps a read-only reference to the flight detail store.
 */
import type { FlightDetailStore } from './FlightDetailStore';

export class FlightDetailUIStore {
  constructor(readonly store: FlightDetailStore) {}
}
