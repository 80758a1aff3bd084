import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { MainStack } from '@/core/navigation/MainStack';
import { startServices } from '../../../../../test/services';
import { HotelContentScreen } from './HotelContentScreen';

vi.mock('@/platform/views/MapPanel', () => ({ MapPanel: () => null }));

await startServices();
const Stack = createStack();
const Empty = () => null;

test('opened from a booking the page asks for no prices, and its photos open over it, not in the hotel stack below', async () => {
  RootStore.create();
  const fetching = vi.spyOn(globalThis, 'fetch');
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name={MainStack.HotelStack} component={Empty} />
        <Stack.Screen name={MainStack.HotelBookingHotelInfo} component={HotelContentScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => container.navigate(MainStack.HotelBookingHotelInfo, { hotelId: 'h100002', isNoSelectRooms: true }));
  await screen.findByText('Riverleaf Bangkok');
  expect(screen.queryByText('hotel.detail.title.nearby')).toBeNull();
  expect(screen.queryByTestId('stay-summary')).toBeNull();
  expect(fetching.mock.calls.map(([url]) => String(url)).join()).not.toMatch(/getHotelPrice|getRoomRate/);

  await userEvent.click(screen.getByText('1/6'));
  expect(container.getRootState()?.routes).toMatchObject([
    { name: MainStack.HotelStack },
    { name: MainStack.HotelBookingHotelInfo },
    { name: MainStack.HotelStack, params: { screen: 'HotelPhoto', params: { hotelId: 'h100002' } } },
  ]);
});
