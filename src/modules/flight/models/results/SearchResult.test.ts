/*
 * Checks what offers, journeys, fares and facilities work out from small handmade replies.
 * `flight` and `offer` build the least that a route needs; the other cases pass just the fields in
 * question, so they also show what a missing field turns into.
 */
import { describe, expect, it } from 'vitest';
import { FacilityDetail } from '../detail/FacilityDetail';
import { Journey } from '../trip/Journey';
import { RouteFare } from './RouteFare';
import { SearchResult } from './SearchResult';

const flight = (source: string, destination: string, airlineId = 'Z4') => ({
  cabinClass: 'economy',
  flightDetail: { sourceAirport: source, destinationAirport: destination, airlineId, flightNumber: 623 },
});
/**
 * Each journey claims one stop but has a single flight, so the total of 2 below can come only from
 * `numberOfStop`, not from counting segments.
 */
const offer = (...routes: [string, string][]) =>
  new SearchResult({ journeys: routes.map(([from, to]) => ({ numberOfStop: 1, segments: [flight(from, to)] })) });

// With two journeys the third code is where the second one lands. DMK instead of BKK shows that
// the start is not simply repeated, and HND, where the way back begins, is left out.
it('names its route', () => {
  expect(offer(['BKK', 'NRT']).routeString).toBe('BKK-NRT');
  expect(offer(['BKK', 'NRT'], ['HND', 'DMK']).routeString).toBe('BKK-NRT-DMK');
  expect(offer(['BKK', 'NRT'], ['HND', 'DMK']).totalNumberOfStops).toBe(2);
  expect(offer(['BKK', 'NRT']).cabinClass).toBe('ECONOMY');
});

// The second Z4 flight adds no logo, and the first one of each airline stands for it. 125 minutes
// are 2 * 60 + 5.
it('draws one logo for each airline of a journey', () => {
  const segments = [flight('BKK', 'HKG', 'Z4'), flight('HKG', 'ICN', 'Z8'), flight('ICN', 'NRT', 'Z4')];
  const journey = new Journey({ segments, tripDuration: 125 });
  expect(journey.airlineSegment.map(({ flightDetail }) => flightDetail.flightCode)).toEqual(['Z4 623', 'Z8 623']);
  expect(journey.tripDurationInAppFormat).toEqual({ hours: 2, minutes: 5 });
});

it('never makes up how many seats are left', () => {
  expect(new SearchResult({ availability: 3 }).availability).toBe(3);
  expect(new SearchResult({ availability: 0 }).availability).toBe(0);
  expect(new SearchResult({}).availability).toBe(0);
});

describe('the price', () => {
  const fare = { sellingPrice: 1200, fullPrice: 1500, tax: 200 };
  it.each([
    ['of a guest', {}, { sellingPrice: 1200, appliedDiscount: 0, discountIfLogin: 0, hasKudoraDiscount: false }],
    [
      'with a member price',
      { kudoraPrice: 1100 },
      { sellingPrice: 1200, discountIfLogin: 100, hasKudoraDiscount: true },
    ],
    ['with a member price that saves nothing', { kudoraPrice: 1200 }, { hasKudoraDiscount: false }],
    ['that was never another one', { fullPrice: undefined }, { fullPrice: 1200, savedPrice: 0 }],
    ['of a member', { customerSellingPrice: 1100 }, { sellingPrice: 1100, appliedDiscount: 100, savedPrice: 300 }],
  ])('%s', (_name, more, expected) => {
    // Just the named members are compared. The undefined `fullPrice` overwrites the 1500, so it
    // falls back to the selling price of 1200. For the member, `savedPrice` stays 1500 - 1200 =
    // 300, because it goes by what everyone pays, while the 100 of the member's own price count as
    // `appliedDiscount`.
    expect(new RouteFare({ ...fare, ...more })).toMatchObject(expected);
  });

  // With FARE_ONLY the tax of 200 is taken out of both prices, 1200 - 200 and 1500 - 200, and
  // stands beside them. An unknown mode shows the same as ALL: the whole price, with 0 on top.
  it.each([
    ['ALL', { sellingPrice: 1200, tax: 0 }, { sellingPrice: 1500, tax: 0 }],
    ['FARE_ONLY', { sellingPrice: 1000, tax: 200 }, { sellingPrice: 1300, tax: 200 }],
    ['else', { sellingPrice: 1200, tax: 0 }, { sellingPrice: 1500, tax: 0 }],
  ])('is shown as the offer says: %s', (priceDisplayMode, price, full) => {
    const shown = new SearchResult({ priceDisplayMode, fareDetail: { routeFare: fare } });
    expect(shown.sellingPriceAndTaxWithGimmick).toEqual(price);
    expect(shown.fullPriceAndTaxWithGimmick).toEqual(full);
  });
});

// The adult item of weight 20 has 0 pieces, so it is neither the default nor listed; the next
// adult item, of weight 7, takes its place.
it('counts only baggage that has pieces', () => {
  const item = (passengerType: string, piece: number, weight: number) => ({ passengerType, piece, weight });
  const items = [item('adult', 0, 20), item('adult', 1, 7), item('child', 1, 7), item('pet', 1, 5)];
  const { baggage } = new FacilityDetail({ baggage: { available: true, items } });
  expect(baggage.defaultBaggage).toEqual({ piece: 1, weight: 7, baggageType: null });
  expect(baggage.byPassenger).toMatchObject({ adult: [{ weight: 7 }], child: [{ weight: 7 }], infant: [] });
  expect(new FacilityDetail().baggage.defaultBaggage).toEqual({ piece: 0, weight: 0, baggageType: null });
});
