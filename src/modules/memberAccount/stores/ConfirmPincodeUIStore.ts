import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class ConfirmPincodeUIStore {
  value = '';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
