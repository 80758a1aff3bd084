/*
 * Turns the first leg of a search result into the finished texts of one banner row. It uses the
 * plain translation function instead of the hook, so it can be called outside a component.
 */
import { t } from '@/core/locale/Translations';
import { AirlineManager } from '../managers/AirlineManager';
import { FlightDatetime } from '../models/FlightDatetime';
import type { SearchResult } from '../models/results/SearchResult';
import type { BannerRow } from './FlightInformationBannerOutline';

/** The first journey of an offer, for a banner. */
export function bannerRow(offer: SearchResult): BannerRow {
  const { legOne, flightTime, departureDate } = offer;
  // Handed on only when operatedFlight is set; otherwise operatedBy is undefined and the banner
  // draws no operator lines, even if codes were found.
  const operators = legOne.operatedBy.map((code) => AirlineManager.getAirlineByCode(code));
  return {
    airlineImage: legOne.airlineSegment.flatMap(({ flightDetail }) => flightDetail.airlineModel.primaryIconUrl || []),
    from: legOne.flightRoute.departure,
    fromTime: FlightDatetime.time(flightTime.departureDatetime),
    to: legOne.flightRoute.arrival,
    toTime: FlightDatetime.time(flightTime.arrivalDatetime),
    dateTime: FlightDatetime.shortDate(departureDate),
    numberOfOvernight: legOne.numberOfOvernight,
    operatedBy: legOne.operatedFlight
      ? operators.map((airline) => ({ airline, text: `${t('flight.search.operated.by')} ${airline.name}` }))
      : undefined,
  };
}
