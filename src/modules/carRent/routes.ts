import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { CarPerson, CarPersonType } from './models/booking/CarPerson';
import type { CarCompanyOffer } from './models/results/CarCompanyOffer';

/** The routes of the car stack. Links and other features name them: never change one, misspelt or not. */
export const Car = {
  CarMain: 'CarMain',
  SearchCar: 'SearchCar',
  MapSearch: 'MapSearch',
  CarDetail: 'CarDetail',
  CarBooking: 'CarBooking',
  CarContact: 'CarContact',
  CarAddOn: 'CarAddOn',
  CarComfirm: 'CarComfirm',
  CarList: 'CarList',
  CarPageBlank: 'CarPageBlank',
  CarFilter: 'CarFilter',
  CarSelected: 'CarSelected',
  CarComfirmtion: 'CarComfirmtion',
  CarPaymented: 'CarPaymented',
  CarRentDetail: 'CarRentDetail',
  CarViewBooking: 'CarViewBooking',
  CancelBooking: 'CancelBooking',
  SelectedCounter: 'SelectedCounter',
  SelectedDropOffCounter: 'SelectedDropOffCounter',
} as const;

type CounterParams = { company: CarCompanyOffer; isDropOff: boolean };

export type CarParams = {
  CarMain: undefined;
  SearchCar: undefined;
  CarDetail: undefined;
  CarBooking: undefined;
  CarContact: { title?: string; type: CarPersonType };
  CarAddOn: undefined;
  CarComfirm: undefined;
  CarList: undefined;
  CarPageBlank: { url: string };
  /** The page shown first: 0 price, 1 car type, 2 company. */
  CarFilter: { activePage?: number } | undefined;
  CarSelected: undefined;
  CarComfirmtion: undefined;
  /** The people and the amount as they stood at the confirmation: the steps that held them are closed. */
  CarPaymented: { contact: CarPerson; driver: CarPerson; amountDue: number; currency: string };
  CarRentDetail: undefined;
  CarViewBooking: { bookingId?: string; title?: string } | undefined;
  CancelBooking: undefined;
  SelectedCounter: CounterParams;
  SelectedDropOffCounter: CounterParams;
};

export type CarScreenProps<Route extends keyof CarParams> = NativeStackScreenProps<CarParams, Route>;
