/*
 * Opens the retrieval pages of five products in a real navigation container, against the test
 * services, and checks that they show the right booking and ask for it again in time. The titles
 * are replaced by short words, so the same cases can tell paid from unpaid for every product.
 * Payments and the operator's answer are made directly in the test world, behind the page's back,
 * so the page can learn of them only by asking.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { Translations } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { pause } from '@/core/state/pause';
import { ActivitiesRetrieveBookingScreen } from '@/modules/activities/screens/retrieve/ActivitiesRetrieveBookingScreen';
import { CarViewBookingScreen } from '@/modules/carRent/screens/retrieve/CarViewBookingScreen';
import { FlightRetrieveBookingScreen } from '@/modules/flight/screens/retrieve/FlightRetrieveBookingScreen';
import { HotelRetrieveBookingScreen } from '@/modules/hotel/screens/retrieve/HotelRetrieveBookingScreen';
import { TourRetrieveBooking } from '@/modules/tour/screens/retrieve/TourRetrieveBooking';
import { confirm, paymentFor } from '../../../../sandbox/tour/bookings.ts';
import { startServices } from '../../../../test/services';

const { world } = await startServices();
const Stack = createStack();
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const lastName = 'Jaidee';

// A carousel needs a width.
Object.defineProperty(document.documentElement, 'clientWidth', { value: 390, configurable: true });
// Makes the layout read the width that was just set.
window.dispatchEvent(new Event('resize'));

beforeEach(() => {
  RootStore.create();
  // The handle is given before a container exists; it has something to steer once openPage has
  // rendered one.
  DeeplinkManager.init(navigationHandle(container), vi.fn());
  const titles = { completed: 'Paid', upcoming: 'Paid', pending: 'Unpaid' };
  const resources = Object.fromEntries(
    Object.entries(titles).map(([status, title]) => [`flight.retrieve.header.${status}.title`, title]),
  );
  // Stands for a paid car, since an unpaid one takes the pending title shared with flights, which
  // is Unpaid here.
  resources['carRental.retrieve.header.pending.title'] = 'Paid';
  resources['flight.retrieve.header.pending.title_partlyPaid'] = 'Partly paid';
  Translations.addResource({ lng: 'en', ns: 'translation', resources });
});

const Empty = () => null;

/**
 * The first number is opened and still unpaid, the second is a paid booking to put above it. The
 * two fields name the parameters in which the page expects the number and the last name.
 */
type Page = [product: string, Page: unknown, numbers: [string, string], numberField: string, nameField: string];
const pages: Page[] = [
  ['flight', FlightRetrieveBookingScreen, ['DEMO1', 'DEMO6'], 'flightBookingKey', 'passengerLastname'],
  ['hotel', HotelRetrieveBookingScreen, ['HOTEL1', 'HOTEL2'], 'orderIdRef', 'contactLastName'],
  ['car', CarViewBookingScreen, ['CAR1', 'CAR3'], 'bookingId', 'lastName'],
  ['tour', TourRetrieveBooking, ['TOUR2', 'TOUR5'], 'bookingId', 'lastName'],
  ['activity', ActivitiesRetrieveBookingScreen, ['DEMOA3', 'DEMOA1'], 'bookingId', 'lastName'],
];

/** Opens a booking that waits for its payment. Gives what leads to it, and what finds another. */
async function openPage([product, Page, [number, other], numberField, nameField]: Page) {
  const find = async (booking: string) => {
    // Whoever opens a car's page has found its booking.
    if (product === 'car') await RootStore.default.CarRootStore.CarViewBookingStore.retrieve(booking, lastName);
    return { [numberField]: booking, [nameField]: lastName };
  };
  const params = await find(number);
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page as () => null} initialParams={params} />
        <Stack.Screen name="Other" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Waits until the booking has loaded, so that the tests start from a finished page.
  await screen.findByText('Unpaid');
  return { number, params, findOther: () => find(other) };
}

