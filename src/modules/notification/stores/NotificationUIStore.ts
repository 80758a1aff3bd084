import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class NotificationUIStore {
  numberOfUnreadMessage = 0;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }
}
