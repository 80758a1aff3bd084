/*
 * Runs `SearchResultFilter` over offers written as short texts and compares the keys that are
 * left, in their order. `journey` turns a text into segments, `offer` wraps journeys into a
 * `SearchResult`, and `keysOf` sends the list through every filter and then the ordering. A case
 * names only the choices that differ from `defaults`, so the other steps let everything through.
 */
import { describe, expect, it } from 'vitest';
import { Stop } from '../trip/Stop';
import { SearchResult } from './SearchResult';
import { type FilterValues, SearchResultFilter } from './SearchResultFilter';

const { Direct, OneStop, TwoUpStop } = Stop;

/** "BKK 06:30 Z4, HKT 08:00 Z6, CNX 12:15": the flights of a journey, and where the last one lands. */
const journey = (flights: string, tripDuration = 90) => {
  const points = flights.split(', ').map((point) => point.split(' '));
  // A bare time is on one fixed day at +07:00; a text with a "T" is taken as it is, which lets a
  // case use another offset.
  const at = (time = '') => (time.includes('T') ? time : `2027-03-05T${time}:00+07:00`);
  // Dropping the first point makes `n` the index of the point before: flight `n` leaves
  // `points[n]` and lands at the next one. The one time at a stop is thus both an arrival and a
  // departure.
  const segments = points.slice(1).map(([destinationAirport, arrival], n) => {
    const [sourceAirport, departure, airlineId] = points[n] ?? [];
    const times = { departureDatetime: at(departure), arrivalDatetime: at(arrival) };
    return { flightDetail: { sourceAirport, destinationAirport, airlineId, ...times } };
  });
  return { numberOfStop: segments.length - 1, tripDuration, segments };
};
const offer = (bookingKey: string, sellingPrice: number, ...journeys: ReturnType<typeof journey>[]) => {
  // `departASC` and `departDESC` sort by this field of the offer, not by its segments, so it has
  // to agree with the first flight.
  const departureDate = journeys[0]?.segments[0]?.flightDetail.departureDatetime;
  return new SearchResult({ bookingKey, departureDate, journeys, fareDetail: { routeFare: { sellingPrice } } });
};

const defaults: FilterValues = {
  stopType: undefined,
  durationStop: [1, 20],
  stopPointSelectList: [],
  airlineSelectList: [],
  priceRange: [900, 9000],
  departTimeRange: [0, 24],
  arrivalTimeRange: [0, 24],
  orderBy: 'priceASC',
};
/**
 * The keys are joined by spaces, and "both ways" is a single key that holds one itself.
 */
const keysOf = (offers: readonly SearchResult[], chosen: Partial<FilterValues>) =>
  new SearchResultFilter(offers, { ...defaults, ...chosen }, defaults)
    .filterByStopType()
    .filterByDuration()
    .filterByStopPoint()
    .filterByAirline()
    .filterByPrice()
    .filterByDepartTime()
    .filterByArriveTime()
    .orderBy()
    .searchResult.map(({ bookingKey }) => bookingKey)
    .join(' ');

describe('an offer stays when one of its journeys passes', () => {
  // The values sit on the edges of the ranges. Hours 2 to 5 mean 2 * 60 to (5 + 1) * 60 minutes:
  // 120 and 360 stay, 119 and 361 go. A departure at 05:59 is outside 6 to 12, and 13:00 is as
  // well.
  const offers = [
    offer('direct', 1000, journey('BKK 06:00 Z4, CNX 07:15', 120)),
    offer('late', 2000, journey('BKK 18:59 Z6, CNX 23:30', 360)),
    offer('one', 3000, journey('BKK 05:59 Z4, HKT 08:00 Z6, CNX 12:59', 361)),
    offer('two', 4000, journey('BKK 13:00 Z4, HKT 15:00 Z4, KBV 17:00 Z8, CNX 19:00', 119)),
    offer('both ways', 5000, journey('BKK 09:00 Z5, CNX 10:00'), journey('CNX 20:00 Z5, USM 21:00 Z5, BKK 22:00')),
  ];
  // The offer "both ways" often stays because of its second journey: that one has the single stop,
  // passes USM, leaves at 20:00 and lands at 22:00.
  it.each<[string, Partial<FilterValues>, string]>([
    ['nothing chosen', {}, 'direct late one two both ways'],
    ['no stop', { stopType: Direct }, 'direct late both ways'],
    ['one stop', { stopType: OneStop }, 'one both ways'],
    ['more stops', { stopType: TwoUpStop }, 'two'],
    ['hours up to their last minute', { durationStop: [2, 5] }, 'direct late'],
    ['a stop at HKT', { stopPointSelectList: ['HKT'] }, 'one two'],
    ['a stop at HKT or USM', { stopPointSelectList: ['HKT', 'USM'] }, 'one two both ways'],
    ['a stop at CNX, where all end', { stopPointSelectList: ['CNX'] }, ''],
    [
      'no stop, and an airport chosen before',
      { stopType: Direct, stopPointSelectList: ['HKT'] },
      'direct late both ways',
    ],
    ['the airline of a later flight', { airlineSelectList: ['Z8', 'Z6'] }, 'late one two'],
    ['a price, with both ends', { priceRange: [2000, 4000] }, 'late one two'],
    ['the hour of departure', { departTimeRange: [6, 12] }, 'direct both ways'],
    ['the hour of departure, to the last one', { departTimeRange: [18, 24] }, 'late both ways'],
    ['the hour of arrival', { arrivalTimeRange: [12, 22] }, 'one two both ways'],
    ['two things at once', { stopType: Direct, priceRange: [900, 2000], airlineSelectList: ['Z6'] }, 'late'],
  ])('%s', (_name, chosen, expected) => {
    expect(keysOf(offers, chosen)).toBe(expected);
  });
});

describe('the order', () => {
  // Tokyo's clock is two hours ahead: 08:00 there is 06:00 in Bangkok.
  const offers = [
    offer('a', 3000, journey('BKK 07:00 Z4, NRT 2027-03-05T15:00:00+09:00'), journey('NRT 10:00 Z4, BKK 12:00')),
    offer('b', 1000, journey('NRT 2027-03-05T08:00:00+09:00 Z4, BKK 14:00'), journey('BKK 10:00 Z4, NRT 11:00')),
    offer('c', 3000, journey('BKK 09:00 Z4, NRT 12:00'), journey('NRT 10:00 Z4, BKK 11:00')),
  ];
  // By the clock a would leave before b, 07:00 against 08:00, but as moments b is first. Likewise
  // a lands at 13:00 Bangkok time, between c at 12:00 and b at 14:00. Equal offers keep their
  // order downwards too, as a and c do at 3000, because the keys are negated rather than the list
  // reversed.
  it.each([
    ['priceASC', 'b a c'],
    ['unheard of' as 'priceASC', 'b a c'],
    ['priceDESC', 'a c b'],
    ['departASC', 'b a c'],
    ['departDESC', 'c a b'],
    ['arrivalASC', 'c a b'], // the arrival of the way there
    ['arrivalDESC', 'a b c'], // the arrival of the way back
  ] as const)('%s compares moments, and leaves equals as they came', (orderBy, expected) => {
    expect(keysOf(offers, { orderBy })).toBe(expected);
    // The cases share `offers`, so ordering must leave the given list untouched.
    expect(offers.map(({ bookingKey }) => bookingKey).join(' ')).toBe('a b c');
  });
});
