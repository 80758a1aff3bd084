import { FlightDatetime } from '../FlightDatetime';
import type { Journey } from '../trip/Journey';
import { Stop } from '../trip/Stop';
import type { SearchResult } from './SearchResult';

export type Range = readonly [low: number, high: number];

/** The hours of a time filter that filters nothing. */
export const WHOLE_DAY: Range = [0, 24];

/** What one leg's list is narrowed and ordered by. */
export interface FilterValues {
  readonly stopType: Stop | undefined;
  /** Whole hours of a journey: the upper one is wanted up to its last minute. */
  readonly durationStop: Range;
  /** Airports between two flights. */
  readonly stopPointSelectList: readonly string[];
  readonly airlineSelectList: readonly string[];
  readonly priceRange: Range;
  /** Hours of the day at the airport, 0 to 24. */
  readonly departTimeRange: Range;
  readonly arrivalTimeRange: Range;
  readonly orderBy: FilterOrder;
}

export const isSameList = <T>(a: readonly T[], b: readonly T[]): boolean =>
  a.length === b.length && a.every((entry, n) => entry === b[n]);

const isWithin = (value: number, [low, high]: Range) => value >= low && value <= high;
const arrival = (journey: Journey | undefined) => journey?.lastSegment.flightDetail.arrivalMoment ?? 0;

/** The way up or down, and what it goes by. */
const orders = {
  priceASC: [1, (offer) => offer.shownPrice],
  priceDESC: [-1, (offer) => offer.shownPrice],
  departASC: [1, (offer) => offer.departureMoment],
  departDESC: [-1, (offer) => offer.departureMoment],
  arrivalASC: [1, (offer) => arrival(offer.journeys[0])],
  arrivalDESC: [-1, (offer) => arrival(offer.journeys.at(-1))],
} satisfies Record<string, readonly [sign: 1 | -1, key: (offer: SearchResult) => number]>;
export type FilterOrder = keyof typeof orders;

/** Narrows and orders a list step by step. An offer stays when one of its journeys passes. */
export class SearchResultFilter {
  constructor(
    public searchResult: readonly SearchResult[],
    private readonly chosen: FilterValues,
    /** A choice that equals its default filters nothing. */
    private readonly defaults: FilterValues,
  ) {}

  filterByStopType(): this {
    const { stopType } = this.chosen;
    if (stopType === undefined) return this;
    return this.keep(({ numberOfStop }) => Math.min(numberOfStop, Stop.TwoUpStop) === stopType);
  }
  filterByDuration(): this {
    const [low, high] = this.chosen.durationStop;
    if (isSameList(this.chosen.durationStop, this.defaults.durationStop)) return this;
    return this.keep(({ tripDuration }) => isWithin(tripDuration, [low * 60, (high + 1) * 60]));
  }
  /** Flights without a stop have no such airport: with them chosen, the airports chosen before are hidden. */
  filterByStopPoint(): this {
    const codes = this.codes('stopPointSelectList');
    if (!codes || this.chosen.stopType === Stop.Direct) return this;
    return this.keep(({ segments }) =>
      segments.slice(0, -1).some(({ flightDetail }) => codes.has(flightDetail.destinationAirport)),
    );
  }
  filterByAirline(): this {
    const codes = this.codes('airlineSelectList');
    if (!codes) return this;
    return this.keep(({ segments }) => segments.some(({ flightDetail }) => codes.has(flightDetail.airlineId)));
  }
  filterByPrice(): this {
    const { priceRange } = this.chosen;
    if (!isSameList(priceRange, this.defaults.priceRange))
      this.searchResult = this.searchResult.filter((offer) => isWithin(offer.shownPrice, priceRange));
    return this;
  }
  filterByDepartTime(): this {
    const { departTimeRange } = this.chosen;
    if (isSameList(departTimeRange, this.defaults.departTimeRange)) return this;
    return this.keep(({ firstSegment: { flightDetail } }) =>
      isWithin(FlightDatetime.hour(flightDetail.departureDatetime), departTimeRange),
    );
  }
  filterByArriveTime(): this {
    const { arrivalTimeRange } = this.chosen;
    if (isSameList(arrivalTimeRange, this.defaults.arrivalTimeRange)) return this;
    return this.keep(({ lastSegment: { flightDetail } }) =>
      isWithin(FlightDatetime.hour(flightDetail.arrivalDatetime), arrivalTimeRange),
    );
  }
  /** Offers that are equal keep the order in which they came. */
  orderBy(): this {
    const { orderBy } = this.chosen;
    const [sign, key] = Object.hasOwn(orders, orderBy) ? orders[orderBy] : orders.priceASC;
    this.searchResult = this.searchResult
      .map((offer) => ({ offer, key: sign * key(offer) }))
      .sort((a, b) => a.key - b.key)
      .map(({ offer }) => offer);
    return this;
  }

  private keep(passes: (journey: Journey) => boolean): this {
    this.searchResult = this.searchResult.filter((offer) => offer.journeys.some(passes));
    return this;
  }
  /** None when nothing or everything is chosen. */
  private codes(list: 'stopPointSelectList' | 'airlineSelectList'): ReadonlySet<string> | undefined {
    const { length } = this.chosen[list];
    return length > 0 && length !== this.defaults[list].length ? new Set(this.chosen[list]) : undefined;
  }
}
