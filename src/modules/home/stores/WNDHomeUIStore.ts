import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class WNDHomeUIStore {
  /** Whether the phone may show messages. */
  allowNotification = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  async init(): Promise<void> {}
}
