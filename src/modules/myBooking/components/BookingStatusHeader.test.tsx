import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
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
import { paymentFor } from '../../../../sandbox/tour/bookings.ts';
import { startServices } from '../../../../test/services';

const { world } = await startServices();
const Stack = createStack();
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const lastName = 'Jaidee';

// A carousel needs a width.
Object.defineProperty(document.documentElement, 'clientWidth', { value: 390, configurable: true });
window.dispatchEvent(new Event('resize'));

beforeEach(() => {
  RootStore.create();
  DeeplinkManager.init(navigationHandle(container), vi.fn());
  const titles = { completed: 'Paid', upcoming: 'Paid', pending: 'Unpaid' };
  const resources = Object.fromEntries(
    Object.entries(titles).map(([status, title]) => [`flight.retrieve.header.${status}.title`, title]),
  );
  resources['carRental.retrieve.header.pending.title'] = 'Paid';
  resources['flight.retrieve.header.pending.title_partlyPaid'] = 'Partly paid';
  Translations.addResource({ lng: 'en', ns: 'translation', resources });
});

const Empty = () => null;

test.each([
  ['flight', 'DEMO1', FlightRetrieveBookingScreen, { flightBookingKey: 'DEMO1', passengerLastname: lastName }, 'Paid'],
  ['hotel', 'HOTEL1', HotelRetrieveBookingScreen, { orderIdRef: 'HOTEL1', contactLastName: lastName }, 'Paid'],
  ['car', 'CAR1', CarViewBookingScreen, { bookingId: 'CAR1' }, 'Paid'],
  ['tour', 'TOUR2', TourRetrieveBooking, { bookingId: 'TOUR2', lastName }, 'Partly paid'],
  ['activity', 'DEMOA3', ActivitiesRetrieveBookingScreen, { bookingId: 'DEMOA3', lastName }, 'Paid'],
])(
  'the open page of a %s that is paid in another app says so on the way back',
  async (_, number, Page, params, paid) => {
    if (number === 'CAR1') await RootStore.default.CarRootStore.CarViewBookingStore.retrieve(number, lastName);
    render(
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={Page as unknown as () => null} initialParams={params} />
          <Stack.Screen name="Other" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await screen.findByText('Unpaid');
    const payButton = screen.getByRole<HTMLButtonElement>('button', { name: /\bpay(ment)?\.(now|button)/ });

    const asked = vi.spyOn(globalThis, 'fetch');
    const comeBack = async () => {
      asked.mockClear();
      act(() => void document.dispatchEvent(new Event('visibilitychange')));
      // A phone moves the page to show its spinner.
      expect(screen.queryByRole('button', { name: 'navbar.refresh', busy: true })).toBeNull();
      expect(payButton.disabled).toBe(false);
      await Promise.allSettled(asked.mock.results.map(({ value }) => value));
      await act(() => pause(50));
      return asked.mock.calls.length > 0;
    };
    // A question that fails takes nothing away.
    asked.mockRejectedValueOnce(new TypeError('No connection'));
    expect(await comeBack()).toBe(true);
    asked.mockResolvedValueOnce(Response.json({}, { status: 404 }));
    expect(await comeBack()).toBe(true);
    screen.getByText('Unpaid');

    act(() => container.navigate('Other'));
    expect(await comeBack()).toBe(false);
    act(() => container.goBack());

    if (number === 'TOUR2') paymentFor(world, world.tours.bookings.get(number)!, 1);
    for (const { ways } of [...world.payments]) ways['Paid by QR']?.();
    await comeBack();
    await screen.findByText(paid);
    expect(await comeBack()).toBe(paid !== 'Paid');
  },
);
