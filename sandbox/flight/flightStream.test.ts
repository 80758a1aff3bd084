/*
 * Plays live searches through the app's own request and result classes against the sandbox, so
 * both sides of the exchange are tested together. `searchFlights` gives the messages of one
 * search, and `last` reads the offers of the final one. The sandbox world is shared by all tests:
 * a plan pushed to `streams` is taken by the next search that starts, so it must be pushed right
 * before the search it is meant for. Return trips go on from a departure's `groupKey` over HTTP.
 */
import { io } from 'socket.io-client';
import { beforeAll, describe, expect, it } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { GetSplitReturnFlightsAPIRequest, GetTripDetailAPIRequest } from '@/modules/flight/api/tripRequests';
import { AirlineManager } from '@/modules/flight/managers/AirlineManager';
import { SearchReply } from '@/modules/flight/models/results/SearchReply';
import type { SearchResult } from '@/modules/flight/models/results/SearchResult';
import { SearchResultDetail } from '@/modules/flight/models/results/SearchResultDetail';
import { inDays, searchFlights } from '../../test/searchFlights';
import { startServices } from '../../test/services';
import { readOffer, seatsLeft } from './offers.ts';

let sandbox: Awaited<ReturnType<typeof startServices>>;
beforeAll(async () => {
  sandbox = await startServices();
  // The whole stream takes this long, split evenly between its messages, so a short time keeps the
  // tests quick.
  sandbox.world.flights.usualStream.ms = 20;
});

/**
 * The list only grows, so the last message holds the full result. A search without messages gives
 * an empty list.
 */
const last = async (...question: Parameters<typeof searchFlights>) =>
  (await searchFlights(...question)).at(-1)?.readOffers() ?? [];

it('repeats every earlier offer while the list grows, cheapest first', async () => {
  const messages = await searchFlights();
  expect(messages.length).toBeGreaterThan(2);
  // Holds the keys of the message before. Each new list must contain them all, though not in the
  // same places, since later offers may be cheaper and stand between them.
  let before: readonly string[] = [];
  for (const message of messages) {
    const offers = message.readOffers();
    const keys = offers.map(({ bookingKey }) => bookingKey);
    expect(new Set(keys).size).toBe(keys.length);
    expect(keys).toEqual(expect.arrayContaining([...before]));
    const prices = offers.map(({ fareDetail }) => fareDetail.routeFare.sellingPriceWithoutCustomer);
    expect(prices).toEqual(prices.toSorted((a, b) => a - b));
    before = keys;
  }
  // The airlines come with the message as a mapping, and the manager knows them after `register`.
  messages[0]?.register();
  expect(AirlineManager.airlines.length).toBeGreaterThan(8);
});

it.each([
  ['domestic', { to: 'HKT' }, 4, 3],
  ['abroad', { to: 'TYO', toPreferCity: true }, 6, 5],
  ['far away', { from: 'UBP', to: 'LHR' }, 4, 2],
])('has something to choose from: %s', async (_name, question, airlines, stops) => {
  const journeys = (await last(question)).map(({ legOne }) => legOne);
  const segments = journeys.flatMap((journey) => journey.segments);
  expect(new Set(segments.map(({ flightDetail }) => flightDetail.airlineId)).size).toBeGreaterThanOrEqual(airlines);
  // The source airport of each later segment is where the traveller changes, so this counts
  // different places to change and not the number of changes.
  const changes = journeys.flatMap((journey) => journey.segments.slice(1));
  expect(new Set(changes.map(({ flightDetail }) => flightDetail.sourceAirport)).size).toBeGreaterThanOrEqual(stops);
});

it.each([
  ['neighbours', { from: 'HKT', to: 'KBV' }],
  ['one and the same place', { to: 'BKK' }],
  ['unknown places', { to: 'XYZ' }],
  ['yesterday', { departureDate: inDays(-1) }],
  ['no day', { departureDate: '' }],
])('finds nothing for %s, and ends', async (_name, question) => {
  // An empty result sends no list at all, only the closing event, so there are no messages rather
  // than one empty message.
  expect(await searchFlights(question)).toEqual([]);
});

