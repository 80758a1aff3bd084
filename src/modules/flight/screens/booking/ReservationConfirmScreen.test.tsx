/*
 * Plays the whole way from the confirm screen to the payment, with a price that changes in
 * between. A member agrees to a total, the sign-in ends, and the booking is then made at a higher
 * amount. While that request is under way the test also disturbs the cart's discounts, to see that
 * their late failure does not displace the question about the price. The payment may open only
 * after the traveller has answered that question.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { pause } from '@/core/state/pause';
import type { PaymentMainParams } from '@/modules/payment/routes';
import { findOffers, seatsLeft } from '../../../../../sandbox/flight/offers.ts';
import { makeReservation } from '../../../../../sandbox/flight/reservations.ts';
import { inDays } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { ReservationConfirmScreen } from './ReservationConfirmScreen';

const { world } = await startServices();
const Stack = createStack();
/**
 * Stands in for the screens of which just the route name matters here.
 */
const Empty = () => null;
// A carousel needs a width.
Object.defineProperty(document.documentElement, 'clientWidth', { value: 390, configurable: true });
// Code that measured the width earlier hears of the new one through this event.
window.dispatchEvent(new Event('resize'));
const container = createNavigationContainerRef<Record<string, object | undefined>>();

test('a flight that is booked at another price than the agreed one is paid only when the traveller says so', async () => {
  const { AuthStore, AlertStore, AccountProfileStore, FlightRootStore } = RootStore.create();
  const { CartStore: cart } = FlightRootStore;
  AuthManager.token = world.members.signIn(world.members.add());
  AuthStore.setAuthenticated(true, AuthManager.token);
  const offer = findOffers({ from: 'BKK', to: 'CNX', day: inDays(30), cabin: 'ECONOMY' }).find(seatsLeft);
  const held = makeReservation([offer?.key ?? ''], ['adult']);
  // Contact and names are written straight into the held reservation, since the forms that would
  // fill them are not part of this test.
  held.contact = { email: 'mali@example.com' };
  for (const traveller of held.travellers) traveller.details = { lastname: 'Suksan' };
  world.flights.reservations.set(held.id, held);
  await cart.fetchReservation(held.id);
  // Read while the member is signed in. This is the amount the final one is measured against.
  const agreed = cart.totalPrice;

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
  // Looked up anew on each call, taking the last match. The first press opens the summary, and the
  // second then finds the button there.
  const pay = () => screen.getAllByRole('button', { name: 'common.button.pay' }).at(-1)!;
  await userEvent.click(pay());
  await userEvent.click(await screen.findByRole('checkbox'));
  AuthManager.token = ''; // it has ended elsewhere: members' prices have gone with it
  // Not awaited, so the lines that follow run while the booking is still on its way.
  fireEvent.click(pay());
  // A promise settled by hand keeps the discount request open until the screen has moved on.
  const coupon = Promise.withResolvers<never>();
  vi.spyOn(AccountProfileStore.CouponStore, 'getDiscount').mockReturnValue(coupon.promise);
  cart.discounts.discountStrategy.setCoupon([
    { code: 'FLY300', discount: 300, using: true, availableWithKudora: true },
  ]);
  // A total 100 above the agreed one gives the discounts a changed order to deal with.
  cart.discounts.setOrder({ ...cart.discountOrder, totalAmount: agreed + 100 });

  await waitFor(() => expect(AlertStore.header).toBe('alert.checkout.amount.changed.header'));
  expect(container.getCurrentRoute()?.name).toBe('FlightStack');
  coupon.reject(new Error('Not for this price')); // nobody's concern any more
  // Gives the rejection a turn to be handled before the alert is answered.
  await pause(0);
  AlertStore.actions?.[0]?.onPress();
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('PaymentStack'));
  const handOver = container.getCurrentRoute()?.params as { params: PaymentMainParams } | undefined;
  // The payment gets the booking's own amount, which is above the one agreed to.
  expect(handOver?.params.totalAmount).toBe(held.booking?.payment.amount);
  expect(handOver?.params.totalAmount).toBeGreaterThan(agreed);
});
