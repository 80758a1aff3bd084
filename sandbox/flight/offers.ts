import { chance } from '../chance.ts';
import { type Price, priceOf, shareOf } from './fares.ts';
import { isShuttle, networkOf } from './timetable.ts';
import { readTrip, searchTrips, type Trip } from './trips.ts';

/** A price for one trip, or for one leg of a return trip that is sold in two choices. */
export interface Offer {
  readonly key: string;
  readonly type: 'NORMAL' | 'SPLIT_DEPARTURE' | 'SPLIT_RETURN';
  /** Finds the ways back of a departure. */
  readonly group?: string;
  /** What the traveller sees. */
  readonly shown: readonly Trip[];
  /** What the price pays for. */
  readonly paid: readonly Trip[];
  readonly price: Price;
}

/** Places as `searchTrips` takes them, the day as "2026-03-05". */
export interface Wish {
  readonly from: string;
  readonly to: string;
  readonly day: string;
  readonly cabin: string;
  /** Travellers with a seat of their own; 1 when absent. */
  readonly seats?: number;
}

const oneWay = (trip: Trip): Offer => ({
  key: trip.key,
  type: 'NORMAL',
  shown: [trip],
  paid: [trip],
  price: priceOf([trip]),
});

/** Its price is the lowest that the ways back leave. */
function departure(trip: Trip, back: Wish, cheapest: Trip): Offer {
  const group = `${trip.key}~${back.day}~${back.from}~${back.to}~${back.seats ?? 1}`;
  const paid = [trip, cheapest];
  return { key: group, group, type: 'SPLIT_DEPARTURE', shown: [trip], paid, price: priceOf(paid) };
}

function wayBack(there: Trip, back: Trip): Offer {
  const paid = [there, back];
  return { key: `${there.key}~${back.key}`, type: 'SPLIT_RETURN', shown: [back], paid, price: priceOf(paid) };
}

/** What is known to have too few seats is left out. */
const tripsFor = ({ from, to, day, cabin, seats = 1 }: Wish) =>
  searchTrips(from, to, day, cabin).filter((trip) => (seatsOn(trip) || seats) >= seats);

function cheapestOf(wish: Wish): Trip | undefined {
  const priced = tripsFor(wish).map((trip) => ({ trip, share: shareOf(trip) }));
  return priced.sort((a, b) => a.share - b.share)[0]?.trip;
}

export const findOffers = (wish: Wish): Offer[] => tripsFor(wish).map(oneWay);

/** The first choice of a return trip; `backOn` is the day of the way back. */
export function findDepartures(wish: Wish, backOn: string): Offer[] {
  const back = { ...wish, from: wish.to, to: wish.from, day: backOn };
  const cheapest = cheapestOf(back);
  return cheapest ? tripsFor(wish).map((trip) => departure(trip, back, cheapest)) : [];
}

function readGroup(group: string): { there: Trip; back: Wish } | undefined {
  const [key = '', day = '', from = '', to = '', seats] = group.split('~');
  const there = readTrip(key);
  return there && to ? { there, back: { from, to, day, cabin: there.cabin, seats: Number(seats ?? 1) } } : undefined;
}

/** The second choice: all ways back from a departure that was chosen. */
export function findReturns(group: string): Offer[] {
  const found = readGroup(group);
  return found ? tripsFor(found.back).map((trip) => wayBack(found.there, trip)) : [];
}

/** The offer that a key names, whenever it was found. */
export function readOffer(key: string): Offer | undefined {
  const [name = '', copy] = key.split('#');
  const offer = readName(name);
  return offer && copy ? copyOf(offer, Number(copy)) : offer;
}

function readName(name: string): Offer | undefined {
  const [first = '', second = ''] = name.split('~');
  const [trip, back, group] = [readTrip(first), readTrip(second), readGroup(name)];
  if (!trip || back) return trip && back && wayBack(trip, back);
  if (!group) return oneWay(trip);
  const cheapest = cheapestOf(group.back);
  return cheapest && departure(trip, group.back, cheapest);
}

/** The same flights for a little more: lists for measuring are filled up with them. */
export function copyOf(offer: Offer, n: number): Offer {
  const { fare, fullFare, memberFare } = offer.price;
  const price = { ...offer.price, fare: fare + n, fullFare: fullFare + n, memberFare: memberFare + n };
  return { ...offer, key: `${offer.key}#${n}`, price };
}

/** Undefined while there are plenty; 0 when others were faster, and the offer is refused once it is chosen. */
export const seatsLeft = ({ shown: [trip] }: Offer): number | undefined => trip && seatsOn(trip);

function seatsOn(trip: Trip): number | undefined {
  if (isShuttle(trip.first.from, trip.last.to)) return undefined;
  const free = chance(`${trip.key.slice(6)} busy`);
  if (free < 1 / 80) return 0;
  return free < 1 / 4 ? 1 + Math.floor(36 * free) : undefined;
}

/** What its conditions allow. */
export function conditionsOf(trip: Trip): { refundable: boolean; changable: boolean; cancellable: boolean } {
  const isFull = trip.flights.every(({ airline }) => networkOf(airline).price >= 1);
  const refundable = isFull && chance(`${trip.key.slice(6)} refund`) < 0.6;
  return { refundable, changable: isFull || chance(`${trip.key.slice(6)} change`) < 0.5, cancellable: refundable };
}
