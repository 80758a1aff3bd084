import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { TourListQuery, TourSorting } from '../../models/results/TourListQuery';
import type { TourAirline } from '../../models/TourAirline';

export type Range = readonly [low: number, high: number];
/** Why a first page is loaded: for a new search, or for other choices within one. */
export type LoadReason = 'search' | 'filter';
type Group = 'Sort' | 'Price' | 'Duration' | 'Airlines';
type Choices = Pick<TourListQuery, 'sorting' | 'price_range' | 'duration' | 'airlines'>;

/** "3,4,5" */
export const genDuration = (low: number, high: number): string =>
  Array.from({ length: high - low + 1 }, (_, n) => low + n).join(',');

/** The order of the tour list and what narrows it, with what there is to choose from. */
export class TourFilterUIStore {
  sorting?: TourSorting = undefined;
  rangePrice?: Range = undefined;
  rangePriceSelected?: Range = undefined;
  rangeDuration?: Range = undefined;
  rangeDurationSelected?: Range = undefined;
  airline: readonly TourAirline[] = [];
  /** Codes, in the order of choosing. */
  airlineSelected: readonly string[] = [];
  /** The groups that the list on show was asked for with. */
  isSelecteds: Partial<Record<Group, boolean>> = {};

  /** What is on offer here, and belongs to an earlier search. */
  private isOld = true;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'isOld'>(this, {
      rootStore: false,
      isOld: false,
      rangePrice: observableRef,
      rangePriceSelected: observableRef,
      rangeDuration: observableRef,
      rangeDurationSelected: observableRef,
      airline: observableRef,
      airlineSelected: observableRef,
      isSelecteds: observableRef,
    });
  }

  // True while the group does not narrow the list
  get sortSelect(): boolean {
    return !this.isSelecteds.Sort;
  }
  get priceSelect(): boolean {
    return !this.isSelecteds.Price;
  }
  get durationSelect(): boolean {
    return !this.isSelecteds.Duration;
  }
  get airlinesSelect(): boolean {
    return !this.isSelecteds.Airlines;
  }

  get hasAllAirlines(): boolean {
    const { airline, airlineSelected } = this;
    return airline.length > 0 && airline.every(({ airlineCode }) => airlineSelected.includes(airlineCode));
  }

  /** The order that is chosen already is dropped. */
  setSort(key: TourSorting): void {
    this.sorting = this.sorting === key ? undefined : key;
  }

  /** The traveller's choice, or the bounds while there are none. */
  setRangePrice(range: Range, isChoice: boolean): void {
    if (isChoice) this.rangePriceSelected = range;
    else this.rangePrice ??= range;
  }

  setRangeDuration(range: Range, isChoice: boolean): void {
    if (isChoice) this.rangeDurationSelected = range;
    else this.rangeDuration ??= range;
  }

  /**
   * Takes what the first page of a search has to choose from. A page that was asked for with some airlines does not tell
   * which others there are, nor one of some prices how far they go. Each page without that choice gives them anew, until
   * one has come without any.
   */
  takeOffer(offer: { airlines: readonly TourAirline[]; prices: Range }, query: Choices): void {
    const { airlines, price_range, duration } = query;
    if (!airlines) this.setAirline(offer.airlines, this.isOld ? 'search' : 'filter');
    if (!price_range) {
      if (this.isOld) this.rangePrice = undefined;
      this.setRangePrice(offer.prices, false);
    }
    if (!airlines && !price_range && !duration) this.isOld = false;
  }

  /** A filtered page does not narrow the airlines on offer. */
  setAirline(airlines: readonly TourAirline[], reason: LoadReason): void {
    if (reason === 'search' || this.airline.length === 0) this.airline = airlines;
  }

  setAirlineSelect(code: string): void {
    const others = this.airlineSelected.filter((other) => other !== code);
    this.airlineSelected = others.length < this.airlineSelected.length ? others : [...others, code];
  }

  setAirlineSelectAll(): void {
    this.airlineSelected = this.hasAllAirlines ? [] : this.airline.map(({ airlineCode }) => airlineCode);
  }

  setClear(): void {
    this.sorting = undefined;
    this.rangePriceSelected = undefined;
    this.rangeDurationSelected = undefined;
    this.airlineSelected = [];
    this.isSelecteds = {};
  }

  /** The choices for a list that is asked for now; the chips show from here on what it carries. */
  apply(reason: LoadReason): Choices {
    if (reason === 'search') this.isOld = true;
    const { sorting } = this;
    const price = this.rangePrice && this.rangePriceSelected;
    const days = this.rangeDuration && this.rangeDurationSelected;
    const airlines = this.airlineSelected.join(',') || undefined;
    this.isSelecteds = { Sort: !!sorting, Price: !!price, Duration: !!days, Airlines: !!airlines };
    return { sorting, price_range: price?.join('-'), duration: days && genDuration(...days), airlines };
  }
}
