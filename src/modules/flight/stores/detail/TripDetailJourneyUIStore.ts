/*
 * Prepares one journey of a trip detail for display: its segments, a header with route, duration
 * and stops, and a line with direction and date. The segment list is built once, in the
 * constructor, by pairing each point with the one after it, while the getters read the journey
 * when they are asked. Making a travel segment sends its request for the services on board, so
 * making this store can already start several requests.
 */
import { t } from '@/core/locale/Translations';
import { FlightDatetime } from '../../models/FlightDatetime';
import { SearchResponseTypeEnum } from '../../models/results/SearchResponseTypeEnum';
import type { SearchResultDetailJourney } from '../../models/results/SearchResultDetail';
import type { Airline } from '../../models/trip/Airline';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { JourneyUtil } from '../../models/trip/JourneyUtil';
import { SegmentTypeEnum } from '../../models/trip/SegmentTypeEnum';
import { TripDetailTransitSegment } from './TripDetailTransitSegment';
import { TripDetailTravelSegment } from './TripDetailTravelSegment';

const { NORMAL, SPLIT_DEPARTURE } = SearchResponseTypeEnum;

/** One journey of the trip tab: its flights and the stops between them. */
export class TripDetailJourneyUIStore {
  readonly uiSegments: readonly (TripDetailTravelSegment | TripDetailTransitSegment)[];

  constructor(
    readonly journey: SearchResultDetailJourney,
    readonly bookingKey: string,
    readonly journeyIndex: number,
    readonly searchType: string,
  ) {
    const { colorCode } = journey.hostAirline;
    this.uiSegments = journey.segments.flatMap((point, n) => {
      const next = journey.segments[n + 1];
      // The last point has no next one and only closes the pair before it. Points of type travel,
      // transit, travel and END therefore give three segments: flight, stop, flight. The empty
      // array vanishes in flatMap.
      if (!next || !point.segmentType || point.segmentType === SegmentTypeEnum.END) return [];
      return point.segmentType === SegmentTypeEnum.TRANSIT
        ? new TripDetailTransitSegment(point, next, bookingKey, journeyIndex)
        : new TripDetailTravelSegment(point, next, bookingKey, journeyIndex, colorCode);
    });
  }

  get airline(): Airline {
    return this.journey.hostAirline;
  }
  get headerJourney(): { from: string; to: string; tripDuration: string; numberOfStop: string } {
    const { flightRoute, tripDurationInAppFormat, numberOfStop } = this.journey;
    return {
      from: flightRoute.departure,
      to: flightRoute.arrival,
      tripDuration: JourneyUtil.getTripDurationText(tripDurationInAppFormat),
      numberOfStop:
        numberOfStop > 0 ? `${numberOfStop} ${t('flight.stop', { count: numberOfStop })}` : t('flight.direct'),
    };
  }
  get metadata(): { directionText: string; date: string } {
    const { searchType, journeyIndex, journey } = this;
    // A split departure is outbound whatever its index. A normal search is outbound at index 0 and
    // a return after that, and every other search type counts as a return.
    const isDeparture = searchType === SPLIT_DEPARTURE || (searchType === NORMAL && journeyIndex === 0);
    const direction = isDeparture ? JourneyDirectionEnum.DEPARTURE : JourneyDirectionEnum.RETURN;
    return {
      directionText: t('flight.detail.trip.flight.direction.text', { direction }),
      date: FlightDatetime.date(journey.firstSegment.date),
    };
  }
}
