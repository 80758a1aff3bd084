import { action, makeObservable, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { HotelPageCriteria } from '../../models/content/HotelPageCriteria';
import type { Stay } from '../../models/DataSearchHotel';
import { BaseSearch } from '../search/BaseSearch';
import type { RoomsListStore } from './RoomsListStore';

/** The days and the guests as the traveller changes them on one hotel's pages. */
export class HotelRoomListSearchUiStore extends BaseSearch {
  override readonly modalShow = { isInputSearch: false, isInputDate: true, isInputGuest: true };

  constructor(
    rootStore: RootStore,
    readonly RoomsListStore: RoomsListStore,
  ) {
    super(rootStore);
    makeObservable(this, { Initialize: action });
    RoomsListStore.onPriced = (stay) => this.confirmStay(stay);
    // The first of these stores is made before the root store knows the hotel stores.
    const form: BaseSearch | undefined = rootStore.HotelRootStore?.HotelMainUIStore;
    if (form) this.Initialize(form.formData);
  }

  override get isDisabledForm(): boolean {
    return this.status === 'pending';
  }

  Initialize(stay: Stay): void {
    this.setStay(stay);
    this.setStoreNumber();
  }

  defaultSearch(hotelId: string): HotelPageCriteria {
    return { hotelId, ...this.formData, searchId: '' };
  }

  /** Does not wait for the rooms: their own `status` tells how it went. */
  override async sumbitSearch(): Promise<void> {
    const hotelId = this.RoomsListStore.criteria?.hotelId;
    if (hotelId) void this.RoomsListStore.refreshChange(this.defaultSearch(hotelId));
    runInAction(() => (this.status = hotelId ? 'succeeded' : 'failed'));
  }
}
