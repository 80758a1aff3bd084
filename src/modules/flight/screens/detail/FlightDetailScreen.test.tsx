/*
 * Drives the flight detail and the fare rules inside a real navigation container, on offers built
 * from the sandbox's records. Each test begins on a list of results, with fresh stores and no
 * faults. open() puts an offer into the detail store and navigates, after which the tests read the
 * screen, the store and the list of routes. They cover choosing and pricing, retries after a
 * refusal, stops and local days, booked journeys, and details stacked on one another. The offers
 * are shared by all the tests, the stores are not.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { when } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { dataMapping, offerRecord } from '../../../../../sandbox/flight/flightRecords.ts';
import { findOffers } from '../../../../../sandbox/flight/offers.ts';
import { hasSeats, inDays } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { onPressDetail } from '../../components/onPressDetail';
import { SearchReply } from '../../models/results/SearchReply';
import type { SearchResult } from '../../models/results/SearchResult';
import { SearchResultDetail } from '../../models/results/SearchResultDetail';
import { FlightTypeEnum } from '../../models/search/FlightTypeEnum';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { FlightDetailUIStore } from '../../stores/detail/FlightDetailUIStore';
import { FareRuleScreen } from './FareRuleScreen';
import { FlightDetailScreen } from './FlightDetailScreen';

const { world } = await startServices();
const found = findOffers({ from: 'BKK', to: 'HND', day: inDays(30), cabin: 'ECONOMY' });
const data_list = found.map((offer) => offerRecord(offer, false));
/**
 * The raw records pass through the reply model, so the tests hold the SearchResult objects that
 * showOffer takes.
 */
const reply = new SearchReply({ data: { data_list, dataMapping: dataMapping(world) } });
reply.register();
/**
 * Sold-out offers and those with another display mode are left out, as the tests below go on to
 * price what they open.
 */
const offers = reply.readOffers().filter((offer) => hasSeats(offer) && offer.priceDisplayMode === 'ALL');
/**
 * The non-null assertion relies on the sandbox having such a flight on this route.
 */
const direct = offers.find(({ legOne }) => legOne.numberOfStop === 0)!;
const oneStop = offers.find(({ legOne }) => legOne.numberOfStop === 1)!;

const Stack = createStack();
const Empty = () => null;
const container = createNavigationContainerRef<Record<string, object | undefined>>();
/**
 * Names from the bottom of the stack to the top, so at(-1) is the screen in view.
 */
const routes = () => container.getRootState()?.routes.map(({ name }) => name);
let root: RootStore;
let detail: FlightDetailUIStore;
// The first screen of the stack is the search form. The navigate at the end lays the results over
// it, which gives the two routes that the expectations start from.
beforeEach(() => {
  world.faults.length = 0;
  root = RootStore.create();
  detail = root.FlightRootStore.FlightDetailUIStore;
  DeeplinkManager.init(navigationHandle(container), vi.fn());
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="FlightSearch" component={Empty} />
        <Stack.Screen name="FlightSearchResult" component={Empty} />
        <Stack.Screen name="FlightDetail" getComponent={() => FlightDetailScreen} />
        <Stack.Screen name="MainFlightDetail" getComponent={() => FlightDetailScreen} />
        <Stack.Screen name="MainFareRule" getComponent={() => FareRuleScreen} />
        <Stack.Screen name="AuthStack" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.navigate('FlightSearchResult', { leg: 'departure' }));
});

/**
 * The store comes first: the screen takes its offer from there, and the route says no more than
 * the leg.
 */
function open(offer: SearchResult, leg: JourneyDirectionEnum = 'departure') {
  act(() => {
    detail.showOffer(offer);
    container.navigate('FlightDetail', { leg });
  });
}
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
const turnTo = (name: string) => userEvent.click(screen.getByRole('tab', { name: `flight.detail.tab.${name}` }));

