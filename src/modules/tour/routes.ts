import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { TourBookingRecord } from './models/booking/TourBookingRecord';
import type { TourDay } from './models/detail/TourDay';
import type { Variant } from './models/occupancy';
import type { TourCatalogue } from './models/search/TourCatalogue';

/** The routes of the tour stack. Links and other features name them. */
export const Tour = {
  Accommodation: 'Accommodation',
  TourMain: 'TourMain',
  SearchTour: 'SearchTour',
  LocationSearch: 'SearchTour',
  DetailSearch: 'DetailSearch',
  TourList: 'TourList',
  Filter: 'Filter',
  Detail: 'TourDetail',
  DetailReadonly: 'TourDetailReadonly',
  TourFav: 'TourFav',
  Cart: 'TourCart',
  TravelPlanDetail: 'TourTravelPlanDetail',
  Booking: 'TourBooking',
  Confirmation: 'TourConfirmation',
  Success: 'TourSuccess',
} as const;

/** `readonly`: the tour can be looked at, but no departure chosen. */
type DetailParams = { tour_id: string | number; readonly?: boolean };
/** A link names a place and months ("2027-03,2027-04"); without them the search form's count. */
type ListParams = { where?: string | null; when?: string | null; openLoading?: boolean };

export type TourParams = {
  TourMain: undefined;
  SearchTour: Partial<Pick<TourCatalogue, 'searchMap' | 'categoryList'>> | undefined;
  DetailSearch: Partial<Pick<TourCatalogue, 'searchMap'>> & { categoryKey: string };
  TourList: ListParams | undefined;
  /** The tab shown first: 0 sort, 1 price, 2 duration, 3 airlines. */
  Filter: { activePage?: number; redirect: { router: typeof Tour.TourList; param?: ListParams } };
  TourDetail: DetailParams;
  TourDetailReadonly: DetailParams;
  TourFav: undefined;
  TourTravelPlanDetail: { data: readonly TourDay[]; initailIndex?: number; onPressIconRight?: () => void };
  TourCart: { selectedPeriodId: string; periodType: Variant; description: string };
  TourBooking: undefined;
  TourConfirmation: undefined;
  TourSuccess: { response: TourBookingRecord };
};

export type TourScreenProps<Route extends keyof TourParams> = NativeStackScreenProps<TourParams, Route>;

/** The routes of the stack in which a booking's people are entered. */
export const TourBookingRoute = {
  Main: 'TourBookingMain',
  ContractInfo: 'TourBookingContractInfomation',
  TravelerDetails: 'TourBookingTravelerDetails',
} as const;

export type TourBookingParams = {
  TourBookingMain: undefined;
  TourBookingContractInfomation: undefined;
  /** `key` names the traveller's slot. */
  TourBookingTravelerDetails: { key: string };
};

/** These screens reach the tour stack's routes too. */
export type TourBookingScreenProps<Route extends keyof TourBookingParams> = NativeStackScreenProps<
  TourBookingParams & TourParams,
  Route
>;

/** Parameters of "TourRetrieveBooking" in the main stack. Without `needFetch` the caller has loaded the booking. */
export type TourRetrieveParams = {
  needFetch?: boolean;
  existedData?: TourBookingRecord;
  bookingId?: string;
  lastName?: string;
  /** Any offers to handle the booking offline. */
  action?: string;
};
