/*
 * Makes the titles, airline names and airline pictures of the journey tabs out of airport and
 * airline codes.
 */
import { capitalized } from '@/core/locale/capitalized';
import { AirlineManager } from '../../managers/AirlineManager';
import type { ReservationJourney } from '../../models/booking/ReservationJourney';

const texts = {
  tabTitle: (from: string, to: string): string => `${from} - ${to}`.toUpperCase(),
  subTitle: (airlineCode: string): string => capitalized(AirlineManager.getAirlineByCode(airlineCode).name),
  subTitleImage: (airlineCode: string) => AirlineManager.getAirlineByCode(airlineCode).primaryIconUrl,
  /** "BKK - CNX - BKK" */
  tabTitleExtends(journeys: readonly ReservationJourney[]): string {
    // BKK to CNX and CNX to BKK flatten to BKK, CNX, CNX, BKK; the Set leaves BKK, CNX, and the
    // first is then repeated at the end.
    const ways = new Map(journeys.map(({ flight }) => [flight.fromAirport, flight.destinationAirport]));
    const airports = [...new Set([...ways].flat())];
    return [...airports, ...airports.slice(0, 1)].join(' - ');
  },
};

/** The texts of the journey tabs. */
export const usePassengerInfo = () => texts;
