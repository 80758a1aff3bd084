import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { BookedItem } from './models/booking/BookedItem';
import type { ActivitiesParams } from './routes';

/** The routes of the step that asks who is coming. */
export const ActivitiesBookingRoutes = {
  Main: 'ActivitiesBookingMain',
  ContractDetail: 'ActivitiesContractDetail',
  VisitorDetail: 'ActivitiesVisitorDetail',
} as const;

export type ActivitiesBookingParams = {
  ActivitiesBookingMain: undefined;
  ActivitiesContractDetail: undefined;
  /** `position` is among the visitors of what is being booked; `extraDatas` are questions for this one alone. */
  ActivitiesVisitorDetail: { position: number; extraDatas?: BookedItem['questions'] };
};

/** These screens also reach the routes of the stack around them. */
export type BookingScreenProps<Route extends keyof ActivitiesBookingParams> = NativeStackScreenProps<
  ActivitiesBookingParams & ActivitiesParams,
  Route
>;
