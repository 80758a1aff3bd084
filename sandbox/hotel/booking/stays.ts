import { randomUUID } from 'node:crypto';
import type { Member } from '../../member/members.ts';
import { type Payment, paymentStatus } from '../../payment/paymentOrders.ts';
import { Product } from '../../promotion/coupons.ts';
import type { DiscountChoice, Spending } from '../../promotion/DiscountLedger.ts';
import type { Purchase } from '../../promotion/discountRules.ts';
import type { World } from '../../world.ts';
import type { Hotel } from '../catalogue.ts';
import type { Quote } from '../PriceTokens.ts';
import type { Stay } from '../stay.ts';

export interface Person {
  readonly title?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly email?: string;
  readonly countryCode?: string;
  readonly countryCalling?: string;
  readonly phoneNumber?: string;
}
export interface Guest extends Person {
  readonly bookingId?: string;
  readonly requestNote?: readonly { readonly type: string; readonly value: string }[];
}

/** The people a stay is booked by and for. */
export interface People {
  readonly contact: Person;
  /** The guests, one for each line of the booking. */
  readonly guests: readonly Guest[];
  /** The member's id. */
  readonly member?: string;
  /** What the list of bookings was told; it names the phone. */
  readonly myBooking?: { readonly deviceRef?: string };
}

/** A prebooking, and what became of it. */
export interface Reservation {
  /** "WH100001" */
  readonly number: string;
  /** These three cannot be guessed: they show the contact, take the save, and open the papers. */
  readonly reservationId: string;
  readonly bookingMasterId: string;
  readonly secureHash: string;
  readonly hotel: Hotel;
  readonly stay: Stay;
  readonly lines: readonly Quote[];
  /** The deadline until it is saved; then its payment has one. */
  readonly expires: Date;
  /** It is only there to be looked at: it spends nothing, and nothing is mailed. */
  readonly isSample: boolean;
  /** The places of the lines that the hotel will refuse. */
  readonly refused: readonly number[];
  saved?: People & { readonly discounts: Spending; readonly payment: Payment; readonly savedAt: Date };
}

/** Two hotels to try by hand: one refuses every booking once it is paid, the other holds its rooms for seconds. */
export const REFUSING_HOTEL = 'h101005';
export const HASTY_HOTEL = 'h101006';

const SECONDS_TO_PAY = 900;
/** The time that a hotel takes to answer a paid booking. */
const ANSWER_MS = 5000;

type Terms = { sample?: string; seconds?: number; refused?: readonly number[] };

export const sumOver = ({ lines }: Reservation, amountOf: (line: Quote) => number): number =>
  lines.reduce((sum, line) => sum + amountOf(line), 0);

/** The purchase at the price of its tokens: before coupons and points. */
export const purchaseOf = (reservation: Reservation): Purchase => ({
  product: Product.hotel,
  amount: sumOver(reservation, ({ amount }) => amount),
});

export function prebook(world: World, lines: readonly [Quote, ...Quote[]], terms: Terms = {}): Reservation {
  const { reservations } = world.hotelStays;
  const [{ hotel, stay }] = lines;
  const { sample, seconds = hotel.id === HASTY_HOTEL ? 10 : SECONDS_TO_PAY } = terms;
  const reservation: Reservation = {
    number: sample ?? `WH${100_001 + reservations.length}`,
    reservationId: randomUUID(),
    bookingMasterId: randomUUID(),
    secureHash: randomUUID(),
    hotel,
    stay,
    lines,
    expires: new Date(Date.now() + seconds * 1000),
    isSample: !!sample,
    refused: terms.refused ?? (hotel.id === REFUSING_HOTEL ? lines.map((_line, place) => place) : []),
  };
  reservations.push(reservation);
  world.discounts.openOrder(reservation.bookingMasterId, purchaseOf(reservation));
  return reservation;
}

export const secondsLeft = ({ saved, expires }: Reservation): number =>
  saved?.payment.paid ? 0 : Math.max(Math.ceil(((saved?.payment.expires ?? expires).getTime() - Date.now()) / 1000), 0);

export const openPayment = ({ saved }: Reservation): Payment | undefined =>
  saved && paymentStatus(saved.payment) === 'open' ? saved.payment : undefined;

const isRefused = ({ refused, lines }: Reservation) => refused.length === lines.length;

/** The status of the whole booking, or of the line at a place. */
export function statusOf(reservation: Reservation, place?: number) {
  const { saved, refused, isSample } = reservation;
  if (!saved) return 'IDLE';
  if (!saved.payment.paid) return 'WAITING_PAYMENT';
  if (!isSample && Date.now() - saved.payment.paid.at.getTime() < ANSWER_MS) return 'WAITING_CONFIRM';
  if (place !== undefined) return refused.includes(place) ? 'CANCELED' : 'CONFIRMED';
  if (isRefused(reservation)) return 'CANCELED';
  return refused.length > 0 ? 'PARTIAL_CANCEL' : 'CONFIRMED';
}

function onPaid(world: World, reservation: Reservation): void {
  const { number, hotel, stay, saved } = reservation;
  if (!saved || reservation.isSample) return;
  // The app names now the contact's address, now the guest's.
  const addresses = new Set([saved.contact, ...saved.guests].map(({ email = '' }) => email));
  const mail = (subject: string, text: string) => {
    for (const to of addresses) world.outbox.unshift({ to, subject, text, at: new Date() });
  };
  const query = `orderIdRef=${number}&contactLastName=${encodeURIComponent(saved.contact.lastName ?? '')}`;
  const paid = (saved.payment.amount + (saved.payment.paid?.fee ?? 0)).toLocaleString('en');
  const text = `We have received ${paid} THB for ${hotel.name.en} from ${stay.checkIn} to ${stay.checkOut}. Your voucher: ${world.origin}/hotel/retrieve?${query}`;
  mail(`Your booking ${number} and its receipt`, text);
  if (!isRefused(reservation)) return;
  setTimeout(() => {
    saved.discounts.giveBack();
    const link = `${world.origin}/hotel/booking/confirmed/failed?bookingOrderId=${number}`;
    mail(`${hotel.name.en} could not confirm ${number}`, `You get your money back. To book again: ${link}`);
  }, ANSWER_MS).unref();
}

/** Takes the coupons and the points, which come back if it is not paid in time, and makes the payment. */
export function book(
  world: World,
  reservation: Reservation,
  people: People,
  choice: DiscountChoice,
  member?: Member,
): Payment {
  const discounts = world.discounts.spend(member, choice, purchaseOf(reservation));
  const payment = world.paymentOrders.create({
    product: 'hotel',
    bookingNumber: reservation.number,
    title: reservation.hotel.name.en,
    amount: Math.max(discounts.total, 1),
    currency: 'THB',
    expires: reservation.expires,
    onPaid: () => onPaid(world, reservation),
  });
  reservation.saved = { ...people, discounts, payment, savedAt: new Date() };
  world.discounts.giveBackIfUnpaid(discounts, payment);
  return payment;
}
