import type { Cart } from '../cart/carts.ts';
import type { Booking } from './booking/bookings.ts';

/** What the activities service remembers while it runs. */
export const activitiesWorld = () => ({
  /** The places that bookings hold, by rate key. */
  taken: new Map<string, number>(),
  /** What each unused order reference stands for. */
  orders: new Map<string, string>(),
  /** What each order was answered with, by the whole question. */
  answers: new Map<string, unknown>(),
  /** By their numbers. */
  bookings: new Map<string, Booking>(),
  /** By the phones' ids. */
  carts: new Map<string, Cart>(),
});
