import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Paging } from '@/core/state/Paging';
import { pause } from '@/core/state/pause';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import type { ModelHotel } from '../../models/results/ModelHotel';
import { ModelSearch } from '../../models/results/ModelSearch';
import { Search } from '../../models/search/Search';

type HotelPage = { items: readonly ModelHotel[]; hasMore: boolean; search: ModelSearch };

const POLL_MS = 1000;
const EMPTY_PAGE_MS = 6000;

/** The hotels of one search, page by page, while the service is still pricing them. No operation fails. */
export class HotelListStore {
  /** The service's own. */
  readonly pageSize = 25;
  search = new ModelSearch();
  status: 'idle' | 'pending' | 'refePending' | 'nextPending' | 'succeeded' | 'failed' = 'idle';
  /** The hotels held came before the present order and filters: no page fits under them. */
  isOutdated = false;
  /** The end of the list was reached while there was no next page yet. */
  private isNextWanted = false;
  private readonly pages = new Paging<string, ModelHotel, HotelPage>((id, page) => this.fetchPage(id, page));
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'pages' | 'questions'>(this, {
      rootStore: false,
      pages: false,
      questions: false,
      search: observableRef,
    });
  }

  get HotelList(): readonly ModelHotel[] {
    return this.pages.items;
  }

  /** The last page in the list; 0 before the first has come. */
  get page(): number {
    return this.pages.page;
  }

  /** The first page of a new search. */
  async loadingHotel(searchId: string): Promise<void> {
    this.clean();
    const search = await this.readFirstPage(searchId, 'pending');
    if (search) this.rootStore.HotelRootStore.HotelMainUIStore.updateBySearch(new Search(search));
  }

  /** The first page again. The hotels stay until it has come, and when it does not. */
  async relodingHotel(searchId: string): Promise<void> {
    await this.readFirstPage(searchId, 'refePending');
  }

  async nextPageHotels(): Promise<void> {
    this.isNextWanted = !this.search.isCompleted;
    if (this.isOutdated || this.pages.loading || this.isNextWanted) return;
    if (this.HotelList.length >= this.search.totals) return;
    const counts = this.questions.ask('page');
    this.status = 'nextPending';
    const reply = await this.pages.next();
    if (!counts()) return;
    runInAction(() => {
      if (reply) this.search = reply.search;
      this.status = 'succeeded';
    });
  }

  setOutdated(isOutdated: boolean): void {
    this.isOutdated = isOutdated;
  }

  clean(): void {
    this.questions.drop();
    this.pages.clear();
    this.isNextWanted = false;
    this.isOutdated = false;
    this.status = 'idle';
    this.search = new ModelSearch();
    this.rootStore.HotelRootStore.HotelFilterUIStore.clean();
  }

  private async readFirstPage(searchId: string, status: 'pending' | 'refePending'): Promise<ModelSearch | undefined> {
    const counts = this.questions.ask('page');
    this.status = status;
    const reply = await this.pages.first(searchId);
    if (!counts()) return undefined;
    runInAction(() => {
      if (reply) this.search = reply.search;
      this.status = reply ? 'succeeded' : 'failed';
    });
    // This follows a refresh, too: the service may be pricing an old search anew.
    if (reply && !reply.search.isCompleted) void this.processCompletedPriceList(searchId);
    return reply?.search;
  }

  /** Asks until the service has priced every hotel. A reply that is lost counts as "not yet". */
  private async processCompletedPriceList(searchId: string): Promise<void> {
    const counts = this.questions.ask('poll');
    while (counts() && !this.search.isCompleted) {
      const state = await HotelAPIManager.getHotelsStatus(searchId).catch(() => undefined);
      if (!counts()) return;
      if (state?.status === 'COMPLETED') await this.complete(searchId, state.totals, counts);
      if (!this.search.isCompleted) await pause(POLL_MS);
    }
  }

  /** A first page that came before it was full is read again. */
  private async complete(searchId: string, totals: number, counts: () => boolean): Promise<void> {
    const held = this.HotelList.length;
    const isShort = held < this.pageSize && held < totals;
    const search = isShort ? (await this.pages.first(searchId))?.search : { ...this.search, totals };
    if (!search || !counts()) return;
    runInAction(() => (this.search = new ModelSearch({ ...search, isCompleted: true })));
    // A list that has not grown does not tell of its end again.
    if (this.isNextWanted && !isShort) void this.nextPageHotels();
  }

  private async fetchPage(searchId: string, page: number): Promise<HotelPage> {
    const { hotels, search } = (await HotelAPIManager.getHotelList(searchId, page)).data;
    if (page > 1 && hotels.length === 0 && search.totals > this.HotelList.length) {
      // The service has counted hotels that it cannot send yet: the same page is asked for again, but not at once.
      await pause(EMPTY_PAGE_MS);
      throw new Error('The page is not ready');
    }
    // Whether there are more is told by `totals`, which the poll may raise without a page.
    return { items: hotels, hasMore: true, search };
  }
}
