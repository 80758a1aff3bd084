import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { moneyText } from '@/core/locale/moneyText';
import type { CarOptional } from '../../models/booking/CarOptional';
import { carTotal } from '../../models/PricedCar';

/** The most units in all: with so many, no stepper grows. */
const MOST_UNITS = 4;

/** The add-ons of the chosen car, and what the car comes to with them. */
export class CarAddOnUIStore {
  coverages: readonly CarOptional[] = [];
  equipments: readonly CarOptional[] = [];

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, coverages: observableRef, equipments: observableRef });
  }

  clearState(): void {
    this.coverages = [];
    this.equipments = [];
  }

  /** Offers what came with the order, none of it chosen. */
  setState(): void {
    const { optionals } = this.rootStore.CarRootStore.CarSelectedUIStore.dataSelected ?? {};
    this.coverages = optionals?.coverages ?? [];
    this.equipments = optionals?.equipments ?? [];
  }

  setQuantity(list: 'coverages' | 'equipments', position: number, quantity: number): void {
    this[list] = this[list].map((item, index) => (index === position ? { ...item, quantity } : item));
  }

  /** A price of the car with the chosen add-ons. */
  getBalanceTotal(base: number): number {
    return carTotal(base, this.addOns);
  }

  get addOns(): readonly CarOptional[] {
    return [...this.coverages, ...this.equipments].filter(({ quantity }) => quantity > 0);
  }

  get maxAddons(): boolean {
    return this.addOns.reduce((units, { quantity }) => units + quantity, 0) >= MOST_UNITS;
  }

  /** Paid now, before any discount. */
  get getAmountNumber(): number {
    return this.getBalanceTotal(this.rootStore.CarRootStore.CarSelectedUIStore.getBalance);
  }

  get getAmount(): string {
    return moneyText(this.getAmountNumber);
  }
}
