import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { FavoriteManager } from '../managers/FavoriteManager';
import { HotelFavUIStore } from './HotelFavUIStore';
import { HotelListUIStore } from './HotelListUIStore';
import { HotelMainUIStore } from './HotelMainUIStore';
import { SearchUIStore } from './SearchUIStore';

export class HotelRootStore {
  readonly HotelFavUIStore: HotelFavUIStore;
  readonly HotelListUIStore: HotelListUIStore;
  readonly HotelMainUIStore: HotelMainUIStore;
  readonly SearchUIStore: SearchUIStore;

  constructor(readonly rootStore: RootStore) {
    this.HotelFavUIStore = new HotelFavUIStore(rootStore);
    this.HotelListUIStore = new HotelListUIStore(rootStore);
    this.HotelMainUIStore = new HotelMainUIStore(rootStore);
    this.SearchUIStore = new SearchUIStore(rootStore);
    AuthManager.favorites = FavoriteManager;
  }
}
