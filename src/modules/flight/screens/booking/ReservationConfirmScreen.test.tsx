import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { PaymentMainParams } from '@/modules/payment/routes';
import { findOffers, seatsLeft } from '../../../../../sandbox/flight/offers.ts';
import { makeReservation } from '../../../../../sandbox/flight/reservations.ts';
import { inDays } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { ReservationConfirmScreen } from './ReservationConfirmScreen';

const { world } = await startServices();
const Stack = createStack();
const Empty = () => null;
// A carousel needs a width.
Object.defineProperty(document.documentElement, 'clientWidth', { value: 390, configurable: true });
window.dispatchEvent(new Event('resize'));
const container = createNavigationContainerRef<Record<string, object | undefined>>();

test('a flight that is booked at another price than the agreed one is paid only when the traveller says so', async () => {
  const { AuthStore, AlertStore, FlightRootStore } = RootStore.create();
  AuthManager.token = world.members.signIn(world.members.add());
  AuthStore.setAuthenticated(true, AuthManager.token);
  const offer = findOffers({ from: 'BKK', to: 'CNX', day: inDays(30), cabin: 'ECONOMY' }).find(seatsLeft);
  const held = makeReservation([offer?.key ?? ''], ['adult']);
  held.contact = { email: 'mali@example.com' };
  for (const traveller of held.travellers) traveller.details = { lastname: 'Suksan' };
  world.flights.reservations.set(held.id, held);
  await FlightRootStore.CartStore.fetchReservation(held.id);
  const agreed = FlightRootStore.CartStore.totalPrice;

  DeeplinkManager.init(navigationHandle(container), vi.fn());
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator initialRouteName="ReservationConfirm">
        <Stack.Screen
          name="ReservationConfirm"
          getComponent={() => ReservationConfirmScreen as unknown as typeof Empty}
        />
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="FlightStack" component={Empty} />
        <Stack.Screen name="PaymentStack" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const pay = () => screen.getAllByRole('button', { name: 'common.button.pay' }).at(-1)!;
  await userEvent.click(pay());
  await userEvent.click(await screen.findByRole('checkbox'));
  AuthManager.token = ''; // it has ended elsewhere: members' prices have gone with it
  await userEvent.click(pay());

  await waitFor(() => expect(AlertStore.header).toBe('alert.checkout.amount.changed.header'));
  expect(container.getCurrentRoute()?.name).toBe('FlightStack');
  AlertStore.actions?.[0]?.onPress();
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('PaymentStack'));
  const handOver = container.getCurrentRoute()?.params as { params: PaymentMainParams } | undefined;
  expect(handOver?.params.totalAmount).toBe(held.booking?.payment.amount);
  expect(handOver?.params.totalAmount).toBeGreaterThan(agreed);
});
