/*
 * Runs the flight search form against started services, a real root store and phone storage, so a
 * search is followed from the form through the result list, the cart and the remembered history.
 * Configuration is fetched once for the file, while each test gets an emptied storage, a new root
 * and a clock set to 5 March 2026. Saving a search is not awaited by the form, so tests wait for
 * the history to change before they go on. The last two tests turn to the places screen, where
 * answers may arrive out of order.
 */
import { when } from 'mobx';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { storage } from '@/platform/storage/storage';
import { startServices } from '../../../../../test/services';
import { FlightTypeEnum } from '../../models/search/FlightTypeEnum';
import { readPlace } from '../../models/search/SearchPlace';
import type { FlightSearchUIStore } from './FlightSearchUIStore';

const { world } = await startServices();
// Must be done before the first init(), which reads the default places, day offsets and menu
// switches from these two.
await Promise.all([ConfigurationManager.fetch(), AppMenuConfigManager.fetch()]);

let root: RootStore;
let form: FlightSearchUIStore;
beforeEach(async () => {
  // Fakes Date alone: real timers still run, so delayed answers arrive. Without a zone the time is
  // local, as are the days checked.
  vi.useFakeTimers({ now: new Date('2026-03-05T22:30'), toFake: ['Date'] });
  await storage.remove(await storage.keys());
  root = RootStore.create();
  form = root.FlightRootStore.FlightSearchUIStore;
  form.init();
});
/**
 * A missing date is written as an empty text, so a one-way trip ends in "to " with nothing after
 * it.
 */
const days = () => Object.values(form.flightDate).join(' to ');
const configured = (values: Record<string, string>) => {
  // Bound before the spy is set; otherwise the fallback for other keys would call the mock again
  // without end.
  const get = ConfigurationManager.get.bind(ConfigurationManager);
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => values[key] ?? get(key));
};

test('begins with the configured places and can search at once', () => {
  expect(form).toMatchObject({ fromPreferCity: true, canSubmitSearch: true, isDomestic: true });
  expect([form.src?.code, form.dst?.code, days()]).toEqual(['BKK', 'CNX', '7 Mar 2026 to ']);
  expect(form.flightTypes).toEqual(['OW', 'RT']);
});

// An offset of 0 falls back to 2 days, but -1 counts and gives 5 - 1 = 4 March. From "3 days" the
// 3 is used, and the huge number ends at the default too.
test.each([
  ['0', '7 Mar 2026 to '],
  ['-1', '4 Mar 2026 to '],
  ['3 days', '8 Mar 2026 to '],
  ['1893456000000', '7 Mar 2026 to '],
])('"departure.date.offset" of "%s"', (offset, expected) => {
  // The broken place makes JSON.parse throw inside init(), which must not cost the form its dates.
  configured({ 'departure.date.offset': offset, 'flight.search.default.from': '{broken' });
  form.init();
  expect(days()).toBe(expected);
});

test('a return trip brings a return date, which stays until the type changes', () => {
  form.setTypeSearch(FlightTypeEnum.RT);
  expect(days()).toBe('7 Mar 2026 to 14 Mar 2026');
  form.searchDate.end = new Date(2026, 2, 20);
  // The setter returns early for the type already set, so the 20th is not replaced by 7 + 7 = 14
  // March.
  form.setTypeSearch(FlightTypeEnum.RT);
  expect(days()).toBe('7 Mar 2026 to 20 Mar 2026');
  form.setTypeSearch(FlightTypeEnum.OW);
  expect(days()).toBe('7 Mar 2026 to ');
});

test('a departure that has passed while the app was kept open gives way to the usual dates', () => {
  form.setTypeSearch(FlightTypeEnum.RT);
  vi.setSystemTime(new Date('2026-03-07T23:00'));
  form.renewDates();
  expect(days()).toBe('7 Mar 2026 to 14 Mar 2026'); // it is still today
  // The departure is compared with the start of today, so it lapses just after midnight: 8 + 2 =
  // 10 March, and 10 + 7 = 17 March for the return.
  vi.setSystemTime(new Date('2026-03-08T00:10'));
  form.renewDates();
  expect(days()).toBe('10 Mar 2026 to 17 Mar 2026');
});

test('the change-search panel gives back what it found, dates included', () => {
  form.setTypeSearch(FlightTypeEnum.RT);
  form.searchDate.end = new Date(2026, 2, 20);
  form.setSearchClone();
  // Clears the return date in the form's own record. The clone holds a copy of that record, so its
  // 20 March survives.
  form.setTypeSearch(FlightTypeEnum.OW);
  form.swapAirport();
  form.adultCount = 4;
  // Going back to RT first works out 14 March; the remembered dates are assigned after that and
  // win.
  form.resetSearchClone();
  expect(form).toMatchObject({ selectedFlightType: 'RT', adultCount: 1, fromPreferCity: true, src: { code: 'BKK' } });
  expect(days()).toBe('7 Mar 2026 to 20 Mar 2026');
});

test('swaps an origin alone', () => {
  form.to = undefined;
  form.swapAirport();
  // The city preference moves along with its place.
  expect([form.src, form.dst?.code, form.toPreferCity, form.canSubmitSearch]).toEqual([undefined, 'BKK', true, false]);
});

