import { makeAutoObservable } from 'mobx';
import type { RootStore } from '../RootStore';
import { endLoading, startLoading } from './loadingRule';

/** A waiting flag of its own, which no overlay follows. */
export class LoadingStore {
  loading = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  async show(): Promise<void> {
    startLoading(this);
  }
  hide(): Promise<void> {
    return endLoading(this);
  }
}
