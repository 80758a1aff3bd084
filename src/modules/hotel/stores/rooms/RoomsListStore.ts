import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { Id } from '@/core/network/Fields';
import { Questions } from '@/core/state/Questions';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import type { HotelPageCriteria } from '../../models/content/HotelPageCriteria';
import type { ModelRatePlan } from '../../models/rooms/ModelRatePlan';
import type { ModelRoomDetailSearch } from '../../models/rooms/ModelRoomDetailSearch';
import { ModelRoomList } from '../../models/rooms/ModelRoomList';
import type { ModelRoomOffer } from '../../models/rooms/ModelRoomOffer';
import type { HotelContentStore, LoadStatus } from '../content/HotelContentStore';

const NO_PRICE = { discount: 0, memberPrice: 0, sellingPrice: 0, strikethroughPrice: 0, taxAndFeeIncluded: 0 };

/** The rooms and rates of one hotel. A load that fails leaves the rooms, and the search, that were there. */
export class RoomsListStore {
  roomList = new ModelRoomList();
  status: LoadStatus | 'pendingRefreshChange' = 'pending';
  /** What was asked for last. */
  criteria?: HotelPageCriteria = undefined;
  /** Tells the search form which stay the rooms on show are priced for. */
  onPriced?: (stay: ModelRoomDetailSearch) => void = undefined;
  /** What the rooms on show were asked for with. */
  private shownCriteria?: HotelPageCriteria = undefined;
  /** What is being loaded takes the place of an earlier answer. */
  private isRefresh = false;
  /** The rates of this answer that could not be reserved. */
  private readonly sold = new Set<Id>();
  private readonly questions = new Questions();

  constructor(private readonly content: HotelContentStore) {
    makeAutoObservable<this, 'content' | 'shownCriteria' | 'questions'>(this, {
      content: false,
      questions: false,
      onPriced: false,
      roomList: observableRef,
      criteria: observableRef,
      shownCriteria: observableRef,
    });
  }

  /** Another stay has been asked for than the one whose rooms are on show. */
  get isChangingStay(): boolean {
    return this.criteria !== this.shownCriteria;
  }

  /** The traveller has chosen another stay, and the prices on show are still those of the one before. */
  get isOutdated(): boolean {
    return this.isRefresh && this.isChangingStay;
  }

  /** There is no list, which does not mean that there are no rooms. */
  get hasFailed(): boolean {
    return this.status === 'failed' && !this.hasRooms;
  }

  private get hasRooms(): boolean {
    return this.roomList._roomDetails.length > 0;
  }

  isAvailability({ itemId }: ModelRatePlan): boolean {
    return !this.sold.has(itemId);
  }

  markSold({ itemId }: ModelRatePlan): void {
    this.sold.add(itemId);
  }

  /** The stay counts as another one, also when its rooms are on show: no mere refresh tells the form its days. */
  initialize(criteria: HotelPageCriteria): Promise<void> {
    return this.load({ ...criteria });
  }

  /** Loads again under the rooms on show, if there are any. The hotel's headline price follows the new ones. */
  async refreshChange(criteria = this.criteria): Promise<void> {
    if (criteria) await this.load(criteria, true);
  }

  /** Takes what sorting and filtering have made of the rooms. */
  show(roomDetails: readonly ModelRoomOffer[]): void {
    this.roomList = { ...this.roomList, roomDetails, filterId: this.roomList.filterId + 1 };
  }

  clean(): void {
    this.questions.drop();
    this.status = 'idle';
    this.roomList = new ModelRoomList();
    this.shownCriteria = undefined;
  }

  private async load(criteria: HotelPageCriteria, isRefresh = false): Promise<void> {
    const counts = this.questions.ask();
    this.criteria = criteria;
    this.isRefresh = isRefresh && !!this.shownCriteria;
    this.status = isRefresh && this.hasRooms ? 'pendingRefreshChange' : 'pending';
    const roomList = await HotelAPIManager.getRoomList(criteria).catch(() => undefined);
    if (!counts()) return;
    runInAction(() => {
      const { isChangingStay } = this;
      this.status = roomList ? 'succeeded' : 'failed';
      if (roomList) {
        this.roomList = roomList;
        this.shownCriteria = criteria;
        this.sold.clear();
        // The rooms' price also stands in for one that is late or could not be had.
        if (isRefresh || this.content.priceStatus !== 'succeeded') this.updateHeadlinePrice();
      }
      if (!isChangingStay || !this.shownCriteria) return;
      this.criteria = this.shownCriteria;
      // A page that was opened for the other stay has asked for that stay's price too.
      if (!roomList) this.updateHeadlinePrice();
      this.onPriced?.(this.roomList.searchCriteria);
    });
  }

  /** Without a room there is no price: that of the stay before must not stand under the new days. */
  private updateHeadlinePrice(): void {
    const { _roomDetails, searchCriteria: criteria } = this.roomList;
    const { HotelPrice } = this.content;
    const { discount, memberPrice, sellingPrice, strikethroughPrice, taxAndFeeIncluded } =
      _roomDetails[0]?.ratePlanTop ?? NO_PRICE;
    this.content.updatePice({
      ...HotelPrice,
      discount,
      memberPrice,
      sellingPrice,
      taxAndFeeIncluded,
      criteria,
      strikethroughPrice: strikethroughPrice ?? 0,
      currency: criteria.currency || HotelPrice.currency,
    });
  }
}
