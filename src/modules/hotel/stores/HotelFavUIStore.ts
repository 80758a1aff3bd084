/*
 * Takes a hotel's id and resolves at once, keeping no state.
 */
import type { RootStore } from '@/app/RootStore';

export class HotelFavUIStore {
  constructor(readonly rootStore: RootStore) {}

  async setDataHotelFav(_item: { readonly hotelId: string }): Promise<void> {}
}
