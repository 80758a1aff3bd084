/*
 * Tests the flight filter through its UI store, against a real root store filled with made-up
 * offers. A test opens the filter for the departure leg, makes choices, applies or closes them,
 * and then reads the list on show, the texts or the marked chips. A table of step sequences covers
 * how drafts, applied choices and offers that arrive later work together. The last test looks at
 * the stores underneath, where lists are asked for by filter key.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { FilterCloneManager } from '../../managers/FilterCloneManager';
import { SearchResult } from '../../models/results/SearchResult';
import { readPlace } from '../../models/search/SearchPlace';
import { Stop } from '../../models/trip/Stop';
import type { FlightRootStore } from '../FlightRootStore';
import type { FlightFilterUIStore } from './FlightFilterUIStore';

let flight: FlightRootStore;
let filter: FlightFilterUIStore;

/**
 * The price doubles as the booking key, which lets the tests tell offers apart by price alone.
 * With a stop there are two segments and numberOfStop is 1; without one there is a single segment
 * to CNX and it is 0.
 */
const offer = (sellingPrice: number, tripDuration = 90, airlineId = 'Z4', stop?: string) => {
  const flightTo = (destinationAirport: string) => ({ flightDetail: { airlineId, destinationAirport } });
  const segments = [...(stop ? [flightTo(stop)] : []), flightTo('CNX')];
  return new SearchResult({
    bookingKey: `${sellingPrice}`,
    fareDetail: { routeFare: { sellingPrice }, currency: { code: 'USD' } },
    journeys: [{ tripDuration, segments, numberOfStop: segments.length - 1 }],
  });
};
/**
 * Replaces the whole list, so a test that wants to add offers has to pass the earlier ones again.
 */
const found = (...offers: readonly SearchResult[]) => {
  flight.FlightSearchResultStore.departureFlightSearchResults = offers;
};
/** The prices of the list on show. */
const shown = () => flight.FlightSearchResultUIStore.departureFlightSearchResults.map((entry) => entry.shownPrice);

beforeEach(() => {
  flight = RootStore.create().FlightRootStore;
  filter = flight.FlightFilterUIStore;
  // The clone manager is shared and outlives the new root store. Without this, a draft could show
  // the list that an earlier test left behind.
  FilterCloneManager.instance.setClone('departure', []);
  // Deliberately not in price order, so that an untouched list differs from a sorted one. Only the
  // offer at 2000 has a stop and another airline.
  found(offer(3000, 330), offer(1000, 95), offer(2000, 180, 'Z6', 'HKT'));
});

it('offers what was found', () => {
  filter.setCurrentResultType('departure');
  filter.openFilter('departure');
  expect(filter.defaultPriceRange('departure')).toEqual([1000, 3000]);
  // The shortest journey, 95 minutes, counts as 1 hour and the longest, 330 minutes, as 5.
  expect(filter.defaultDurationStop('departure')).toEqual([1, 5]);
  expect(filter.allAirlinesList('departure').map(({ code }) => code)).toEqual(['Z4', 'Z6']);
  expect(filter.allStopPointsList('departure').map(({ code }) => code)).toEqual(['HKT']);
  filter.setAirlineSelect('Z6', 'departure');
  filter.setAirlineSelect('Z4', 'departure');
  expect(filter.isSelectAirlineAll('departure')).toBe(true);
  filter.setAirlineSelectAll('departure'); // chosen in another order, now in the list's
  expect(filter.airlineSelected('departure')).toEqual(['Z4', 'Z6']);
  // The choice now equals the full list in the same order, so pressing again clears it.
  filter.setAirlineSelectAll('departure');
  expect(filter.airlineSelected('departure')).toEqual([]);
});

it('names the route both ways', () => {
  // The lower-case code checks that the route is written in capitals.
  const place = (code: string) => readPlace({ type: 'airport', code });
  Object.assign(flight.FlightSearchUIStore, { from: place('bkk'), to: place('CNX') });
  expect([filter.departFlight, filter.returnFlight]).toEqual(['BKK - CNX', 'CNX - BKK']);
});

describe('the list', () => {
  const steps: Record<string, () => void> = {
    open: () => filter.openFilter('departure'),
    direct: () => filter.setStopType(Stop.Direct, 'departure'),
    cheap: () => filter.setPriceRange([1000, 2000], 'departure'),
    dearest: () => filter.setOrderBy('priceDESC', 'departure'),
    clear: () => filter.clearFilter('departure'),
    done: () => filter.applyFilter('departure'),
    close: () => filter.closeFilter('departure'),
    // The added offer lies outside the ranges measured at opening: 500 is below the lowest price
    // of 1000, and 1200 minutes are 20 hours against a longest of 5. It is direct, so the stop
    // filter lets it through.
    more: () => found(...flight.FlightSearchResultStore.departureFlightSearchResults, offer(500, 1200)),
    leave: () => filter.clearAllFilter(),
  };
  const delivered = [3000, 1000, 2000];
  // Each path is a list of step names, run from left to right. In 'open direct done close open
  // more' the applied filter gives 1000 and 3000, and the draft begun by the second opening keeps
  // the late offer at 500 out of sight.
  it.each([
    ['as delivered at first', '', delivered],
    ['follows what is applied', 'open direct dearest done close', [3000, 1000]],
    ['stands still while choices are made', 'open direct done close open more', [1000, 3000]],
    [
      'goes on after choices that were given up',
      'open direct done close open clear cheap close more',
      [...delivered, 500],
    ],
    [
      'keeps its filter when other choices are given up',
      'open direct done close open cheap close more',
      [500, 1000, 3000],
    ],
    ['is not filtered after a first look', 'open direct close more', [...delivered, 500]],
    ['is not filtered after clearing', 'open direct done close open clear done close', delivered],
    ['follows a choice that is made after clearing', 'open clear direct done close', [1000, 3000]],
    ['lets later offers through that no slider bars', 'open dearest done close more', [3000, 2000, 1000, 500]],
    ['still does when the filter was opened again', 'open done close more open close', [500, 1000, 2000, 3000]],
    ['drops the price, and only that, at the next look', 'open direct cheap done close open done close', [1000, 3000]],
    ['keeps only the order for the next search', 'open direct cheap done close leave', [1000, 2000, 3000]],
  ])('%s', (_name, path, expected) => {
    for (const step of path.split(' ')) {
      steps[step]?.();
      // Reading has an effect too: with an applied filter, working out the list stores the copy
      // that a following draft shows.
      shown(); // the list below the filter goes on being drawn
    }
    expect(shown()).toEqual(expected);
  });
});

