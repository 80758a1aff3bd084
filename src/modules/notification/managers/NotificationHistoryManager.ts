import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { StorageManager } from '@/core/device/StorageManager';
import { storedList } from '@/core/device/storedList';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { Paging } from '@/core/state/Paging';
import { NotificationHistoryAPIRequest } from '../api/notificationRequests';
import { NotificationModel } from '../models/NotificationModel';

const READ = 'readNotificationIds';
const LIMIT = 20;

async function fetchPage(limit: number, page: number, holdsAny: boolean) {
  const reply = new Fields((await APIManager.fetch(new NotificationHistoryAPIRequest(page, limit))).data);
  // With nothing to lose, a page without its list counts as empty: the app's start waits for the first page.
  if (holdsAny && !reply.has('data')) throw new Error('A page of the inbox came without its list');
  return {
    items: reply.list('data').map((entry) => new NotificationModel(entry)),
    hasMore: reply.flag('meta.hasNextPage'),
    total: reply.number('meta.itemCount'),
  };
}

/** The inbox, and which of its entries were opened on this phone. */
class NotificationHistory {
  totalNoti = 0;
  private readIds: ReadonlySet<string> = new Set();
  private readonly paging = new Paging(
    (limit: number, page) => fetchPage(limit, page, this.notifications.length > 0),
    ({ id }: NotificationModel) => id,
  );

  constructor() {
    makeAutoObservable<this, 'readIds' | 'paging'>(this, { readIds: observableRef, paging: false });
  }

  get notifications(): readonly NotificationModel[] {
    return this.paging.items;
  }
  get loading(): 'first' | 'next' | undefined {
    return this.paging.loading;
  }
  /** It did not load, and nothing of it is held. */
  get isUnknown(): boolean {
    return this.paging.hasFailed && this.notifications.length === 0;
  }
  /** Every mark on the phone counts, whoever made it: this can be below 0. */
  get unread(): number {
    return this.totalNoti - this.readIds.size;
  }
  isRead(id: string): boolean {
    return this.readIds.has(id);
  }

  /** Loads the newest entries and the read marks. Fails as `fetch` does: the app's start goes on without the marks. */
  async init(): Promise<void> {
    await Promise.all([this.loadMarks().catch(() => {}), this.fetch()]);
  }
  /** Another member, or none, is signed in: nothing of the last one's inbox stays. */
  restart(): void {
    this.paging.clear();
    this.totalNoti = 0;
    this.init().catch(() => {});
  }

  /** Loads the newest entries. A failure leaves the inbox as it was. */
  async fetch(limit = LIMIT): Promise<'success'> {
    const page = await this.paging.first(limit);
    if (!page && this.paging.hasFailed) throw new Error('The inbox could not be loaded');
    runInAction(() => {
      if (page) this.totalNoti = page.total;
    });
    return 'success';
  }
  /**
   * Loads what came while the app was away, and as much as is held: whoever reads further down stays there. A tapped
   * message waits for its own load, which a second one would end.
   */
  async renew(): Promise<void> {
    if (!this.loading) await this.fetch(Math.max(LIMIT, this.notifications.length)).catch(() => {});
  }
  async nextPage(): Promise<void> {
    await this.paging.next();
  }

  /** Never fails: a mark that cannot be stored holds for this run. */
  async markAsRead(id: string): Promise<void> {
    this.addMarks([id]);
    await this.storeMarks().catch(() => {});
  }

  /** The marks that the phone keeps. */
  private async GetReadNotificationIds(): Promise<readonly string[]> {
    return (await storedList(READ)).map(String);
  }
  private async loadMarks(): Promise<void> {
    this.addMarks(await this.GetReadNotificationIds());
  }
  private async storeMarks(): Promise<void> {
    await this.loadMarks(); // those that were not read must not be written over
    await StorageManager.default.setData([[READ, JSON.stringify([...this.readIds])]]);
  }
  private addMarks(ids: readonly string[]): void {
    this.readIds = new Set([...this.readIds, ...ids]);
  }
}

export const NotificationHistoryManager = new NotificationHistory();
