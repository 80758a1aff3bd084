import { makeAutoObservable } from 'mobx';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { t } from '@/core/locale/Translations';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { AirlineManager } from '../../managers/AirlineManager';
import type { SearchResult } from '../../models/results/SearchResult';
import { type FilterOrder, isSameList, type Range, WHOLE_DAY } from '../../models/results/SearchResultFilter';
import type { Airline } from '../../models/trip/Airline';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { Stop } from '../../models/trip/Stop';
import type { FlightFilterRootStore } from './FlightFilterRootStore';
import type { FilterState, FlightFilterStore } from './FlightFilterStore';

const { RETURN } = JourneyDirectionEnum;
type Leg = JourneyDirectionEnum;

/** What the filter screen, its tabs and the filter chips of the result list show and do. */
export class FlightFilterUIStore {
  /** The hours that the time sliders run over. */
  readonly defaultTimeRange: readonly number[] = Array.from({ length: 25 }, (_, hour) => hour);

  constructor(
    readonly flightFilterRootStore: FlightFilterRootStore,
    readonly filterStore: FlightFilterStore,
  ) {
    makeAutoObservable(this, { flightFilterRootStore: false, filterStore: false, defaultTimeRange: false });
  }

  /** The filter screen of a leg opens: works out what it offers, from the offers found so far. */
  openFilter(leg: Leg): void {
    const { flightFilterRootStore: found } = this;
    found.setAirlinesCode(leg);
    found.setAirportsCode(leg);
    found.setDefaultDurationStopRange(leg);
    found.setDefaultPriceRange(found.offers(leg), leg);
    this.filterStore.openDraft(leg);
  }
  /** The list follows the choices from now on; after a clearing without new ones it is not filtered. */
  applyFilter(leg: Leg): void {
    if (this.currentState(leg) === 'draft') this.setFilterState('saved', leg);
    this.confirmFilter(leg);
  }
  /** The filter screen closes, whichever way: what was not applied is dropped. */
  closeFilter(leg: Leg): void {
    this.filterStore.closeDraft(leg);
  }
  clearFilter(leg: Leg): void {
    this.filterStore.clearFilter(leg);
    this.setFilterState('initial', leg);
  }
  /** Puts the filters and the order of both legs back to their defaults. */
  clearAllFilter(): void {
    this.filterStore.clearAllFilter();
  }
  confirmFilter(leg: Leg): void {
    this.filterStore.confirmFilter(leg);
  }
  currentState(leg: Leg): FilterState {
    return this.filterStore.currentState(leg);
  }
  setFilterState(state: FilterState, leg: Leg): void {
    this.filterStore.setCurrentFilterState(state, leg);
  }
  setCurrentResultType(leg?: Leg): void {
    this.filterStore.setCurrentResultType(leg);
  }
  /** The list to show for a leg, of the offers as they were delivered. */
  filterFlight(list: readonly SearchResult[], leg: Leg): readonly SearchResult[] {
    return this.filterStore.filter(list, leg);
  }

  // The choices as they are being made.
  readonly stopType = (leg: Leg) => this.filterStore.chosen(leg).stopType;
  readonly durationStop = (leg: Leg) => this.filterStore.chosen(leg).durationStop;
  readonly stopPointSelected = (leg: Leg) => this.filterStore.chosen(leg).stopPointSelectList;
  readonly airlineSelected = (leg: Leg) => this.filterStore.chosen(leg).airlineSelectList;
  readonly priceRange = (leg: Leg) => this.filterStore.chosen(leg).priceRange;
  readonly departTimeRange = (leg: Leg) => this.filterStore.chosen(leg).departTimeRange;
  readonly arrivalTimeRange = (leg: Leg) => this.filterStore.chosen(leg).arrivalTimeRange;
  readonly currentSortType = (leg: Leg) => this.filterStore.chosen(leg).orderBy;

  readonly setStopType = (stop: Stop, leg: Leg) => this.filterStore.setStopType(stop, leg);
  readonly setDurationStop = (range: Range, leg: Leg) => this.filterStore.setDurationStop(range, leg);
  readonly setStopPointSelect = (code: string, leg: Leg) => this.filterStore.setStopPointSelect(code, leg);
  readonly stopPointSelectAll = (leg: Leg) => this.filterStore.stopPointSelectAll(leg);
  readonly setAirlineSelect = (code: string, leg: Leg) => this.filterStore.setAirlineSelect(code, leg);
  readonly setAirlineSelectAll = (leg: Leg) => this.filterStore.setAirlineSelectAll(leg);
  readonly onPressOnly = (leg: Leg, code: string) => this.filterStore.setOnlyAirline(code, leg);
  readonly setPriceRange = (range: Range, leg: Leg) => this.filterStore.setPriceRange(range, leg);
  readonly setDepartTimeRange = (range: Range, leg: Leg) => this.filterStore.setDepartTimeRange(range, leg);
  readonly setArrivalTimeRange = (range: Range, leg: Leg) => this.filterStore.setArrivalTimeRange(range, leg);
  readonly setOrderBy = (order: FilterOrder, leg: Leg) => this.filterStore.setOrderBy(order, leg);

