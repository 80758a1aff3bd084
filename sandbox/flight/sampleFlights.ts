/*
 * Turns a fixed table of demo journeys into bookings of the first member, once per world. For each
 * row it picks offers with free seats on days counted from today, reserves them, fills in invented
 * travellers and a contact, then stores, books and, where asked, pays. The state shown later
 * follows from the row's payment deadline and ticketing time, which bookingStatus compares with
 * the clock.
 */
import { dayAfter, dayAt } from '../geography/clocks.ts';
import { findAirport, isDomestic } from '../geography/geography.ts';
import type { World } from '../world.ts';
import type { PassengerType } from './fares.ts';
import { findDepartures, findOffers, findReturns, type Offer, seatsLeft } from './offers.ts';
import { book, makeReservation, type Traveller } from './reservations.ts';

interface Sample {
  readonly from: string;
  readonly to: string;
  /** Days from today; the second is the way back. */
  readonly days: readonly [number, number?];
  readonly travellers: readonly PassengerType[];
  /**
   * The row is spread into the terms of book, so these optional fields must keep its names. One
   * left out takes the default there: 30 minutes to pay, 5000 ms for ticketing.
   */
  readonly minutesToPay?: number;
  readonly isPaid?: boolean;
  readonly ticketingMs?: number;
  readonly coupon?: string;
}

const [adult, child, infant] = ['adult', 'child', 'infant'] as const;
/**
 * With zero ticketing time bookingStatus passes from paid to ticketed at once; an infinite one
 * holds a booking at paid.
 */
const ticketed = { isPaid: true, ticketingMs: 0 };

/** One of each state: DEMO1, DEMO2 ... of Mr Jaidee. */
const samples: readonly Sample[] = [
  { from: 'BKK', to: 'CNX', days: [20], travellers: [adult], minutesToPay: 12 * 60 }, // can be paid all day
  { from: 'DMK', to: 'HKT', days: [16], travellers: [adult, adult], minutesToPay: 2 },
  { from: 'BKK', to: 'HDY', days: [12], travellers: [adult], minutesToPay: -60 }, // too late
  {
    from: 'BKK',
    to: 'KBV',
    days: [9],
    travellers: [adult, adult],
    isPaid: true,
    ticketingMs: Number.POSITIVE_INFINITY,
  },
  { from: 'BKK', to: 'NRT', days: [45, 52], travellers: [adult, adult, child], ...ticketed, coupon: 'ASIA10' },
  { from: 'BKK', to: 'HKT', days: [6, 9], travellers: [adult, adult, child, infant], ...ticketed },
  { from: 'BKK', to: 'SIN', days: [-2, 3], travellers: [adult], ...ticketed }, // there, not yet back
  { from: 'CNX', to: 'BKK', days: [-40], travellers: [adult], ...ticketed },
];

/**
 * Birth years move with the calendar: the child turns 8 this year, and the infant stays under two.
 */
const year = new Date().getFullYear();
const people = {
  adult: [
    ['Mr', 'SOMCHAI', '1990-05-12'],
    ['Mrs', 'SUDA', '1991-11-03'],
  ],
  child: [['Mstr', 'PHUPHA', `${year - 8}-03-15`]],
  infant: [['Miss', 'FASAI', `${year - 1}-01-20`]],
} as const;

/**
 * Counts afresh within each type, so adult, adult, child become SOMCHAI, SUDA and PHUPHA. When a
 * type runs out of names, its first one is used again.
 */
function nameTravellers(travellers: readonly Traveller[]): void {
  for (const type of [adult, child, infant])
    travellers
      .filter((traveller) => traveller.type === type)
      .forEach((traveller, n) => {
        const [title, firstname, birthDate] = people[type][n] ?? people[type][0];
        const nationality = { id: 1, code: 'TH', name: 'Thailand' };
        traveller.details = { title, firstname, lastname: 'JAIDEE', birthDate, nationality };
      });
}

/**
 * makeReservation throws on an offer with zero seats left, so those are passed over here.
 */
const hasSeats = (offer: Offer) => seatsLeft(offer) !== 0;

/** The first flights with a seat: a fare for each way inside the country, one for both abroad. */
function choose({ from, to, days: [out, back] }: Sample): string[] {
  const today = dayAt('BKK', Date.now());
  // Negative counts give past days: from 2026-03-05, -2 is 2026-03-03.
  const there = { from, to, day: dayAfter(today, out), cabin: 'ECONOMY' };
  if (back === undefined)
    return findOffers(there)
      .filter(hasSeats)
      .slice(0, 1)
      .map(({ key }) => key);
  const home = { ...there, from: to, to: from, day: dayAfter(today, back) };
  const [start, end] = [findAirport(from), findAirport(to)];
  const isAbroad = start && end && !isDomestic(start, end);
  // Abroad, returns are looked up by the group of the chosen departure, so the way out must be
  // settled first. Inside the country the two searches are independent.
  const first = (isAbroad ? findDepartures(there, home.day) : findOffers(there)).find(hasSeats);
  const second = (isAbroad ? findReturns(first?.group ?? '') : findOffers(home)).find(hasSeats);
  return [first, second].flatMap((offer) => offer?.key ?? []);
}

/** Gives the first member some bookings. They are made when bookings are first asked for: it takes a moment. */
export function addSampleFlights(world: World): void {
  if (world.flights.hasSamples) return;
  world.flights.hasSamples = true;
  samples.forEach((sample, n) => {
    const reservation = makeReservation(choose(sample), sample.travellers);
    nameTravellers(reservation.travellers);
    reservation.contact = {
      title: { id: 1, title: 'Mr' },
      firstname: 'SOMCHAI',
      lastname: 'JAIDEE',
      email: 'demo@example.com',
      phoneNumber: '0812345678',
      phoneCountryCode: { id: 1, code: '66' },
    };
    world.flights.reservations.set(reservation.id, reservation);
    // isSample holds back the mails, yet the member still gets members' prices.
    const { payment } = book(world, reservation, {
      ...sample,
      number: `DEMO${n + 1}`,
      member: world.members.list[0],
      isSample: true,
    });
    if (sample.isPaid) world.paymentOrders.pay(payment, 'THAIQR');
  });
}
