import { chance, pick } from '../chance.ts';
import { dayAfter, dayAt, momentAt } from '../geography/clocks.ts';
import { countryOf, distance } from '../geography/geography.ts';
import type { Airport } from '../geography/places.ts';
import { type Airline, airlines } from './airlines.ts';

interface Network {
  /** Where the airline is at home: it flies from there, and back. */
  readonly hubs: readonly string[];
  /** How far the airline flies, in kilometres. */
  readonly reach: number;
  /** The airline's price level: the usual price is 1. */
  readonly price: number;
  readonly cabins: readonly string[];
  /** The airline whose aircraft and crew fly some of its flights. */
  readonly partner?: string;
}

const allCabins = ['ECONOMY', 'PREMIUM_ECONOMY', 'BUSINESS', 'FIRST'];
const networks: Record<string, Network> = {
  Z1: { hubs: ['DMK', 'BKK', 'UTP'], reach: 5000, price: 0.78, cabins: ['ECONOMY'] },
  Z2: { hubs: ['CNX', 'BKK'], reach: 3500, price: 0.9, cabins: ['ECONOMY', 'PREMIUM_ECONOMY'] },
  Z3: { hubs: ['HKT', 'BKK'], reach: 3500, price: 0.95, cabins: ['ECONOMY', 'BUSINESS'] },
  Z4: { hubs: ['BKK'], reach: 10_500, price: 1.25, cabins: allCabins, partner: 'Z2' },
  Z5: { hubs: ['NRT', 'KIX'], reach: 10_500, price: 1.2, cabins: allCabins, partner: 'Z6' },
  Z6: { hubs: ['HND', 'FUK'], reach: 6000, price: 0.85, cabins: ['ECONOMY'] },
  Z7: { hubs: ['LHR', 'CDG'], reach: 11_000, price: 1.15, cabins: allCabins, partner: 'Y3' },
  Z8: { hubs: ['HKG', 'TPE', 'PVG', 'HAN'], reach: 10_500, price: 0.95, cabins: ['ECONOMY', 'BUSINESS'] },
  Z9: { hubs: ['SIN', 'KUL', 'SGN', 'DPS'], reach: 5500, price: 0.75, cabins: ['ECONOMY'] },
  Y1: { hubs: ['ICN', 'GMP'], reach: 10_500, price: 1, cabins: allCabins, partner: 'Z6' },
  Y2: { hubs: ['DXB'], reach: 12_500, price: 1.1, cabins: allCabins, partner: 'Z7' },
  Y3: { hubs: ['ZRH'], reach: 10_500, price: 1.3, cabins: allCabins, partner: 'Z7' },
};
const nowhere: Network = { hubs: [], reach: 0, price: 1, cabins: [] };
export const networkOf = (airline: Airline): Network => networks[airline.code] ?? nowhere;

/** Airports without customs. */
const domesticOnly = new Set(['CEI', 'URT', 'KKC', 'UTH', 'UBP']);
/** Nobody flies so little: there is no offer between Bangkok and Pattaya, Phuket and Krabi, Samui and Surat Thani. */
export const isNear = (a: Airport, b: Airport): boolean => distance(a, b) < 140;
/** Pattaya and Samui: one airline, one price, an hour in the air and no stops. */
export const isShuttle = (a: Airport, b: Airport): boolean => [a.code, b.code].sort().join() === 'USM,UTP';

/** Invented too. The Heron has propellers. */
const aircraftFor = (kilometres: number): readonly string[] => {
  if (kilometres > 4000) return ['Albatross 300', 'Albatross 350', 'Condor 400'];
  return kilometres > 650 ? ['Swift 180', 'Swift 220'] : ['Swift 180', 'Swift 220', 'Tern 110', 'Heron 70'];
};

export const hasPropellers = ({ aircraft }: { aircraft: string }): boolean => aircraft.startsWith('Heron');

/** A flight that leaves every day at the same time. */
interface Departure {
  readonly airline: Airline;
  readonly number: string;
  readonly from: Airport;
  readonly to: Airport;
  /** The minute of the day, on the clocks of `from`. */
  readonly minute: number;
  /** The flying time in minutes. */
  readonly duration: number;
  readonly aircraft: string;
  readonly operator?: Airline;
}

/** A departure on one day. */
export interface Flight extends Departure {
  readonly departs: number;
  readonly arrives: number;
}

function fliesBetween(airline: Airline, from: Airport, to: Airport, kilometres: number): boolean {
  if (isShuttle(from, to)) return airline.code === 'Z1';
  const { hubs, reach } = networkOf(airline);
  return kilometres <= reach && (hubs.includes(from.code) || hubs.includes(to.code));
}

function departuresOf(airline: Airline, from: Airport, to: Airport, kilometres: number): Departure[] {
  const route = airline.code + from.code + to.code;
  const aDay = kilometres < 1000 ? 7 : kilometres < 2500 ? 3 : 2;
  // Short flights keep the night free.
  const [first, last] = kilometres < 1000 ? [330, 1350] : [0, 1435];
  const inFives = (minutes: number) => Math.round(minutes / 5) * 5;
  return Array.from({ length: aDay }, (_, n) => {
    const own = route + n;
    return {
      airline,
      from,
      to,
      number: `${Math.floor(10 + 89 * chance(route))}${n + 1}`,
      minute: inFives(first + ((last - first) * (n + 0.9 * chance(own))) / aDay),
      duration: isShuttle(from, to) ? 60 : inFives(30 + kilometres / 13 + 15 * chance(`${own} way`)),
      aircraft: pick(aircraftFor(kilometres), `${own} aircraft`),
      operator:
        chance(`${own} operator`) < 0.25 ? airlines.find(({ code }) => code === networkOf(airline).partner) : undefined,
    };
  });
}

const routes = new Map<string, readonly Departure[]>();

/** Every direct flight of a day between two airports. */
export function departures(from: Airport, to: Airport): readonly Departure[] {
  const key = from.code + to.code;
  const known = routes.get(key);
  if (known) return known;
  const kilometres = distance(from, to);
  const isAbroad = countryOf(from) !== countryOf(to);
  const isClosed = isAbroad && (domesticOnly.has(from.code) || domesticOnly.has(to.code));
  const found =
    isNear(from, to) || isClosed
      ? []
      : airlines
          .filter((airline) => fliesBetween(airline, from, to, kilometres))
          .flatMap((airline) => departuresOf(airline, from, to, kilometres));
  routes.set(key, found);
  return found;
}

export function onDay(departure: Departure, day: string): Flight {
  const departs = momentAt(departure.from.city, day, departure.minute);
  return { ...departure, departs, arrives: departs + departure.duration * 60_000 };
}

/** The first time that it leaves at or after a moment. */
export function firstAfter(departure: Departure, moment: number): Flight {
  const day = dayAt(departure.from.city, moment);
  const today = onDay(departure, day);
  return today.departs >= moment ? today : onDay(departure, dayAfter(day));
}