  // What there is to choose from.
  readonly defaultDurationStop = (leg: Leg) => this.flightFilterRootStore.defaults(leg).durationStop;
  readonly defaultPriceRange = (leg: Leg) => this.flightFilterRootStore.defaults(leg).priceRange;
  readonly allStopPointsList = (leg: Leg) => this.filterStore.allStopPointsList(leg);
  allAirlinesList(leg: Leg): readonly Airline[] {
    return this.flightFilterRootStore.airlineCodes(leg).map((code) => AirlineManager.getAirlineByCode(code));
  }
  /** The airlines of the leg whose list is in front. */
  get allAirlinesCodeList(): readonly string[] {
    const { currentResultType } = this.filterStore;
    return this.flightFilterRootStore.airlineCodes(currentResultType ?? RETURN);
  }
  get departFlight(): string {
    return this.flightFilterRootStore.departFlight;
  }
  get returnFlight(): string {
    return this.flightFilterRootStore.returnFlight;
  }

  isDefaultRange(a: Range, b: Range): boolean {
    return isSameList(a, b);
  }
  isHasOnlyOneduration(leg: Leg): boolean {
    const [low, high] = this.defaultDurationStop(leg);
    return low === high;
  }
  /** True also when there is no price at all. */
  isHasOnlyOneprice(leg: Leg): boolean {
    const [low, high] = this.defaultPriceRange(leg);
    return low === high || !Number.isFinite(low) || !Number.isFinite(high);
  }
  isSelectStopPointAll(leg: Leg): boolean {
    const { length } = this.stopPointSelected(leg);
    return length > 0 && length === this.allStopPointsList(leg).length;
  }
  isSelectAirlineAll(leg: Leg): boolean {
    const { length } = this.airlineSelected(leg);
    return length > 0 && length === this.allAirlinesCodeList.length;
  }

  /** Whether a filter chip of the result list stands for something that is applied. The list always has an order. */
  filteredCheck(kind: string, leg: Leg, filterKey = this.filterStore.appliedKey(leg)): boolean {
    const values = this.filterStore[this.filterStore.named(filterKey, leg) ?? 'applied'](leg);
    const { priceRange, departTimeRange, arrivalTimeRange, stopPointSelectList, airlineSelectList } = values;
    const isWholeDay = (range: Range) => isSameList(range, WHOLE_DAY);
    if (kind === 'stop') {
      const isAnyDuration = isSameList(values.durationStop, this.defaultDurationStop(leg));
      return values.stopType !== undefined || !isAnyDuration || stopPointSelectList.length > 0;
    }
    if (kind === 'airlines') return airlineSelectList.length > 0;
    if (kind === 'price') return !isSameList(priceRange, this.defaultPriceRange(leg));
    if (kind === 'time') return !isWholeDay(departTimeRange) || !isWholeDay(arrivalTimeRange);
    return kind === 'sort';
  }

  /** "2 - 14 hrs" */
  durationStopText(leg: Leg): string {
    const [low, high] = this.durationStop(leg);
    return `${low} - ${high} hrs`;
  }
  /** "1,290 - 8,400 THB", in the offers' own currency. */
  priceRangeText(leg: Leg): string {
    const [low, high] = this.priceRange(leg);
    const currency = this.flightFilterRootStore.offers(leg)[0]?.fareDetail.currency.code ?? '';
    return `${wholeAmount(low)} - ${wholeAmount(this.isHasOnlyOneprice(leg) ? low : high)} ${currency}`;
  }
  departTimeTextRange(leg: Leg): string {
    return this.timeRangeText(this.departTimeRange(leg));
  }
  arrivalTimeTextRange(leg: Leg): string {
    return this.timeRangeText(this.arrivalTimeRange(leg));
  }
  /** "05.00" */
  timeFormat(hour: number): string {
    return `${NumberFormat.leadingZero(hour, 2)}.00`;
  }

  private timeRangeText([from, to]: Range): string {
    if (isSameList([from, to], WHOLE_DAY)) return t('flight.filter.text.anytime');
    return `${this.timeFormat(from)} - ${to === WHOLE_DAY[1] ? '23.59' : this.timeFormat(to)}`;
  }
}
