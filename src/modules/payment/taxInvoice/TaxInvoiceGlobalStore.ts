import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class TaxInvoiceGlobalStore {
  isOpenModel = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
