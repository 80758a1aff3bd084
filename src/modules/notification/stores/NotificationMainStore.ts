import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { pause } from '@/core/state/pause';
import type { PushContent } from '@/platform/device/push.types';

/** How long a banner has to slide out, and the pause before the next (ms). */
const LEAVING = 100;
const PAUSE = 1000;

const waitsec = pause;

/** Messages that arrived while the app was open, oldest first, to be shown one after the other. */
export class NotificationMainStore {
  notificationQueue: readonly PushContent[] = [];
  notificationVisable = false;
  /** True from the wish to close the head until it has left the queue. */
  isClosing = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, notificationQueue: observableRef });
  }

  get shown(): PushContent | undefined {
    return this.notificationVisable ? this.notificationQueue[0] : undefined;
  }

  addQueue(content: PushContent): void {
    this.notificationQueue = [...this.notificationQueue, content];
    if (!this.isClosing) this.notificationVisable = true;
  }

  /** Closes the banner on show, once: its timer, a tap and a swipe may all ask for it. */
  async close(): Promise<void> {
    if (this.isClosing || !this.shown) return;
    this.isClosing = true;
    await waitsec(LEAVING);
    await this.removeQueue();
  }

  private async removeQueue(): Promise<void> {
    this.notificationVisable = false;
    await waitsec(PAUSE);
    runInAction(() => {
      this.notificationQueue = this.notificationQueue.slice(1);
      this.notificationVisable = this.notificationQueue.length > 0;
      this.isClosing = false;
    });
  }
}