it('gives as many offers as it is told to', async () => {
  // The plan's count beats the page size and serves this search alone. The two searches below run
  // as usual: 30 cuts the list, while 700 is above the usual page of 400 and is filled up with
  // copies if needed.
  sandbox.world.flights.streams.push({ offers: 2000, messages: 2 });
  expect((await last({ to: 'NRT' })).length).toBe(2000);
  expect((await last({ perPage: 30 })).length).toBe(30);
  expect((await last({ perPage: '700' })).length).toBe(700);
});

it('can drop the connection in the middle of a search', async () => {
  sandbox.world.flights.streams.push({ cutAfter: 1 });
  // The client would connect again by itself, and the check for a lost connection could then miss
  // the drop.
  const socket = io(sandbox.url, { path: '/v4/socket.io', reconnection: false });
  const heard: string[] = [];
  socket.onAny((event: string) => heard.push(event));
  const question = { departureDate: inDays(30), from: 'BKK', to: 'CNX', cabinClass: 'ECONOMY' };
  // The first message is not JSON, so it gets no answer and leaves the plan in the queue for the
  // real question.
  socket.emit('searchFlight', 'no question').emit('searchFlight', JSON.stringify(question));
  await expect.poll(() => heard).toContain('searchFlight');
  await expect.poll(() => socket.connected).toBe(false);
  // One list and no closing event: the disconnect stops the timer before the search can end.
  expect(heard).toEqual(['searchFlight']);
});

it('leaves out flights and ways back with fewer seats than travellers', async () => {
  // `seatsLeft` is undefined for offers with plenty of seats, so the set may hold that beside the
  // numbers.
  const seats = (offers: readonly SearchResult[]) =>
    new Set(offers.map(({ bookingKey }) => seatsLeft(readOffer(bookingKey)!)));
  // Two adults and a child need 3 seats; the infant has none of its own. The group key carries
  // this number on to the ways back.
  const family = { to: 'NRT', returnDate: inDays(37), adultCount: 2, childCount: 1, infantCount: 1 };
  const departures = await last(family);
  const reply = await APIManager.fetch(new GetSplitReturnFlightsAPIRequest(departures[0]!.groupKey));
  for (const offers of [departures, new SearchReply(reply.data).readOffers()]) {
    expect(seats(offers)).toContain(3);
    // 0 is allowed on purpose: such an offer stays in the list and is refused once it is chosen.
    // For 3 travellers, 1 and 2 are left out and 3 is the lowest other number that stays.
    expect([...seats(offers)].filter((left) => left === 1 || left === 2)).toEqual([]);
  }
});

describe('a return trip abroad', () => {
  it('costs what the second choice says, and never less than the first promised', async () => {
    const departures = await last({ to: 'NRT', returnDate: inDays(37) });
    const [chosen] = departures;
    expect(chosen).toMatchObject({ searchType: 'SPLIT_DEPARTURE', routeString: 'BKK-NRT' });
    const reply = await APIManager.fetch(new GetSplitReturnFlightsAPIRequest(chosen!.groupKey));
    const returns = new SearchReply(reply.data).readOffers();
    expect(returns[0]).toMatchObject({ searchType: 'SPLIT_RETURN', routeString: 'NRT-BKK' });
    // A departure is priced together with the cheapest way back. The returns are sorted by price,
    // so the first of them makes the same pair and must cost the same.
    expect(returns[0]?.shownPrice).toBe(chosen?.shownPrice);
  });
});

it('describes every flight and stop of an offer', async () => {
  const offer = (await last({ to: 'NRT' })).find(({ legOne }) => legOne.numberOfStop === 1);
  const reply = new Fields((await APIManager.fetch(new GetTripDetailAPIRequest(offer!.bookingKey))).data);
  const [journey] = new SearchResultDetail(reply.value('data')).journeys;
  // Each flight gives two points, its start and its end, and both carry the index of that flight.
  // One stop means two flights and so four points.
  const points = journey!.segments.map(({ segmentType, segmentIndex }) => `${segmentType} ${segmentIndex}`);
  expect(points).toEqual(['BEGIN 0', 'TRANSIT 0', 'START_FROM_TRANSIT 1', 'END 1']);
  const minutes = journey!.segments.reduce((sum, { flightDetail }) => sum + flightDetail.duration, 0);
  expect(minutes).toBe(offer?.legOne.tripDuration);
  expect(journey?.flightRoute).toEqual(offer?.legOne.flightRoute);
});
