import type { RootStore } from '@/app/RootStore';
import { CartStore } from './CartStore';
import { FlightSearchUIStore } from './FlightSearchUIStore';

export class FlightRootStore {
  readonly CartStore: CartStore;
  readonly FlightSearchUIStore: FlightSearchUIStore;

  constructor(readonly rootStore: RootStore) {
    this.CartStore = new CartStore(rootStore);
    this.FlightSearchUIStore = new FlightSearchUIStore(rootStore);
  }
}
