/*
 * Checks which place remains chosen after the search sheet closes, with the screen mounted in a
 * real navigator. Place a is chosen before the sheet opens and b while it is open; unmounting then
 * runs the clean-up that decides between them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { readPlace } from '../../models/search/HotelPlace';
import { Hotel, type HotelParams } from '../../routes';
import type { HotelRootStore } from '../../stores/HotelRootStore';
import { ModalSearchHotelScreen } from './ModalSearchHotelScreen';

const Stack = createStack<HotelParams>();

// The main store's form has a place input, so a is remembered and restored. Over the rooms no
// place is remembered, so b stays.
test.each([
  [
    'over the list takes back the place that was chosen in it',
    (hotels: HotelRootStore) => hotels.HotelMainUIStore,
    'a',
  ],
  [
    'over the rooms of a hotel leaves the place that a link has searched',
    (hotels: HotelRootStore) => hotels.HotelContentMapStore.ScreenState('A').HotelRoomListSearchUiStore,
    'b',
  ],
])('a sheet that is closed %s', (_name, storeOf, place) => {
  // A new root store for each case keeps the place chosen in one out of the other.
  const { HotelRootStore: hotels } = RootStore.create();
  const choose = (id: string) => act(() => void hotels.SearchUIStore.setupSearchData(readPlace({ id })));
  choose('a');
  const { unmount } = render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name={Hotel.ModalSearchHotel}
          component={ModalSearchHotelScreen}
          initialParams={{ type: 'search', store: storeOf(hotels) }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Must come before unmount: the clean-up restores a place only if the current one differs from
  // the one remembered at mount.
  choose('b');
  unmount();
  expect(hotels.SearchUIStore.searchData?.id).toBe(place);
});
