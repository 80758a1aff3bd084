import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Questions } from './Questions';

export interface Page<Item> {
  readonly items: readonly Item[];
  readonly hasMore: boolean;
}

/**
 * A list that comes in pages, counted from 1. It advances when a page has arrived, asks for every page with the first
 * page's query, and takes no page of an earlier list.
 */
export class Paging<Query, Item, Reply extends Page<Item> = Page<Item>> {
  items: readonly Item[] = [];
  /** The last page that has arrived; 0 before the first. */
  page = 0;
  hasMore = false;
  loading?: 'first' | 'next' = undefined;
  /** Whether the last call failed. */
  hasFailed = false;
  /** What the items were asked for with. */
  query?: Query = undefined;

  private readonly questions = new Questions();

  /** `fetchPage` throws when a page cannot be had. With `keyOf`, an item that is sent twice is held once. */
  constructor(
    private readonly fetchPage: (query: Query, page: number) => Promise<Reply>,
    private readonly keyOf?: (item: Item) => unknown,
  ) {
    makeAutoObservable<this, 'questions' | 'fetchPage' | 'keyOf'>(this, {
      items: observableRef,
      query: observableRef,
      questions: false,
      fetchPage: false,
      keyOf: false,
    });
  }

  /**
   * Loads the first page for `query`, a plain value that nobody changes afterwards. The items on show stay until it has
   * come, also when it fails: a new search calls `clear` before. Gives the reply if it came and still counts.
   */
  first(query: Query): Promise<Reply | undefined> {
    return this.load(query, 1);
  }

  /** Loads the page after the last, unless a page is on its way or there is none. */
  async next(): Promise<Reply | undefined> {
    if (this.loading || !this.hasMore) return undefined;
    return this.load(this.query as Query, this.page + 1);
  }

  clear(): void {
    this.questions.drop();
    this.items = [];
    this.page = 0;
    this.hasMore = false;
    this.loading = undefined;
    this.hasFailed = false;
    this.query = undefined;
  }

  private async load(query: Query, page: number): Promise<Reply | undefined> {
    const counts = this.questions.ask();
    this.loading = page === 1 ? 'first' : 'next';
    this.hasFailed = false;
    const reply = await this.fetchPage(query, page).catch(() => undefined);
    if (!counts()) return undefined;
    runInAction(() => {
      this.loading = undefined;
      this.hasFailed = !reply;
      if (!reply) return;
      this.items = this.distinct(page === 1 ? reply.items : [...this.items, ...reply.items]);
      this.query = query;
      this.page = page;
      this.hasMore = reply.hasMore;
    });
    return reply;
  }

  private distinct(items: readonly Item[]): readonly Item[] {
    const { keyOf } = this;
    if (!keyOf) return items;
    const seen = new Set<unknown>();
    return items.filter((item) => !seen.has(keyOf(item)) && seen.add(keyOf(item)));
  }
}
