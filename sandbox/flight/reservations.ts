import { countryOf, isDomestic } from '../geography/geography.ts';
import type { Member } from '../member/members.ts';
import type { Payment } from '../payment/paymentOrders.ts';
import { Product } from '../promotion/coupons.ts';
import type { Purchase } from '../promotion/discountRules.ts';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';
import { chargesOf, type PassengerType, totalOf } from './fares.ts';
import { type Extra, findExtras, type Reader } from './flightExtras.ts';
import { mailBooking, mailReceipt } from './flightMails.ts';
import { type Offer, readOffer, seatsLeft } from './offers.ts';
import type { Trip } from './trips.ts';

export interface Traveller {
  readonly uuid: string;
  readonly type: PassengerType;
  /** Opens the traveller's record at the insurer, and nobody else's. */
  readonly insuranceKey: string;
  /** What the insurer was told. */
  insured?: object;
  /** What the traveller form saved, as the flight service writes it. */
  details?: Readonly<Record<string, unknown>> & { readonly lastname?: string };
}

/** One journey of a reservation. */
export interface Leg {
  readonly trip: Trip;
  /** What was bought: an offer with both journeys when they were sold as one fare. */
  readonly offer: Offer;
  /** The offer of this leg alone, when both were sold as one fare. */
  readonly own?: Offer;
  /** The second leg of one fare is paid for with the first. */
  readonly isCharged: boolean;
}

export interface Booking {
  /** What travellers call it. */
  readonly number: string;
  readonly uuid: string;
  readonly at: Date;
  /** The member who booked, at members' prices; none for a guest. */
  readonly member?: string;
  /** The phone that it was made on. */
  readonly deviceRef?: string;
  readonly coupon?: { readonly code: string | readonly string[]; readonly discountedAmount: number };
  readonly points?: { readonly id: number | string; readonly discountedAmount: number; readonly usedPoint: number };
  readonly payment: Payment;
  /** How long the airline takes for the tickets. */
  readonly ticketingMs: number;
}

/** Holds offers for some travellers, from the quotation on. */
export interface Reservation {
  readonly id: string;
  readonly legs: readonly Leg[];
  readonly travellers: readonly Traveller[];
  contact?: Readonly<Record<string, unknown>>;
  /** The references of what was bought, by `infoId`. */
  readonly extras: Map<string, readonly string[]>;
  booking?: Booking;
}

function legsOf(keys: readonly string[]): Leg[] {
  const offers = keys.map((key) => {
    const offer = readOffer(key);
    if (!offer) throw new Refusal('OFFER', 'There is no such offer', 404);
    if (seatsLeft(offer) === 0) throw new Refusal('SOLD_OUT', 'The last seats were just sold', 409);
    return offer;
  });
  const [first, second] = offers;
  if (second?.type !== 'SPLIT_RETURN')
    return offers.flatMap((offer) => offer.shown.map((trip) => ({ trip, offer, isCharged: true })));
  const whole: Offer = { ...second, type: 'NORMAL', shown: second.paid };
  return second.paid.map((trip, n) => ({ trip, offer: whole, own: n === 0 ? first : second, isCharged: n === 0 }));
}

export const makeReservation = (keys: readonly string[], types: readonly PassengerType[]): Reservation => ({
  id: crypto.randomUUID(),
  legs: legsOf(keys),
  travellers: types.map((type) => ({ uuid: crypto.randomUUID(), type, insuranceKey: crypto.randomUUID() })),
  extras: new Map(),
});

/** Names a traveller on a journey. */
export const infoId = ({ id }: Reservation, leg: number, traveller: number): string => `${id}.${leg}.${traveller}`;

export function boughtExtras(reservation: Reservation, leg: number, t: number, reader?: Reader): readonly Extra[] {
  const traveller = reservation.travellers[t];
  const references = reservation.extras.get(infoId(reservation, leg, t)) ?? [];
  return traveller ? findExtras(reservation, leg, traveller, references, reader) : [];
}

