import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ModelRoomBooking } from './models/booking/ModelRoomBooking';
import type { Stay } from './models/DataSearchHotel';
import type { ModelPolicy } from './models/roomDetail/ModelPolicy';
import type { ModelRoomBase } from './models/rooms/ModelRoomBase';
import type { HotelPlace } from './models/search/HotelPlace';
import type { BaseSearch } from './stores/search/BaseSearch';

/** The routes of the hotel stack. Links, alerts and other features name them. */
export const Hotel = {
  Accommodation: 'Accommodation',
  Search: 'Search',
  List: 'List',
  Detail: 'HotelContent_Tab',
  Filter: 'Filter',
  HotelPhoto: 'HotelPhoto',
  RoomDetail: 'RoomDetail',
  HotelFav: 'HotelFav',
  HotelConfirmBooking: 'HotelConfirmBooking',
  HotelContactDetail: 'HotelContactDetail',
  HotelContactGuestDetail: 'HotelContactGuestDetail',
  HotelMaps: 'HotelMaps',
  ModalSearchHotel: 'ModalSearchHotel',
  /** A route of the main stack. */
  HotelBookingHotelInfo: 'HotelBookingHotelInfo',
  HotelBookingRoomInfo: 'HotelBookingRoomInfo',
  HotelSearchAgain: 'HotelSearchAgain',
  RoomsList: 'RoomsList_Tab',
} as const;

export type HotelListParams = {
  title?: string;
  /** Counts while the search form holds none. */
  searchId?: string;
  /** The filter screen has returned: the list waits for `PromiseFuncAwaitReload` and loads again. */
  openLoading?: boolean;
  PromiseFuncAwaitReload?: () => Promise<void>;
};

export type HotelParams = {
  Accommodation: undefined;
  Search: undefined;
  List: HotelListParams | undefined;
  /** `activePage` counts among the tabs that the search has. */
  Filter: { activePage?: number; redirect?: { router: 'List'; param?: HotelListParams } } | undefined;
  ModalSearchHotel: { type: 'search' | 'editRoom'; store: BaseSearch; callback?: (place?: HotelPlace) => void };
  HotelFav: undefined;
  HotelMaps: { latitude?: number; longitude?: number } | undefined;
  HotelSearchAgain: undefined;
  HotelContent_Tab: {
    hotelId: string;
    searchId?: string;
    title?: string;
    criteria?: Partial<Stay>;
    isNoSelectRooms?: boolean;
  };
  HotelPhoto: { hotelId: string };
  RoomsList_Tab: { hotelId: string; searchId?: string; title?: string };
  RoomDetail: { modelRoom: ModelRoomBase; hotelPolicy?: readonly ModelPolicy[] };
  /** `prebookingAgain` reserves the same rate for whoever is signed in by then, and gives the new id. */
  HotelConfirmBooking: { reservationId: string; prebookingAgain?: () => Promise<string> };
  HotelContactDetail: undefined;
  HotelContactGuestDetail: undefined;
  HotelBookingRoomInfo: { room: ModelRoomBooking };
};

export type HotelScreenProps<Route extends keyof HotelParams> = NativeStackScreenProps<HotelParams, Route>;
export type HotelNavigation = NativeStackNavigationProp<HotelParams>;
