import { t } from '@/core/locale/Translations';
import type { SearchResultDetailSegment } from '../../models/results/SearchResultDetail';
import { JourneyUtil } from '../../models/trip/JourneyUtil';

/** A stop of the trip tab. */
export class TripDetailTransitSegment {
  readonly type = 'transit';

  constructor(
    /** Where a flight arrives, and where the next one leaves. */
    readonly segmentOne: SearchResultDetailSegment,
    readonly segmentTwo: SearchResultDetailSegment,
    readonly bookingKey: string,
    readonly journeyIndex: number,
  ) {}

  /** Minutes on the ground. */
  get duration(): number {
    return this.segmentOne.flightDetail.duration;
  }
  get routeMetadata(): { type: 'transit'; text: string } {
    const city = this.segmentOne.flightDetail.airportModel.city.name;
    const duration = JourneyUtil.getTripDurationText(JourneyUtil.calculateHoursAndMinute(this.duration));
    return { type: this.type, text: t('flight.detail.stop.point.value', { city, duration }) };
  }
}
