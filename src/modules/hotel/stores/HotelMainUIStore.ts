/*
 * Keeps an observable stay that starts with one room, two adults and no children.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class HotelMainUIStore {
  CalendarInterval = { start: new Date(), end: new Date() };
  numberOfRoom = 1;
  numberOfAdults = 2;
  numberOfChildren = 0;
  agesChildren: { age: number }[] = [];

  constructor(readonly rootStore: RootStore) {
    // rootStore is excluded, so MobX leaves that reference alone.
    makeAutoObservable(this, { rootStore: false });
  }

  async sumbitSearch(_place: unknown): Promise<void> {}
}
