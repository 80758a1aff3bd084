/*
 * Keeps the traveller's choices, the options to choose from and the category chips as observable
 * state for the list and the filter screen. A search reads the choices through getFilter, and
 * setFilter sends the same choices to fetch fresh options and counts, which pass through offer
 * into the state. The chips and filterCategorySelected are two views of the categories: a pressed
 * chip writes both, while the filter screen's setter writes only the selection.
 * ActivitiesListStore drives the order: it clears or marks first, then asks.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { Questions } from '@/core/state/Questions';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';
import { type FilterItem, FilterOptions, type OptionGroup } from '../../models/FilterOptions';
import { ALL_CATEGORIES, type Choices, onPage, type Subject, searchCriteria } from '../../models/searchCriteria';
import type { ActivitiesRootStore } from '../ActivitiesRootStore';

/** A category chip over the list. */
export interface TopbarEntry {
  /**
   * Reads the other way round: false is the chosen chip.
   */
  readonly isNotSelect: boolean;
  readonly title: string;
  readonly icon: string;
  /**
   * Doubles as the category's value in a search, and is what the counts of a reply are matched by.
   */
  readonly key: string;
}

type Items = readonly FilterItem[];
/**
 * One shared instance that marks "nothing loaded". It is compared by identity, so a loaded reply
 * without any options still counts as loaded.
 */
const NO_OPTIONS = new FilterOptions();

/**
 * Compares by value alone and returns a new list, since the selections are observed by reference.
 * Toggling food in [food, spa] gives [spa], and toggling it again gives [spa, food].
 */
const toggled = (items: Items, item: FilterItem): Items =>
  items.some(({ value }) => value === item.value)
    ? items.filter(({ value }) => value !== item.value)
    : [...items, item];

/** How a search can be narrowed, and how the traveller has narrowed it. */
export class ActivitiesFilterStore {
  filterCategoryTopbar: readonly TopbarEntry[] = [];
  /** The categories of the latest reply: the chips count from them. */
  filterCategoryInfoFilter: readonly OptionGroup[] = [];
  /** While on, a reply renews only the chips' counts, and the filter screen keeps its options. */
  isCategoryInfoFilter = false;

  filterCategorySelected: Items = [];
  filterPlaceSelected: Items = [];
  filterPriceSelected: Items = [];
  filterSortSelected: Items = [];
  filterDurationSelected: Items = [];
  /** There are no options, because they did not load. */
  hasFailed = false;

