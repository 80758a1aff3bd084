/*
 * Runs the search manager against the test services: finding places, remembering recent places and
 * searches, and following a link into the search screens. Language, clock, storage and faults are
 * shared by the tests and set back before each one. The airport table and the two sample places
 * are not, so what one test adds to the table is there for those after it.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { FLIGHT_RECENT_SEARCH } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { session } from '@/core/session';
import { storage } from '@/platform/storage/storage';
import { startServices } from '../../../../test/services';
import { AirportInfo } from '../models/search/AirportInfo';
import { SearchCriteria, type SearchValues } from '../models/search/SearchCriteria';
import { readPlace, type SearchPlace } from '../models/search/SearchPlace';
import { AirportManager } from './AirportManager';
import { SearchManager } from './SearchManager';

const { world } = await startServices();
beforeEach(async () => {
  world.faults.length = 0;
  session.locale = 'en';
  await storage.remove(await storage.keys());
  // The time has no zone, so it is local: an hour and a half before midnight. Only `Date` is
  // faked; real timers go on running, so code that waits on them still finishes.
  vi.useFakeTimers({ now: new Date('2026-03-05T22:30'), toFake: ['Date'] });
});

const found = async (keyword: string) =>
  (await SearchManager.searchAirports(keyword)).map(({ type, code }) => `${type} ${code}`);
/**
 * The cast hides an empty answer, so use it only with keywords that are known to find something.
 */
const first = async (keyword: string) => (await SearchManager.searchAirports(keyword))[0] as SearchPlace;
/**
 * Runs while the tests are being collected, before `beforeEach` has set the language or the clock.
 */
const [bangkok, tokyo] = await Promise.all([first('bangkok'), first('tokyo')]);

describe('places', () => {
  // The Thai keyword finds Tokyo although the language is English, and an airport's own name gives
  // the airport rather than its city.
  test.each([
    ['', []],
    ['bang', ['city BKK']],
    ['โตเกียว', ['city TYO']],
    ['haneda', ['airport HND']],
    ['nowhere', []],
  ])('for "%s"', async (keyword, places) => {
    expect(await found(keyword)).toEqual(places);
  });

  test('a city brings its airports, in the language of the moment', async () => {
    // Set after the services have started, so names have to be chosen when the search is made.
    session.locale = 'th';
    const [city] = await SearchManager.searchAirports('tokyo');
    expect(city).toMatchObject({ city: { name: 'โตเกียว' }, country: { name: 'ญี่ปุ่น', code: 'JP' } });
    expect(city).toMatchObject({ airports: [{ code: 'NRT' }, { code: 'HND' }] });
  });

  test('suggestions come in two groups, each with a place to fly to', async () => {
    const groups = await SearchManager.fetchSuggestion();
    expect([...groups.keys()]).toEqual(['domestic', 'inter']);
    expect(groups.get('inter')?.[0]).toMatchObject({ title: 'Tokyo', data: { type: 'city', code: 'TYO' } });
  });

  test('an outage is a failure, not an empty answer', async () => {
    // One fault for each of the two calls below.
    world.faults.push({ path: '/airports', kind: 'refused' }, { path: '/flight-suggestions', kind: 'refused' });
    await expect(SearchManager.searchAirports('bang')).rejects.toBeDefined();
    await expect(SearchManager.fetchSuggestion()).rejects.toBeDefined();
  });

  test('a city and an airport of one code are one recent place', async () => {
    // Built by hand, because the sample search for Bangkok gives the city, which has the same
    // code.
    const airport = readPlace({ type: 'airport', code: 'BKK', name: { en: 'Suvarnabhumi' } }) as SearchPlace;
    await SearchManager.addRecentSearchAirport(airport);
    await SearchManager.addRecentSearchAirport(tokyo);
    // Tokyo was added in between, so the move to the front shows. The entry that moves keeps its
    // first record, the airport, and the city given here is not stored.
    await SearchManager.addRecentSearchAirport(bangkok);
    expect(await SearchManager.getRecentSearchAirport()).toMatchObject([{ type: 'airport', code: 'BKK' }, tokyo]);
  });
});

