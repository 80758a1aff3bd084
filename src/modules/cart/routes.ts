import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RateKeys } from './models/cartBodies';

/** The routes of the cart's stack. */
export const CartGlobal = {
  Main: 'CartMain',
  BookingInfoForm: 'CartBookingInformaion',
  Contact: 'CartContactScreen',
  People: 'CartPeopleFormScreen',
  Extras: 'CartExtrasFormScreen',
  Confirmation: 'CartConfirmation',
  ActivitiesEditingStack: 'CartAcitivitesEditingStack',
} as const;

export const ActivitiesEditing = {
  SelectBooking: 'CartActivitiesEditingSelectBooking',
  Detail: 'CartActivitiesEditingDetail',
} as const;

export type ActivitiesEditingParams = {
  /** `cartItemId` is the item's key. */
  CartActivitiesEditingSelectBooking: { cartItemId: string };
  CartActivitiesEditingDetail: undefined;
};

/** A `key` is that of an item which is being booked. */
export type CartParams = {
  CartMain: undefined;
  /** `isIndividual`: a tap on the item has selected it, for this booking only. */
  CartBookingInformaion: { isIndividual: boolean };
  CartContactScreen: undefined;
  CartPeopleFormScreen: { key: string; index: number; title: string; subTitle: string };
  CartExtrasFormScreen: { key: string };
  CartConfirmation: { order_ref: string; rateKeys: RateKeys };
  CartAcitivitesEditingStack: NavigatorScreenParams<ActivitiesEditingParams>;
};

export type CartScreenProps<Route extends keyof CartParams> = NativeStackScreenProps<CartParams, Route>;