  private options = NO_OPTIONS;
  private readonly questions = new Questions();

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    // Private fields have to be named in the type argument before TypeScript accepts them as keys
    // here.
    makeAutoObservable<this, 'options' | 'questions'>(this, {
      activitiesRootStore: false,
      questions: false,
      options: observableRef,
      filterCategoryTopbar: observableRef,
      filterCategoryInfoFilter: observableRef,
      filterCategorySelected: observableRef,
      filterPlaceSelected: observableRef,
      filterPriceSelected: observableRef,
      filterSortSelected: observableRef,
      filterDurationSelected: observableRef,
    });
  }

  get filterCategoryInfo() {
    return this.options.categories;
  }
  get filterPlaceInfo() {
    return this.options.places;
  }
  get filterPriceInfo() {
    return this.options.prices;
  }
  get filterSortInfo() {
    return this.options.sorts;
  }
  get filterDurationInfo() {
    return this.options.durations;
  }

  /** The ends of the price slider, a little beyond the lowest and the highest price. */
  get priceBounds(): readonly [number, number] {
    // An end that is not in the options comes out as NaN, which the return below turns into a
    // default.
    const price = (end: string) =>
      Number(this.filterPriceInfo[0]?.data.find(({ title }) => title.toLowerCase() === end)?.value.value);
    const [lowest, highest] = [
      price('activities.filter.price_range.title_from'),
      price('activities.filter.price_range.title_to'),
    ];
    // Prices from 12 to 80 give 7 to 85, and a lowest price of 3 gives 0 rather than a negative
    // end. Before options are loaded both ends are NaN, which gives 0 to 100000.
    return [lowest >= 5 ? lowest - 5 : 0, Number.isFinite(highest) ? highest + 5 : 100_000];
  }
  get priceRange(): readonly [number, number] {
    // Read by position: setFilterPriceSelected stores the lower end first.
    const [from, to] = this.filterPriceSelected;
    return from && to ? [Number(from.value), Number(to.value)] : this.priceBounds;
  }

  getFilter(): Choices {
    const { filterCategorySelected: category, filterPriceSelected: price } = this;
    const { filterPlaceSelected: place, filterSortSelected: sort, filterDurationSelected: duration } = this;
    // `all` joins only categories and prices; the other three groups travel on their own.
    return { all: [...category, ...price], category, price, place, sort, duration };
  }

  get hasChoices(): boolean {
    return Object.values(this.getFilter()).some((items) => items.length > 0);
  }

  /** Asks for the options and counts of a search. After a failure all stays as it was. */
  async setFilter(subject: Subject): Promise<void> {
    const counts = this.questions.ask();
    this.hasFailed = false;
    const criteria = searchCriteria(subject, this.getFilter(), 'options', LocaleManager.locale);
    const { data } = await ActivitiesQuery().getFilter(onPage(criteria, 1), criteria.headers);
    // State is changed in offer because the code after an await no longer runs inside this
    // method's action.
    if (counts()) this.offer(data ? new FilterOptions(data) : undefined);
  }

  setFilterCategorySelected(item: FilterItem): void {
    this.filterCategorySelected = toggled(this.filterCategorySelected, item);
  }
  setFilterPlaceSelected(item: FilterItem): void {
    this.filterPlaceSelected = toggled(this.filterPlaceSelected, item);
  }
  setFilterDurationSelected(item: FilterItem): void {
    this.filterDurationSelected = toggled(this.filterDurationSelected, item);
  }
  /**
   * The upper end stays at least 1 above the lower bound: with bounds from 7 to 85, both handles
   * at 7 are stored as 7 to 8.
   */
  setFilterPriceSelected([from, to]: readonly [number, number]): void {
    const [lower] = this.priceBounds;
    this.filterPriceSelected = [
      { type: 'priceFrom', value: from },
      { type: 'priceTo', value: Math.max(to, lower + 1) },
    ];
  }
  setFilterSortSelected(item: FilterItem): void {
    this.filterSortSelected = [item];
  }
  setIsCategoryInfoFilter(isOn: boolean): void {
    this.isCategoryInfoFilter = isOn;
  }

  setupFilterCategoryTopbar(entries: readonly TopbarEntry[]): void {
    this.filterCategoryTopbar = entries;
  }

  /** A chip was pressed. With no category left, the chip for all is the chosen one. */
  setFilterCategoryTopbar(pressed: string): void {
    const categories = this.filterCategoryTopbar.filter(
      ({ key }) => key !== ALL_CATEGORIES && pressed !== ALL_CATEGORIES,
    );
    // The pressed chip flips and the others keep their state. With Food chosen, a press on Spa
    // gives both, and a press on Food gives none.
    const chosen = categories
      .filter(({ key, isNotSelect }) => (key === pressed ? isNotSelect : !isNotSelect))
      .map(({ key }) => key);
    this.markChips(chosen.length ? chosen : [ALL_CATEGORIES]);
    // Built from the chips alone, so a category picked on the filter screen that has no chosen
    // chip is dropped. The key for all is never stored as a category.
    this.filterCategorySelected = chosen.map((value) => ({ type: 'category', value }));
  }

  /**
   * Leaves filterCategorySelected alone, which applyFilter relies on to search with the filter
   * screen's categories.
   */
  clearCategoryTopbar(): void {
    this.markChips([ALL_CATEGORIES]);
  }
  clearSelected(): void {
    this.clearCategoryTopbar();
    this.filterCategorySelected = [];
    this.filterPlaceSelected = [];
    this.filterPriceSelected = [];
    this.filterSortSelected = [];
    this.filterDurationSelected = [];
  }
  clearInfo(): void {
    this.questions.drop();
    this.clearCategoryTopbar();
    this.options = NO_OPTIONS;
  }

  private markChips(chosen: readonly string[]): void {
    this.filterCategoryTopbar = this.filterCategoryTopbar.map((entry) => ({
      ...entry,
      isNotSelect: !chosen.includes(entry.key),
    }));
  }

  private offer(options?: FilterOptions): void {
    // Without options a reply is taken even while isCategoryInfoFilter is on, or a filter screen
    // whose first load failed would stay empty after a retry.
    const hasNone = this.options === NO_OPTIONS;
    this.hasFailed = hasNone && !options;
    if (!options) return;
    this.filterCategoryInfoFilter = options.categories;
    if (hasNone || !this.isCategoryInfoFilter) this.options = options;
  }
}
