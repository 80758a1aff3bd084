/*
 * Runs the confirmation page in a real navigation stack against the test services, and checks what
 * survives when several such pages share one booking store. `open` mounts the first page, waits
 * for its stay and enters a wish and a contact. The tests then push, re-address or close pages and
 * compare `shown`, the stay in the store, with `entered`, the data typed in. The last test follows
 * a sign-in that replaces the reservation.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { createStack } from '@/common/functions/createStack';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { rootStore } from '@/core/rootStore';
import { hotelServices, savePerson } from '../../../../../test/hotelStay';
import { Hotel, type HotelParams } from '../../routes';
import { HotelConfirmBookingScreen } from './HotelConfirmBookingScreen';

const { reserve, signIn } = await hotelServices();
const Stack = createStack<HotelParams>();
const Empty = () => null;
/**
 * A function, like `shown` and `entered`, so that `waitFor` reads the present state at each try
 * and not a value kept from the start.
 */
const store = () => rootStore().HotelRootStore.HotelBookingUIStore;
/**
 * Each call reserves anew, so two calls stand for two different stays.
 */
const stay = () => ({ reservationId: reserve().reservationId });
const shown = () => [store().status, store().dataPreBooking.bookingHeader.reservationId];
/** What was entered: a wish for the first room, and the contact. */
const entered = () => [
  [...store().requestNote.values()].flat().map(({ value }) => value),
  store().contactUIStore.isContactReady,
];
/**
 * Needs a loaded stay, since it reads the first room. `setRequest` is given no room: the booking
 * id is passed only when the sheet is opened, so that call has to come first.
 */
async function enter() {
  store().onOpemSpecialRequestsModal(store().dataPreBooking.rooms[0]!.bookingId);
  store().setRequest([{ type: 'room', value: 'Quiet room' }]);
  store().onCloseSpecialRequestsModal();
  await savePerson(store().contactUIStore, 'SUKSAN');
}

async function open(params: HotelParams['HotelConfirmBooking']) {
  const container = createNavigationContainerRef<HotelParams>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen
          name={Hotel.HotelConfirmBooking}
          component={HotelConfirmBookingScreen as never}
          initialParams={params}
        />
        <Stack.Screen name={Hotel.HotelContactDetail} component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Data may be entered only after this wait, because `enter` takes the room from the loaded
  // prebooking.
  await waitFor(() => expect(shown()).toEqual(['success', params.reservationId]));
  await act(enter);
  expect(entered()).toEqual([['Quiet room'], true]);
  return container;
}

test('a confirmation over another takes nothing of it over, and leaves it its stay', async () => {
  const [first, second, third] = [stay(), stay(), stay()];
  const container = await open(first);
  // A `PUSH` puts a second page of the same route on top, where `navigate` to the focused route
  // would only change its parameters.
  act(() => container.dispatch({ type: 'PUSH', payload: { name: Hotel.HotelConfirmBooking, params: second } }));
  await waitFor(() => expect(shown()).toEqual(['success', second.reservationId]));
  expect(entered()).toEqual([[], false]);
  await act(enter);
  // A link gives the open page another stay.
  act(() => container.navigate(Hotel.HotelConfirmBooking, third));
  await waitFor(() => expect(shown()).toEqual(['success', third.reservationId]));
  expect(entered()).toEqual([[], false]);
  // The closing page empties the store, so the first page has to load its stay again when it
  // regains focus.
  act(() => container.goBack());
  await waitFor(() => expect(shown()).toEqual(['success', first.reservationId]));
});

test('a link to the stay that is open leaves what was entered, also when its own page closes again', async () => {
  const params = stay();
  const container = await open(params);
  act(() => container.dispatch({ type: 'PUSH', payload: { name: Hotel.HotelConfirmBooking, params } }));
  expect(entered()).toEqual([['Quiet room'], true]);
  // Two pages of one stay are mounted and read the same flag. Only the focused one may show the
  // sheet, hence exactly one modal.
  act(() => store().onOpenDetailsModal());
  expect(document.querySelectorAll('[aria-modal="true"]')).toHaveLength(1);
  act(() => store().onCloseDetailsModal());
  act(() => container.goBack());
  expect([shown(), entered()]).toEqual([
    ['success', params.reservationId],
    [['Quiet room'], true],
  ]);
  // Now the last page of this stay goes too, and with it the entries.
  act(() => container.resetRoot({ routes: [{ name: Hotel.HotelContactDetail }] }));
  expect(entered()).toEqual([[], false]);
});

test('a contact who is saved after another stay was opened over the form and closed again is kept', async () => {
  const [first, second] = [stay(), stay()];
  const container = await open(second); // which is also open further below
  act(() => container.dispatch({ type: 'PUSH', payload: { name: Hotel.HotelConfirmBooking, params: first } }));
  await waitFor(() => expect(shown()).toEqual(['success', first.reservationId]));
  act(() => container.navigate(Hotel.HotelContactDetail));
  act(() => container.dispatch({ type: 'PUSH', payload: { name: Hotel.HotelConfirmBooking, params: second } }));
  await waitFor(() => expect(shown()).toEqual(['success', second.reservationId]));
  // The pages were second, first, second. After this step the last one left is first, so the store
  // is emptied although the second stay is still open at the bottom.
  act(() => container.goBack());
  await act(() => savePerson(store().contactUIStore, 'SUKSAN'));
  act(() => container.goBack());
  // The wish went when the upper page closed; the contact was saved after that, into a store
  // without a stay, and must outlive the loading of the first one.
  await waitFor(() => expect(shown()).toEqual(['success', first.reservationId]));
  expect(entered()).toEqual([[], true]);
});

test('who signs in on the page keeps what was entered, at the price for members', async () => {
  // Bound before the spy is set; otherwise the fallback for other keys would call the mock itself
  // without end.
  const get = ConfigurationManager.get.bind(ConfigurationManager);
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) =>
    key === 'hotel.disable.barPromotion' ? 'false' : get(key),
  );
  const prebookingAgain = vi.fn(async () => stay().reservationId);
  await open({ ...stay(), prebookingAgain });
  const navigate = vi.spyOn(DeeplinkManager.navigation, 'navigate');
  await userEvent.click(await screen.findByText('hotel.price.bar.kudora.title'));
  // The test takes the callback out of the parameters for the sign-in screen and runs it by hand
  // in place of that screen.
  const [, route] = navigate.mock.lastCall as [string, { params: { callback: () => Promise<void> } }];
  // Signing in comes before the callback, as the new reservation is made for whoever is signed in
  // at that moment.
  await act(async () => {
    signIn();
    await route.params.callback();
  });
  const renewed = await prebookingAgain.mock.results[0]?.value;
  await waitFor(() => expect(shown()).toEqual(['success', renewed]));
  expect(entered()).toEqual([['Quiet room'], true]);
  expect(store().totalPriceSubDiscout).toBe(3000);
});
