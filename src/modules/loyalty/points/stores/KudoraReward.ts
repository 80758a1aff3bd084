import { makeAutoObservable } from 'mobx';
import type { EarnOffer } from '../models/EarnOffer';

/** The offers of the earn page. No service has any yet. */
export class KudoraReward {
  readonly offers: readonly EarnOffer[] = [];
  isLoadingList = false;

  constructor() {
    makeAutoObservable(this, { offers: false });
  }

  fetchRewardList(): void {
    this.isLoadingList = false;
  }
}
