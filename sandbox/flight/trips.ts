import { distance, findAirport } from '../geography/geography.ts';
import { type Airport, airports, airportsOf } from '../geography/places.ts';
import { departures, type Flight, firstAfter, isNear, isShuttle, networkOf, onDay } from './timetable.ts';

const MINUTE = 60_000;
/** What it takes to change aircraft, and how long anyone waits for the next. */
const CHANGE = 60 * MINUTE;
const LONGEST_STOP = 9 * 60 * MINUTE;
/** Where the flights across half the world meet. */
const crossroads = ['BKK', 'SIN', 'HKG', 'ICN', 'DXB', 'TPE', 'NRT'];

/** The flights from one place to another, in flying order. */
export interface Trip {
  readonly flights: readonly Flight[];
  readonly first: Flight;
  readonly last: Flight;
  readonly cabin: string;
  /** Names the trip: "260305E/BKK.Z8203.HKG.Z5112.NRT". */
  readonly key: string;
}

const cabins: Record<string, string> = { E: 'ECONOMY', P: 'PREMIUM_ECONOMY', B: 'BUSINESS', F: 'FIRST' };

function makeTrip(flights: readonly Flight[], day: string, cabin: string): Trip {
  const [first, last] = [flights[0], flights.at(-1)];
  if (!first || !last) throw new Error('A trip without flights');
  const way = flights.map(({ from, airline, number }) => `${from.code}.${airline.code}${number}.`).join('');
  return { flights, first, last, cabin, key: `${day.slice(2).replaceAll('-', '')}${cabin[0]}/${way}${last.to.code}` };
}

/** The minutes from the first departure to the last arrival. */
export const minutesOf = ({ first, last }: Trip): number => (last.arrives - first.departs) / MINUTE;

/** Ways on: each flight number the next time it leaves. */
function goOn(flight: Flight, to: Airport): Flight[] {
  const ready = flight.arrives + CHANGE;
  return departures(flight.to, to)
    .map((departure) => firstAfter(departure, ready))
    .filter((next) => next.departs - ready <= LONGEST_STOP);
}

function isOnTheWay(from: Airport, stops: readonly Airport[], to: Airport): boolean {
  const points = [from, ...stops, to];
  const flown = points.reduce((sum, point, n) => sum + distance(point, points[n + 1] ?? point), 0);
  return flown <= 1.6 * distance(from, to) + 800;
}

const shortest = (trips: readonly Trip[], most: number): Trip[] =>
  trips.toSorted((a, b) => minutesOf(a) - minutesOf(b)).slice(0, most);

/** Every sensible way between two airports on a day. */
function ways(from: Airport, to: Airport, day: string, cabin: string): Trip[] {
  const sold = (found: readonly Flight[][]): Trip[] =>
    found
      .filter((flights) => flights.every(({ airline }) => networkOf(airline).cabins.includes(cabin)))
      .map((flights) => makeTrip(flights, day, cabin));
  const start = (stop: Airport) => departures(from, stop).map((departure) => onDay(departure, day));
  const direct = sold(start(to).map((flight) => [flight]));
  if (isNear(from, to) || isShuttle(from, to)) return direct;

  const oneStop = airports
    .filter((stop) => stop !== from && stop !== to && isOnTheWay(from, [stop], to))
    .map((stop) => sold(start(stop).flatMap((first) => goOn(first, to).map((next) => [first, next]))));

  // Nobody flies on from where the trip begins or ends, and comes back.
  const isBetween = ({ city }: Airport) => city !== from.city && city !== to.city;
  const meetings =
    distance(from, to) > 2500 ? crossroads.flatMap((code) => findAirport(code) ?? []).filter(isBetween) : [];
  const twoStops = meetings
    .flatMap((one) =>
      meetings.filter((other) => isOnTheWay(from, [one, other], to)).map((other) => [one, other] as const),
    )
    .map(([one, other]) =>
      sold(
        start(one).flatMap((first) =>
          goOn(first, other).flatMap((next) => goOn(next, to).map((last) => [first, next, last])),
        ),
      ),
    );
  // A few by each stop, so that there is something to choose from.
  const bestOf = (groups: readonly Trip[][], each: number, all: number) =>
    shortest(
      groups.flatMap((trips) => shortest(trips, each)),
      all,
    );
  return [...direct, ...bestOf(oneStop, 5, 45), ...bestOf(twoStops, 1, 6)];
}

/** A place of a search: "NRT" is an airport, "TYO*" all airports of the city. */
const airportsAt = (place: string): readonly Airport[] => {
  const airport = findAirport(place);
  return place.endsWith('*') ? airportsOf(place.slice(0, -1)) : airport ? [airport] : [];
};

const found = new Map<string, readonly Trip[]>();

export function searchTrips(from: string, to: string, day: string, cabin: string): readonly Trip[] {
  const key = [from, to, day, cabin].join();
  const known = found.get(key);
  if (known) return known;
  const trips = airportsAt(from).flatMap((start) => airportsAt(to).flatMap((end) => ways(start, end, day, cabin)));
  if (found.size > 50) found.clear();
  found.set(key, trips);
  return trips;
}

/** The trip that a key names, whenever it was found. */
export function readTrip(key: string): Trip | undefined {
  const [, year, month, date, letter = '', way = ''] = /^(\d\d)(\d\d)(\d\d)([EPBF])\/([\w.]+)$/.exec(key) ?? [];
  const day = `20${year}-${month}-${date}`;
  const points = way.split('.');
  const flights: Flight[] = [];
  for (let n = 0; n + 2 < points.length; n += 2) {
    const [from, to] = [findAirport(points[n] ?? ''), findAirport(points[n + 2] ?? '')];
    const departure =
      from && to && departures(from, to).find(({ airline, number }) => airline.code + number === points[n + 1]);
    if (!departure) return undefined;
    const before = flights.at(-1);
    flights.push(before ? firstAfter(departure, before.arrives + CHANGE) : onDay(departure, day));
  }
  return flights.length > 0 ? makeTrip(flights, day, cabins[letter] ?? '') : undefined;
}
