import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Fields } from '@/core/network/Fields';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import {
  type FilterEntry,
  type FilterGroup,
  isPriceEntry,
  type PriceEntry,
  readFilterEntry,
  readSortPair,
  type SortEntry,
} from '../../models/results/sorterAndFilter';

type Marks = Readonly<Partial<Record<FilterGroup | 'Sort', true>>>;

/** The orders and filters of the search on show. The service sorts and filters; it is told the choices with Done. */
export class HotelFilterUIStore {
  filterList: readonly FilterEntry[] = [];
  sortList: readonly SortEntry[] = [];
  /** The status of the last load. */
  status: 'idle' | 'pending' | 'succeeded' | 'failed' = 'idle';
  /** The groups that have a choice which the service knows of. */
  isSelecteds: Marks = {};
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(
      this,
      {
        rootStore: false,
        questions: false,
        filterList: observableRef,
        sortList: observableRef,
        isSelecteds: observableRef,
      },
      { autoBind: true },
    );
  }

  get facilityList(): readonly FilterEntry[] {
    return this.filterList.filter(({ filterGroups }) => filterGroups === 'Facility');
  }

  get typeList(): readonly FilterEntry[] {
    return this.filterList.filter(({ filterGroups }) => filterGroups === 'Property');
  }

  /** The choices from one star up; the service lists them from five down. */
  get starList(): readonly FilterEntry[] {
    return this.filterList.filter(({ filterGroups }) => filterGroups === 'StarRating').reverse();
  }

  get priceList(): PriceEntry | undefined {
    return this.filterList.filter(isPriceEntry).at(-1);
  }

  /** Whether the search offers each group. */
  get isFillterActive() {
    return {
      isFilterList: this.filterList.length > 0,
      isSortList: this.sortList.length > 0,
      isStarList: this.starList.length > 0,
      isPriceList: !!this.priceList,
      isFacilityList: this.facilityList.length > 0,
      isTypeList: this.typeList.length > 0,
    };
  }

  // Each of these five is true while its group has NO choice.
  get sortSelect(): boolean {
    return !this.isSelecteds.Sort;
  }

  get starSelect(): boolean {
    return !this.isSelecteds.StarRating;
  }

  get priceSelect(): boolean {
    return !this.isSelecteds.Price;
  }

  get facilitiesSelect(): boolean {
    return !this.isSelecteds.Facility;
  }

  get typeSelect(): boolean {
    return !this.isSelecteds.Property;
  }

  /** Whether any group has a choice; nothing before the choices are known. */
  get isSellect(): boolean | undefined {
    return this.status === 'succeeded' ? Object.keys(this.isSelecteds).length > 0 : undefined;
  }

  /** There is no hotel to filter, and no filter is to blame. */
  get isDisable(): boolean {
    return this.rootStore.HotelRootStore.HotelListStore.search.totals === 0 && !this.isSellect;
  }

  async setupContentData(searchId: string): Promise<void> {
    const counts = this.questions.ask();
    this.status = 'pending';
    const reply = new Fields(await HotelAPIManager.getSorterAndFilter(searchId).catch(() => undefined));
    if (!counts()) return;
    runInAction(() => {
      const isWhole = Array.isArray(reply.value('sorter')) && Array.isArray(reply.value('filter'));
      this.status = isWhole ? 'succeeded' : 'failed';
      if (!isWhole) return;
      this.sortList = reply.list('sorter').flatMap(readSortPair);
      this.filterList = reply.list('filter').map(readFilterEntry);
      this.isSelecteds = this.marks;
    });
  }

  /** One order at most: choosing the chosen one leaves none. */
  setSortList(position: number): void {
    this.sortList = this.sortList.map((entry, n) => ({ ...entry, isChecked: n === position && !entry.isChecked }));
  }

  setStar(position: number): void {
    this.toggle(this.starList[position]);
  }

  setFacilityList(position: number): void {
    this.toggle(this.facilityList[position]);
  }

  setTypeList(position: number): void {
    this.toggle(this.typeList[position]);
  }

  setPrice([value1, value2]: readonly [number, number]): void {
    this.replace(this.priceList, { value1, value2, isChecked: true });
  }

  /** Clears all choices. Like every choice, that counts only once it is sent. */
  setClear(): void {
    this.sortList = this.sortList.map((entry) => ({ ...entry, isChecked: false, value: null }));
    this.filterList = this.filterList.map((entry) => ({
      ...entry,
      ...(isPriceEntry(entry) && { value1: entry.minPrice, value2: entry.maxPrice }),
      isChecked: false,
    }));
  }

  /** Sends the choices. When that fails, the marks go on telling what the service holds. */
  async getFilterAndSort(searchId: string): Promise<void> {
    const counts = this.questions.ask('send');
    const { marks, sortList } = this;
    const order = sortList.find(({ isChecked }) => isChecked);
    try {
      await HotelAPIManager.setSorterAndFilter({
        searchId,
        filter: this.filters,
        sorter: order ? [order] : [...sortList],
      });
    } catch {
      return;
    }
    if (counts()) runInAction(() => (this.isSelecteds = marks));
  }

  clean(): void {
    this.questions.drop();
    this.filterList = [];
    this.sortList = [];
    this.status = 'idle';
    this.isSelecteds = {};
  }

  /** The choices of the groups that the app knows. */
  private get filters(): FilterEntry[] {
    return [...this.facilityList, ...(this.priceList ? [this.priceList] : []), ...this.typeList, ...this.starList];
  }

  private get marks(): Marks {
    const groups = this.filters.filter(({ isChecked }) => isChecked).map(({ filterGroups }) => filterGroups);
    if (this.sortList.some(({ isChecked }) => isChecked)) groups.push('Sort');
    return Object.fromEntries(groups.map((group) => [group, true]));
  }

  private toggle(entry?: FilterEntry): void {
    this.replace(entry, { isChecked: !entry?.isChecked });
  }

  private replace(entry: FilterEntry | undefined, changes: Partial<PriceEntry>): void {
    this.filterList = this.filterList.map((each) => (each === entry ? { ...each, ...changes } : each));
  }
}
