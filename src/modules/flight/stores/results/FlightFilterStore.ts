import { makeAutoObservable, observableRef } from 'mobx';
import { toggled } from '@/core/state/toggled';
import { AirportManager } from '../../managers/AirportManager';
import { FilterCloneManager } from '../../managers/FilterCloneManager';
import type { SearchResult } from '../../models/results/SearchResult';
import {
  type FilterOrder,
  type FilterValues,
  isSameList,
  type Range,
  SearchResultFilter,
  WHOLE_DAY,
} from '../../models/results/SearchResultFilter';
import type { AirportInfo } from '../../models/search/AirportInfo';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { Stop } from '../../models/trip/Stop';
import type { FlightFilterRootStore } from './FlightFilterRootStore';

const { DEPARTURE, RETURN } = JourneyDirectionEnum;

/** Nothing applied, choices being made, or choices applied. */
export type FilterState = 'initial' | 'draft' | 'saved';

/** A leg's choices. A range that is not set follows the leg's default, also when later offers widen that. */
type Choices = Omit<FilterValues, 'durationStop' | 'priceRange'> & {
  readonly durationStop: Range | undefined;
  readonly priceRange: Range | undefined;
};

const untouched: Choices = {
  stopType: undefined,
  durationStop: undefined,
  stopPointSelectList: [],
  airlineSelectList: [],
  priceRange: undefined,
  departTimeRange: WHOLE_DAY,
  arrivalTimeRange: WHOLE_DAY,
  orderBy: 'priceASC',
};

const chosenOf = { departure: 'departFilterList', return: 'returnFilterList' } as const;
const appliedOf = { departure: 'departFilterListUse', return: 'returnFilterListUse' } as const;
const stateOf = { departure: 'departureFilterState', return: 'returnFilterState' } as const;

/** Everything; nothing when everything was chosen. */
const toggledAll = (codes: readonly string[], all: readonly string[]) => (isSameList(codes, all) ? [] : all);

/** The filter of each leg, twice: as the filter screen changes it, and as it was last applied to the list. */
export class FlightFilterStore {
  departFilterList = untouched;
  returnFilterList = untouched;
  departFilterListUse = untouched;
  returnFilterListUse = untouched;
  departureFilterState: FilterState = 'initial';
  returnFilterState: FilterState = 'initial';
  /** What a draft that is given up goes back to. */
  private readonly settled: Record<JourneyDirectionEnum, FilterState> = { departure: 'initial', return: 'initial' };
  private narrowed?: { inputs: readonly unknown[]; offers: readonly SearchResult[] } = undefined;

  constructor(readonly flightFilterRootStore: FlightFilterRootStore) {
    makeAutoObservable<this, 'settled' | 'narrowed'>(this, {
      flightFilterRootStore: false,
      settled: false,
      narrowed: false,
      departFilterList: observableRef,
      returnFilterList: observableRef,
      departFilterListUse: observableRef,
      returnFilterListUse: observableRef,
    });
  }

  /** The choices as they are being made. */
  chosen(leg: JourneyDirectionEnum): FilterValues {
    return this.resolve(this[chosenOf[leg]], leg);
  }
  /** The choices that the list follows. */
  applied(leg: JourneyDirectionEnum): FilterValues {
    return this.resolve(this[appliedOf[leg]], leg);
  }

  /** Pressing the kind that is chosen takes it back. */
  setStopType(stopType: Stop, leg: JourneyDirectionEnum): void {
    this.choose(leg, { stopType: stopType === this[chosenOf[leg]].stopType ? undefined : stopType });
  }
  setDurationStop(range: Range, leg: JourneyDirectionEnum): void {
    this.choose(leg, { durationStop: this.ownRange('durationStop', range, leg) });
  }
  setPriceRange(range: Range, leg: JourneyDirectionEnum): void {
    this.choose(leg, { priceRange: this.ownRange('priceRange', range, leg) });
  }
  setStopPointSelect(code: string, leg: JourneyDirectionEnum): void {
    this.choose(leg, { stopPointSelectList: toggled(this[chosenOf[leg]].stopPointSelectList, code) });
  }
  stopPointSelectAll(leg: JourneyDirectionEnum): void {
    const all = this.allStopPointsList(leg).map(({ code }) => code);
    this.choose(leg, { stopPointSelectList: toggledAll(this[chosenOf[leg]].stopPointSelectList, all) });
  }
  setAirlineSelect(code: string, leg: JourneyDirectionEnum): void {
    this.choose(leg, { airlineSelectList: toggled(this[chosenOf[leg]].airlineSelectList, code) });
  }
  setAirlineSelectAll(leg: JourneyDirectionEnum): void {
    const all = this.flightFilterRootStore.airlineCodes(leg);
    this.choose(leg, { airlineSelectList: toggledAll(this[chosenOf[leg]].airlineSelectList, all) });
  }
  setOnlyAirline(code: string, leg: JourneyDirectionEnum): void {
    this.choose(leg, { airlineSelectList: [code] });
  }
  setDepartTimeRange(departTimeRange: Range, leg: JourneyDirectionEnum): void {
    this.choose(leg, { departTimeRange });
  }
  setArrivalTimeRange(arrivalTimeRange: Range, leg: JourneyDirectionEnum): void {
    this.choose(leg, { arrivalTimeRange });
  }
  setOrderBy(orderBy: FilterOrder, leg: JourneyDirectionEnum): void {
    this.choose(leg, { orderBy });
  }

