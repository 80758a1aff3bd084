/*
 * Gives the add-ons the flight root store and the cart together.
 */
import type { CartStore } from '../stores/booking/CartStore';
import type { FlightRootStore } from '../stores/FlightRootStore';

export class AddonUIStore {
  constructor(
    readonly flightRootStore: FlightRootStore,
    readonly CartStore: CartStore,
  ) {}
}
