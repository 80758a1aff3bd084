/*
 * Keeps read-only references to the flight root store and the cart.
 */
import type { CartStore } from './CartStore';
import type { FlightRootStore } from './FlightRootStore';

export class ReservationConfirmStore {
  constructor(
    readonly flightRootStore: FlightRootStore,
    readonly cartStore: CartStore,
  ) {}
}
