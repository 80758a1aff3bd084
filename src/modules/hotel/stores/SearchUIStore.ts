/*
 * Holds the chosen place by reference: observers react when it is replaced, not when something
 * inside it changes.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';

export class SearchUIStore {
  /** The place chosen. */
  searchData?: unknown;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, searchData: observableRef });
  }

  async setupSearchData(place: unknown): Promise<void> {
    this.searchData = place;
  }
}
