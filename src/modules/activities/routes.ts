import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ActivityPackage, DetailSection } from './models/ActivityPackage';
import type { CancellationPolicy } from './models/CancellationPolicy';

/** The routes of the activities stack. Links and other features name them. */
export const Activities = {
  Main: 'ActivitiesMain',
  Detail: 'ActivitiesDetail',
  SearchInterest: 'ActivitiesSearchInterest',
  List: 'ActivitiesList',
  Filter: 'ActivitiesFilter',
  PackageDetail: 'ActivitiesPackageDetail',
  SelectBooking: 'ActivitiesSelectBooking',
  BookingInfomation: 'ActivitiesBookingInformation',
  Confirmation: 'ActivitiesConfirmation',
  Favorite: 'ActivitiesFavorite',
  DetailReadOnly: 'ActivitiesDetail_Readonly',
} as const;

export type ActivitiesParams = {
  ActivitiesMain: undefined;
  /** Without parameters, it leads back to the activity that is open. */
  ActivitiesDetail: { id?: string; date?: string } | undefined;
  ActivitiesSearchInterest: undefined;
  /** A link brings a keyword; without one, the chosen interest is searched. */
  ActivitiesList: { keyword?: string; date?: string } | undefined;
  ActivitiesFilter: undefined;
  ActivitiesPackageDetail: {
    data: readonly DetailSection[];
    detail: readonly DetailSection[];
    /** `freeCancellation` is the package's policy, whatever its type. */
    cancellation: { freeCancellation: CancellationPolicy | null; cancelBefore?: string };
  };
  ActivitiesSelectBooking: {
    activitiesId: string;
    packageId: string;
    data: ActivityPackage;
    fromAddtoCart?: boolean;
    selectedShowTime?: string;
    cartItemId?: number;
    cameFromCartToEdit?: boolean;
  };
  ActivitiesBookingInformation: undefined;
  ActivitiesConfirmation: { order_ref: string };
  ActivitiesFavorite: undefined;
  /** What was booked: `date` is the day of the visit. */
  ActivitiesDetail_Readonly: {
    isReadonly: true;
    isReadonlyOutside: true;
    id: string;
    date?: string;
    selectedPackageId?: string;
    selectedShowTime?: string;
  };
};

export type ActivitiesScreenProps<Route extends keyof ActivitiesParams> = NativeStackScreenProps<
  ActivitiesParams,
  Route
>;
