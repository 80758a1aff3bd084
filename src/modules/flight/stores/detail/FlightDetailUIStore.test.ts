/*
 * Drives the flight detail through a real `RootStore` against sandbox services, whose `faults`
 * list can slow down or refuse chosen calls. One search supplies a direct and a one-stop offer for
 * the whole run, while the stores are made anew for each test. `showOffer` returns nothing to wait
 * for, so the tests wait on observable state or on the sandbox. Races are staged by slowing the
 * call of one offer, showing another, and then waiting until the late answer must have come.
 */
import { when } from 'mobx';
import { beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { sumOf } from '@/core/sumOf';
import { hasSeats, inDays, searchFlights } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { SearchQuery } from '../../api/SearchQuery';
import { ReservationManager } from '../../managers/ReservationManager';
import { Reservation } from '../../models/booking/Reservation';
import type { SearchResult } from '../../models/results/SearchResult';
import { SearchResultDetail } from '../../models/results/SearchResultDetail';
import type { FlightDetailUIStore } from './FlightDetailUIStore';

/**
 * Started once: its members, streams and offers outlive a single test.
 */
let sandbox: Awaited<ReturnType<typeof startServices>>;
/**
 * Replaced before each test, so no offer, price or alert is carried over.
 */
let root: RootStore;
let detail: FlightDetailUIStore;
let direct: SearchResult;
let oneStop: SearchResult;
beforeAll(async () => {
  sandbox = await startServices();
  sandbox.world.flights.usualStream.ms = 20;
  const reply = (await searchFlights({ to: 'NRT' })).at(-1);
  reply?.register();
  const offers = reply?.readOffers().filter((offer) => hasSeats(offer) && offer.priceDisplayMode === 'ALL');
  // Takes the first offer with exactly this number of stops. The `!` below assert that the search
  // had one of each kind; without it the tests would get `undefined`.
  const withStops = (stops: number) => offers?.find(({ legOne }) => legOne.numberOfStop === stops);
  direct = withStops(0)!;
  oneStop = withStops(1)!;
});
beforeEach(() => {
  // Emptied in place, so that a fault which an earlier test did not use up cannot hit the next
  // one.
  sandbox.world.faults.length = 0;
  root = RootStore.create();
  detail = root.FlightRootStore.FlightDetailUIStore;
});

/**
 * Settles on failure too, since `fail` also ends the loading. Call it after `showOffer`, which
 * starts the loading before it returns; earlier it would settle at once.
 */
const priced = () => when(() => !detail.priceDetailUIStore.isLoading);
const tripKnown = () => when(() => detail.tripDetailUIStore.journeyUIStores.length > 0);
/**
 * Looks at the first fault only, and waits until it is used up. From then on the slow call is
 * under way, and a later call cannot take the fault in its place.
 */
const slowCallSent = () => expect.poll(() => sandbox.world.faults[0]?.times).toBe(0);
/**
 * Only records: the calls still go through to the sandbox.
 */
const calls = () => vi.spyOn(globalThis, 'fetch');
/**
 * The query is cut off, so `/facility?bookingKey=…` is compared as a plain path.
 */
const paths = (fetching: ReturnType<typeof calls>) => fetching.mock.calls.map(([url]) => new URL(String(url)).pathname);

describe('the trip', () => {
  it('is told flight by flight, with the stops between', async () => {
    detail.showOffer(oneStop);
    await tripKnown();
    const { headerJourney, metadata, uiSegments } = detail.tripDetailUIStore.journeyUIStores[0]!;
    const { departure, arrival } = oneStop.legOne.flightRoute;
    // Texts are expected as their translation keys, so one stop reads as the count followed by the
    // key.
    expect(headerJourney).toMatchObject({ from: departure, to: arrival, numberOfStop: '1 flight.stop' });
    expect(metadata.directionText).toBe('flight.detail.trip.flight.direction.text');
    // One stop makes two flights with a transit between them.
    expect(uiSegments.map(({ type }) => type)).toEqual(['traveling', 'transit', 'traveling']);
    const [first] = uiSegments;
    // Narrows the union type, so that the fields of a flight can be read below.
    if (first?.type !== 'traveling') throw new Error('It begins with a flight');
    const [flight] = oneStop.legOne.segments;
    // Characters 11 to 15 of a text such as `2030-01-02T09:35:00` are the time, `09:35`.
    expect(first.routeMetadata).toMatchObject({
      fromTimeText: flight?.flightDetail.departureDatetime.slice(11, 16),
      toTimeText: flight?.flightDetail.arrivalDatetime.slice(11, 16),
      aircraftDetail: [flight?.flightDetail.flightCode, flight?.aircraftModel.name, 'flight.cabin_class.economy.title'],
    });
    // What is on board is loaded for each flight, after the trip itself is known.
    await when(() => !first.isLoading);
    const available = first.availableFacilityMetadata.map((facility) => facility.available);
    // Sorting a copy with `true` first must change nothing: `[true, false, true]` would become
    // `[true, true, false]` and fail.
    expect(available).toEqual(available.toSorted((a, b) => Number(b) - Number(a)));
    expect(first.availableFacilityMetadata).toContainEqual(
      expect.objectContaining({ type: 'BAGGAGE', available: true }),
    );
  });

  it('is never that of another offer', async () => {
    detail.showOffer(direct);
    await tripKnown();
    // Holds back one trip call only, so the call made on going back to the direct offer is not
    // slowed.
    sandbox.world.faults.push({ path: '/trip/', kind: 'slow', ms: 80, times: 1 });
    detail.showOffer(oneStop);
    // The old trip has to be gone at once, before any answer to the new call.
    expect(detail.tripDetailUIStore).toMatchObject({ journeyUIStores: [], isLoading: true });
    await slowCallSent();
    detail.showOffer(direct);
    await tripKnown();
    const { journeyUIStores } = detail.tripDetailUIStore;
    // Longer than the 80 ms delay, so the late answer has had its chance to do harm.
    await new Promise((late) => setTimeout(late, 100));
    // Compares identity: even a rebuilt list with equal contents would mean that the late answer
    // was taken.
    expect(detail.tripDetailUIStore.journeyUIStores).toBe(journeyUIStores);
    expect(detail.store.tripDetailStore.tripDetail?.bookingKey).toBe(direct.bookingKey);
  });

  it('keeps its placeholder when the wait of the offer before runs out', async ({ onTestFinished }) => {
    const trip = detail.tripDetailUIStore;
    // The first fetch is answered at once and the second never, so only a timer could end the
    // second loading.
    vi.spyOn(trip.store, 'fetchTripDetail')
      .mockResolvedValueOnce()
      .mockReturnValueOnce(new Promise(() => {}));
    // Set by hand, because the mocked fetch brings no detail.
    trip.store.tripDetail = new SearchResultDetail();
    // Switched on before the first fetch, so that a timer it starts is under the control of the
    // test.
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    await trip.fetchTripDetail('answered');
    void trip.fetchTripDetail('unanswered');
    // Lets a timer left over from the first fetch fire while the second is still unanswered.
    vi.advanceTimersByTime(700);
    expect(trip.isLoading).toBe(true);
  });

  it('asks at the next opening for what did not load, and for nothing else', async () => {
    const trip = detail.tripDetailUIStore;
    const flights = () => trip.journeyUIStores[0]?.uiSegments.filter((part) => part.type === 'traveling') ?? [];
    // The same offer again, so `showOffer` asks for what is missing instead of starting the trip
    // anew.
    const reopen = () => {
      detail.clear();
      detail.showOffer(oneStop);
    };
    const key = encodeURIComponent(oneStop.bookingKey); // calls of an earlier test may still be on their way
    // Each is used once: the first opening loses the trip, the second loses one flight's
    // facilities, and the third finds nothing in its way.
    sandbox.world.faults.push(
      { path: `/trip/${key}`, kind: 'refused', times: 1 },
      { path: `/facility?bookingKey=${key}`, kind: 'refused', times: 1 },
    );
    detail.showOffer(oneStop);
    // The price is awaited as well, or its calls could end up among those recorded further down.
    await Promise.all([priced(), when(() => trip.hasFailed)]);
    reopen();
    // `some` is false for an empty list, so this also waits for the trip that failed before.
    await when(() => flights().some(({ hasFailed }) => hasFailed));
    const fetching = calls();
    reopen();
    await when(() => flights().every(({ facility }) => facility));
    // Neither the trip nor the price is asked for again, only the one answer that was refused.
    expect(paths(fetching)).toEqual(['/flight/api/facility']);
  });
});

describe('the price', () => {
  it('is asked for once an offer', async () => {
    const fetching = calls();
    detail.showOffer(direct);
    expect(detail.priceDetailUIStore).toMatchObject({ isLoading: true, priceBarMetadata: undefined });
    await priced();
    const { priceBarMetadata, tableMetadata, ticketsConditionsMetadata } = detail.priceDetailUIStore;
    const price = Number(priceBarMetadata?.price.replaceAll(',', ''));
    expect(price).toBe(direct.shownPrice);
    expect(tableMetadata).toMatchObject([{ unit: 1, passengerType: 'flight.detail.fare.detail.passenger.fare' }]);
    expect(ticketsConditionsMetadata.conditions).toHaveLength(2);
    // The trip has to be there before the calls are counted, or a late one would look like a call
    // of the second opening.
    await tripKnown();
    const sent = fetching.mock.calls.length;
    detail.clear();
    detail.showOffer(direct);
    // It is the same offer and its price did not fail, so `showOffer` has no reason for a
    // quotation.
    expect(fetching.mock.calls.length).toBe(sent);
  });

  it('tells a member from which price the saving was taken', async () => {
    const { members } = sandbox.world;
    AuthManager.token = members.signIn(members.add());
    // The token is static and would otherwise leave the later tests signed in.
    onTestFinished(() => AuthManager.clear());
    root.AuthStore.setAuthenticated(true, AuthManager.token);
    detail.showOffer(direct);
    await priced();
    const { priceBarMetadata: bar, kudoraMetadata: saving } = detail.priceDetailUIStore;
    // Keeps the digits only: "1,234 THB" becomes 1234. A missing text counts as 0 and so fails the
    // first expectation.
    const amount = (text = '') => Number(text.replace(/\D/g, ''));
    expect(amount(saving?.value)).toBeGreaterThan(0);
    expect(amount(saving?.subValue)).toBe(amount(bar?.price) + amount(saving?.value));
  });

  it('is that of the offer on show, whichever answer comes first', async () => {
    sandbox.world.faults.push({ path: '/checkout', kind: 'slow', ms: 80, times: 1 });
    detail.showOffer(oneStop);
    await slowCallSent();
    detail.showOffer(direct);
    await priced();
    // Leaves time for the delay of 80 ms and for what follows the slow answer.
    await new Promise((late) => setTimeout(late, 120));
    expect(detail.store.reservation?.journeys[0]?.bookingKey).toBe(direct.bookingKey);
  });

  it('can fail: the traveller is led back, and the next opening asks again', async () => {
    // Replaced, so that nothing really navigates.
    const goBack = vi.spyOn(DeeplinkManager, 'goBack').mockReturnValue();
    // A price is loaded first, so that the failure after it has an old price it could wrongly
    // leave on show.
    detail.showOffer(direct);
    await priced();
    sandbox.world.faults.push({ path: '/checkout', kind: 'refused', times: 1 });
    detail.showOffer(oneStop);
    await priced();
    expect(detail.priceDetailUIStore.priceBarMetadata).toBeUndefined(); // not the price of the offer before
    expect(root.AlertStore).toMatchObject({
      visible: true,
      title: 'alert.flight.reservation.error.message.expried.title',
    });
    // The detail is still open when the button is pressed, so `leave` also goes back.
    root.AlertStore.actions?.[0]?.onPress();
    expect(root.AlertStore.visible).toBe(false);
    expect(goBack).toHaveBeenCalledOnce();
    detail.clear();
    // The offer has not changed; it is `hasFailed` that makes `showOffer` price it again.
    detail.showOffer(oneStop);
    await priced();
    expect(detail.store.reservation?.journeys[0]?.bookingKey).toBe(oneStop.bookingKey);
  });

  it('fails without a word once the detail is closed', async () => {
    sandbox.world.faults.push({ path: '/checkout', kind: 'refused', times: 1 });
    detail.showOffer(direct);
    // Closed before the refusal arrives, so `fail` records the failure and stops short of the
    // alert.
    detail.clear();
    await priced();
    expect(root.AlertStore.visible).toBe(false);
  });

  it('closes no other screen when the detail was left under the alert', async () => {
    const goBack = vi.spyOn(DeeplinkManager, 'goBack').mockReturnValue();
    sandbox.world.faults.push({ path: '/checkout', kind: 'refused', times: 1 });
    detail.showOffer(direct);
    // Here the alert is already up when the detail closes, unlike in the test above. It is `leave`
    // that must look at `isOpen`, at the moment of the press.
    await when(() => root.AlertStore.visible);
    detail.clear();
    root.AlertStore.actions?.[0]?.onPress();
    expect(root.AlertStore.visible).toBe(false);
    expect(goBack).not.toHaveBeenCalled();
  });

  it('of a family adds up, line by line, to what was quoted', async () => {
    // Set before the offer is shown, because `fetchQuotation` reads the counts as it starts.
    Object.assign(root.FlightRootStore.FlightSearchUIStore, { adultCount: 2, childCount: 1, infantCount: 1 });
    detail.showOffer(direct);
    await priced();
    const { tableMetadata, totalDiscountMetadata, totalTaxMetadata, priceSummaryMetadata } = detail.priceDetailUIStore;
    // `parseFloat` stops at the currency and keeps the sign: "-1,234.50 THB" gives -1234.5, so
    // discounts are subtracted in the sum. A tax row that says "included" would give `NaN`, so the
    // offer needs a tax.
    const amount = (text: string) => Number.parseFloat(text.replaceAll(',', ''));
    const rows = [...totalDiscountMetadata, ...totalTaxMetadata].map(({ value }) => value);
    const total = detail.store.priceDetailStore.quotation?.totalSellingPrice;
    // Adults, children and infants, in the order in which the store builds its models.
    expect(tableMetadata.map(({ unit }) => unit)).toEqual([2, 1, 1]);
    expect(sumOf([...tableMetadata.map(({ totalPrice }) => totalPrice), ...rows], amount)).toBe(total);
    expect(amount(priceSummaryMetadata.value)).toBe(total);
  });
});

it('shows a journey of a reservation with its own terms, and prices nothing', async () => {
  const info = (allowed: boolean, sellingPrice: number) => ({
    refundable: allowed,
    changable: allowed,
    passenger: { type: 'adult' },
    charges: [{ category: 'FARE', sellingPrice, fullPrice: sellingPrice }],
  });
  const leg = (bookingKey: string, allowed: boolean, price: number) => ({
    bookingKey,
    bookingInfo: [info(allowed, price)],
    flight: { bookingKey, journeys: [{ segments: [{}] }] },
  });
  // The two journeys differ in terms and in price, so a wrong index shows: journey 0 would give
  // 1000 and nothing allowed.
  const reservation = new Reservation({ journeys: [leg('there', false, 1000), leg('back', true, 2000)] });
  const fetching = calls();
  detail.showOffer(reservation.journeys[1]!.splittedFlight, { reservation, journeyIndex: 1 });
  const { priceDetailUIStore, fareRulesUIStore } = detail;
  // Neither the 1000 of the other journey nor the 3000 of both.
  expect(priceDetailUIStore.store.totalSellingPrice).toBe(2000);
  expect(priceDetailUIStore.ticketsConditionsMetadata.conditions.map(({ allow }) => allow)).toEqual([true, true]);
  expect(fareRulesUIStore.refundConditionsMetadata.conditions?.allow).toBe(true);
  await when(() => detail.tripDetailUIStore.hasFailed); // the sandbox knows no such offer
  // The flights of the last test may still ask what they have on board.
  const own = paths(fetching).filter((path) => !path.endsWith('/facility'));
  // The trip is the only thing asked for: a held reservation needs no quotation.
  expect(own).toEqual(['/flight/api/trip/back/detail']);
  detail.clear();
  // Closing resets how the offer is shown, not what is held.
  expect(detail.store.reservation).toBe(reservation);
  expect(detail).toMatchObject({ viewOnly: false, journeyIndex: 0 });
});

it('fetches the fare rules when they are asked for, until they came', async () => {
  const fetching = calls();
  const asked = () => paths(fetching).filter((path) => path.endsWith('/farerules')).length;
  detail.showOffer(direct);
  const [rules] = detail.fareRulesUIStore.journeyStores;
  sandbox.world.faults.push({ path: '/farerules', kind: 'refused', times: 1 });
  await rules?.fetchFareRules();
  // A refusal leaves the rules loading, without any text.
  expect(rules).toMatchObject({ isLoading: true, rulesText: '' });
  // Gives no promise to wait for, hence the `when` on the next line.
  detail.fareRulesUIStore.fetchFareRules();
  await when(() => rules?.isLoading === false);
  expect(rules?.rulesText).toContain('\n\n');
  detail.fareRulesUIStore.fetchFareRules();
  // The refused call and the answered one; the third request found the rules there and sent
  // nothing.
  expect(asked()).toBe(2);
});

it('does not take a page that a network puts in the place of an answer for fare rules or an empty cabin', async () => {
  detail.showOffer(direct);
  await tripKnown();
  const [rules] = detail.fareRulesUIStore.journeyStores;
  const [flight] = detail.tripDetailUIStore.journeyUIStores[0]!.uiSegments;
  if (flight?.type !== 'traveling') throw new Error('It begins with a flight');
  // The first loading has to be over, so that only the two calls made below meet the mocked page.
  await when(() => !flight.isLoading);
  vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse('<html>', true));
  await Promise.all([rules?.fetchFareRules(), flight.fetchInFlightServices()]);
  expect([rules?.hasFailed, flight.hasFailed]).toEqual([true, true]);
});

it('opens the offer that was touched while the list goes on growing', async () => {
  // The results come in several messages, so an offer can be picked before the last of them.
  sandbox.world.flights.streams.push({ ms: 120, messages: 6 });
  const { FlightSearchResultStore: results } = root.FlightRootStore;
  const values = { from: 'BKK', to: 'NRT', departureDate: inDays(30), cabinClass: 'ECONOMY', currency: 'THB' };
  const search = results.searchSocket(new SearchQuery({ ...values, adultCount: 1 }));
  await when(() => results.departureFlightSearchResults.length > 0);
  const touched = results.departureFlightSearchResults.find(hasSeats)!;
  // The list has grown to its end since the offer was picked from it.
  await search;
  const reading = vi.spyOn(ReservationManager, 'fetch');
  detail.showOffer(touched);
  await Promise.all([priced(), tripKnown()]);
  expect(detail.store.reservation?.journeys[0]?.bookingKey).toBe(touched.bookingKey);
  expect(detail.tripDetailUIStore.journeyUIStores[0]?.bookingKey).toBe(touched.bookingKey);
  // One opening reads one reservation, however often the list changed before.
  expect(reading).toHaveBeenCalledOnce();
});
