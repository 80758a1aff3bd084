import type { RootStore } from '@/app/RootStore';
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
  readonly TourFavUIStore: TourFavUIStore;
  readonly TourSearchCategoryUIStore: TourSearchCategoryUIStore;

  constructor(readonly rootStore: RootStore) {
    this.TourSearchUIStore = new TourSearchUIStore(rootStore);
    this.TourDetail = new TourDetail(this);
    this.TourListUIStore = new TourListUIStore(rootStore);
    this.TourFilterUIStore = new TourFilterUIStore(rootStore);
    this.TourFavUIStore = new TourFavUIStore(rootStore);
    this.TourSearchCategoryUIStore = new TourSearchCategoryUIStore(rootStore);
  }
}
