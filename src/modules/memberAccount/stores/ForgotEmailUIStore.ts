import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class ForgotEmailUIStore {
  email = '';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