describe('recent searches', () => {
  // Leaves on the day the clock is set to, so a search without changes still counts as current.
  const search = (changes: Partial<SearchValues> = {}) =>
    new SearchCriteria({
      from: bangkok,
      to: tokyo,
      fromPreferCity: true,
      toPreferCity: true,
      adultCount: 1,
      childCount: 0,
      infantCount: 0,
      cabinClass: 'ECONOMY',
      airlines: [],
      separate: false,
      currency: 'THB',
      departureDate: '2026-03-05',
      returnDate: '',
      ...changes,
    });
  const dates = (list: readonly SearchCriteria[]) => list.map(({ departureDate }) => departureDate.slice(5));

  test('last until their day is over where the phone is', async () => {
    // Added one after the other. The later one leads the list, so the order below is that of
    // adding, newest first, and not of dates.
    for (const departureDate of ['2026-03-06', '2026-03-05'])
      await SearchManager.addRecentSearch(search({ departureDate }));
    expect(dates(await SearchManager.getRecentSearch())).toEqual(['03-05', '03-06']);
    // Two minutes' worth of margin is not needed: one minute into the next local day is enough to
    // end the search of the 5th.
    vi.setSystemTime(new Date('2026-03-06T00:01'));
    expect(dates(await SearchManager.getRecentSearch())).toEqual(['03-06']);
    // Reading also rewrites the stored list, so an expired search is gone from the phone and not
    // just left out of the answer.
    expect(await storage.get(FLIGHT_RECENT_SEARCH)).not.toContain('2026-03-05');
  });

  test('the same search again brings the old one back, ten are kept, and one can go', async () => {
    // Eleven searches for ten places: the first, with one adult, drops out.
    for (let adultCount = 1; adultCount <= 11; adultCount++)
      await SearchManager.addRecentSearch(search({ adultCount }));
    // Differs from the stored search in `fromPreferCity`, yet counts as the same one. The old
    // record comes to the front with its own value, true, and the list does not grow.
    const list = await SearchManager.addRecentSearch(search({ adultCount: 2, fromPreferCity: false }));
    expect(list.map(({ adultCount }) => adultCount)).toEqual([2, 11, 10, 9, 8, 7, 6, 5, 4, 3]);
    expect(list[0]).toMatchObject({ fromPreferCity: true, numberOfPassengers: 2, isRT: false });
    // The number is a position in the list passed in: 1 is the search with eleven adults.
    const left = await SearchManager.removeRecentSearch(list, 1);
    expect(left.map(({ adultCount }) => adultCount)).toEqual([2, 10, 9, 8, 7, 6, 5, 4, 3]);
  });

  test('one that cannot be read does not hide the others', async () => {
    // Two entries that are no searches stand before a good one, so giving up at the first failure
    // would lose it.
    await storage.set([[FLIGHT_RECENT_SEARCH, JSON.stringify([{ from: 7 }, null, search()])]]);
    expect(dates(await SearchManager.getRecentSearch())).toEqual(['03-05']);
  });
});

describe('a link', () => {
  const link = 'search?from=BKK&to=HND&departureDate=2026-04-10&cabinClass=economy&adultCount=2&currency=THB';
  // Follows a link in a fresh store and gives the screens it opened, the form and the criteria.
  // Navigation is replaced by a spy on `reset`; if that was not called, taking its arguments apart
  // throws and the test fails.
  const follow = (text?: string) => {
    const root = RootStore.create();
    const form = root.FlightRootStore.FlightSearchUIStore;
    form.init();
    const reset = vi.fn();
    DeeplinkManager.init({ ...DeeplinkManager.navigation, reset }, () => {});
    SearchManager.deeplinkSearch(text);
    // The active route is number 1, so the flight screens open with Home beneath them.
    const [index, [home, flights]] = reset.mock.calls[0] ?? [];
    expect([index, home.name, flights.name]).toEqual([1, 'Home', 'FlightStack']);
    // Stays undefined when the flight stack is opened without routes of its own, which is how the
    // cases below recognise the plain form.
    const opened = flights.state?.routes.map(({ name }: { name: string }) => name).join();
    return { opened, form, criteria: root.FlightRootStore.FlightSearchResultUIStore.searchCriteria };
  };
  beforeEach(() => AppMenuConfigManager.fetch());

  test('searches with exactly what it says', () => {
    // Only the origin asks for its city, so BKK becomes a city and HND an airport. Airline codes
    // are put in capitals and the gap between the commas is skipped.
    const { opened, form, criteria } = follow(
      `${link}&returnDate=2026-04-15&fromPreferCity=true&toName=Haneda&airlines=tg,,fd`,
    );
    expect(opened).toBe('FlightSearch,FlightSearchResult');
    expect(criteria).toMatchObject({
      departureDate: '2026-04-10',
      returnDate: '2026-04-15',
      adultCount: 2,
      childCount: 0,
      cabinClass: 'ECONOMY',
      from: { type: 'city', code: 'BKK' },
      to: { type: 'airport', code: 'HND', name: 'Haneda' },
      airlines: [{ code: 'TG' }, { code: 'FD' }],
      separate: false,
    });
    // The return date alone makes it a round trip; the link has no field for that.
    expect(form).toMatchObject({ selectedFlightType: 'RT', fromPreferCity: true, toPreferCity: false });
  });

  test('shows the names of the places that flights have led to', () => {
    const city = { code: 'BKK', name: { en: 'Bangkok' } };
    // Describes Bangkok only as the city of DMK, and that is enough to name the city when a link
    // asks for BKK.
    AirportManager.addAirports([new AirportInfo({ code: 'DMK', name: { en: 'Don Mueang Airport' }, city })]);
    const origin = (place: string) => follow(link.replace('from=BKK', place)).form.from;
    expect(origin('from=DMK')).toMatchObject({ type: 'airport', code: 'DMK', name: 'Don Mueang Airport' });
    expect(origin('from=BKK&fromPreferCity=true')).toMatchObject({ type: 'city', city: { name: 'Bangkok' } });
    expect(origin('from=USM')).toMatchObject({ code: 'USM', name: '' });
  });

  // One bad value discards the whole link: nothing is searched and none of its good values reach
  // the form.
  test.each([
    ['nothing', undefined],
    ['no currency', link.replace('&currency=THB', '')],
    ['no real day', link.replace('04-10', '02-30')],
    ['a day that is none', `${link}&returnDate=soon`],
    ['no number', link.replace('adultCount=2', 'adultCount=two')],
    ['more travellers than any plane holds', `${link}&childCount=99999999`],
    ['a cabin that is not on offer', link.replace('economy', 'cargo')],
  ])('with %s opens the form as it was', (_, text) => {
    const { opened, form, criteria } = follow(text);
    // The link asks for two adults, so a count of 1 shows that the form kept its own.
    expect([opened, criteria, form.adultCount]).toEqual([undefined, undefined, 1]);
  });
});
