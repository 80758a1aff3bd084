import { baht } from '../../language/baht.ts';
import type { Member } from '../../member/members.ts';
import { type Payment, paymentStatus } from '../../payment/paymentOrders.ts';
import { Product } from '../../promotion/coupons.ts';
import type { DiscountChoice, Quote } from '../../promotion/DiscountLedger.ts';
import type { Purchase } from '../../promotion/discountRules.ts';
import type { World } from '../../world.ts';
import { takePlaces } from '../showTimes.ts';
import { amountOf, type Line, type Person } from './lines.ts';

export interface Booking {
  readonly number: string;
  /** Names its voucher, which a number would let anybody guess. */
  readonly uuid: string;
  readonly at: Date;
  /** Who booked, and on which phone. */
  readonly member?: string;
  readonly deviceId?: string;
  readonly deviceRef?: string;
  readonly atMemberPrices: boolean;
  readonly holder: Person;
  readonly lines: readonly Line[];
  readonly discounts: Quote;
  readonly payment: Payment;
  /** How long the organiser takes for the voucher. */
  readonly voucherMs: number;
  isCancelled?: boolean;
}

interface Terms extends DiscountChoice, Pick<Booking, 'holder' | 'deviceId' | 'deviceRef' | 'atMemberPrices'> {
  readonly member?: Member;
  /** The number of a booking that is only there to be looked at: it spends nothing, and nothing is mailed. */
  readonly sample?: string;
  readonly minutesToPay?: number;
  /** A discount as large as the price leaves nothing to pay, as it does in a cart. */
  readonly canBeFree?: boolean;
}

const MINUTE = 60_000;
const BY_HAND_MS = 6000;

/** A cart's coupons are not tied to one activity. */
export function purchaseOf(lines: readonly Line[], isMember: boolean): Purchase {
  const tag = lines.length === 1 ? `ACTIVITYID:${lines[0]?.show.pack.activity.id}` : undefined;
  return { product: Product.activities, amount: amountOf(lines, isMember), tag };
}

export const bookingLink = ({ number, holder }: Booking): string =>
  `vovazuzodizov:///activities/retrieve?bookingId=${number}&holderLastName=${encodeURIComponent(holder.surname ?? '')}`;

function mailVoucher(world: World, booking: Booking): void {
  const { amount, paid } = booking.payment;
  const names = booking.lines.map(({ show }) => `${show.pack.activity.name[0]} on ${show.day}`).join(', ');
  world.outbox.unshift({
    to: booking.holder.email ?? '',
    subject: `Your booking ${booking.number} and its receipt`,
    text: `We have received ${baht(amount + (paid?.fee ?? 0))} for ${names}. Your voucher: ${bookingLink(booking)}`,
    at: new Date(),
  });
}

/** Takes the places, the coupons and the points, which come back if the booking is not paid in time. */
export function book(world: World, lines: readonly Line[], terms: Terms): Booking {
  const { member, holder, deviceId, deviceRef, atMemberPrices, sample, minutesToPay = 30, canBeFree } = terms;
  const { bookings } = world.activities;
  const spent = world.discounts.spend(sample ? undefined : member, terms, purchaseOf(lines, atMemberPrices));
  const take = (sign: number) => {
    for (const { show, visitors } of sample ? [] : lines) takePlaces(world, show, sign * visitors.length);
  };
  const number = sample ?? `WA${100_001 + bookings.size}`;
  const isInstant = lines.every(({ show }) => show.pack.activity.isInstantConfirmation);
  const booking: Booking = {
    number,
    uuid: crypto.randomUUID(),
    at: new Date(),
    member: member?.id,
    deviceId,
    deviceRef,
    holder,
    lines,
    atMemberPrices,
    discounts: spent,
    voucherMs: isInstant || sample ? 0 : BY_HAND_MS,
    payment: world.paymentOrders.create({
      product: 'activities',
      bookingNumber: number,
      title: lines[0]?.show.pack.activity.name[0] ?? '',
      amount: Math.max(canBeFree ? 0 : 1, spent.total),
      currency: 'THB',
      expires: new Date(Date.now() + minutesToPay * MINUTE),
      onPaid: () => void (sample || mailVoucher(world, booking)),
    }),
  };
  take(1);
  const giveBack = () => {
    spent.giveBack();
    take(-1);
  };
  world.discounts.giveBackIfUnpaid({ ...spent, giveBack }, booking.payment);
  bookings.set(number, booking);
  return booking;
}

export function bookingStatus({ payment, voucherMs, isCancelled }: Booking) {
  if (isCancelled) return 'CANCELLED';
  if (payment.paid) return Date.now() - payment.paid.at.getTime() < voucherMs ? 'WAITING_FOR_VOUCHER' : 'CONFIRMED';
  return paymentStatus(payment) === 'open' ? 'PRECONFIRMED' : 'EXPIRED';
}
