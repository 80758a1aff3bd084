import { dayAfter, dayAt } from '../geography/clocks.ts';
import { type Payment, paymentStatus } from '../payment/paymentOrders.ts';
import type { World } from '../world.ts';

export type Status = 'Pending' | 'Completed' | 'Upcoming' | 'Passed' | 'Canceled';

/** A booking, as its product hands it to the list. */
export interface Listed {
  readonly product: 'Flight' | 'Hotel' | 'Car_Rental' | 'Tour' | 'Activities';
  readonly number: string;
  /** Who made it, and on which phone. */
  readonly member?: string | number;
  readonly deviceRef?: string;
  readonly status: Status;
  /** The end of the time to pay. */
  readonly expires: Date;
  readonly madeAt: Date;
  /** When it was last answered, paid, cancelled or ran out. */
  readonly changedAt?: Date;
  readonly start: Date;
  readonly end: Date;
  /** The cities whose clocks tell the start and the end, if not Bangkok's. */
  readonly cities?: readonly [start: string, end: string];
  readonly link: string;
  readonly detail: object;
  readonly ticketIssued?: boolean;
}

export interface ListedProduct {
  addSamples(world: World): void;
  list(world: World, lang: unknown): Listed[];
}

/** The same number as in the app's setting "days.to.show.up.upcoming". */
const UPCOMING_DAYS = 30;

/** Noon in Bangkok: the list holds moments of days too. */
export const noonOf = (day: string): Date => new Date(`${day}T12:00:00+07:00`);

export const appLink = (path: string, query: Record<string, string>): string =>
  `vovazuzodizov:///${path}?${Object.entries(query)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

/** The status of a booking that is paid: it is upcoming from some days before its start to the end of its last day. */
export function statusByDays(start: Date, end: Date, daysAhead = UPCOMING_DAYS): Status {
  const dayOf = (date: Date) => dayAt('BKK', date.getTime());
  const today = dayOf(new Date());
  if (dayOf(end) < today) return 'Passed';
  return dayOf(start) <= dayAfter(today, daysAhead) ? 'Upcoming' : 'Completed';
}

/** Where a booking with one payment stands; `oncePaid` is its status when that is made. */
export function standing(payment: Payment, oncePaid: Status): Pick<Listed, 'status' | 'expires' | 'changedAt'> {
  const { expires, paid } = payment;
  if (paid) return { expires, status: oncePaid, changedAt: paid.at };
  return paymentStatus(payment) === 'open'
    ? { expires, status: 'Pending' }
    : { expires, status: 'Canceled', changedAt: expires };
}
