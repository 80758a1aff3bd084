/*
 * Builds the hotel stores once, in one constructor, and exposes them as fields that screens reach
 * through useStores. Most get the root store to find their neighbours later, while a few are
 * handed the stores they work with directly. Those few fix the order of construction: a store has
 * to exist before it is passed on.
 */
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { FavoriteManager } from '../managers/FavoriteManager';
import { HotelBookingUIStore } from './booking/HotelBookingUIStore';
import { HotelContactGuestDetailUIStore } from './booking/HotelContactGuestDetailUIStore';
import { HotelContactUIStore } from './booking/HotelContactUIStore';
import { HotelContentMapStore } from './content/HotelContentMapStore';
import { HotelFavUIStore } from './favourites/HotelFavUIStore';
import { HotelMapsUIStore } from './map/HotelMapsUIStore';
import { HotelFilterUIStore } from './results/HotelFilterUIStore';
import { HotelListStore } from './results/HotelListStore';
import { HotelListUIStore } from './results/HotelListUIStore';
import { HotelRetrieveBookingStore } from './retrieve/HotelRetrieveBookingStore';
import { HotelRetrieveBookingUIStore } from './retrieve/HotelRetrieveBookingUIStore';
import { HotelMainUIStore } from './search/HotelMainUIStore';
import { HotelSearchAgainUIStore } from './search/HotelSearchAgainUIStore';
import { SearchUIStore } from './search/SearchUIStore';

/** Holds the hotel stores for the run. The root store does not know it yet while they are made. */
export class HotelRootStore {
  /**
   * The fields are readonly and set once, so a store keeps its identity and can serve as an effect
   * dependency in a component.
   */
  readonly SearchUIStore: SearchUIStore;
  readonly HotelListStore: HotelListStore;
  readonly HotelMainUIStore: HotelMainUIStore;
  readonly HotelListUIStore: HotelListUIStore;
  readonly HotelFilterUIStore: HotelFilterUIStore;
  readonly HotelFavUIStore: HotelFavUIStore;
  readonly HotelMapsUIStore: HotelMapsUIStore;
  readonly HotelSearchAgainUIStore: HotelSearchAgainUIStore;
  readonly HotelContentMapStore: HotelContentMapStore;
  readonly HotelContactUIStore: HotelContactUIStore;
  readonly HotelContactGuestDetailUIStore: HotelContactGuestDetailUIStore;
  readonly HotelBookingUIStore: HotelBookingUIStore;
  readonly HotelRetrieveBookingStore: HotelRetrieveBookingStore;
  readonly HotelRetrieveBookingUIStore: HotelRetrieveBookingUIStore;

  /**
   * A constructor called from here may keep rootStore, but must not read the hotel stores through
   * it yet, because the root store gets this object after the constructor returns.
   */
  constructor(readonly rootStore: RootStore) {
    this.SearchUIStore = new SearchUIStore(rootStore);
    this.HotelListStore = new HotelListStore(rootStore);
    this.HotelMainUIStore = new HotelMainUIStore(rootStore);
    // Shares the list store exposed above, so that cleaning the list through either path reaches
    // the same object.
    this.HotelListUIStore = new HotelListUIStore(rootStore, this.HotelListStore);
    this.HotelFilterUIStore = new HotelFilterUIStore(rootStore);
    this.HotelFavUIStore = new HotelFavUIStore(rootStore);
    this.HotelMapsUIStore = new HotelMapsUIStore(rootStore);
    this.HotelSearchAgainUIStore = new HotelSearchAgainUIStore(rootStore);
    this.HotelContentMapStore = new HotelContentMapStore(rootStore);
    this.HotelContactUIStore = new HotelContactUIStore(rootStore);
    this.HotelContactGuestDetailUIStore = new HotelContactGuestDetailUIStore(rootStore);
    // Both contact forms must be made first. The guest's form is passed before the contact's, and
    // they are the same instances that the screens edit, so the booking sees what was entered
    // there.
    this.HotelBookingUIStore = new HotelBookingUIStore(
      rootStore,
      this.HotelContactGuestDetailUIStore,
      this.HotelContactUIStore,
    );
    this.HotelRetrieveBookingStore = new HotelRetrieveBookingStore(rootStore);
    // Gets the retrieve store alone, without the root store.
    this.HotelRetrieveBookingUIStore = new HotelRetrieveBookingUIStore(this.HotelRetrieveBookingStore);
    // AuthManager lives outside this object, so the assignment outlasts it and is repeated by each
    // new HotelRootStore. Handing the manager over lets core reach hotel favourites without
    // importing them.
    AuthManager.favorites = FavoriteManager;
  }
}
