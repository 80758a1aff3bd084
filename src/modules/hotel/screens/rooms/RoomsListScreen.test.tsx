/*
 * Checks that the room list is ordered by the prices that apply to the viewer and that prices are
 * dimmed once the stay changes. The stores are filled and sorted before the screen is rendered in
 * a real navigator; signing in and changing the date happen afterwards, so the mounted screen has
 * to follow them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { ModelRoomList } from '../../models/rooms/ModelRoomList';
import { Hotel } from '../../routes';
import { RoomsListScreen } from './RoomsListScreen';

const Stack = createStack();
const room = (roomName: string, sellingPrice: number, memberPrice: number) => ({
  roomName,
  ratePlan: [{ itemId: roomName, sellingPrice, memberPrice }],
});

test('the cheapest room comes first by the prices of whoever is looking; those of another stay are dimmed', async () => {
  const { AuthStore, HotelRootStore } = RootStore.create();
  // The two prices rank the rooms in opposite ways: Sea view is cheaper at the selling price, 1000
  // against 1100, and Garden at the member price, 800 against 950. Signing in must therefore turn
  // the order round.
  const roomDetail = [room('Garden', 1100, 800), room('Sea view', 1000, 950)];
  vi.spyOn(HotelAPIManager, 'getRoomList').mockResolvedValue(new ModelRoomList({ data: { roomDetail } }));
  const { RoomsListStore, RoomsListUIStore } = HotelRootStore.HotelContentMapStore.ScreenState('A');
  await RoomsListStore.initialize({ hotelId: 'A' });
  RoomsListUIStore.onSortPrice(0);
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={Hotel.RoomsList} component={RoomsListScreen} initialParams={{ hotelId: 'A' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const names = async () => (await screen.findAllByRole('heading', { level: 2 })).map(({ textContent }) => textContent);
  expect(await names()).toEqual(['Sea view', 'Garden']);
  act(() => AuthStore.setAuthenticated(true, 'token'));
  expect(await names()).toEqual(['Garden', 'Sea view']);

  // Opacity is not inherited in computed styles, so each element inside a price is looked at.
  const isDimmed = () => {
    const prices = screen.getAllByTestId('room-price').flatMap((price) => [...price.querySelectorAll('*')]);
    return prices.some((element) => Number(getComputedStyle(element).opacity) < 1);
  };
  expect(isDimmed()).toBe(false);
  // The refresh is not awaited: the check falls while the new prices are still on their way.
  act(() => void RoomsListStore.refreshChange({ hotelId: 'A', checkIn: '2030-05-01' }));
  expect(isDimmed()).toBe(true);
});
