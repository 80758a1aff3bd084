/*
 * Creates the car stores once and holds them side by side. Each gets the app's root store, and
 * finds its neighbours through `rootStore.CarRootStore` when a method or getter runs.
 */
import type { RootStore } from '@/app/RootStore';
import { CarAddOnUIStore } from './booking/CarAddOnUIStore';
import { CarBookingUIStore } from './booking/CarBookingUIStore';
import { CarComfirmtionStore } from './booking/CarComfirmtionStore';
import { CarComfirmUIStore } from './booking/CarComfirmUIStore';
import { CarContactUIStore } from './booking/CarContactUIStore';
import { CarDetailUIStore } from './booking/CarDetailUIStore';
import { CarPaymentedUIStore } from './booking/CarPaymentedUIStore';
import { CarFilterStore } from './results/CarFilterStore';
import { CarListUIStore } from './results/CarListUIStore';
import { CarSelectedUIStore } from './results/CarSelectedUIStore';
import { CarViewBookingStore } from './retrieve/CarViewBookingStore';
import { CarMainUIStore } from './search/CarMainUIStore';
import { CarSearchUIStore } from './search/CarSearchUIStore';

/** The stores of car rental. They reach each other through the app's root store. */
export class CarRootStore {
  readonly CarMainUIStore: CarMainUIStore;
  readonly CarSearchUIStore: CarSearchUIStore;
  readonly CarDetailUIStore: CarDetailUIStore;
  readonly CarBookingUIStore: CarBookingUIStore;
  readonly CarContactUIStore: CarContactUIStore;
  readonly CarAddOnUIStore: CarAddOnUIStore;
  /**
   * Works out the discounts and the amount to pay; the similarly named `CarComfirmtionStore` makes
   * the reservation from it.
   */
  readonly CarComfirmUIStore: CarComfirmUIStore;
  readonly CarFilterStore: CarFilterStore;
  /**
   * Remembers the order that was sent last, so a retry has to reach this same instance to find a
   * booking whose reply was lost.
   */
  readonly CarPaymentedUIStore: CarPaymentedUIStore;
  readonly CarSelectedUIStore: CarSelectedUIStore;
  readonly CarListUIStore: CarListUIStore;
  /**
   * The class from `./retrieve`, which has `retrieve`, `held` and `show`, not its namesake
   * directly under `stores`.
   */
  readonly CarViewBookingStore: CarViewBookingStore;
  readonly CarComfirmtionStore: CarComfirmtionStore;

  /**
   * While this runs, the root store cannot hold the finished `CarRootStore` yet. A store must
   * therefore not look up a neighbour in its own constructor, only later, and so the order of
   * these lines does not matter between them.
   */
  constructor(readonly rootStore: RootStore) {
    this.CarMainUIStore = new CarMainUIStore(rootStore);
    this.CarSearchUIStore = new CarSearchUIStore(rootStore);
    this.CarDetailUIStore = new CarDetailUIStore(rootStore);
    this.CarBookingUIStore = new CarBookingUIStore(rootStore);
    this.CarContactUIStore = new CarContactUIStore(rootStore);
    this.CarAddOnUIStore = new CarAddOnUIStore(rootStore);
    this.CarComfirmUIStore = new CarComfirmUIStore(rootStore);
    this.CarFilterStore = new CarFilterStore(rootStore);
    this.CarPaymentedUIStore = new CarPaymentedUIStore(rootStore);
    this.CarSelectedUIStore = new CarSelectedUIStore(rootStore);
    this.CarListUIStore = new CarListUIStore(rootStore);
    this.CarViewBookingStore = new CarViewBookingStore(rootStore);
    this.CarComfirmtionStore = new CarComfirmtionStore(rootStore);
  }
}
