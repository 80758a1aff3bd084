import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class CartStore {
  /** The reservation held. */
  reservation?: object;
  visibleTotalAmount = false;
  adultCount = 0;
  childCount = 0;
  infantCount = 0;
  currency = '';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, reservation: observableRef });
  }

  /** Who travels, and the currency: told at every search. */
  init(adultCount: number, childCount: number, infantCount: number, currency: string): void {
    Object.assign(this, { adultCount, childCount, infantCount, currency });
  }
  /** Closes every sheet of the cart. */
  clearModal(): void {}
  /** Drops the flights held and what was chosen with them. */
  clean(): void {}
}
