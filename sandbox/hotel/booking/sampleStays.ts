/*
 * Fills a world with example bookings in different states, once, when they are first needed. Each
 * sample is turned into quotes and then goes through the same prebook and book steps as a real
 * reservation, so its records have the same form. Dates are counted from today, which keeps the
 * upcoming stays upcoming whenever the sandbox is started.
 */
import { dayAfter, dayAt } from '../../geography/clocks.ts';
import type { World } from '../../world.ts';
import { hotelById } from '../catalogue.ts';
import type { Quote } from '../PriceTokens.ts';
import { ratesOf } from '../rates.ts';
import { usualStay } from '../stay.ts';
import { book, prebook } from './stays.ts';

interface Sample {
  readonly hotelId: string;
  /** The days from today to the check-in. */
  readonly days: number;
  readonly nights: number;
  /** The rooms, one for each line of the booking. */
  readonly rooms: readonly string[];
  readonly isUnpaid?: boolean;
  readonly refused?: readonly number[];
  readonly codes?: string;
}

/** One of each state: HOTEL1, HOTEL2 ... of Mr Jaidee. */
const samples: readonly Sample[] = [
  { hotelId: 'h100003', days: 20, nights: 2, rooms: ['superior'], isUnpaid: true },
  { hotelId: 'h100001', days: 10, nights: 3, rooms: ['deluxe'], codes: 'STAY400' },
  { hotelId: 'h100002', days: 1, nights: 1, rooms: ['deluxe'] },
  { hotelId: 'h100003', days: -40, nights: 4, rooms: ['family'] },
  { hotelId: 'h100002', days: 14, nights: 2, rooms: ['superior'], refused: [0] },
  { hotelId: 'h100001', days: 30, nights: 2, rooms: ['superior', 'family'], refused: [1] },
];

/** The unpaid one stays open all day. */
const SECONDS_TO_PAY = 12 * 60 * 60;

const contact = {
  title: 'MR',
  firstName: 'SOMCHAI',
  lastName: 'JAIDEE',
  email: 'demo@example.com',
  countryCode: 'TH',
  countryCalling: '66',
  phoneNumber: '0812345678',
};

function linesOf({ hotelId, days, nights, rooms }: Sample): Quote[] {
  const hotel = hotelById(hotelId);
  if (!hotel) return [];
  // Today is taken by Bangkok's clock. With days 10 and nights 3, the stay starts in 10 days and
  // ends in 13; days -40 with nights 4 ended 36 days ago.
  const checkIn = dayAfter(dayAt('BKK', Date.now()), days);
  const stay = { ...usualStay(), checkIn, checkOut: dayAfter(checkIn, nights) };
  // Lines come in the order of ratesOf, not of the sample's rooms, and only for the breakfast
  // plan.
  return ratesOf(hotel, stay)
    .filter(({ room, plan }) => rooms.includes(room.id) && plan.id === 'breakfast')
    .map((rate) => ({ hotel, stay, rate, kind: 'member', amount: rate.price.memberPrice }));
}

/** Gives the first member some stays, when bookings are first asked for. */
export function addSampleStays(world: World): void {
  if (world.hotelStays.hasSamples) return;
  // Set before the bookings are made, so a later call returns at once even if one of them throws.
  world.hotelStays.hasSamples = true;
  samples.forEach((sample, n) => {
    const [first, ...others] = linesOf(sample);
    // A sample whose hotel or rates are not found is left out. The others keep their numbers,
    // which come from the position in the list.
    if (!first) return;
    const terms = { sample: `HOTEL${n + 1}`, seconds: SECONDS_TO_PAY, refused: sample.refused };
    const reservation = prebook(world, [first, ...others], terms);
    const people = { contact, guests: sample.rooms.map(() => contact), member: world.members.list[0]?.id };
    const payment = book(world, reservation, people, { codes: sample.codes });
    // The position picks the way of paying: HOTEL2 is at index 1 and pays by card, HOTEL3 at index
    // 2 by THAIQR.
    if (!sample.isUnpaid) world.paymentOrders.pay(payment, n % 2 ? 'CREDIT_CARD' : 'THAIQR');
  });
}
