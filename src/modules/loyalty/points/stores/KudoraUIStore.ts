/*
 * Gives the points screens one place to read from: most getters pass on what the other stores
 * hold, so no member data is kept here. Its own state is the two condition texts, set by
 * KudoraRootStore, and a busy flag for each kind of load.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { Questions } from '@/core/state/Questions';
import type { ConvertionRate } from '../models/ConvertionRate';
import type { PointTransaction } from '../models/PointTransaction';
import type { RedeemDetail } from '../models/RedeemDetail';
import type { AssetValues } from './KudoraAsset';
import type { KudoraRootStore } from './KudoraRootStore';

/** What the points screens read, and the loads behind it. */
export class KudoraUIStore {
  /** The first load. */
  loading = false;
  /** A pull to refresh. */
  loadingRefetch = false;
  expiredPointCondition = '';
  exchangeRateCondition = '';
  private readonly questions = new Questions();

  constructor(readonly store: KudoraRootStore) {
    makeAutoObservable<this, 'questions'>(this, { store: false, questions: false });
  }

  get kudoraBalance(): number {
    return this.store.KudoraAsset.kudoraBalance;
  }
  /**
   * A copy that reads every field, so a change to any of them renews it.
   */
  get asset(): AssetValues {
    return { ...this.store.KudoraAsset };
  }
  get transactionList(): readonly PointTransaction[] {
    return this.store.transactionList;
  }
  get hasTransaction(): boolean {
    return this.transactionList.length > 0;
  }
  get myRedeemHistotries(): readonly RedeemDetail[] {
    return this.store.Redeem.myRedeemList;
  }
  get convertionRate(): ConvertionRate {
    return this.store.convertionRate;
  }

  init(isAuth: boolean): Promise<void> {
    return this.load('loading', isAuth);
  }
  /**
   * Without an argument only rate and conditions are refreshed, not the member's data.
   */
  run(isAuth = false): Promise<void> {
    return this.load('loadingRefetch', isAuth);
  }
  setExpiredPointCondition(text: string): void {
    this.expiredPointCondition = text;
  }
  setExchangeRateCondition(text: string): void {
    this.exchangeRateCondition = text;
  }

  private async load(flag: 'loading' | 'loadingRefetch', isAuth: boolean): Promise<void> {
    // One question per flag: of two pulls only the later lowers the flag, and a first load does
    // not disturb a pull.
    const counts = this.questions.ask(flag);
    this[flag] = true;
    // Failures end here, so the flag comes down either way.
    await this.store.init(isAuth).catch(() => {});
    runInAction(() => {
      if (counts()) this[flag] = false;
    });
  }
}
