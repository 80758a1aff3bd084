import type { Cart } from '../cart/carts.ts';
import type { OpenOrder } from './booking/activityBookings.ts';
import type { Booking } from './booking/bookings.ts';

/** What the activities service remembers while it runs. */
export const activitiesWorld = () => ({
  /** The places that bookings hold, by rate key. */
  taken: new Map<string, number>(),
  /** The open orders by their references. */
  orders: new Map<string, OpenOrder>(),
  /** The bookings by their numbers. */
  bookings: new Map<string, Booking>(),
  /** The carts by the phones' ids. */
  carts: new Map<string, Cart>(),
});
