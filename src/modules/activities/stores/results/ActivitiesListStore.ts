import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { ACTIVITY_API_HEADER_AUTHORIZATION } from '@/core/constants';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { Paging } from '@/core/state/Paging';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';
import { ModelActivitiesList } from '../../models/ModelActivitiesList';
import { ModelAutoComplete } from '../../models/ModelAutoComplete';
import {
  ALL_CATEGORIES,
  ITEMS_PER_PAGE,
  onPage,
  type SearchCriteria,
  searchCriteria,
} from '../../models/searchCriteria';
import type { ActivitiesRootStore } from '../ActivitiesRootStore';

async function activitiesListFetch(criteria: SearchCriteria, page: number) {
  const headers = { 'x-api-key': ACTIVITY_API_HEADER_AUTHORIZATION, ...criteria.headers };
  const { data, total } = await ActivitiesQuery().getList(onPage(criteria, page), headers);
  if (!Array.isArray(data)) throw new Error('No list of activities');
  const totals = total ?? 0;
  return {
    items: data.map((item) => new ModelActivitiesList(item)),
    hasMore: data.length > 0 && page * ITEMS_PER_PAGE < totals,
    totals,
  };
}

/** The activities that a search has found. */
export class ActivitiesListStore {
  /** `totals` counts all pages. */
  search = { isCompleted: false, totals: 0 };
  isRefresh = false;

  private readonly paging = new Paging(activitiesListFetch, (item: ModelActivitiesList) => item.activityId);

  constructor(readonly activitiesRootStore: ActivitiesRootStore) {
    makeAutoObservable<this, 'paging'>(this, { activitiesRootStore: false, paging: false, search: observableRef });
  }

  get ativities(): readonly ModelActivitiesList[] {
    return this.paging.items;
  }
  /** A search that failed has "succeeded" too. */
  get status(): 'idle' | 'pending' | 'succeeded' {
    const { loading, page, hasFailed } = this.paging;
    if (loading) return 'pending';
    return page || hasFailed ? 'succeeded' : 'idle';
  }
  get isShowSkeleton(): boolean {
    return this.status === 'pending';
  }
  /** The list, or its next page, did not load. */
  get hasFailed(): boolean {
    return this.paging.hasFailed;
  }

  /** The categories that have results, and while a search runs those that may. The chip for all never stands alone. */
  get chips() {
    const { filterCategoryTopbar, filterCategoryInfoFilter } = this.activitiesRootStore.filterStore;
    const chips = filterCategoryTopbar.flatMap((entry) => {
      const isAll = entry.key === ALL_CATEGORIES;
      const counted = filterCategoryInfoFilter[0]?.data.find(({ value }) => value.value === entry.key);
      const count = isAll ? this.search.totals : counted?.total;
      if (count) return { ...entry, label: `${entry.title} (${count})` };
      return isAll || this.status === 'pending' ? { ...entry, label: entry.title } : [];
    });
    return chips.some(({ key }) => key !== ALL_CATEGORIES) ? chips : [];
  }

  /** A new search from today on: for a link's keyword, else for the chosen interest. */
  async open({ keyword, date }: { keyword?: string; date?: string } = {}): Promise<void> {
    const { searchStore, filterStore, mainStore } = this.activitiesRootStore;
    if (keyword) {
      searchStore.setInterest(new ModelAutoComplete({ title: t(keyword), key: keyword }));
      searchStore.resetCurrentLocation();
      mainStore.takeSearchDate(date);
    }
    searchStore.setWhen(DateManager.format(new Date(), 'yyyy-MM-dd'));
    filterStore.clearInfo();
    filterStore.clearSelected();
    filterStore.setIsCategoryInfoFilter(false);
    await this.loadWithCounts();
  }

  /** The chip for all keeps its count until the new one is there. */
  async pressChip(key: string): Promise<void> {
    this.activitiesRootStore.filterStore.setFilterCategoryTopbar(key);
    await this.loadWithCounts({ resetSummary: false });
  }

  /** Searches with the choices of the filter screen, whose options stay as they are. */
  async applyFilter(): Promise<void> {
    const { filterStore } = this.activitiesRootStore;
    filterStore.clearCategoryTopbar();
    filterStore.setIsCategoryInfoFilter(true);
    await this.loadWithCounts();
  }

  async handlerRefresh(): Promise<void> {
    this.isRefresh = true;
    await this.loadWithCounts();
    runInAction(() => {
      this.isRefresh = false;
    });
  }

  /** The first page, with the choices as they are now. */
  async getActivitiesList({ resetSummary = true } = {}): Promise<void> {
    const { searchStore, filterStore, favoritesStore } = this.activitiesRootStore;
    this.clean(resetSummary);
    void favoritesStore.setupActivitiesFavorites();
    const reply = await this.paging.first(
      searchCriteria(searchStore.subject, filterStore.getFilter(), 'list', LocaleManager.locale),
    );
    runInAction(() => {
      if (reply || this.paging.hasFailed) this.search = { isCompleted: true, totals: reply?.totals ?? 0 };
    });
  }

  /** Loads the next page with the conditions of the first. One that failed ends the list, or it would ask for ever. */
  async nextPageActivity(): Promise<void> {
    if (!this.paging.hasFailed) await this.paging.next();
  }

  /** Asks again for what did not load. */
  async retry(): Promise<void> {
    if (this.paging.page) await this.paging.next();
    else await this.loadWithCounts();
  }

  clean(resetSummary = true): void {
    this.paging.clear();
    if (resetSummary) this.search = { isCompleted: false, totals: 0 };
  }

  private async loadWithCounts(how?: { resetSummary: boolean }): Promise<void> {
    const { searchStore, filterStore } = this.activitiesRootStore;
    await Promise.all([this.getActivitiesList(how), filterStore.setFilter(searchStore.subject)]);
  }
}
