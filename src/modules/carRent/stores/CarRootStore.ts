import type { RootStore } from '@/app/RootStore';
import { CarViewBookingStore } from './CarViewBookingStore';

export class CarRootStore {
  readonly CarViewBookingStore: CarViewBookingStore;

  constructor(readonly rootStore: RootStore) {
    this.CarViewBookingStore = new CarViewBookingStore(rootStore);
  }
}
