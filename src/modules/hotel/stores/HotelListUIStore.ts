/*
 * Pairs the root store with a list whose clean does nothing.
 */
import type { RootStore } from '@/app/RootStore';

export class HotelListUIStore {
  readonly hotelListStore = { clean() {} };

  constructor(readonly rootStore: RootStore) {}
}