export const chargesFor = ({ offer, isCharged }: Leg, { type }: Traveller, isMember: boolean) =>
  isCharged ? chargesOf(offer.price, type, isMember) : [];

/** The price before coupon and points. */
export function amountOf(reservation: Reservation, isMember: boolean): number {
  let amount = 0;
  reservation.legs.forEach((leg, l) => {
    reservation.travellers.forEach((traveller, t) => {
      amount += totalOf(chargesFor(leg, traveller, isMember));
      for (const { price } of boughtExtras(reservation, l, t)) amount += price;
    });
  });
  return amount;
}

export const isAbroad = ({ legs }: Reservation): boolean =>
  legs.some(({ trip }) => !isDomestic(trip.first.from, trip.last.to));

const farAway = new Set(['GB', 'FR', 'CH', 'AU', 'AE']);

/** What coupons ask for. */
export function productTag(reservation: Reservation): 'DOMESTIC' | 'ASIA' | 'WORLD' {
  if (!isAbroad(reservation)) return 'DOMESTIC';
  const ends = reservation.legs.flatMap(({ trip }) => [trip.first.from, trip.last.to]);
  return ends.some((airport) => farAway.has(countryOf(airport))) ? 'WORLD' : 'ASIA';
}

export const purchaseOf = (reservation: Reservation, isMember: boolean): Purchase => ({
  product: Product.flight,
  amount: amountOf(reservation, isMember),
  tag: productTag(reservation),
});

const MINUTE = 60_000;

interface Terms {
  readonly member?: Member;
  readonly deviceRef?: string;
  readonly coupon?: string | readonly string[];
  readonly number?: string;
  /** The number of a points option. */
  readonly points?: number | string | null;
  readonly minutesToPay?: number;
  readonly ticketingMs?: number;
  /** A booking of the past: the member's coupons and points stay as they are. */
  readonly isSample?: boolean;
}

/** Turns a reservation into a booking that waits for its payment. */
export function book(world: World, reservation: Reservation, terms: Terms): Booking {
  const { member, deviceRef, coupon = '', points, minutesToPay = 30, ticketingMs = 5000 } = terms;
  const purchase = purchaseOf(reservation, Boolean(member));
  const spent = world.discounts.spend(
    terms.isSample ? undefined : member,
    { codes: coupon, pointsId: points },
    purchase,
  );
  const { couponAmount, points: option } = spent;

  const booked = [...world.flights.reservations.values()].filter((each) => each.booking);
  const { number = `WF${100_001 + booked.length}` } = terms;
  const [from, to] = [reservation.legs[0]?.trip.first.from.code, reservation.legs[0]?.trip.last.to.code];
  const booking: Booking = {
    number,
    uuid: crypto.randomUUID(),
    at: new Date(),
    member: member?.id,
    deviceRef,
    ticketingMs,
    coupon: { code: coupon, discountedAmount: couponAmount },
    points: option && { id: option.id, discountedAmount: option.discount, usedPoint: option.point_to_use },
    payment: world.paymentOrders.create({
      product: 'flight',
      bookingNumber: number,
      title: `Flight ${from}-${to}`,
      amount: spent.total,
      currency: 'THB',
      expires: new Date(Date.now() + minutesToPay * MINUTE),
      onPaid: () => terms.isSample || mailReceipt(world, reservation, booking),
    }),
  };
  world.discounts.giveBackIfUnpaid(spent, booking.payment);
  reservation.booking = booking;
  if (!terms.isSample) mailBooking(world, reservation, booking);
  return booking;
}

export function bookingStatus({ payment, ticketingMs }: Booking): 'active' | 'paid' | 'ticketed' | 'void' {
  if (payment.paid) return Date.now() - payment.paid.at.getTime() < ticketingMs ? 'paid' : 'ticketed';
  return payment.expires.getTime() > Date.now() ? 'active' : 'void';
}
