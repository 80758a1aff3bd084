/*
 * Turns what the app sends into a stored booking. The prices are worked out anew from the
 * departure and the counts of travellers, then compared with the records in the body. Discounts
 * are spent after these checks have passed, and the booking goes into the world's map under its
 * code. Each check refuses by throwing, so a failed one leaves no booking behind.
 */
import type { Member } from '../member/members.ts';
import { Product } from '../promotion/coupons.ts';
import { Refusal } from '../reply.ts';
import type { World } from '../world.ts';
import type { TourBooking } from './bookings.ts';
import type { Tour } from './catalogue.ts';
import { linePrice, occupancyCodes, type Period, type PriceKey, variants } from './periods.ts';

type Texts = Readonly<Record<string, string | undefined>>;

/** What the app sends; the operator echoes it. */
export interface ReservationBody {
  readonly pax_data?: Readonly<Record<string, unknown>>;
  readonly booking_data?: Texts;
  readonly programtour_data?: Readonly<Record<string, unknown>>;
  readonly marking_prices?: readonly Readonly<Record<string, unknown>>[];
  readonly taxInvoice?: unknown;
  readonly order_ref?: string;
  readonly coupon_code?: string | readonly string[] | null;
  readonly kudora_id?: number | string | null;
}

/**
 * Links each price code to the word under which the body counts its travellers.
 */
const paxWords = {
  '1ATwin': 'twin',
  '1ASingle': 'single',
  '3A': 'triple',
  '2A1Cbed': 'child_bed',
  '2A1CNobed': 'child_no_bed',
};

const refuse = (message: string): never => {
  throw new Refusal('RESERVATION', message);
};

/** The ten price records of the counted travellers, by the catalogue. */
export function markingPrices(period: Period, counts: ReservationBody['pax_data'] = {}) {
  // Travellers with and without the flight are checked as separate groups: children without it
  // need adults in a twin room without it.
  return variants.flatMap((variant) => {
    const count = (word: string) => Number(counts[variant === 'NT' ? `${word}_NT` : word] ?? 0);
    if (count('twin') % 2 || count('triple') % 3) refuse('Rooms must be filled');
    // The twin count is of people, not rooms: 4 adults fill two rooms and may bring two children.
    if (count('child_bed') + count('child_no_bed') > count('twin') / 2) refuse('A twin room takes one child');
    return occupancyCodes.map((code) => {
      const type: PriceKey = `price_${code}_${variant}`;
      const { price, discount } = linePrice(period, type);
      const pax_amount = count(paxWords[code]);
      // A price of 0 is fine while nobody asks for it. NaN, fractions and negative counts are
      // refused here.
      if (!Number.isInteger(pax_amount) || pax_amount < 0 || (pax_amount > 0 && !price)) refuse(`${type} is not sold`);
      return {
        type,
        base_price: price,
        discount,
        final_price: price - discount,
        pax_amount,
        SumBasePrice: price * pax_amount,
        SumDiscount: discount * pax_amount,
        SumFinalPrice: (price - discount) * pax_amount,
      };
    });
  });
}

interface Order {
  readonly tour: Tour;
  readonly period: Period;
  readonly body: ReservationBody;
  readonly member?: Member;
  readonly deviceRef?: string;
  readonly code?: string;
}

/** Books at the catalogue's prices, and refuses a body that names others. */
export function reserve(world: World, { tour, period, body, member, deviceRef, code }: Order): TourBooking {
  const lines = markingPrices(period, body.pax_data);
  const sum = (field: 'pax_amount' | 'SumBasePrice' | 'SumFinalPrice') =>
    lines.reduce((all, line) => all + line[field], 0);
  // Values must match in type too, so a price sent as text fails. Extra fields and another order
  // of the records do no harm, and a body without records is refused.
  const isSent = (line: (typeof lines)[number]) =>
    body.marking_prices?.some((sent) => Object.entries(line).every(([field, value]) => sent[field] === value));
  const contact = body.booking_data ?? {};
  if (sum('pax_amount') === 0) refuse('Nobody travels');
  if (!lines.every(isSent)) refuse('The prices have changed');
  if (!['fName', 'lName', 'phone', 'email'].every((field) => contact[`contact_${field}`]?.trim()))
    refuse('Whom do we contact?');

  // This comes after the checks above, so that a body they refuse spends no coupon or points.
  const { total, giveBack } = world.discounts.spend(
    member,
    { codes: body.coupon_code, pointsId: body.kudora_id },
    { product: Product.tour, amount: sum('SumFinalPrice'), tag: period.product_tag },
  );
  const { bookings, answerMs } = world.tours;
  // The fallback code follows the size of the map: with the eight samples present, the next is
  // TR480109. Bookings must stay in the map, or a number could come up twice.
  const booking: TourBooking = {
    tour,
    period,
    body,
    total,
    giveBack,
    deviceRef,
    code: code ?? `TR${480_101 + bookings.size}`,
    listTotal: sum('SumBasePrice'),
    memberId: member?.id,
    bookedAt: new Date(),
    answerAt: Date.now() + answerMs,
    isCancelled: false,
    instalments: [],
  };
  bookings.set(booking.code, booking);
  return booking;
}
