import { makeAutoObservable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Questions } from '@/core/state/Questions';
import type { HotelListStore } from './HotelListStore';

/** What the list screen shows of the search, and what its gestures do. */
export class HotelListUIStore {
  isRefresh = false;
  searchId = '';
  private readonly questions = new Questions();

  constructor(
    readonly rootStore: RootStore,
    readonly hotelListStore: HotelListStore,
  ) {
    makeAutoObservable<this, 'questions'>(
      this,
      { rootStore: false, hotelListStore: false, questions: false },
      { autoBind: true },
    );
  }

  get hotel() {
    return this.hotelListStore.HotelList;
  }

  get status() {
    return this.hotelListStore.status;
  }

  get currency(): string {
    return this.hotelListStore.search.currency;
  }

  get searchLocation(): { latitude?: number; longitude?: number } {
    const { latitude, longitude } = this.hotelListStore.search;
    return { latitude, longitude };
  }

  /** How many hotels were found; nothing while that is not known. */
  get total(): number | undefined {
    const { status, search } = this.hotelListStore;
    return search.isCompleted && status !== 'pending' && status !== 'refePending' ? search.totals : undefined;
  }

  get isShowSkeleton(): boolean {
    const { status, search, page } = this.hotelListStore;
    if (this.hotel.length === 0 && (status === 'idle' || status === 'refePending')) return true;
    if (page > 1) return false;
    return status === 'pending' || status === 'nextPending' || (status === 'succeeded' && !search.isCompleted);
  }
  /** There is no list, which does not mean that there are no hotels. */
  get hasFailed(): boolean {
    return this.status === 'failed' && this.hotel.length === 0;
  }

  get isNotFound(): boolean {
    return !this.total && !this.isShowSkeleton && !this.hasFailed && this.hotel.length === 0;
  }

  get getIsRefreshReady(): boolean {
    return this.total !== undefined || this.status === 'failed';
  }

  loadPage(searchId: string): Promise<void> {
    this.questions.drop();
    this.isRefresh = false;
    this.searchId = searchId;
    return this.hotelListStore.loadingHotel(searchId);
  }

  nextPageHotels(): Promise<void> {
    return this.hotelListStore.nextPageHotels();
  }

  async handlerRefresh(): Promise<void> {
    if (!this.getIsRefreshReady) return;
    if (this.hotelListStore.page) await this.refreshAfter();
    // Its first page never came: the form has yet to learn its stay.
    else if (this.searchId) await this.loadPage(this.searchId);
    else await this.makeSearch();
  }

  /** The search itself was lost. The list begins to load as soon as it has an id. */
  private async makeSearch(): Promise<void> {
    const { HotelMainUIStore: form, SearchUIStore } = this.rootStore.HotelRootStore;
    const search = form.sumbitSearch(SearchUIStore.searchData);
    this.hotelListStore.clean();
    await search;
  }

  /** Reads the first page again once `work` is done: the service has been told another order, or other filters. */
  async refreshAfter(work?: () => Promise<void>): Promise<void> {
    const counts = this.questions.ask();
    this.isRefresh = true;
    if (work) this.hotelListStore.setOutdated(true);
    await work?.();
    if (counts() && this.status !== 'idle') await this.hotelListStore.relodingHotel(this.searchId);
    if (!counts()) return;
    runInAction(() => {
      this.isRefresh = false;
      if (this.status === 'succeeded') this.hotelListStore.setOutdated(false);
    });
  }
}
