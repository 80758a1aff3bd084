/*
 * Runs the live search store against a service started once, with a fresh root store for each
 * test. Several tests first queue a stream plan or a fault in the service's world, then start a
 * search and compare the lists and flags of both legs. Some searches are left unawaited at first,
 * because the state in the middle matters as much as the end. The last groups cover the reuse of
 * offer records between messages and the returns fetched for a chosen departure.
 */
import { observe, when } from 'mobx';
import { beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { SocketManager } from '@/core/network/SocketManager';
import { startSandbox } from '../../../../../sandbox/server.ts';
import { inDays } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { SearchQuery, type SearchQueryValues } from '../../api/SearchQuery';
import { SearchReply } from '../../models/results/SearchReply';
import type { SearchResult } from '../../models/results/SearchResult';
import type { FlightSearchResultStore } from './FlightSearchResultStore';

let sandbox: Awaited<ReturnType<typeof startServices>>;
let store: FlightSearchResultStore;
beforeAll(async () => {
  sandbox = await startServices();
});
beforeEach(() => {
  sandbox.world.flights.usualStream.ms = 60;
  store = RootStore.create().FlightRootStore.FlightSearchResultStore;
});

const query = (values: Partial<SearchQueryValues> = {}) =>
  new SearchQuery({
    from: 'BKK',
    to: 'CNX',
    departureDate: inDays(30),
    cabinClass: 'ECONOMY',
    adultCount: 1,
    currency: 'THB',
    ...values,
  });
const back = { returnDate: inDays(37) };
/**
 * Distinct routes in order of first appearance. An empty list gives [], so a comparison with
 * ['BKK-CNX'] also proves that offers came.
 */
const routes = (offers: readonly SearchResult[]) => [...new Set(offers.map(({ routeString }) => routeString))];
/**
 * Departure loading and ready, then return loading and ready: [true, true, false, false] is a
 * departure list that can be shown while more may come.
 */
const flags = () => {
  const { departureIsLoading, departureIsReady, returnIsLoading, returnIsReady } = store;
  return [departureIsLoading, departureIsReady, returnIsLoading, returnIsReady];
};

it('fills the list while the search still runs, and closes the connection at its end', async () => {
  const search = store.searchSocket(query());
  expect(flags()).toEqual([true, false, false, false]);
  await when(() => store.departureFlightSearchResults.length > 0);
  expect(flags()).toEqual([true, true, false, false]);
  const early = store.departureFlightSearchResults.length;
  expect(await search).toBe(true);
  expect(store.departureFlightSearchResults.length).toBeGreaterThan(early);
  expect(flags()).toEqual([false, true, false, false]);
  expect(SocketManager.default.socket?.connected).toBe(false);
});

it('ends ready and empty when there are no flights', async () => {
  await store.searchFlightSeparate(query({ from: 'HKT', to: 'KBV', ...back }));
  expect([store.departureFlightSearchResults, store.returnFlightSearchResults]).toEqual([[], []]);
  // No offers came to make the legs ready; the end of the search does that for an empty list too.
  expect(flags()).toEqual([false, true, false, true]);
});

it('searches both ways at once on one connection, until both have ended', async () => {
  // Different ms let the two searches end apart. The store counts down from 2, so the first end
  // leaves 1 and neither leg stops loading before the second.
  sandbox.world.flights.streams.push({ ms: 10, messages: 1 }, { ms: 100, messages: 1 });
  await store.searchFlightSeparate(query(back));
  expect(routes(store.departureFlightSearchResults)).toEqual(['BKK-CNX']);
  expect(routes(store.returnFlightSearchResults)).toEqual(['CNX-BKK']);
  expect(store.returnFlightSearchResults[0]?.departureDate).toContain(back.returnDate);
  expect(flags()).toEqual([false, true, false, true]);
});

// A lost line is restored by the socket client itself, and the store asks again on every connect.
// After a hang-up by the service the client stays disconnected, so the store dials anew after 1000
// ms and this case takes at least that long.
it.each([
  ['the connection is lost', {}],
  ['the service hangs up', { hangsUp: true }],
])('asks again when %s', async (_name, plan) => {
  const count = () => [store.departureFlightSearchResults.length, store.returnFlightSearchResults.length];
  await store.searchFlightSeparate(query(back));
  const whole = count();
  sandbox.world.flights.streams.push({ cutAfter: 1, ...plan });
  await store.searchFlightSeparate(query(back));
  expect(count()).toEqual(whole);
});

it('says that the list did not load while the service cannot be reached, and goes on when it can', async () => {
  // Starting and stopping a service yields an address where nothing answers, but whose port can be
  // taken up again below.
  const { stop, url } = await startSandbox();
  await stop();
  vi.spyOn(ServiceURLs.flight, 'apiStandardSocket', 'get').mockReturnValue(url);
  const search = store.searchSocket(query());
  await when(() => store.departureHasFailed);
  expect(flags()).toEqual([false, true, false, false]);
  // It has to be the same port, as the waiting socket keeps dialling the address it was created
  // with. Within this test, back is the service and not the return date.
  const back = await startSandbox({ port: Number(new URL(url).port) });
  onTestFinished(back.stop);
  await when(() => !store.departureHasFailed);
  expect(flags()).toEqual([true, false, false, false]);
  await search;
  expect(store.departureFlightSearchResults).not.toEqual([]);
});

it('hears nothing more of an earlier search', async () => {
  sandbox.world.flights.streams.push({ offers: 300, ms: 90, messages: 3 });
  void store.searchSocket(query({ to: 'NRT' }));
  const { socket } = SocketManager.default;
  // The store's listener was added first and runs first, so by now the message is held and its 16
  // ms of gathering have just begun. The next search must make that pending list worthless, not
  // merely close the line.
  await new Promise((heard) => socket?.on('searchFlight', heard)); // it waits to be taken now
  const seen = new Set<string>();
  // Watching each assignment catches a foreign list even if another replaces it at once. The empty
  // list that begins a search adds no route.
  observe(store, 'departureFlightSearchResults', ({ newValue }) => {
    for (const route of routes(newValue as readonly SearchResult[])) seen.add(route);
  });
  await store.searchSocket(query());
  expect([...seen]).toEqual(['BKK-CNX']);
  expect(store.departureFlightSearchResults.length).toBeLessThan(300);
});

describe('a growing list', () => {
  it('keeps the records of the offers that it repeats', async () => {
    const search = store.searchSocket(query());
    await when(() => store.departureFlightSearchResults.length > 0);
    const early = store.departureFlightSearchResults;
    await search;
    // toContain compares by identity, so an equal but rebuilt record would fail here.
    for (const offer of early) expect(store.departureFlightSearchResults).toContain(offer);
  });

  const offer = (bookingKey: string, sellingPrice: number, availability = 0) => ({
    bookingKey,
    availability,
    fareDetail: { routeFare: { sellingPrice } },
    journeys: [{ segments: [{}] }],
  });
  // The held record is offer a at 900 with availability 0. A change of key, price or availability
  // must give a new object; 950, for example, must show up as shownPrice 950.
  it.each([
    ['the same', offer('a', 900), true],
    ['another price', offer('a', 950), false],
    ['other seats', offer('a', 900, 2), false],
    ['another offer', offer('b', 900), false],
  ])('builds only what is new: %s', (_name, next, isKept) => {
    const read = (entry: object, held?: readonly SearchResult[]) =>
      new SearchReply({ data: { data_list: [entry] } }).readOffers(held);
    const held = read(offer('a', 900));
    const [now] = read(next, held);
    expect(now === held[0]).toBe(isKept);
    expect(now).toMatchObject({ bookingKey: next.bookingKey, shownPrice: next.fareDetail.routeFare.sellingPrice });
  });
});

describe('the returns of a departure', () => {
  const fetchReturns = (offer = store.departureFlightSearchResults[0]) =>
    store.retrieveReturnsFlightFromSplitGroupKey(offer?.groupKey ?? '');
  beforeEach(async () => {
    await store.searchSplitFlightSeparate(query({ to: 'NRT', ...back }));
  });

  it('are fetched once it is chosen', async () => {
    expect(store.returnFlightSearchResults).toEqual([]);
    const fetching = fetchReturns();
    expect(flags()).toEqual([false, true, true, false]);
    await fetching;
    expect(routes(store.returnFlightSearchResults)).toEqual(['NRT-BKK']);
    expect(flags()).toEqual([false, true, false, true]);
  });

  it('are those of the last one chosen, whichever answer comes first', async () => {
    const [first, , last] = store.departureFlightSearchResults;
    await fetchReturns(last);
    const expected = store.returnFlightSearchResults.map(({ bookingKey }) => bookingKey);
    // The delay applies once and so meets the request for the first departure, whose answer then
    // comes after the other one. By then its question no longer counts, and it must not overwrite
    // the list.
    sandbox.world.faults.push({ path: '/search/split', kind: 'slow', ms: 60, times: 1 });
    await Promise.all([fetchReturns(first), fetchReturns(last)]);
    expect(store.returnFlightSearchResults.map(({ bookingKey }) => bookingKey)).toEqual(expected);
  });

  // Both ways of leaving drop the open question and end its loading at once. The fetch still
  // completes, but its answer is not stored.
  it.each([
    ['the departure is dropped', () => store.clear()],
    ['another search begins', () => void store.searchSocket(query())],
  ])('do not come any more once %s', async (_name, leave) => {
    const fetching = fetchReturns();
    leave();
    await fetching;
    expect(store.returnFlightSearchResults).toEqual([]);
    expect(store.returnIsLoading).toBe(false);
  });

  it('are none without an answer', async () => {
    sandbox.world.faults.push({ path: '/search/split', kind: 'refused', times: 1 });
    await fetchReturns();
    expect(store.returnFlightSearchResults).toEqual([]);
    expect(flags()).toEqual([false, true, false, true]);
  });

  it('have not been found missing when the answer lacks their list', async () => {
    // Only this one answer is replaced. Lacking data.data_list, it counts as a failure and not as
    // an empty result; the second fetch clears that mark.
    vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce(new APIResponse({}, true));
    await fetchReturns();
    expect(store.returnHasFailed).toBe(true);
    await fetchReturns();
    expect([store.returnHasFailed, store.returnFlightSearchResults.length > 0]).toEqual([false, true]);
  });
});
