import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class SigninUIStore {
  currentIndexTab = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
