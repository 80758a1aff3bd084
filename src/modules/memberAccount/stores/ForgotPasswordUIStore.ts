import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class ForgotPasswordUIStore {
  currentIndexTab = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
