/*
 * Builds the navigator of the hotel module: one stack that leads from the landing page through
 * searching, results, map, hotel and room pages to the steps of a booking. Route names come from
 * `Hotel`, and `HotelParams` types what the routes take, so a screen added here needs its entry in
 * `./routes` as well. A route with a fixed title gets it from `titled` and a translation key. The
 * others are registered without options, except for the search modal, which is laid transparently
 * over the screen below it.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { Hotel, type HotelParams } from './routes';
import { HotelBookingRoomInfoScreen } from './screens/booking/HotelBookingRoomInfoScreen';
import { HotelConfirmBookingScreen } from './screens/booking/HotelConfirmBookingScreen';
import { HotelContactDetailScreen } from './screens/booking/HotelContactDetailScreen';
import { HotelContactGuestDetailScreen } from './screens/booking/HotelContactGuestDetailScreen';
import { HotelContentScreen } from './screens/content/HotelContentScreen';
import { HotelPhotoScreen } from './screens/content/HotelPhotoScreen';
import { HotelFavScreen } from './screens/favourites/HotelFavScreen';
import { HotelMapsScreen } from './screens/map/HotelMapsScreen';
import { HotelFilterScreen } from './screens/results/HotelFilterScreen';
import { HotelListScreen } from './screens/results/HotelListScreen';
import { RoomDetailScreen } from './screens/rooms/RoomDetailScreen';
import { RoomsListScreen } from './screens/rooms/RoomsListScreen';
import { AccommodationScreen } from './screens/search/AccommodationScreen';
import { HotelSearchAgainScreen } from './screens/search/HotelSearchAgainScreen';
import { HotelSearchScreen } from './screens/search/HotelSearchScreen';
import { ModalSearchHotelScreen } from './screens/search/ModalSearchHotelScreen';

/**
 * Made once, outside the component: a stack created during a render would be a new component type
 * each time, and React would unmount the screens and lose their state.
 */
const Stack = createStack<HotelParams>();

// Contained, so that the main stack's calendar can still open over it on a phone.
const OVER_THE_SCREEN = {
  presentation: 'containedTransparentModal',
  animation: 'none',
  contentStyle: { backgroundColor: 'transparent' },
} as const;

/** Everything from the landing page to the last step of a booking. */
export function HotelStack() {
  // The hook is called for its effect on rendering, not for its result. `titled` runs again
  // whenever this component renders, so a render brought about by the hook hands the screens fresh
  // title options.
  useTranslation();
  // The landing route is named outright, so the order of the screens below does not decide where
  // the stack opens. The `getComponent` functions are new on each render, but they give back the
  // same module-level component, so an open screen is not mounted anew.
  return (
    <Stack.Navigator initialRouteName={Hotel.Accommodation}>
      <Stack.Screen name={Hotel.Accommodation} getComponent={() => AccommodationScreen} />
      <Stack.Screen
        name={Hotel.Search}
        getComponent={() => HotelSearchScreen}
        options={titled('navbar.hotel.searching')}
      />
      <Stack.Screen
        name={Hotel.HotelSearchAgain}
        getComponent={() => HotelSearchAgainScreen}
        options={titled('navbar.hotel.searchAgain')}
      />
      <Stack.Screen
        name={Hotel.ModalSearchHotel}
        getComponent={() => ModalSearchHotelScreen}
        options={OVER_THE_SCREEN}
      />
      <Stack.Screen name={Hotel.List} getComponent={() => HotelListScreen} />
      <Stack.Screen
        name={Hotel.Filter}
        getComponent={() => HotelFilterScreen}
        options={titled('navbar.hotel.filters')}
      />
      <Stack.Screen name={Hotel.HotelMaps} getComponent={() => HotelMapsScreen} />
      <Stack.Screen
        name={Hotel.HotelFav}
        getComponent={() => HotelFavScreen}
        options={titled('navbar.hotel.favoraite')}
      />
      <Stack.Screen name={Hotel.Detail} getComponent={() => HotelContentScreen} />
      <Stack.Screen
        name={Hotel.HotelPhoto}
        getComponent={() => HotelPhotoScreen}
        options={titled('navbar.hotel.photo')}
      />
      <Stack.Screen name={Hotel.RoomsList} getComponent={() => RoomsListScreen} />
      <Stack.Screen
        name={Hotel.RoomDetail}
        getComponent={() => RoomDetailScreen}
        options={titled('navbar.hotel.detailsRoom')}
      />
      <Stack.Screen name={Hotel.HotelConfirmBooking} getComponent={() => HotelConfirmBookingScreen} />
      <Stack.Screen
        name={Hotel.HotelContactDetail}
        getComponent={() => HotelContactDetailScreen}
        options={titled('navbar.hotel.contactDetails')}
      />
      <Stack.Screen
        name={Hotel.HotelContactGuestDetail}
        getComponent={() => HotelContactGuestDetailScreen}
        options={titled('navbar.hotel.contactGuestDetail')}
      />
      <Stack.Screen
        name={Hotel.HotelBookingRoomInfo}
        getComponent={() => HotelBookingRoomInfoScreen}
        options={titled('navbar.room.detail')}
      />
    </Stack.Navigator>
  );
}