// The columns are the leg, the trip type, the routes left afterwards, and how often the cart is
// asked for a price. The departure of a round trip leads to a second list for the return and
// prices nothing yet. A one-way flight, or the return, completes the trip and is priced once.
test.each([
  ['departure', FlightTypeEnum.OW, ['FlightSearch', 'FlightSearchResult'], 1],
  ['departure', FlightTypeEnum.RT, ['FlightSearch', 'FlightSearchResult', 'FlightSearchResult'], 0],
  ['return', FlightTypeEnum.RT, ['FlightSearch', 'FlightSearchResult'], 1],
] as const)('choosing the %s flight of a trip "%s" leads on once it is priced', async (leg, type, left, priced) => {
  const { FlightSearchUIStore: form, FlightSearchResultUIStore: results } = root.FlightRootStore;
  // Replaced by an empty success, so the calls are counted and nothing is really added.
  const addToCart = vi.spyOn(results, 'addToCart').mockResolvedValue();
  act(() => {
    form.selectedFlightType = type;
  });
  open(direct, leg);
  const button = await screen.findByRole('button', { name: 'flight.price.bar.button.continue' });
  // The button is there from the start but off, and turns on when the price has arrived.
  expect(button.ariaDisabled).toBe('true');
  await waitFor(() => expect(button.ariaDisabled).not.toBe('true'));
  // Two quick presses must count as one: a second would show as another route or as a second call.
  await userEvent.dblClick(button);
  expect(routes()).toEqual(left);
  expect(results.selectedOn(leg)?.bookingKey).toBe(direct.bookingKey);
  expect(addToCart).toHaveBeenCalledTimes(priced);
  expect(detail.isOpen).toBe(false);
});

test.each([
  ['a trip', '/trip/', 'trip'],
  ['what is on board', '/facility', 'facility'],
])('%s that did not load can be asked for again', async (_name, path, failed) => {
  // One refusal only, so the first request fails and the repeated one gets through.
  world.faults.push({ path, kind: 'refused', times: 1 });
  open(direct);
  await screen.findByText(`flight.detail.${failed}.failed`);
  await press('load.failed.again');
  await screen.findByText('flight.detail.facility');
});

test('a trip tells of its stop', async () => {
  open(oneStop);
  await screen.findByText('flight.detail.stop.point.title');
  const { departure, arrival } = oneStop.legOne.flightRoute;
  screen.getByText(departure);
  screen.getByText(arrival);
  // One stop means two flights, each with its own aircraft, and a single change between them.
  expect(screen.getAllByText('flight.detail.aircraft.detail.title')).toHaveLength(2);
  expect(screen.getAllByText(/flight.detail.arrive.to/)).toHaveLength(1);
});

test('flights and stops have the days of their airports, wherever the phone is', async () => {
  // Far enough from the airport's time to move the day. 01:30 on 4 March at +09:00 is still 08:30
  // on 3 March in Los Angeles, so days reckoned by the phone would come out one too early.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // The day follows a fixed zero, so it has to be a single digit.
  const point = (segmentType: string, day: number) => ({ segmentType, date: `2027-03-0${day}T01:30:00+09:00` });
  const segments = [point('BEGIN', 4), point('TRANSIT', 5), point('START_FROM_TRANSIT', 6), point('END', 7)];
  const { tripDetailStore } = detail.store;
  // The request is replaced by one that puts the prepared segments straight into the store.
  vi.spyOn(tripDetailStore, 'fetchTripDetail').mockImplementation(async () => {
    tripDetailStore.tripDetail = new SearchResultDetail({ journeys: [{ segments }] });
  });
  open(oneStop);
  // Flights write the year in full and the stop writes it short. The pattern takes both, and the
  // order found is that of the journey.
  const days = await screen.findAllByText(/^\d Mar (20)?27$/);
  expect(days.map((day) => day.textContent)).toEqual(['4 Mar 2027', '5 Mar 27', '6 Mar 2027', '7 Mar 2027']);
});

