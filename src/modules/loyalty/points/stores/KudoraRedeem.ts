import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { behindPincode } from '@/core/auth/behindPincode';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { ACTIVITY_REDEEM_POINTS } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { Fields } from '@/core/network/Fields';
import { OneAtATime } from '@/core/state/OneAtATime';
import { pause } from '@/core/state/pause';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { PointServiceFactory } from '../managers/PointServiceFactory';
import { newestFirst } from '../models/dateOf';
import type { RedeemDetail } from '../models/RedeemDetail';
import type { KudoraRootStore } from './KudoraRootStore';

/** A code that was sent, and of which nobody could tell what has become. */
interface OpenTry {
  /** How often the member had used it before. */
  readonly uses: number;
  /** A used code cannot be looked up any more. */
  readonly detail: RedeemDetail | null;
}

/** The service takes a code in any case. */
const plainCode = (code: string) => code.trim().toUpperCase();

/** How often a plain code is among the used ones. */
const usesOf = (code: string, used: readonly unknown[]): number =>
  used.filter((record) => plainCode(new Fields(record).text('code')) === code).length;

interface Steps {
  /** The code is about to be sent. */
  readonly onStart: () => void;
  readonly onUsed: () => void;
}

/** Looks redeem codes up, uses them, and holds those that the member has used. */
export class KudoraRedeem {
  /** The code that was looked up last. */
  redeemDetail: RedeemDetail | null = null;
  isRedeemError = false;
  /** The rewards on offer. No service has any yet. */
  readonly rewards: readonly RedeemDetail[] = [];
  myRedeemList: readonly RedeemDetail[] = [];
  isLoadingHistoryList = false;
  /** Whether the last load of that list failed. */
  hasFailed = false;
  isLoadingList = false;
  private openTries = new Map<string, OpenTry>();
  private readonly questions = new Questions();
  private readonly spending = new OneAtATime();

  constructor(readonly store: KudoraRootStore) {
    makeAutoObservable<this, 'openTries' | 'questions' | 'spending'>(this, {
      store: false,
      openTries: false,
      questions: false,
      spending: false,
      rewards: false,
      redeemDetail: observableRef,
      myRedeemList: observableRef,
    });
  }

  /** Null for a code that the service does not take; nothing without a code, or when a later question has come. */
  async getRedeemCodeDetail(code?: string): Promise<RedeemDetail | null | undefined> {
    if (!code) return undefined;
    const counts = this.questions.ask('detail');
    const service = PointServiceFactory();
    const record = await whileBusy(() => service.getRedeemDetailByID(code));
    if (!counts()) return undefined;
    const model = record ? service.createRedeemDetailModel(record, code) : this.openTries.get(plainCode(code))?.detail;
    if (!model) {
      this.tellRefusal();
      return null;
    }
    runInAction(() => {
      this.redeemDetail = model;
    });
    return model;
  }

  /** Uses a code, after the pincode where the member asks for it. */
  spendCode(code: string, steps: Steps): Promise<void> {
    return behindPincode(ACTIVITY_REDEEM_POINTS, () => this.spending.run(() => this.spend(code, steps)));
  }

  /** Never fails. */
  async fetchRedeemHistoryList(): Promise<void> {
    const counts = this.questions.ask('history');
    this.isLoadingHistoryList = true;
    const service = PointServiceFactory();
    const records = await service.getPointHistoryList();
    if (!counts()) return;
    const models = records?.map((record) => service.createMyRedeemDetailModel(record, new Fields(record).text('code')));
    runInAction(() => {
      this.hasFailed = !models;
      if (models) this.myRedeemList = newestFirst(models, ({ redeemedAt }) => redeemedAt);
      this.isLoadingHistoryList = false;
    });
  }

  fetchRedeemList(): void {
    this.isLoadingList = false;
  }
  setRedeemError(isError: boolean): void {
    this.isRedeemError = isError;
  }
  clear(): void {
    this.redeemDetail = null;
  }
  forgetMember(): void {
    this.questions.drop();
    this.openTries = new Map(); // what is still under way notes itself in the old one
    this.clear();
    this.isRedeemError = false;
    this.myRedeemList = [];
    this.isLoadingHistoryList = false;
    this.hasFailed = false;
  }

  private async spend(code: string, { onStart, onUsed }: Steps): Promise<void> {
    const counts = this.questions.ask('spend');
    onStart();
    await pause(ConfigurationManager.getNumber('app.loading.delay') ?? 700); // the sheets leave first
    if (!counts()) return;
    const isUsed = await whileBusy(() => this.store.setUpProfile().then(() => this.use(code))).catch(() => undefined);
    if (isUsed === undefined) return this.setRedeemError(true);
    if (!counts()) return;
    if (!isUsed) return this.tellRefusal();
    this.clear(); // otherwise the spent code's sheet would open with the next points tab
    onUsed();
    this.store.renewHoldings();
  }

  /** The answer may be all that was lost: then the member has used the code once more than before. */
  private async use(code: string): Promise<boolean> {
    const { openTries } = this;
    const { useRedeem: send, getPointHistoryList } = PointServiceFactory();
    const key = plainCode(code);
    const usesNow = usesOf(key, (await getPointHistoryList()) ?? this.myRedeemList);
    const { uses, detail } = openTries.get(key) ?? { uses: usesNow, detail: this.redeemDetail };
    openTries.delete(key);
    if (usesNow > uses || (await send(code)).use) return true;
    const used = await getPointHistoryList();
    if (used) return usesOf(key, used) > uses;
    openTries.set(key, { uses, detail });
    this.clear(); // so that the next look-up opens the sheet
    return false;
  }

  private tellRefusal(): void {
    this.store.rootStore.StickyStore.show({ success: false, message: t('kudora.redeem.error.message') });
  }
}
