import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Paging } from '@/core/state/Paging';
import { pause } from '@/core/state/pause';
import { TourAPIServices } from '../../api/TourAPIServices';
import { ModelSearch } from '../../models/results/ModelSearch';
import type { TourListItem } from '../../models/results/TourListItem';
import type { TourListQuery, TourSorting } from '../../models/results/TourListQuery';
import type { TourAirline } from '../../models/TourAirline';
import type { LoadReason } from './TourFilterUIStore';

const DAYS = [1, 30] as const;
/** An empty page before the end must not make the list ask on without a pause (ms). */
const AFTER_EMPTY_PAGE = 6000;

/** Tours whose price is given on request come last either way. */
function byPrice(tours: readonly TourListItem[], sorting?: TourSorting): readonly TourListItem[] {
  if (sorting !== 'minPrice' && sorting !== 'maxPrice') return tours;
  const sign = sorting === 'minPrice' ? 1 : -1;
  return [...tours].sort((a, b) => Number(!a.minPrice) - Number(!b.minPrice) || sign * (a.minPrice - b.minPrice));
}

function airlinesOf(tours: readonly TourListItem[]): readonly TourAirline[] {
  const airlines = tours.flatMap(({ airline }) => airline ?? []);
  return [...new Map(airlines.map((airline) => [`${airline.airlineCode} ${airline.airlineName}`, airline])).values()];
}

async function searchTour(query: TourListQuery, page: number) {
  const { data, total } = await TourAPIServices().getList({ ...query, page });
  if (!data) throw new Error('No page of tours');
  if (page > 1 && data.tourList.length === 0) await pause(AFTER_EMPTY_PAGE);
  const items = page === 1 ? byPrice(data.tourList, query.sorting) : data.tourList;
  // The end is told by the count of the first page.
  return { items, hasMore: true, total, prices: [data.min, data.max] as const };
}

/** The tours of the current search, page after page. A new search is `clean`, then `getTourList`. */
export class TourListUIStore {
  search = new ModelSearch();
  isRefresh = false;

  private readonly paging = new Paging<TourListQuery, TourListItem, Awaited<ReturnType<typeof searchTour>>>(
    searchTour,
    ({ tourID }) => tourID,
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'paging'>(this, { rootStore: false, search: observableRef, paging: false });
  }

  get tourListInfo(): readonly TourListItem[] {
    return this.paging.items;
  }
  /** The last page that has come; 0 while the list is fresh. */
  get page(): number {
    return this.paging.page;
  }
  get status(): 'idle' | 'pending' | 'succeeded' {
    if (this.paging.loading) return 'pending';
    return this.search.isCompleted ? 'succeeded' : 'idle';
  }
  get isShowSkeleton(): boolean {
    return this.status === 'pending';
  }
  /** None while it is being asked for, and when that has failed. */
  get total(): number | undefined {
    return this.status === 'succeeded' && this.page > 0 ? this.search.totals : undefined;
  }
  /** The list, or its next page, did not load. */
  get hasFailed(): boolean {
    return this.paging.hasFailed;
  }

  clean(): void {
    this.paging.clear();
    this.search = new ModelSearch();
    this.isRefresh = false;
  }

  async getTourList(reason: LoadReason): Promise<void> {
    const { TourSearchUIStore: form, TourFilterUIStore: filter } = this.rootStore.TourRootStore;
    const query = { keyword: form.keyword, month_period: form.monthPeriod, ...filter.apply(reason) };
    const reply = await this.paging.first({ tour_code: 'outbound', ...query });
    if (!reply && !this.paging.hasFailed) return; // another search has taken its place
    runInAction(() => {
      this.search = new ModelSearch({ isCompleted: true, totals: reply ? reply.total : this.search.totals });
      this.isRefresh = false;
      if (!reply) return;
      filter.takeOffer({ airlines: airlinesOf(reply.items), prices: reply.prices }, query);
      filter.setRangeDuration(DAYS, false);
    });
  }

  searchAgain(reason: LoadReason): Promise<void> {
    this.clean();
    return this.getTourList(reason);
  }

  /** A link's place and months always start a search; without them, a list that holds one keeps it. */
  open(where?: string | null, when?: string | null): void {
    const { TourSearchUIStore: form } = this.rootStore.TourRootStore;
    if (where || when) {
      form.setSearchWhere(where ?? undefined);
      form.setSearchWhen(when ?? undefined);
    } else if (this.page > 0 || this.status === 'pending') return;
    void this.searchAgain('search');
  }

  handlerRefresh(): void {
    const { rangePriceSelected, rangeDurationSelected, airlineSelected } =
      this.rootStore.TourRootStore.TourFilterUIStore;
    // A narrowed list has less to choose from than is known.
    const isNarrowed = rangePriceSelected || rangeDurationSelected || airlineSelected.length > 0;
    void this.searchAgain(isNarrowed ? 'filter' : 'search');
    this.isRefresh = true;
  }

  /** Asks again for what did not load. */
  async retry(): Promise<void> {
    if (this.page > 0) await this.nextPageTours();
    else await this.searchAgain('filter');
  }

  async nextPageTours(): Promise<void> {
    if (this.tourListInfo.length < this.search.totals) await this.paging.next();
  }
}
