/*
 * Holds a snapshot of the amount with add-ons, its currency and a caption for the price bar, or
 * null until `setInit` has run.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { t } from '@/core/locale/Translations';

/** The price bar of the detail and of the first two steps. */
export class CarDetailUIStore {
  dataContent: { readonly value: string; readonly currency: string; readonly subValue: string } | null = null;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, dataContent: observableRef });
  }

  /**
   * Copies plain values: a later change of add-ons or currency shows only after another call.
   */
  setInit(): void {
    const { CarAddOnUIStore, CarSelectedUIStore } = this.rootStore.CarRootStore;
    this.dataContent = {
      value: CarAddOnUIStore.getAmount,
      currency: CarSelectedUIStore.currency,
      subValue: t('car.rental.totalAmoutCar', { value: 1 }),
    };
  }
}
