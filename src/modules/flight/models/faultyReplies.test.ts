/*
 * Breaks sandbox replies one place at a time and checks that the models built from them can still
 * be read in full. `eachFault` changes the reply in place and calls back while the fault is in it;
 * the callback builds a fresh model, and `readAll` walks its fields and getters. The last test
 * gives `SearchReply` entries that hold no flight.
 */
import { expect, it } from 'vitest';
import { tripDetailRecord } from '../../../../sandbox/flight/flightRecords.ts';
import { bookingRecord } from '../../../../sandbox/flight/reservationRecords.ts';
import { addSampleFlights } from '../../../../sandbox/flight/sampleFlights.ts';
import { createWorld } from '../../../../sandbox/world.ts';
import { SearchReply } from './results/SearchReply';
import { SearchResultDetail } from './results/SearchResultDetail';
import { FlightBooking } from './retrieve/FlightBooking';

/**
 * Climbs the prototypes up to `Object.prototype`, so the getters that `SearchResultDetail`
 * inherits from `SearchResult` are read too.
 */
const gettersOf = (record: object): string[] => {
  const kind = Object.getPrototypeOf(record);
  if (Array.isArray(record) || !kind || kind === Object.prototype) return [];
  const own = Object.entries(Object.getOwnPropertyDescriptors(kind)).flatMap(([name, { get }]) => (get ? [name] : []));
  return [...own, ...gettersOf(kind)];
};

/** Reads everything that a record holds or works out. */
function readAll(value: unknown, seen = new Set<unknown>()): void {
  // Such a word inside a text means that a missing value was formatted into it. A plain undefined
  // or null passes.
  if (Number.isNaN(value) || (typeof value === 'string' && /undefined|NaN|null/.test(value)))
    throw new Error(`It reads ${value}`);
  if (typeof value !== 'object' || value === null || value instanceof Date || seen.has(value)) return;
  seen.add(value);
  for (const name of [...Object.keys(value), ...gettersOf(value)])
    if (name !== 'json' && name !== 'structure') readAll(Reflect.get(value, name), seen);
}

/** Puts a wrong value at every place of a reply in turn; of alike places only at the first. */
function eachFault(reply: unknown, check: (path: string) => void, path = '', seen = new Set<string>()): void {
  if (typeof reply !== 'object' || reply === null) return;
  for (const [name, value] of Object.entries(reply)) {
    // Every index is written as 0, so `journeys[1]` has the same place as `journeys[0]` and is
    // skipped.
    const place = `${path}.${Array.isArray(reply) ? 0 : name}`;
    if (seen.has(place)) continue;
    seen.add(place);
    for (const wrong of [undefined, 'text', [null]]) {
      Reflect.set(reply, name, wrong);
      check(`${place} = ${JSON.stringify(wrong)}`);
    }
    // Put back before going deeper, so that just one place is wrong at a time.
    Reflect.set(reply, name, value);
    eachFault(value, check, place, seen);
  }
}

const world = createWorld();
addSampleFlights(world);
const reservation = [...world.flights.reservations.values()].findLast(({ legs }) => legs[1]?.own)!;
/**
 * The round trip through JSON makes a plain copy, so the faults do not reach the records of the
 * world.
 */
const booking = JSON.parse(JSON.stringify(bookingRecord(world, reservation, reservation.booking!)));
const offer = JSON.parse(JSON.stringify(tripDetailRecord(reservation.legs[1]!.own!, true)));

it.each([
  ['a booking', booking, FlightBooking],
  ['a trip', offer, SearchResultDetail],
])('reads %s whatever is wrong with it', (_name, reply, Model) => {
  // The whole reply has to pass first, or a failure below would say nothing about the fault.
  readAll(new Model(reply));
  let faults = 0;
  eachFault(reply, (fault) => {
    faults++;
    expect(() => readAll(new Model(reply)), fault).not.toThrow();
  });
  // Guards against a walk that finds nothing to break: with three wrong values a place, this needs
  // at least 34 places.
  expect(faults).toBeGreaterThan(100);
});

it('leaves out an offer without flights instead of losing the message', () => {
  const data_list = [{ bookingKey: 'a' }, null, { journeys: [{}] }, { ...offer, bookingKey: 'b' }];
  const reply = new SearchReply({ data: { data_list } });
  expect(reply.readOffers().map(({ bookingKey }) => bookingKey)).toEqual(['b']);
  expect(new SearchReply('nothing').readOffers()).toEqual([]);
});
