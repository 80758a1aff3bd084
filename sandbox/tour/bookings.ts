import { dayAfter, dayAt, momentAt } from '../geography/clocks.ts';
import { baht } from '../language/baht.ts';
import type { Payment } from '../payment/paymentOrders.ts';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';
import type { Tour } from './catalogue.ts';
import type { Period } from './periods.ts';
import type { ReservationBody } from './reservation.ts';

export interface Instalment {
  /** A label of the app. */
  readonly name: string;
  readonly amount: number;
  due: Date;
  isPaid: boolean;
  /** The newest that was asked for. */
  payment?: Payment;
}

export interface TourBooking {
  readonly code: string;
  readonly tour: Tour;
  readonly period: Period;
  readonly body: ReservationBody;
  /** The price before all discounts, and after them. */
  readonly listTotal: number;
  readonly total: number;
  /** The member or the phone whose list of bookings it is in. */
  readonly memberId?: string | number;
  readonly deviceRef?: string;
  readonly bookedAt: Date;
  /** When the operator confirms by itself, in milliseconds. */
  answerAt: number;
  isCancelled: boolean;
  /** None until the operator has answered. */
  instalments: readonly Instalment[];
  /** Returns coupons and points. */
  readonly giveBack: () => void;
}

export const toursWorld = () => ({
  /** The bookings by code. Read a booking's state through `statusOf`, which lets the time pass. */
  bookings: new Map<string, TourBooking>(),
  hasSamples: false,
  /** How long the operator takes to answer. */
  answerMs: 10_000,
});

const DAY = 86_400_000;
const DEPOSIT_RATE = 0.3;
const DAYS_TO_PAY = 3;
/** The balance is due so many days before the departure. */
const NOTICE = 21;
const PAYMENT_MS = 30 * 60_000;

export function mailContact(world: World, { body }: TourBooking, subject: string, text: string): void {
  world.outbox.unshift({ to: body.booking_data?.contact_email ?? '', subject, text, at: new Date() });
}

export const paidStatus = ({ isPaid, due }: Instalment) => (isPaid ? 'T' : due.getTime() > Date.now() ? 'F' : 'O');

/** The operator has seats: it asks for a deposit and the balance, or for all at once when the trip is near. */
export function confirm(booking: TourBooking, at = Date.now()): void {
  const { total, period } = booking;
  const soon = at + DAYS_TO_PAY * DAY;
  const lastDay = dayAfter(period.dateFrom, -NOTICE);
  const part = (name: string, amount: number, due: number) => ({ name, amount, due: new Date(due), isPaid: false });
  const deposit = Math.round(total * DEPOSIT_RATE);
  booking.instalments =
    lastDay <= dayAt('BKK', at)
      ? [part('tour.installment.full', total, soon)]
      : [
          part('tour.installment.deposit', deposit, soon),
          part('tour.installment.balance', total - deposit, Math.max(soon, momentAt('BKK', dayAfter(lastDay), 0))),
        ];
}

export function cancel(world: World, booking: TourBooking): void {
  booking.isCancelled = true;
  booking.giveBack();
  for (const { payment } of booking.instalments) if (payment && !payment.paid) world.paymentOrders.expire(payment);
}

/** First does what has fallen due: the operator's answer, and the end of a booking that was not paid in time. */
export function statusOf(world: World, booking: TourBooking): 'WAITING' | 'CONFIRM' | 'COMPLETE' | 'CANCEL' {
  if (booking.isCancelled) return 'CANCEL';
  if (booking.instalments.length === 0) {
    if (Date.now() < booking.answerAt) return 'WAITING';
    confirm(booking, booking.answerAt);
  }
  if (booking.instalments.some((instalment) => paidStatus(instalment) === 'O')) {
    cancel(world, booking);
    return 'CANCEL';
  }
  return booking.instalments.every(({ isPaid }) => isPaid) ? 'COMPLETE' : 'CONFIRM';
}

/** The open payment of an instalment, counted from 1; a new one once the last has run out. */
export function paymentFor(world: World, booking: TourBooking, number: number): Payment {
  const isPayable = statusOf(world, booking) === 'CONFIRM';
  const instalment = booking.instalments[number - 1];
  if (!isPayable || !instalment || instalment.isPaid) throw new Refusal('INSTALMENT', 'This cannot be paid', 409);
  if (instalment.payment && instalment.payment.expires.getTime() > Date.now()) return instalment.payment;
  instalment.payment = world.paymentOrders.create({
    product: 'tour',
    bookingNumber: booking.code,
    title: `Tour ${booking.code}, instalment ${number}`,
    amount: instalment.amount,
    currency: 'THB',
    expires: new Date(Math.min(Date.now() + PAYMENT_MS, instalment.due.getTime())),
    onPaid({ paid }) {
      instalment.isPaid = true;
      const text = `We have received ${baht(instalment.amount + (paid?.fee ?? 0))} for instalment ${number}.`;
      mailContact(world, booking, `Your receipt for tour booking ${booking.code}`, text);
    },
  });
  return instalment.payment;
}
