import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { BookingInfo } from '../models/booking/BookingInfo';
import type { ReservationJourney } from '../models/booking/ReservationJourney';
import type { JourneyDirectionEnum } from '../models/trip/JourneyDirectionEnum';

/** The routes of the add-on step. That of a kind is its category, with only the first letter a capital. */
export const Addons = {
  AddonMain: 'AddonMain',
  Insurance: 'Insurance',
  Meal: 'Meal',
  Baggage: 'Baggage',
  Flexible: 'Flexible',
  Priority_boarding: 'Priority_boarding',
  Special_equipment: 'Baggage_special',
  Seat: 'Seat',
  Infant: 'Infant',
  Refund: 'Refund',
} as const;

export const BaggageAddonEnums = { Passenger: 'Passenger', BaggageSelect: 'BaggageSelect' } as const;
export const MealAddonEnums = { Passenger: 'Passenger', MealSelect: 'MealSelect' } as const;
export const CheckinFirstAddonEnums = { Passenger: 'Passenger', CheckinFirstSelect: 'CheckinFirstSelect' } as const;
export const FlexibleAddonEnums = { Passenger: 'Passenger', FlexibleSelect: 'FlexibleSelect' } as const;
export const RefundAddonEnums = { Passenger: 'Passenger', RefundSelect: 'RefundSelect' } as const;
export const InfantAddonEnums = { Passenger: 'Passenger', InfantSelect: 'InfantSelect' } as const;
export const SpecialEquipmentAddonEnums = {
  Passenger: 'Passenger',
  SpecialEquipmentSelect: 'SpecialEquipmentSelect',
} as const;
export const SeatAddonEnums = { Passenger: 'Passenger', SeatSelect: 'SeatSelect' } as const;

/** Parameters of the screen that lists one passenger's offers of a kind. */
export type AddonSelectParams = {
  booking_info: BookingInfo;
  passenger_id: string;
  flight_type: JourneyDirectionEnum;
  /** Lists `mock_data`, records as the flight service writes them, in place of the offers. */
  allow_mock?: boolean;
  mock_data: readonly unknown[];
};

export type KindParams = {
  /** With `allow_mock` a passenger who is offered nothing can be opened too. */
  Passenger: { allow_mock?: boolean } | undefined;
  SeatSelect: { journeys: ReservationJourney; journeyIndex: number; segmentIndex: number };
};
export type KindScreenProps<Route extends keyof KindParams = 'Passenger'> = NativeStackScreenProps<KindParams, Route>;
