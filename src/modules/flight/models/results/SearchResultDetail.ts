import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { AirportManager } from '../../managers/AirportManager';
import { FlightDetail } from '../detail/FlightDetail';
import type { AirportInfo } from '../search/AirportInfo';
import { Journey } from '../trip/Journey';
import { Segment } from '../trip/Segment';
import { SegmentTypeEnum } from '../trip/SegmentTypeEnum';
import { SearchResult } from './SearchResult';

export class SearchResultDetailSegmentFlightDetail extends FlightDetail {
  readonly airportCode: string;
  /** Minutes: in the air where a flight leaves, on the ground at a stop. */
  readonly duration: number;

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.airportCode = fields.text('airportCode');
    this.duration = fields.number('duration');
  }

  get airportModel(): AirportInfo {
    return AirportManager.getAirportByCode(this.airportCode);
  }
}

/** A point of a journey: where a flight leaves, a stop, or the end. */
export class SearchResultDetailSegment extends Segment {
  readonly segmentType: SegmentTypeEnum | undefined;
  /** Names the flight that leaves here when its services on board are asked for. */
  readonly segmentIndex: number;
  /** The date-time at the point: show it by `FlightDatetime`. */
  readonly date: string;
  override readonly flightDetail: SearchResultDetailSegmentFlightDetail;

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.segmentType = enumMember(SegmentTypeEnum, fields.text('segmentType'));
    this.segmentIndex = fields.number('segmentIndex');
    this.date = fields.text('date');
    this.flightDetail = new SearchResultDetailSegmentFlightDetail(fields.value('flightDetail'));
  }
}

export class SearchResultDetailJourney extends Journey {
  override readonly segments: readonly SearchResultDetailSegment[];

  constructor(reply?: unknown) {
    super(reply);
    this.segments = new Fields(reply).list('segments').map((entry) => new SearchResultDetailSegment(entry));
  }

  override get firstSegment(): SearchResultDetailSegment {
    return this.segments[0] ?? new SearchResultDetailSegment();
  }
  override get lastSegment(): SearchResultDetailSegment {
    return this.segments.at(-1) ?? new SearchResultDetailSegment();
  }
  override get flightRoute() {
    return {
      departure: this.firstSegment.flightDetail.airportCode,
      arrival: this.lastSegment.flightDetail.airportCode,
    };
  }
}

/** An offer with every point of its journeys. */
export class SearchResultDetail extends SearchResult {
  override readonly journeys: readonly SearchResultDetailJourney[];

  constructor(reply?: unknown) {
    super(reply);
    this.journeys = new Fields(reply).list('journeys').map((entry) => new SearchResultDetailJourney(entry));
  }
}
