import { makeAutoObservable } from 'mobx';

export class KudoraTier {
  /** The tier's English name in capitals; none before the member's data has come. */
  currentTier?: string = undefined;

  constructor() {
    makeAutoObservable(this);
  }

  initTier(tier: string | undefined): void {
    this.currentTier = tier;
  }
}
