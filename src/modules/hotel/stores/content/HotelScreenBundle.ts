import { compareStructural, reaction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { session } from '@/core/session';
import type { HotelPageCriteria } from '../../models/content/HotelPageCriteria';
import { stayInterval } from '../../models/stayDays';
import { HotelCartStore } from '../rooms/HotelCartStore';
import { HotelRoomListSearchUiStore } from '../rooms/HotelRoomListSearchUiStore';
import { RoomsListStore } from '../rooms/RoomsListStore';
import { RoomsListUIStore } from '../rooms/RoomsListUIStore';
import { HotelContentStore } from './HotelContentStore';
import { HotelDetailUIStore } from './HotelDetailUIStore';
import { HotelSuggestStore } from './HotelSuggestStore';

/** The stores that the pages of one hotel share. */
export class HotelScreenBundle {
  readonly HotelSuggestStore = new HotelSuggestStore();
  readonly HotelContentStore = new HotelContentStore();
  readonly HotelContentUIStore: HotelDetailUIStore;
  readonly RoomsListStore = new RoomsListStore(this.HotelContentStore);
  readonly HotelCartStore: HotelCartStore;
  readonly HotelRoomListSearchUiStore: HotelRoomListSearchUiStore;
  readonly RoomsListUIStore: RoomsListUIStore;

  readonly locale = session.locale;
  /** Of each open page, the stay that the page below it has shown. */
  private readonly covered: (HotelPageCriteria | undefined)[] = [];
  /** Prices grow stale; a bundle that has served only for reading about the hotel is kept. */
  hasPrices = false;
  timeoutClean?: ReturnType<typeof setTimeout>;
  /** What a page was last opened with. */
  private opening?: HotelPageCriteria;

  constructor(rootStore: RootStore) {
    this.HotelContentUIStore = new HotelDetailUIStore(rootStore, this.HotelContentStore, this.HotelSuggestStore);
    this.HotelCartStore = new HotelCartStore(rootStore, this.RoomsListStore);
    this.HotelRoomListSearchUiStore = new HotelRoomListSearchUiStore(rootStore, this.RoomsListStore);
    this.RoomsListUIStore = new RoomsListUIStore(rootStore, this.RoomsListStore);
    reaction(
      () => this.criteria,
      (criteria) => criteria && this.HotelSuggestStore.initialize(criteria),
    );
  }

  get openPages(): number {
    return this.covered.length;
  }

  /** What its rooms and its price were last loaded for. */
  get criteria(): HotelPageCriteria | undefined {
    return this.RoomsListStore.criteria;
  }

  open(criteria: HotelPageCriteria, isNoSelectRooms: boolean): void {
    this.covered.push(this.openPages ? this.criteria : undefined);
    this.load(criteria, isNoSelectRooms);
  }

  /** The page below gets its own stay back. */
  close(): void {
    const stay = this.covered.pop();
    if (stay && !compareStructural(stay, this.criteria)) this.load(stay, false);
  }

  /** Loads what a page with these criteria needs and the bundle lacks. */
  private load(criteria: HotelPageCriteria, isNoSelectRooms: boolean): void {
    const { HotelContentStore: content, HotelSuggestStore: nearby } = this;
    this.opening = criteria;
    if (content.status !== 'succeeded') void content.fetch(criteria);
    if (!isNoSelectRooms || nearby.status === 'idle') void nearby.initialize(criteria);
    if (isNoSelectRooms) return;

    const needsRooms = this.RoomsListStore.status !== 'succeeded' || !compareStructural(criteria, this.criteria);
    if (needsRooms || content.priceStatus === 'failed') void content.fetchPrice(criteria);
    if (needsRooms) this.loadRooms(criteria);
    this.RoomsListUIStore.setInitializeAnimate(true);
    this.hasPrices = true;
  }

  /** Loads again what has failed. The stay may have been changed since the page opened. */
  tryAgain(): void {
    const criteria = this.criteria ?? this.opening;
    if (criteria) this.load(criteria, !this.hasPrices);
  }

  /** The header names the stay at once where it is known: the rooms, which tell it, take seconds. */
  private loadRooms(criteria: HotelPageCriteria): void {
    const { HotelRoomListSearchUiStore: form } = this;
    if (stayInterval(criteria.checkIn, criteria.checkOut).start) form.Initialize({ ...form.searchData, ...criteria });
    void this.RoomsListStore.initialize(criteria);
  }
}
