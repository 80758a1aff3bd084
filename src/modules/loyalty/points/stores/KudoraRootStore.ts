import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { KudoraRedeem } from './KudoraRedeem';

export class KudoraRootStore {
  /** The tab that the points screens show; below 0 the first. */
  selectedIndexTab = -1;
  readonly Redeem: KudoraRedeem;

  constructor(readonly rootStore: RootStore) {
    this.Redeem = new KudoraRedeem(rootStore);
    makeAutoObservable(this, { rootStore: false, Redeem: false });
  }

  setIndexTab(index: number): void {
    this.selectedIndexTab = index;
  }
}
