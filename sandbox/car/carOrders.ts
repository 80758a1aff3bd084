/*
 * Keeps the rules of a car's order: opening, reserving, paying, cancelling and finding it.
 * `openOrder` stores an order in `world.cars`, and `reserve` fixes its price, spends coupons or
 * points and hangs one booking on it. No state is stored: `bookingState` derives it from the
 * cancellation time and the payment, and the voucher, the record and `cancel` rely on that answer.
 * An order has to be opened before it can be reserved, and its booking stays on it after a
 * cancellation.
 */
import { randomUUID } from 'node:crypto';
import { baht } from '../language/baht.ts';
import type { Member } from '../member/members.ts';
import { type Payment, paymentStatus } from '../payment/paymentOrders.ts';
import { Product } from '../promotion/coupons.ts';
import { type DiscountChoice, namesPoints, type Spending } from '../promotion/DiscountLedger.ts';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';
import { type AddOn, addOns } from './fleet.ts';
import { type Offer, payNowPrice, pricesOf } from './offers.ts';

/**
 * Thirty minutes in milliseconds.
 */
const TIME_TO_PAY = 30 * 60_000;

export interface Person {
  readonly title: string;
  readonly firstName: string;
  readonly familyName: string;
  readonly email: string;
  /** The code has no "+". */
  readonly phone: { readonly phoneCode: string; readonly value: string };
}

/** A chosen car. It is reserved once. */
export interface CarOrder {
  readonly requestKey: string;
  readonly number: string;
  readonly offer: Offer;
  /**
   * The offer holds the pick-up counter only, so the one for the return is kept here.
   */
  readonly returnCounter: number;
  booking?: CarBooking;
}

export interface Wishes extends DiscountChoice {
  readonly paysNow: boolean;
  readonly contact: Person;
  readonly driver: Person;
  readonly addOns: readonly { readonly addOn: AddOn; readonly quantity: number }[];
  readonly member?: Member;
  readonly deviceRef?: string;
  /** Only there to be looked at: nothing is mailed. */
  readonly isSample?: boolean;
}

export interface CarBooking extends Wishes {
  /** All that a cancellation asks for. */
  readonly secret: string;
  /** The price of the car alone, before coupon or points. */
  readonly price: number;
  readonly addOnAmount: number;
  /** `total` is what is to be paid, without a channel's fee. */
  readonly spent: Spending;
  /**
   * Absent when the customer pays at the counter, which `bookingState` counts as paid.
   */
  readonly payment?: Payment;
  readonly madeAt: Date;
  /**
   * Once set, it outweighs whatever the payment says.
   */
  canceledAt?: Date;
}

export const carWorld = () => ({
  /** The orders by their `requestKey`, with and without a booking. */ orders: new Map<string, CarOrder>(),
  hasSamples: false,
});

export const addOnsOf = ({ company }: Offer): readonly AddOn[] => (company.sellsAddOns ? addOns : []);

export function openOrder(world: World, offer: Offer, returnCounter: number, number?: string): CarOrder {
  const { orders } = world.cars;
  // The size is read before the order is added, so the first is WC410001 and the next WC410002.
  // This gives no number twice as long as orders are never removed. An order with a number of its
  // own counts too and leaves a gap.
  const order = { requestKey: randomUUID(), number: number ?? `WC${410_001 + orders.size}`, offer, returnCounter };
  orders.set(order.requestKey, order);
  // Discounts are told the member's price here, whoever is choosing. `reserve` passes the actual
  // price when it spends.
  world.discounts.openOrder(order.number, { product: Product.car, amount: pricesOf(offer).member });
  return order;
}

/**
 * Number and surname are the two things the retrieval asks for. The surname is encoded, since it
 * may hold spaces or Thai letters.
 */
export const bookingLink = (number: string, { familyName }: Person): string =>
  `vovazuzodizov:///car/retrieve?bookingId=${number}&lastName=${encodeURIComponent(familyName)}`;