test('the fare rules open from the fare, can be asked for again, and lead back to it', async () => {
  open(direct);
  // Waits until pricing is over before turning to the fare.
  await when(() => !detail.priceDetailUIStore.isLoading);
  await turnTo('fare.detail');
  // Added just before the press, so the detail itself has loaded undisturbed.
  world.faults.push({ path: '/farerules', kind: 'refused', times: 1 });
  await press('flight.detail.fare.detail.fare.rule.button');
  await screen.findByText('flight.detail.fare.rules.failed');
  await press('load.failed.again');
  await screen.findByText(/Check-in closes/);
  await press('common.button.back');
  expect(routes()?.at(-1)).toBe('FlightDetail');
  // Going back finds the fare tab still selected and not the first one.
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('flight.detail.tab.fare.detail');
});

test('a booked journey is shown without anything to buy', async () => {
  open(direct);
  await when(() => !detail.priceDetailUIStore.isLoading);
  // Pricing an offer yields a reservation. The test borrows it to play a booked journey, and keeps
  // it in a variable before going back.
  const reservation = detail.store.reservation!;
  // The price heading is seen here first, which gives its absence further down a meaning.
  await screen.findByText('flight.detail.fare.detail.price.detail.title');
  act(() => container.goBack());
  act(() => {
    // Handing over a reservation with a journey index is what makes this a booked flight and not
    // an offer for sale.
    detail.showOffer(reservation.journeys[0]!.splittedFlight, { reservation, journeyIndex: 0 });
    container.navigate('FlightDetail', { leg: 'departure' });
  });
  await screen.findByText('flight.detail.fare.detail.baggage.addon.title');
  expect(screen.getAllByRole('tab')).toHaveLength(4);
  // queryByText gives null where getByText would throw, so a missing element can be expected.
  expect(screen.queryByText('flight.detail.fare.detail.price.detail.title')).toBeNull();
  expect(screen.queryByText('flight.price.bar.button.continue')).toBeNull();
});

// Three screens end up on one another: the detail of an offer, its fare rules, and the detail of a
// booked flight. Closing the top one must give the lower two their own content back.
test('an offer and its rules are their own again once a booked flight above them has closed', async () => {
  // Opened just to gain a reservation for another flight than the direct one, so that a mix-up of
  // the two would show.
  open(oneStop);
  await when(() => !!detail.store.reservation);
  const reservation = detail.store.reservation!;
  act(() => container.goBack());
  open(direct);
  await when(() => !!detail.store.reservation);
  await turnTo('fare.detail');
  await press('flight.detail.fare.detail.fare.rule.button');
  // Keeps the element itself, so the same one can be looked at again after the booked flight has
  // closed.
  const [rules] = await screen.findAllByText(/Check-in closes/);

  // onPressDetail takes the reservation and returns the handler, which is then called with flight,
  // leg and journey index. It opens MainFlightDetail, a second route to the same screen.
  act(() => onPressDetail(reservation)(reservation.journeys[0]!.splittedFlight, 'departure', 0));
  await waitFor(() => expect(routes()?.at(-1)).toBe('MainFlightDetail'));
  act(() => container.goBack());
  expect(rules?.textContent).toMatch(/Check-in closes/);
  await press('common.button.back');
  await screen.findByRole('button', { name: 'flight.price.bar.button.continue' });
  // The detail store is open again and holds the direct offer, the very one that was opened
  // before.
  expect(detail).toMatchObject({ isOpen: true, store: { searchResult: direct } });
});

test('a guest who signs in for the member price finds one new list', async () => {
  // The search is stubbed, since the test asks whether it is started and not what it finds.
  const search = vi.spyOn(root.FlightRootStore.FlightSearchUIStore, 'onSearch').mockReturnValue();
  open(offers.find((offer) => offer.fareDetail.routeFare.hasKudoraDiscount)!);
  await userEvent.click(await screen.findByRole('switch'));
  // An empty screen stands where the sign-in would be, so the test takes the callback from the
  // route's parameters and calls it as a finished sign-in would.
  const signIn = container.getCurrentRoute()?.params as { params: { callback: () => void } } | undefined;
  act(() => signIn?.params.callback());
  // One results list remains: the detail and the sign-in are gone, and no second list lies on the
  // old one.
  expect(routes()).toEqual(['FlightSearch', 'FlightSearchResult']);
  expect(search).toHaveBeenCalledOnce();
});
