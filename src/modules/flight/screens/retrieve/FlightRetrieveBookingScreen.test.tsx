/*
 * Opens the booking screen through DeeplinkManager, against simulated services, and checks what is
 * shown, fetched and opened. The services start once for the whole file, and world steers them, to
 * pay an order or to cut a request. The root store and the rendered navigation tree are made anew
 * before each test. Most of what is checked concerns the one store that all open booking views
 * share, and which ticket belongs to which traveller and flight.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import { startServices } from '../../../../../test/services';
import { FlightBookingManager } from '../../managers/FlightBookingManager';
import { FlightRetrieveBookingScreen } from './FlightRetrieveBookingScreen';

const { world } = await startServices();
await FlightBookingManager.fetch('DEMO1', 'Jaidee'); // the first time takes a moment
const Stack = createStack();
const Empty = () => null;
const container = createNavigationContainerRef<Record<string, object | undefined>>();
let root: RootStore;

// A carousel needs a width.
Object.defineProperty(document.documentElement, 'clientWidth', { value: 390, configurable: true });
// Announces the width set above to code that reads it again only on a resize.
window.dispatchEvent(new Event('resize'));

beforeEach(() => {
  root = RootStore.create();
  const parse = vi.fn();
  // Ties DeeplinkManager to this file's container, as the tests open the screen through it. The
  // parse function is a stub, so no link is really parsed.
  DeeplinkManager.init(navigationHandle(container), parse);
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen
          name="FlightRetrieveBooking"
          getComponent={() => FlightRetrieveBookingScreen}
          options={({ navigation, route }) => getNormalNavbar(navigation, route, '')}
        />
        <Stack.Screen name="PaymentStack" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
const open = (number: string, more: object = {}) =>
  DeeplinkManager.navigation.navigate('FlightRetrieveBooking', {
    flightBookingKey: number,
    passengerLastname: 'Jaidee',
    ...more,
  });
const shows = (number: string) => screen.findByRole('heading', { name: number });
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));

test('a link to another booking shows that one, and closing forgets it', async () => {
  open('DEMO3');
  await shows('DEMO3');
  await screen.findByText('flight.retrieve.rebooking');
  // The route is already in front, so this changes its parameters and adds no second view. That is
  // why a single goBack closes the screen and empties the store.
  open('DEMO8');
  await shows('DEMO8');
  expect(screen.queryByText('flight.retrieve.rebooking')).toBeNull();
  container.goBack();
  await waitFor(() => expect(root.FlightRootStore.RetrieveBookingUIStore.flightBooking).toBeUndefined());
});

test('a booking that was found already is not asked for again, whatever a link says', async () => {
  const fetch = vi.spyOn(root.FlightRootStore.RetrieveBookingUIStore, 'fetchRetrieveBooking');
  open('DEMO4', { doNotFetch: 'true' });
  await shows('DEMO4');
  // The store was still empty, so doNotFetch didn't hold and one request went out.
  expect(fetch).toHaveBeenCalledOnce();
  container.goBack();
  await waitFor(() => expect(screen.queryByText('DEMO4')).toBeNull());

  await root.FlightRootStore.RetrieveBookingUIStore.fetchRetrieveBooking('DEMO1', 'Jaidee');
  open('DEMO1', { doNotFetch: true });
  await shows('DEMO1');
  // The second call is the one made directly by the test. Opening the screen added none, because
  // the store already held the booking.
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('a booking has its view back after a link has opened another above it', async () => {
  open('DEMO3');
  await shows('DEMO3');
  act(() => container.navigate('PaymentStack'));
  // The stack is now Home, DEMO3, payment, DEMO8. Popping two closes DEMO8, which clears the
  // shared store as it goes, so DEMO3 has to fetch its booking anew.
  DeeplinkManager.openAbove('FlightRetrieveBooking', { flightBookingKey: 'DEMO8', passengerLastname: 'Jaidee' });
  await shows('DEMO8');
  act(() => DeeplinkManager.navigation.pop(2));
  await shows('DEMO3');
  await screen.findByText('flight.retrieve.rebooking');
});

test('an unknown booking is not found', async () => {
  open('DEMO1', { passengerLastname: 'Other' });
  await screen.findByText('Not Found');
});

test('a booking paid for meanwhile reads as paid on the way back', async () => {
  open('DEMO1');
  await press('flight.retrieve.pay.now');
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('PaymentStack'));
  const { payment } = root.FlightRootStore.RetrieveBookingUIStore.flightBooking!;
  // The order is paid in the simulated service and not in the store, so the booking loaded earlier
  // still reads as unpaid until the screen learns of the payment from there.
  world.paymentOrders.pay(world.paymentOrders.find(payment.SBPPaymentRef!)!, 'THAIQR');
  container.goBack();
  await screen.findByText('flight.retrieve.status.paid');
  expect(screen.queryByText('flight.retrieve.pay.now')).toBeNull();
});

test('a traveller opens the e-ticket, until the trip is over', async () => {
  const openUrl = vi.spyOn(LinkingManager, 'openUrl').mockReturnValue();
  open('DEMO6');
  // This traveller has a button on each flight, and the second one is for the way back. Its link
  // ends in ticket-2-2: second flight, second traveller.
  const [, wayBack] = await screen.findAllByRole('button', { name: /MRS SUDA JAIDEE/ });
  await userEvent.click(wayBack!);
  expect(openUrl.mock.lastCall?.[0]).toMatch(/ticket-2-2$/);
  open('DEMO8');
  await shows('DEMO8');
  await userEvent.click(screen.getAllByText('MR SOMCHAI JAIDEE')[0]!);
  // Still the one call from DEMO6: pressing a name on the finished trip opened nothing.
  expect(openUrl).toHaveBeenCalledOnce();
});

test('nobody opens the ticket of somebody else, or of another flight, while some are still to come', async () => {
  const openUrl = vi.spyOn(LinkingManager, 'openUrl').mockReturnValue();
  // Taken before the spy replaces it. Calling FlightBookingManager.fetch inside the mock would run
  // the mock again without end.
  const { fetch } = FlightBookingManager;
  vi.spyOn(FlightBookingManager, 'fetch').mockImplementation(async (...asked) => {
    const booking = await fetch(...asked);
    // Only the last record is kept, the one for the way back, and its first ticket is cut off.
    // That leaves ticket-2-2, so pressing every name must open that link once and nothing else.
    const [wayBack] = booking.pnrs.slice(-1);
    return Object.assign(booking, { pnrs: [{ ...wayBack, eTickets: wayBack?.eTickets.slice(1) }] });
  });
  open('DEMO6');
  const tickets = await screen.findAllByRole('button', { name: /(MR|MRS) \w+ JAIDEE/ });
  for (const ticket of tickets) await userEvent.click(ticket);
  expect(openUrl.mock.calls).toEqual([[expect.stringMatching(/ticket-2-2$/)]]);
});

test('tickets that name no flight belong to the flights in their order, once all are there', async () => {
  const openUrl = vi.spyOn(LinkingManager, 'openUrl').mockReturnValue();
  const { fetch } = FlightBookingManager;
  vi.spyOn(FlightBookingManager, 'fetch').mockImplementation(async (...asked) => {
    const booking = await fetch(...asked);
    // With index 0 on every record, none says which flight it is for. The order of the records
    // then decides: the first goes with the first flight, the second with the way back.
    return Object.assign(booking, { pnrs: booking.pnrs.map((pnr) => ({ ...pnr, reservationJourneyIndex: 0 })) });
  });
  open('DEMO6');
  const tickets = await screen.findAllByRole('button', { name: /(MR|MRS) \w+ JAIDEE/ });
  for (const ticket of tickets) await userEvent.click(ticket);
  // The last ten characters are exactly the ticket part, such as ticket-1-2.
  const opened = openUrl.mock.calls.map(([url]) => url?.slice(-10));
  expect(opened).toEqual(['ticket-1-1', 'ticket-1-2', 'ticket-2-1', 'ticket-2-2']);
});

test('a booking that could not be loaded can be asked for again', async () => {
  // Only one request is cut, so the retry gets through. A request without an answer must offer
  // that retry and not claim that the booking doesn't exist.
  world.faults.push({ path: '/flightBooking/retrieve', kind: 'cut', times: 1 });
  open('DEMO1');
  await screen.findByText('flight.retrieve.failed');
  expect(screen.queryByText('Not Found')).toBeNull();
  await press('load.failed.again');
  await shows('DEMO1');
});