/** The car is the traveller's: it is paid for, or will be at the counter. */
function mailConfirmation(world: World, order: CarOrder, booking: CarBooking): void {
  const { contact, payment, spent, isSample } = booking;
  if (isSample) return;
  const amount = baht(spent.total + (payment?.paid?.fee ?? 0));
  // A booking with a payment gets here through `onPaid` alone, so having one means that the money
  // has come.
  const words = payment ? `We have received ${amount}.` : `You pay ${amount} at the counter.`;
  world.outbox.unshift({
    to: contact.email,
    subject: `Your booking ${order.number}${payment ? ' and its receipt' : ''}`,
    text: `${order.offer.model.name} is booked for you. ${words} Your booking: ${bookingLink(order.number, contact)}`,
    at: new Date(),
  });
}

/** Books an order. What is refused spends nothing. */
export function reserve(world: World, order: CarOrder, wishes: Wishes): CarBooking {
  const { offer } = order;
  const { member, paysNow, codes, pointsId } = wishes;
  if (order.booking) throw new Refusal('RESERVED', 'This car is reserved already', 409);
  // Checked before `spend`, so the refusal costs neither coupon nor points. It matters only when
  // paying now, as discounts are ignored at the counter.
  if (paysNow && codes && namesPoints({ pointsId })) throw new Refusal('DISCOUNT', 'A coupon or points, not both');
  const price = paysNow ? payNowPrice(offer, !!member) : pricesOf(offer).atCounter;
  const addOnAmount = wishes.addOns.reduce((sum, { addOn, quantity }) => sum + addOn.amount * quantity, 0);
  // Discounts are reckoned on car and add-ons together: 3,150 for the car and five seats at 200
  // make 4,150.
  const purchase = { product: Product.car, amount: price + addOnAmount };
  // When this refuses, no payment has been created and the order has no booking, so it can be
  // tried again.
  const spent = world.discounts.spend(member, paysNow ? { codes, pointsId } : {}, purchase);
  const payment = paysNow
    ? world.paymentOrders.create({
        product: 'car',
        bookingNumber: order.number,
        title: `Car ${offer.model.name}`,
        amount: spent.total,
        currency: 'THB',
        expires: new Date(Date.now() + TIME_TO_PAY),
        // `booking` is declared further down, so this must not run until `reserve` has got past
        // that line; called from inside `create`, it would throw.
        onPaid: () => mailConfirmation(world, order, booking),
      })
    : undefined;
  const booking: CarBooking = {
    ...wishes,
    secret: randomUUID(),
    price,
    addOnAmount,
    spent,
    payment,
    madeAt: new Date(),
  };
  order.booking = booking;
  if (payment) world.discounts.giveBackIfUnpaid(spent, payment);
  else mailConfirmation(world, order, booking);
  return booking;
}

export function bookingState({ canceledAt, payment }: CarBooking): 'canceled' | 'expired' | 'open' | 'confirmed' {
  // This comes first because a cancelled booking may still have a paid payment.
  if (canceledAt) return 'canceled';
  const status = payment ? paymentStatus(payment) : 'paid';
  return status === 'paid' ? 'confirmed' : status;
}

/**
 * An expired booking cannot be cancelled, nor can one whose pick-up is at this very moment or
 * past.
 */
export const canBeCanceled = ({ offer }: CarOrder, booking: CarBooking) =>
  ['open', 'confirmed'].includes(bookingState(booking)) && offer.start.getTime() > Date.now();

export function cancel(world: World, order: CarOrder, booking: CarBooking): void {
  if (!canBeCanceled(order, booking)) throw new Refusal('CANCEL', 'This booking can no longer be cancelled', 409);
  // The state has to be read before `canceledAt` is set: afterwards it is "canceled", and an open
  // payment would not be expired.
  if (booking.payment && bookingState(booking) === 'open') world.paymentOrders.expire(booking.payment);
  booking.canceledAt = new Date();
  // A second cancellation is refused above, so it does not get as far as giving back again.
  booking.spent.giveBack();
}

export function findBooking(world: World, fits: (booking: CarBooking, order: CarOrder) => boolean) {
  // Orders are tried in the order they were opened, and those without a booking are passed over.
  // The first that fits wins.
  for (const order of world.cars.orders.values())
    if (order.booking && fits(order.booking, order)) return { order, booking: order.booking };
  throw new Refusal('BOOKING', 'There is no such booking', 404);
}
