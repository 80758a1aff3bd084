/*
 * Builds the tour stores once and keeps them together, so that they can find each other through
 * one object. Some get the application's root store, others get this object and reach their
 * siblings through it.
 */
import type { RootStore } from '@/app/RootStore';
import { TourBookingStore } from './booking/TourBookingStore';
import { TourCart } from './booking/TourCart';
import { TourConfirmationStore } from './booking/TourConfirmationStore';
import { TourReservationStore } from './booking/TourReservationStore';
import { TourDetail } from './detail/TourDetail';
import { TourFavUIStore } from './results/TourFavUIStore';
import { TourFilterUIStore } from './results/TourFilterUIStore';
import { TourListUIStore } from './results/TourListUIStore';
import { TourSearchCategoryUIStore } from './search/TourSearchCategoryUIStore';
import { TourSearchUIStore } from './search/TourSearchUIStore';

/** Holds the stores of the tour product, for the whole run. */
export class TourRootStore {
  readonly TourSearchUIStore: TourSearchUIStore;
  readonly TourDetail: TourDetail;
  readonly TourListUIStore: TourListUIStore;
  readonly TourFilterUIStore: TourFilterUIStore;
  readonly TourCart: TourCart;
  readonly TourFavUIStore: TourFavUIStore;
  readonly TourBookingStore: TourBookingStore;
  readonly TourConfirmationStore: TourConfirmationStore;
  readonly TourReservationStore: TourReservationStore;
  readonly TourSearchCategoryUIStore: TourSearchCategoryUIStore;

  /**
   * The stores that receive this see it half built: siblings created further down are still
   * undefined. They may keep the reference, but must not read a later sibling in their own
   * constructor. TourBookingStore, for one, reads rootStore at once, which is already set, and
   * touches TourConfirmationStore only in clearAll.
   */
  constructor(readonly rootStore: RootStore) {
    this.TourSearchUIStore = new TourSearchUIStore(rootStore);
    this.TourDetail = new TourDetail(this);
    this.TourListUIStore = new TourListUIStore(rootStore);
    this.TourFilterUIStore = new TourFilterUIStore(rootStore);
    this.TourCart = new TourCart(this);
    this.TourFavUIStore = new TourFavUIStore(rootStore);
    this.TourBookingStore = new TourBookingStore(this);
    this.TourConfirmationStore = new TourConfirmationStore(this);
    this.TourReservationStore = new TourReservationStore(this);
    this.TourSearchCategoryUIStore = new TourSearchCategoryUIStore(rootStore);
  }
}