  /** The airports where the leg's flights stop. */
  allStopPointsList(leg: JourneyDirectionEnum): readonly AirportInfo[] {
    return this.flightFilterRootStore.airportCodes(leg).map((code) => AirportManager.getAirportByCode(code));
  }

  /** Drops the choices of a leg, applied ones too. Its state stays. */
  clearFilter(leg: JourneyDirectionEnum): void {
    this[chosenOf[leg]] = untouched;
    this[appliedOf[leg]] = untouched;
  }
  clearAllFilter(): void {
    this.clearFilter(DEPARTURE);
    this.clearFilter(RETURN);
  }
  /** Begins a draft. The price begins with its whole range every time. */
  openDraft(leg: JourneyDirectionEnum): void {
    this.choose(leg, { priceRange: undefined });
  }
  confirmFilter(leg: JourneyDirectionEnum): void {
    this[appliedOf[leg]] = this[chosenOf[leg]];
  }
  /** Drops what was not confirmed. */
  closeDraft(leg: JourneyDirectionEnum): void {
    this[chosenOf[leg]] = this[appliedOf[leg]];
    this[stateOf[leg]] = this.settled[leg];
  }

  currentState(leg: JourneyDirectionEnum): FilterState {
    return this[stateOf[leg]];
  }
  setCurrentFilterState(state: FilterState, leg: JourneyDirectionEnum): void {
    this[stateOf[leg]] = state;
    if (state !== 'draft') this.settled[leg] = state;
  }
  get currentResultType(): JourneyDirectionEnum | undefined {
    return this.flightFilterRootStore.currentResultType;
  }
  setCurrentResultType(leg?: JourneyDirectionEnum): void {
    this.flightFilterRootStore.setCurrentResultType(leg);
  }

  /** The list to show for a leg, of the offers as they were delivered. While choices are made it stands still. */
  filter(list: readonly SearchResult[], leg: JourneyDirectionEnum): readonly SearchResult[] {
    const state = this.currentState(leg);
    if (state === 'initial') return list;
    const clones = FilterCloneManager.instance;
    if (state === 'draft') {
      const clone = clones.getFilterClone(leg);
      return clone.length > 0 ? clone : list;
    }
    const searchResult = this.narrow(list, this[appliedOf[leg]], leg);
    clones.setClone(leg, searchResult.length > 0 ? searchResult : list);
    return searchResult;
  }
  /** The list that confirming the choices would show. */
  preview(list: readonly SearchResult[], leg: JourneyDirectionEnum): readonly SearchResult[] {
    return this.narrow(list, this[chosenOf[leg]], leg);
  }
  /** Names the applied choices: the same choices have the same name. */
  appliedKey(leg: JourneyDirectionEnum): string {
    return JSON.stringify(this[appliedOf[leg]]);
  }
  /** The name that they will have once the draft is confirmed. */
  draftKey(leg: JourneyDirectionEnum): string {
    return JSON.stringify(this[chosenOf[leg]]);
  }
  /** The filter that a key names: `applied`, `chosen`, or neither any more. */
  named(filterKey: string, leg: JourneyDirectionEnum): 'applied' | 'chosen' | undefined {
    if (filterKey === this.appliedKey(leg)) return 'applied';
    return filterKey === this.draftKey(leg) ? 'chosen' : undefined;
  }

  /** What was previewed is not worked out again when it is confirmed. */
  private narrow(list: readonly SearchResult[], choices: Choices, leg: JourneyDirectionEnum): readonly SearchResult[] {
    const inputs = [list, choices, this.flightFilterRootStore.defaults(leg)];
    if (this.narrowed && isSameList(this.narrowed.inputs, inputs)) return this.narrowed.offers;
    const { searchResult: offers } = new SearchResultFilter(
      list,
      this.resolve(choices, leg),
      this.resolve(untouched, leg),
    )
      .filterByStopType()
      .filterByDuration()
      .filterByStopPoint()
      .filterByAirline()
      .filterByPrice()
      .filterByDepartTime()
      .filterByArriveTime()
      .orderBy();
    this.narrowed = { inputs, offers };
    return offers;
  }
  /** Every choice makes a draft, also one that follows a clearing. */
  private choose(leg: JourneyDirectionEnum, choices: Partial<Choices>): void {
    this[chosenOf[leg]] = { ...this[chosenOf[leg]], ...choices };
    this[stateOf[leg]] = 'draft';
  }
  private resolve(choices: Choices, leg: JourneyDirectionEnum): FilterValues {
    const { durationStop, priceRange } = this.flightFilterRootStore.defaults(leg);
    return {
      ...choices,
      durationStop: choices.durationStop ?? durationStop,
      priceRange: choices.priceRange ?? priceRange,
    };
  }
  /** A slider that is back at both ends chooses nothing. */
  private ownRange(name: 'durationStop' | 'priceRange', range: Range, leg: JourneyDirectionEnum): Range | undefined {
    return isSameList(range, this.flightFilterRootStore.defaults(leg)[name]) ? undefined : range;
  }
}
