/*
 * Opens the hotel page in a small main stack against the test services, with empty screens around
 * it. `openPage` builds a fresh root store and container, and the tests look at what the page
 * requests, what it shows and which routes lie on the stack afterwards. They cover the page as a
 * booking opens it, failing prices, two pages of one hotel and a failed load.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { MainStack } from '@/core/navigation/MainStack';
import { startServices } from '../../../../../test/services';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { Hotel } from '../../routes';
import { HotelContentScreen } from './HotelContentScreen';

// Vitest hoists this above the imports, so the page already gets the empty map although the call
// stands below them.
vi.mock('@/platform/views/MapPanel', () => ({ MapPanel: () => null }));

const { world } = await startServices();
const Stack = createStack();
const Empty = () => null;

/**
 * `params` are spread last and may replace the default hotel, as `h0` does further down. `below`
 * names a route to put under the page; the hotel stack is the initial route in either case.
 */
async function openPage(params: object, below?: string) {
  RootStore.create();
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name={MainStack.HotelStack} component={Empty} />
        <Stack.Screen name={MainStack.HotelBookingHotelInfo} component={HotelContentScreen} />
        <Stack.Screen name={Hotel.RoomsList} component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  if (below) act(() => container.navigate(below));
  act(() => container.navigate(MainStack.HotelBookingHotelInfo, { hotelId: 'h100002', ...params }));
  return container;
}

test('opened from a booking the page asks for no prices, and its photos open over it, not in the hotel stack below', async () => {
  const fetching = vi.spyOn(globalThis, 'fetch');
  const container = await openPage({ isNoSelectRooms: true });
  await screen.findByText('Riverleaf Bangkok');
  expect(screen.queryByText('hotel.detail.title.nearby')).toBeNull();
  expect(screen.queryByTestId('stay-summary')).toBeNull();
  // The spy lets the requests through and only records them, so the page still loads its content.
  expect(fetching.mock.calls.map(([url]) => String(url)).join()).not.toMatch(/getHotelPrice|getRoomRate/);

  await userEvent.click(screen.getByText('1/6'));
  // The third entry is the point: a second hotel stack on top. Going back to the first one would
  // have closed the booking's page.
  expect(container.getRootState()?.routes).toMatchObject([
    { name: MainStack.HotelStack },
    { name: MainStack.HotelBookingHotelInfo },
    { name: MainStack.HotelStack, params: { screen: 'HotelPhoto', params: { hotelId: 'h100002' } } },
  ]);
});

test("without a price and rooms the bar waits no longer, and opens its own rooms over another hotel's", async () => {
  // Kept pending to hold the page between two states: the price has failed already, the rooms are
  // still awaited and the button is disabled.
  const rooms = Promise.withResolvers<never>();
  vi.spyOn(HotelAPIManager, 'getHotelPrice').mockRejectedValue('lost');
  vi.spyOn(HotelAPIManager, 'getRoomList').mockReturnValue(rooms.promise);
  const container = await openPage({}, Hotel.RoomsList);
  const button = await screen.findByRole('button', { name: 'hotel.content.button.selectRoom' });
  expect(button.ariaDisabled).toBe('true');
  rooms.reject('lost');
  await screen.findByText('hotel.failed.price');
  await userEvent.click(button);
  // Dropping the first route, the hotel stack, leaves the page between two room lists, so the
  // press added a list and didn't return to the lower one.
  const names = container.getRootState()?.routes.map(({ name }) => name);
  expect(names?.slice(1)).toEqual([Hotel.RoomsList, MainStack.HotelBookingHotelInfo, Hotel.RoomsList]);
});

test('a hotel that a booking opens above its own page has one set of sheets', async () => {
  const container = await openPage({});
  await screen.findByText('Riverleaf Bangkok');
  const above = { hotelId: 'h100002', isNoSelectRooms: true };
  act(() => container.dispatch(StackActions.push(MainStack.HotelBookingHotelInfo, above)));
  await waitFor(() => expect(screen.getAllByText('Riverleaf Bangkok')).toHaveLength(2));
  // The state is found by hotel id, so both pages share this store and its flag.
  const page = RootStore.default.HotelRootStore.HotelContentMapStore.ScreenState('h100002').HotelContentUIStore;
  act(() => page.onOpenModalPolicies());
  expect(document.querySelectorAll('[aria-modal="true"]')).toHaveLength(1);
});

test('a page whose hotel is lost loads it at the next try, and only an unknown hotel is not found', async () => {
  // Cuts one request only: the first load fails and the retry gets through.
  world.faults.push({ path: 'content-hotel', kind: 'cut', times: 1 });
  await openPage({ isNoSelectRooms: true });
  await userEvent.click(await screen.findByRole('button', { name: 'load.failed.again' }));
  await screen.findByText('Riverleaf Bangkok');
  // Removes the first page at once; the automatic cleanup would come only after the test, and the
  // queries would see both pages.
  cleanup();
  await openPage({ isNoSelectRooms: true, hotelId: 'h0' });
  await screen.findByText('hotel.page.notFound.head');
});
