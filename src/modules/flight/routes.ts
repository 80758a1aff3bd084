import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Reservation } from './models/booking/Reservation';
import type { JourneyDirectionEnum } from './models/trip/JourneyDirectionEnum';

/** The routes of the flight stack. Links, alerts and other features name them. */
export const Flight = {
  FlightSearch: 'FlightSearch',
  FlightSearchAirport: 'FlightSearchAirport',
  FlightSelectTraveler: 'FlightSelectTraveler',
  FlightSearchResult: 'FlightSearchResult',
  SearchHistory: 'SearchHistory',
  FlightDetail: 'FlightDetail',
  BookingInformation: 'BookingInformation',
  PassengerDetail: 'PassengerDetail',
  ContactDetail: 'ContactDetail',
  AddonStack: 'AddonStack',
  FlightFilter: 'FlightFilter',
  ReservationConfirm: 'ReservationConfirm',
  FareRule: 'FareRule',
} as const;

export type FlightParams = {
  FlightSearch: undefined;
  /** The end of the trip that is chosen. */
  FlightSearchAirport: { mode: 'source' | 'destination' };
  /** The tab shown first: 0 travellers, 1 cabin. */
  FlightSelectTraveler: { indexTab?: number } | undefined;
  /** Pushed with its leg; without parameters, the way back to the list that is open. */
  FlightSearchResult: { leg: JourneyDirectionEnum; title: string } | undefined;
  SearchHistory: undefined;
  FlightDetail: { leg: JourneyDirectionEnum } | undefined;
  /** Without parameters, it leads back to the step that is open. */
  BookingInformation: { reservationId: string } | undefined;
  PassengerDetail: { passengerIndex: number; reservation: Reservation };
  ContactDetail: { reservation: Reservation };
  AddonStack: undefined;
  /** The tab shown first: 0 sort, 1 stop, 2 airlines, 3 price, 4 time. */
  FlightFilter: { type: 'Depart' | 'Return'; currentIndex?: number };
  ReservationConfirm: undefined;
  FareRule: undefined;
};

export type FlightScreenProps<Route extends keyof FlightParams> = NativeStackScreenProps<FlightParams, Route>;
