/*
 * Keeps, for each leg, the default ranges and the airline and airport codes that the filter
 * offers, and which leg is in front. The set methods work these out from the leg's original
 * offers, except for the price, whose offers the caller passes in. Each one fills only its own
 * part, so a caller has to run all those it needs. Readers get the results through the lookup
 * methods, which choose the field by leg.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DateManager } from '@/core/locale/DateManager';
import type { SearchResult } from '../../models/results/SearchResult';
import type { FilterValues, Range } from '../../models/results/SearchResultFilter';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { FlightSearchResultUIStore } from './FlightSearchResultUIStore';

const { RETURN } = JourneyDirectionEnum;
/**
 * In hours. It stands as the duration range until the offers have been measured.
 */
const DAY: Range = [0, 24];

type Defaults = Pick<FilterValues, 'priceRange' | 'durationStop'>;

/** The range from the smallest to the largest. Without values it is the range that holds nothing. */
const rangeOf = (values: readonly number[]): Range => [
  values.reduce((a, b) => Math.min(a, b), Number.POSITIVE_INFINITY),
  values.reduce((a, b) => Math.max(a, b), Number.NEGATIVE_INFINITY),
];

/**
 * What the filter of each leg offers and compares with, worked out from the offers each time the filter opens. The
 * offers that a running search adds afterwards count from the next opening.
 */
export class FlightFilterRootStore {
  defaultDepartFilterList: Defaults = { priceRange: rangeOf([]), durationStop: DAY };
  defaultReturnFilterList: Defaults = { priceRange: rangeOf([]), durationStop: DAY };
  airlinesDepartCode: readonly string[] = [];
  airlinesReturnCode: readonly string[] = [];
  /** Airports between two flights. */
  airportsDepartCode: readonly string[] = [];
  airportsReturnCode: readonly string[] = [];
  /** The leg whose list is in front. */
  currentResultType?: JourneyDirectionEnum = undefined;

  constructor(
    readonly rootStore: RootStore,
    readonly searchResultStore: FlightSearchResultUIStore,
  ) {
    makeAutoObservable(this, {
      rootStore: false,
      searchResultStore: false,
      defaultDepartFilterList: observableRef,
      defaultReturnFilterList: observableRef,
      airlinesDepartCode: observableRef,
      airlinesReturnCode: observableRef,
      airportsDepartCode: observableRef,
      airportsReturnCode: observableRef,
    });
  }

  defaults(leg: JourneyDirectionEnum): Defaults {
    // Anything other than the return leg falls to the departure side, here and in the other
    // lookups and setters.
    return leg === RETURN ? this.defaultReturnFilterList : this.defaultDepartFilterList;
  }
  airlineCodes(leg: JourneyDirectionEnum): readonly string[] {
    return leg === RETURN ? this.airlinesReturnCode : this.airlinesDepartCode;
  }
  airportCodes(leg: JourneyDirectionEnum): readonly string[] {
    return leg === RETURN ? this.airportsReturnCode : this.airportsDepartCode;
  }
  offers(leg: JourneyDirectionEnum): readonly SearchResult[] {
    return this.searchResultStore.getOriginalResult(leg);
  }

  setDefaultPriceRange(offers: readonly SearchResult[], leg: JourneyDirectionEnum): void {
    this.setDefaults(leg, { priceRange: rangeOf(offers.map((offer) => offer.shownPrice)) });
  }
  setDefaultDurationStopRange(leg: JourneyDirectionEnum): void {
    const journeys = this.offers(leg).flatMap((offer) => offer.journeys);
    // Counts every journey of every offer, in hours. Journeys of 95, 180 and 330 minutes give the
    // range 1 to 5.
    const hours = journeys.map(({ tripDuration }) => DateManager.minutesToHours(tripDuration));
    this.setDefaults(leg, { durationStop: rangeOf(hours) });
  }
  setAirlinesCode(leg: JourneyDirectionEnum): void {
    // A Set keeps the order of first appearance, so airlines Z4, Z4, Z6 become Z4, Z6. That order
    // matters to the filter's "select all", which compares lists.
    const codes = [...new Set(this.offers(leg).map((offer) => offer.airlineId))];
    if (leg === RETURN) this.airlinesReturnCode = codes;
    else this.airlinesDepartCode = codes;
  }
  setAirportsCode(leg: JourneyDirectionEnum): void {
    // The last segment ends at the journey's destination, not at a stop, so it is cut off.
    // Segments to HKT and then CNX leave HKT, and a direct flight leaves nothing.
    const stops = this.offers(leg).flatMap(({ journeys }) => journeys.flatMap(({ segments }) => segments.slice(0, -1)));
    const codes = [...new Set(stops.map(({ flightDetail }) => flightDetail.destinationAirport))];
    if (leg === RETURN) this.airportsReturnCode = codes;
    else this.airportsDepartCode = codes;
  }
  setCurrentResultType(leg?: JourneyDirectionEnum): void {
    this.currentResultType = leg;
  }

  /** "BKK - CNX" */
  get departFlight(): string {
    return this.route('src', 'dst');
  }
  get returnFlight(): string {
    return this.route('dst', 'src');
  }

  private route(...ends: readonly ('src' | 'dst')[]): string {
    const { FlightSearchUIStore } = this.rootStore.FlightRootStore;
    // A place that is not chosen yet leaves its side empty, but the dash stays.
    return ends.map((end) => FlightSearchUIStore[end]?.code.toUpperCase() ?? '').join(' - ');
  }
  private setDefaults(leg: JourneyDirectionEnum, changes: Partial<Defaults>): void {
    // Merging keeps the other range: setting the price leaves the duration as it was. The object
    // is new each time because observers track the reference, not what is inside it.
    const defaults = { ...this.defaults(leg), ...changes };
    if (leg === RETURN) this.defaultReturnFilterList = defaults;
    else this.defaultDepartFilterList = defaults;
  }
}
