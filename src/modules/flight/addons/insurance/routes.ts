import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { AddonSelectParams } from '../routes';

export const InsuranceAddonEnums = {
  Passenger: 'Passenger',
  InsuranceSelect: 'InsuranceSelect',
  InsuranceBookingInfo: 'InsuranceBookingInfo',
} as const;

export type InsuranceParams = {
  Passenger: undefined;
  InsuranceSelect: AddonSelectParams;
  /** The plan comes with the passenger's form: its key opens personal data, and stays out of routes. */
  InsuranceBookingInfo: { passenger_id: string };
};
export type InsuranceScreenProps<Route extends keyof InsuranceParams> = NativeStackScreenProps<InsuranceParams, Route>;
