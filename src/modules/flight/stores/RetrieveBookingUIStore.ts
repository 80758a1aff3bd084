/*
 * Keeps read-only references to the booking retrieval store and the cart.
 */
import type { CartStore } from './CartStore';
import type { RetrieveBookingStore } from './RetrieveBookingStore';

export class RetrieveBookingUIStore {
  constructor(
    readonly store: RetrieveBookingStore,
    readonly cartStore: CartStore,
  ) {}
}