it('forgets at closing what was not applied', () => {
  filter.openFilter('departure');
  filter.setStopType(Stop.OneStop, 'departure');
  filter.applyFilter('departure');
  filter.closeFilter('departure');
  filter.openFilter('departure');
  filter.setStopType(Stop.OneStop, 'departure'); // pressed again: taken back
  filter.onPressOnly('departure', 'Z6');
  expect(filter.stopType('departure')).toBeUndefined();
  // Closing copies the applied choices back over the draft, so the stop kind returns and the
  // airline choice disappears.
  filter.closeFilter('departure');
  expect(filter.stopType('departure')).toBe(Stop.OneStop);
  expect(filter.airlineSelected('departure')).toEqual([]);
});

// Every choice differs from its default, as a duration or price range equal to the default counts
// as no choice. Duration and stop airports share one chip.
it.each([
  ['stop', () => filter.setDurationStop([1, 3], 'departure')],
  ['stop', () => filter.setStopPointSelect('HKT', 'departure')],
  ['airlines', () => filter.onPressOnly('departure', 'Z4')],
  ['price', () => filter.setPriceRange([1000, 2500], 'departure')],
  ['time', () => filter.setArrivalTimeRange([0, 23], 'departure')],
])('marks the chip of what is applied: %s', (kind, choose) => {
  const marked = () =>
    ['stop', 'airlines', 'price', 'time', 'baggage'].filter((name) => filter.filteredCheck(name, 'departure'));
  filter.openFilter('departure');
  choose();
  // Chips follow the applied choices, so a draft marks none of them.
  expect(marked()).toEqual([]);
  filter.applyFilter('departure');
  expect(marked()).toEqual([kind]);
  // The sort chip is marked although no order was chosen here.
  expect(filter.filteredCheck('sort', 'departure')).toBe(true);
});

it('writes ranges out, prices in the currency of the offers', () => {
  filter.openFilter('departure');
  const time = (low: number, high: number) => {
    filter.setDepartTimeRange([low, high], 'departure');
    return filter.departTimeTextRange('departure');
  };
  // The whole day has a text of its own, which appears as its key here. Otherwise an end at 24 is
  // written as 23.59, while 12 stays 12.00.
  expect([time(0, 24), time(5, 24), time(0, 12)]).toEqual([
    'flight.filter.text.anytime',
    '05.00 - 23.59',
    '00.00 - 12.00',
  ]);
  expect(filter.durationStopText('departure')).toBe('1 - 5 hrs');
  expect(filter.priceRangeText('departure')).toBe('1,000 - 3,000 USD');
  // With a single offer both ends of each range meet. Opening again is what measures the new list.
  found(offer(1000));
  filter.openFilter('departure');
  expect(filter.priceRangeText('departure')).toBe('1,000 - 1,000 USD');
  expect([filter.isHasOnlyOneprice('departure'), filter.isHasOnlyOneduration('departure')]).toEqual([true, true]);
});

it('shows beforehand the very list that confirming gives, and leaves the applied one alone', () => {
  const { FlightFilterStore: store, FlightSearchResultUIStore: results } = flight;
  // A key that names neither the applied nor the chosen filter gives undefined instead of a list.
  const prices = (key: string) => results.filteredList('departure', key)?.offers.map((entry) => entry.shownPrice);
  const unfiltered = store.appliedKey('departure');
  filter.openFilter('departure');
  // Opening only resets the price range, which was not set anyway, so the draft still has the name
  // of the applied choices.
  expect(store.draftKey('departure')).toBe(unfiltered);
  filter.setStopType(Stop.Direct, 'departure');
  const direct = store.draftKey('departure');
  expect([prices(unfiltered), prices(direct)]).toEqual([
    [3000, 1000, 2000],
    [1000, 3000],
  ]);
  found(offer(3000), offer(1000), offer(500)); // the search goes on
  const previewed = results.filteredList('departure', direct)?.offers;
  filter.applyFilter('departure');
  // The same array, not just an equal one: confirming hands over the very choices that were
  // previewed, so the stored result still fits and nothing is worked out again.
  expect(results.departureFlightSearchResults).toBe(previewed);
  // After confirming, the old key matches no filter any more. The offer at 500 is included because
  // the price range was never chosen, even though the default began at 1000.
  expect([prices(unfiltered), prices(direct)]).toEqual([undefined, [500, 1000, 3000]]);
});
