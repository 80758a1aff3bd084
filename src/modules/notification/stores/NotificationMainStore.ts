import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { PushContent } from '@/platform/device/push.types';

/** Messages that arrived while the app was open, oldest first, to be shown one after the other. */
export class NotificationMainStore {
  notificationQueue: readonly PushContent[] = [];
  notificationVisable = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, notificationQueue: observableRef });
  }

  addQueue(content: PushContent): void {
    this.notificationQueue = [...this.notificationQueue, content];
    this.notificationVisable = true;
  }
}
