import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ActivitiesParams } from '../routes';

/** The routes of the step that asks who is coming. */
export const ActivitiesBookingRoutes = {
  Main: 'ActivitiesBookingMain',
  ContractDetail: 'ActivitiesContractDetail',
  VisitorDetail: 'ActivitiesVisitorDetail',
} as const;

export type ActivitiesBookingParams = {
  ActivitiesBookingMain: undefined;
  ActivitiesContractDetail: undefined;
  /** Among the visitors of what is being booked. */
  ActivitiesVisitorDetail: { position: number };
};

/** These screens also reach the routes of the stack around them. */
export type BookingScreenProps<Route extends keyof ActivitiesBookingParams> = NativeStackScreenProps<
  ActivitiesBookingParams & ActivitiesParams,
  Route
>;