test('tells who travels', () => {
  Object.assign(form, { adultCount: 2, infantCount: 1 });
  expect(form.passenger).toEqual({
    value: '3 flight.input.traveler',
    subValue: '2flight.passenger.type.adult.title, 1flight.passenger.type.infant.title',
  });
  Object.assign(form, { adultCount: 0, infantCount: 0 });
  expect(form.passenger).toEqual({ value: '', subValue: '' });
});

// The list is split at commas and compared exactly, so a space after a comma or a lower-case code
// makes that airport unknown.
test.each([
  ['BKK,DMK,CNX', true],
  ['BKK, CNX', false],
  ['bkk,CNX', false],
])('with "%s" as Thai airports, Bangkok to Chiang Mai is domestic: %s', (codes, expected) => {
  configured({ 'thailand.airport.code': codes });
  expect(form.isDomestic).toBe(expected);
});

describe('a search', () => {
  // A function, because root is replaced before each test.
  const searched = () => root.FlightRootStore.FlightSearchResultUIStore.searchCriteria;

  test('is remembered, and made again with its own dates by a form that was changed since', async () => {
    form.setTypeSearch(FlightTypeEnum.RT);
    // The late hour must not push the departure onto another day in the criteria.
    form.searchDate = { start: new Date(2026, 2, 10, 23), end: new Date(2026, 2, 15) };
    form.childCount = 1;
    form.startSearch();
    await when(() => form.searchHistory.length === 1);
    expect(searched()).toMatchObject({ departureDate: '2026-03-10', returnDate: '2026-03-15', separate: false });

    form.clear();
    // Leaves the form as a one-way trip, so the remembered search has to bring back the type as
    // well as both dates.
    form.setTypeSearch(FlightTypeEnum.OW);
    await form.getSearchHistory();
    expect(form.onSearchHistory(form.searchHistory[0]!)).toBe(true);
    expect(days()).toBe('10 Mar 2026 to 15 Mar 2026');
    expect(searched()).toMatchObject({ departureDate: '2026-03-10', returnDate: '2026-03-15', childCount: 1 });
    expect(root.FlightRootStore.CartStore).toMatchObject({ adultCount: 1, childCount: 1, currency: 'THB' });
  });

  test('whose day has passed goes with the dates of the form; a list that cannot be read stays', async () => {
    form.startSearch();
    await when(() => form.searchHistory.length === 1);
    vi.setSystemTime(new Date('2026-03-08T00:10'));
    // A failed read keeps the list shown, even though its search has lapsed by now.
    const reading = vi.spyOn(storage, 'get').mockRejectedValue(new Error('locked'));
    await form.getSearchHistory();
    expect(form.searchHistory).toHaveLength(1);
    reading.mockRestore();
    // Also reads the history again, without waiting for it, and this time the lapsed search is
    // dropped.
    form.renewDates();
    await when(() => form.searchHistory.length === 0);
  });

  test('that is no longer on offer changes nothing', async () => {
    form.startSearch();
    await when(() => form.searchHistory.length === 1);
    // The remembered search holds the cabin the form began with. The check comes before anything
    // is filled in, so the 3 adults stay.
    form.cabinClasses = ['BUSINESS'];
    form.adultCount = 3;
    expect(form.onSearchHistory(form.searchHistory[0]!)).toBe(false);
    expect(form.adultCount).toBe(3);
  });

  test('goes on when the phone cannot remember it, and a list that cannot be cleared stays', async () => {
    form.startSearch();
    await when(() => form.searchHistory.length === 1);
    vi.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
    vi.spyOn(storage, 'remove').mockRejectedValue(new Error('locked'));
    form.to = readPlace({ type: 'airport', code: 'HKT' });
    await form.removeAllSearchHistory();
    form.startSearch();
    // The criteria reach the result list before saving is tried, so a full storage does not stop
    // the search.
    expect(searched()?.to.code).toBe('HKT');
    await form.getSearchHistory();
    expect(form.searchHistory.map(({ to }) => to.code)).toEqual(['CNX']);
  });
});

test('the places screen shows the answer to what is typed last', async () => {
  const places = root.FlightRootStore.FlightSearchAirportUIStore;
  const type = (keyword: string) => {
    places.setKeyword(keyword);
    return places.searchAirports(keyword);
  };
  // Delays one call only, so "tok" is answered after "phuk".
  world.faults.push({ path: '/airports', kind: 'slow', ms: 150, times: 1 });
  const slow = type('tok');
  await type('phuk');
  // Waits for the late answer to arrive; checking earlier would not show that it is ignored.
  await slow;
  expect([places.isWaiting, places.airports.map(({ code }) => code)]).toEqual([false, ['HKT']]);

  await type('nowhere');
  expect(places.isWaiting).toBe(false);
  // A refused call ends the waiting too, or the screen would wait for good.
  world.faults.push({ path: '/airports', kind: 'refused', times: 1 });
  await type('osaka');
  expect(places.isWaiting).toBe(false);
  places.setKeyword('osak');
  expect(places.isWaiting).toBe(true);
  // Typing starts the waiting again before any lookup is made, even for the keyword tried last.
  places.setKeyword('osaka');
  expect(places.isWaiting).toBe(true);
});

test('a place that is typed again on the next visit is not said to be unknown while it is looked up', async () => {
  const places = root.FlightRootStore.FlightSearchAirportUIStore;
  places.setKeyword('phuk');
  await places.searchAirports('phuk');
  expect(places.isWaiting).toBe(false);
  // Ends the first visit; its answer for the same word must not count for the next one.
  places.clearStore();
  places.setKeyword('phuk');
  expect(places.isWaiting).toBe(true);
});
