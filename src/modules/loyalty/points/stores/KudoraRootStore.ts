/*
 * Ties the stores of the points screens together and loads a member's data in a fixed order:
 * profile, card, then used codes and transactions. The card is derived from ProfileStore and
 * copied into KudoraAsset and Tier, first by `setUpProfile` and afterwards by a reaction whenever
 * the profile changes. `init` loads the exchange rate and the conditions beside the member's data.
 * When the member changes, `clear` empties the member's part and drops loads under way, so that
 * late answers no longer count.
 */
import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { ConditionManager } from '../managers/ConditionManager';
import { PointServiceFactory } from '../managers/PointServiceFactory';
import type { ConvertionRate } from '../models/ConvertionRate';
import { newestFirst } from '../models/dateOf';
import type { PointTransaction } from '../models/PointTransaction';
import { type AssetValues, KudoraAsset } from './KudoraAsset';
import { KudoraRedeem } from './KudoraRedeem';
import { KudoraReward } from './KudoraReward';
import { KudoraTier } from './KudoraTier';
import { KudoraTransaction } from './KudoraTransaction';
import { KudoraTransfer } from './KudoraTransfer';
import { KudoraUIStore } from './KudoraUIStore';

export class KudoraRootStore {
  convertionRate: ConvertionRate = { conversionRate: 0, lastUpdate: new Date() };
  /** The tab that the points screens show; below 0 the first. */
  selectedIndexTab = -1;
  /**
   * Field initialisers run from top to bottom, so a store built here must not read its siblings in
   * its own constructor: KudoraUI receives `this` before the others exist.
   */
  readonly KudoraUI = new KudoraUIStore(this);
  readonly Reward = new KudoraReward();
  readonly Redeem = new KudoraRedeem(this);
  readonly Tier = new KudoraTier();
  readonly Transfer = new KudoraTransfer(this);
  readonly Transaction = new KudoraTransaction();
  readonly KudoraAsset = new KudoraAsset();
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'questions'>(this, {
      rootStore: false,
      questions: false,
      Transaction: false,
      convertionRate: observableRef,
    });
    // The reaction below waits for `hasMemberData`, so a profile loaded elsewhere does not fill
    // the card before `setUpProfile` has done so.
    onMemberChange(rootStore, () => this.clear());
    // The profile is changed and loaded elsewhere too.
    reaction(
      () => this.hasMemberData && this.card,
      (card) => card && this.showCard(card),
    );
  }

  get transactionList(): readonly PointTransaction[] {
    return newestFirst(this.Transaction.transactions, ({ createdAt }) => createdAt);
  }
  get hasMemberData(): boolean {
    return this.KudoraAsset.wendoraId !== '';
  }

  /**
   * Rate, conditions and member load side by side, so a slow rate does not hold up the member. A
   * visitor's third entry is plain `false`, which `Promise.all` passes through.
   */
  async init(isAuth: boolean): Promise<void> {
    const [rate] = await Promise.all([
      PointServiceFactory().getConversionRate(),
      ConditionManager.fetch(),
      isAuth && this.setUpProfile(),
    ]);
    runInAction(() => {
      this.showConditions();
      // Without a rate in the answer the previous one stays.
      if (rate) this.convertionRate = rate;
    });
  }
  private showConditions(): void {
    this.KudoraUI.setExpiredPointCondition(ConditionManager.t('expired.point').detail);
    this.KudoraUI.setExchangeRateCondition(ConditionManager.t('exchange.rate').detail);
  }

  /** The conditions are held in every language; the texts of the lists come in the one that was asked in. */
  translate(): void {
    this.showConditions();
    if (this.hasMemberData) void this.loadLists();
  }

  /** Loads card, tier, used codes and transactions. Fails when the member is not signed in afterwards. */
  async setUpProfile(): Promise<void> {
    const { AuthStore: auth, ProfileStore: profile } = this.rootStore;
    // Noted before the first await. Comparing it later also catches a sign-out followed by another
    // sign-in, which `isAuthenticated` alone would miss.
    const { memberChanges } = auth;
    const counts = this.questions.ask();
    await profile.setupProfileForKudora();
    if (!auth.isAuthenticated || auth.memberChanges !== memberChanges) throw new Error('The member has gone');
    // A newer call has taken over, so this one ends quietly. The check must follow the one above:
    // a member change drops the question too, and the call would then return as if it had worked.
    if (!counts()) return;
    if (!this.card) throw new Error('There is no profile');
    // Shown before the lists are loaded, so balance and tier do not wait for them.
    this.showCard(this.card);
    await this.loadLists();
  }
  private async loadLists(): Promise<void> {
    // `true` starts the transactions again at the first page instead of adding the next one.
    await Promise.all([this.Redeem.fetchRedeemHistoryList(), this.Transaction.fetch(true)]);
  }

  /** Loads the profile for callers that do not wait for it. */
  reloadProfile(): void {
    // Without the catch a failed load would end as an unhandled rejection.
    this.setUpProfile().catch(() => {});
  }

  /** Points or coupons were spent or won: those on show are read again. */
  renewHoldings(): void {
    const { AccountProfileStore, ProfileStore } = this.rootStore;
    // With a card on show everything is reloaded; with only a profile, just the profile; with
    // neither, no points are read. The coupons are renewed in each case.
    if (this.hasMemberData) this.reloadProfile();
    else if (ProfileStore.profileInfo?.memberId) void ProfileStore.setupProfile(); // the account tab shows points too
    AccountProfileStore.CouponUIStore.renew();
  }

  setIndexTab(index: number): void {
    this.selectedIndexTab = index;
  }

  /** What the profile says of the card; nothing without a profile. */
  private get card() {
    const { profileInfo, profileAccount, points, imageProfile } = this.rootStore.ProfileStore;
    if (!profileInfo) return undefined;
    const { personal } = profileInfo;
    // Without a tier the name is an empty string. The member id is formatted with the name as it
    // came, while Tier gets it in capitals: "Silver" becomes "SILVER".
    const tier = personal.tier?.nameEn ?? '';
    // Missing parts of the name are filtered out before the join, so a member without a last name
    // gets no trailing space.
    const asset: AssetValues = {
      name: [personal.firstname, personal.lastname].filter(Boolean).join(' '),
      wendoraId: TextFormatUtil.memberId(tier, Number(profileAccount?.memberid) || 0),
      kudoraBalance: points.balance,
      maximumTransfer: points.max_transfer,
      iconProfile: personal.imageProfile?.url || imageProfile,
      expired: '',
    };
    return { asset, tier: tier.toUpperCase() };
  }
  private showCard({ asset, tier }: { asset: AssetValues; tier: string }): void {
    this.KudoraAsset.init(asset);
    this.Tier.initTier(tier);
  }

  /**
   * Rate and conditions stay, as they belong to no member. KudoraUI needs no clearing here: it
   * reads the member's values through this store.
   */
  private clear(): void {
    this.questions.drop();
    this.KudoraAsset.clear();
    this.Tier.initTier(undefined);
    this.Transaction.clear();
    this.Redeem.forgetMember();
    this.Transfer.clear();
  }
}
