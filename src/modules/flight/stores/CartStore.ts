import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class CartStore {
  /** The reservation held. */
  reservation?: object;
  visibleTotalAmount = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, reservation: observableRef });
  }
}
