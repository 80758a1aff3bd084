/*
 * Keeps a read-only reference to the reservation confirmation store.
 */
import type { ReservationConfirmStore } from './ReservationConfirmStore';

export class ReservationConfirmUIStore {
  constructor(readonly store: ReservationConfirmStore) {}
}
