/*
 * Holds the progress of a category search as observable state; `search` is tracked by reference,
 * so observers notice a new ModelSearch but not a change inside it.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { ModelSearch } from '../../models/results/ModelSearch';

/** How far a search by category has come. */
export class TourSearchCategoryUIStore {
  page = 0;
  status = 'idle';
  search = new ModelSearch();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, search: observableRef });
  }
}
