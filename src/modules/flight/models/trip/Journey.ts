import { Fields } from '@/core/network/Fields';
import type { Airline } from './Airline';
import { JourneyUtil } from './JourneyUtil';
import { Segment } from './Segment';

/** One direction of an offer, with its flights in flying order. */
export class Journey {
  readonly numberOfStop: number;
  /** The duration in minutes. */
  readonly tripDuration: number;
  readonly isDomestic: boolean;
  readonly segments: readonly Segment[];
  readonly fareBasis: string;
  readonly tourCode: string;
  /** Nights between departure and arrival. */
  readonly numberOfOvernight: number;
  readonly accountCode: string;
  /** Another airline operates one of the flights. */
  readonly operatedFlight: boolean;
  /** The codes of the operating airlines. */
  readonly operatedBy: readonly string[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.numberOfStop = fields.number('numberOfStop');
    this.tripDuration = fields.number('tripDuration');
    this.isDomestic = fields.flag('isDomestic');
    this.segments = fields.list('segments').map((entry) => new Segment(entry));
    this.fareBasis = fields.text('fareBasis');
    this.tourCode = fields.text('tourCode');
    this.numberOfOvernight = fields.number('numberOfOvernight');
    this.accountCode = fields.text('accountCode');
    this.operatedFlight = fields.flag('operatedFlight');
    this.operatedBy = fields.texts('operatedBy');
  }

  get tripDurationInAppFormat(): { hours: number; minutes: number } {
    return JourneyUtil.calculateHoursAndMinute(this.tripDuration);
  }
  get firstSegment(): Segment {
    return this.segments[0] ?? new Segment();
  }
  get lastSegment(): Segment {
    return this.segments.at(-1) ?? new Segment();
  }
  get hostAirline(): Airline {
    return this.firstSegment.flightDetail.airlineModel;
  }
  /** The first flight of each airline: one logo is drawn for each. */
  get airlineSegment(): readonly Segment[] {
    const codes = this.segments.map((segment) => segment.flightDetail.airlineId);
    return this.segments.filter((_, n) => codes.indexOf(codes[n] ?? '') === n);
  }
  get flightRoute(): { departure: string; arrival: string } {
    return {
      departure: this.firstSegment.flightDetail.sourceAirport,
      arrival: this.lastSegment.flightDetail.destinationAirport,
    };
  }
  get routeString(): string {
    const { departure, arrival } = this.flightRoute;
    return `${departure}-${arrival}`;
  }
}