test.each(pages)('the page of a %s has its own booking back when one above it has closed', async (...page) => {
  const { findOther } = await openPage(page);
  // For a car this already loads the other booking into the store, before its page is pushed.
  const other = await findOther();
  act(() => container.dispatch(StackActions.push('Page', other)));
  await screen.findAllByText('Paid');
  act(() => container.goBack());
  await screen.findByText('Unpaid');
  // Text is matched as a whole, so Unpaid does not count as Paid.
  expect(screen.queryByText('Paid')).toBeNull();
});

test.each(pages)(
  'the open page of a %s asks for it again, unseen, when it comes back to the front',
  async (...page) => {
    const { number, params } = await openPage(page);
    // One payment settles only a part of this tour's price, hence a title of its own.
    const paid = number === 'TOUR2' ? 'Partly paid' : 'Paid';
    const payButton = screen.getByRole<HTMLButtonElement>('button', { name: /\bpay(ment)?\.(now|button)/ });

    // Only watches: requests go through to the test services unless an answer is queued.
    const asked = vi.spyOn(globalThis, 'fetch');
    const asksAfter = async (change: () => void) => {
      // Forgets the recorded calls but not the queued answers, so a failure may be queued before
      // asksAfter is called.
      asked.mockClear();
      act(change);
      // A phone moves the page to show its spinner.
      expect(screen.queryByRole('button', { name: 'navbar.refresh', busy: true })).toBeNull();
      // Checked while the question is still under way: the button can be pressed throughout.
      expect(payButton.disabled).toBe(false);
      // Waits for the answers, failed ones included, then leaves the page a moment to take them in
      // before the caller looks at it.
      await Promise.allSettled(asked.mock.results.map(({ value }) => value));
      await act(() => pause(50));
      return asked.mock.calls.length > 0;
    };
    const takeUp = () => void document.dispatchEvent(new Event('visibilitychange'));
    // A question that fails takes nothing away.
    asked.mockRejectedValueOnce(new TypeError('No connection'));
    expect(await asksAfter(takeUp)).toBe(true);
    asked.mockResolvedValueOnce(Response.json({}, { status: 404 }));
    expect(await asksAfter(takeUp)).toBe(true);
    screen.getByText('Unpaid');

    act(() => container.navigate('Other'));
    // A page that is covered by another does not ask.
    expect(await asksAfter(takeUp)).toBe(false);
    if (number === 'TOUR2') paymentFor(world, world.tours.bookings.get(number)!, 1);
    // Payments know only the reference of their order, so the booking is found through the order.
    const payment = world.payments.find(
      ({ reference }) => world.paymentOrders.find(reference)?.bookingNumber === number,
    );
    // Pays while the page is covered, so the new title below must come from asking on return.
    payment?.ways['Paid by QR']?.();
    act(() => container.goBack());
    await screen.findByText(paid);
    // Whatever its state: it may be ticketed, answered or cancelled next, and a link may tell of that.
    expect(await asksAfter(takeUp)).toBe(true);
    // Navigating to the page that is already open adds none; it only receives new parameters. The
    // copy makes them a new object with the same values, as a link to the same booking would.
    expect(await asksAfter(() => container.navigate('Page', { ...params }))).toBe(true);
  },
);

test('the open page of a requested tour goes on when the link of the operator, who has answered, leads to it', async () => {
  const { number, params } = await openPage(['tour', TourRetrieveBooking, ['TOUR1', 'TOUR5'], 'bookingId', 'lastName']);
  const payButton = { name: 'flight.retrieve.pay.now' };
  // Before the operator has answered, the tour is titled as unpaid but cannot be paid yet.
  expect(screen.queryByRole('button', payButton)).toBeNull();
  confirm(world.tours.bookings.get(number)!);
  // The answer alone changes nothing on the screen; the new parameters make the page ask, and the
  // button appears.
  act(() => container.navigate('Page', { ...params }));
  await screen.findByRole('button', payButton);
});
