import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { APIResponse, isUnanswered } from '@/core/network/APIResponse';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { NewDataNotificationManager } from '../managers/NewDataNotificationManager';
import type { AppliedCoupon } from '../models/AppliedCoupon';
import { Coupon, type CouponId } from '../models/Coupon';
import type { CouponDiscountResponse } from '../models/CouponDiscountResponse';
import type { CouponStore } from './CouponStore';

/** Under this the phone keeps the ids of the offers that were seen. */
const SEEN = 'newcoupon';

/** The state of the coupon screens. */
export class CouponUIStore {
  /** The coupons on offer. */
  newCoupon: readonly Coupon[] = [];
  myCoupon: readonly Coupon[] = [];
  /** Both together, of one product if the load named one: what the picker lists. */
  coupons: readonly Coupon[] = [];
  isLoading = false;
  /** Whether the last load failed; the lists are those of the one before. */
  hasFailed = false;
  /** The ids of the offers that were not seen before. */
  newCouponsID: readonly CouponId[] = [];

  /** What the detail sheet shows, and whose sheet is open: the picker's, the offers' or the member's list's. */
  selectedCoupon = new Coupon();
  modelsCouponDetail = false;
  modelsNewCouponDetail = false;
  modelsMyCouponDetail = false;
  newCouponDetail = new Coupon();

  /** What the traveller types in a checkout, or the code of the coupon chosen there. */
  code = '';
  /** The codes that the checkout has already. */
  params_code?: string | readonly string[] = undefined;
  /** The typed code does not fit, or the service has not said so. */
  codeError = false;
  /** The last check failed without the service's word. */
  isUnchecked = false;
  couponCodeForApply = '';

  private hasOffers = false;
  private readonly questions = new Questions();
  private readonly collecting = new OneAtATime();

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'hasOffers' | 'questions' | 'collecting'>(this, {
      rootStore: false,
      newCoupon: observableRef,
      myCoupon: observableRef,
      coupons: observableRef,
      newCouponsID: observableRef,
      selectedCoupon: observableRef,
      newCouponDetail: observableRef,
      params_code: observableRef,
      hasOffers: false,
      questions: false,
      collecting: false,
      getCouponAvailability: false,
    });
    onMemberChange(rootStore, () => this.forgetMember());
  }

  private get service(): CouponStore {
    return this.rootStore.AccountProfileStore.CouponStore;
  }

  // The lists.

  get getCoupons(): readonly Coupon[] {
    return [...this.coupons].sort((a, b) => Number(a.status > b.status) - Number(a.status < b.status));
  }
  get getNewCouponList(): readonly Coupon[] {
    return this.newCoupon;
  }
  get getAvailableMyCoupon(): readonly Coupon[] {
    return this.myCoupon.filter(({ status }) => status === 'available');
  }
  get getInvalidCoupon(): readonly Coupon[] {
    return this.myCoupon.filter(({ status }) => status === 'expired');
  }
  get getUsedCoupon(): readonly Coupon[] {
    return this.myCoupon.filter(({ status }) => status === 'Used');
  }
  /** How many of the member's coupons can be used for a product at a price. */
  getCouponAvailability(productId: number, price: number): number {
    return this.coupons.filter(
      (coupon) => coupon.status === 'available' && coupon.minimumSpending <= price && coupon.isForAny([productId]),
    ).length;
  }

  /** Loads the lists and marks the new offers. With `keepNew`, an offer that was just collected stays in its place. */
  async setupCoupons(productId?: number, keepNew = false): Promise<void> {
    await this.load(productId, keepNew);
    await this.checkNewCoupon();
  }
  /** Loads the lists, and leaves the marks. */
  refresh(): Promise<void> {
    return this.load();
  }
  /** The same, unless they are still to be loaded by a screen that shows them. */
  renew(): void {
    if (this.hasOffers) void this.refresh();
  }
  private async load(productId?: number, keepNew = false): Promise<void> {
    const counts = this.questions.ask('lists');
    this.isLoading = true;
    const lists = await this.service.setupCoupons();
    if (!counts()) return;
    runInAction(() => {
      this.isLoading = false;
      this.hasFailed = !lists;
      if (!lists) return;
      if (!keepNew || !this.hasOffers) this.newCoupon = lists.newCoupons;
      this.hasOffers = true;
      this.myCoupon = lists.myCoupons;
      this.coupons = [...lists.newCoupons, ...lists.myCoupons].filter(
        (coupon) => !productId || coupon.isForAny([productId]),
      );
    });
  }

  async checkNewCoupon(): Promise<void> {
    const counts = this.questions.ask('marks');
    const ids = await NewDataNotificationManager.getNewData({ data: this.newCoupon, key: SEEN });
    runInAction(() => {
      if (counts()) this.newCouponsID = ids;
    });
  }
  /** The offers on show count as seen from now on. Before any have come, the earlier marks stay. */
  saveSeenCoupons(): void {
    if (this.hasOffers) NewDataNotificationManager.setNewData({ data: this.newCoupon, key: SEEN }).catch(() => {});
  }

  // One coupon.

  /** Collects it; gives whether the member has it now. */
  async getCoupon(code: string, productId?: number, keepNew = true): Promise<boolean> {
    const { AuthStore, StickyStore } = this.rootStore;
    const isGuest = !AuthStore.isAuthenticated;
    const collect = async () => {
      const isCollected = await this.service.collectCoupon(code);
      if (isCollected) void this.setupCoupons(productId, keepNew);
      return isCollected;
    };
    const isCollected = await this.collecting.run(() => whileBusy(collect));
    if (isCollected === false && isGuest) StickyStore.show({ message: t('coupon.collect.guest'), success: false });
    return isCollected ?? false;
  }
  onPressCoupon(coupon: Coupon): void {
    this.selectedCoupon = coupon;
    this.modelsCouponDetail = true;
  }
  /** Collects the coupon of the sheet. */
  async onPressModalButton(coupon = this.selectedCoupon): Promise<void> {
    this.modelsCouponDetail = false;
    await this.getCoupon(coupon.code, undefined, false);
  }
  /** Opens the sheet of the coupon that a link names, if the service knows it. */
  async getCouponDetailbyCode(code: string): Promise<void> {
    const counts = this.questions.ask('detail');
    const coupon = await this.service.getCouponDetailbyCode(code);
    runInAction(() => {
      if (!coupon || !counts()) return;
      this.selectedCoupon = coupon;
      this.modelsNewCouponDetail = true;
    });
  }

  // The check.

  /** Checks `code` after those in use. A failure shows at the field when `silent`, otherwise in an alert. */
  async checkDiscount(
    productId: number,
    price: number,
    silent = false,
    productTag = '',
  ): Promise<CouponDiscountResponse | undefined> {
    const { code, params_code: applied } = this;
    if (!code.trim()) return undefined;
    const counts = this.questions.ask('check');
    this.codeError = false;
    const result = await this.check(applied ? [applied, code].flat() : code, productId, price, productTag);
    if (!counts()) return undefined;
    if (!result && !silent) this.alertCouponError();
    runInAction(() => {
      this.codeError = !result && silent;
    });
    return result;
  }
  /** The same coupons with what each takes off now; as they were when the service does not say. */
  async recheck(coupons: readonly AppliedCoupon[], productId: number, price: number, productTag?: string) {
    const codes = coupons.map(({ code }) => code);
    const checked = (await this.check(codes, productId, price, productTag))?.coupons;
    if (checked?.length !== coupons.length) return coupons;
    return coupons.map((coupon, n) => ({ ...coupon, discount: checked[n]?.coupon_discounted ?? coupon.discount }));
  }
  private check(...question: Parameters<CouponStore['getDiscount']>): Promise<CouponDiscountResponse | undefined> {
    return whileBusy(() =>
      this.service.getDiscount(...question).catch((failure) => {
        runInAction(() => {
          this.isUnchecked = failure instanceof APIResponse && isUnanswered(failure);
        });
        return undefined;
      }),
    );
  }
  alertCouponError(): void {
    const { AlertStore } = this.rootStore;
    const { isUnchecked } = this;
    const [header = '', title = '', answer = ''] = isUnchecked
      ? ['coupon.check.failed', 'load.failed.message', 'common.close']
      : ['alert.coupon.check.discount.header', 'alert.coupon.check.discount.title', 'alert.account.button.yes'];
    const onPress = () => {
      AlertStore.close();
      if (!isUnchecked) DeeplinkManager.navigation.pop();
    };
    AlertStore.show({ header: t(header), title: t(title), actions: [{ text: t(answer), onPress }] });
  }
  /** What a percentage is likely to take off; a maximum of 0 is none. */
  calculateDiscount(price: number, percentage: number, maximum: number): number {
    const discount = Math.trunc((price * percentage) / 100);
    return maximum === 0 ? discount : Math.min(discount, maximum);
  }

  clearInputCode(): void {
    this.code = '';
    this.codeError = false;
  }
  /** The picker has closed. */
  reset(): void {
    this.questions.drop('check');
    this.clearInputCode();
    this.params_code = undefined;
    this.modelsCouponDetail = false;
  }
  clear(): void {
    this.couponCodeForApply = '';
  }

  private forgetMember(): void {
    this.questions.drop();
    this.newCoupon = [];
    this.myCoupon = [];
    this.coupons = [];
    this.newCouponsID = [];
    this.hasOffers = false;
    this.isLoading = false;
    this.hasFailed = false;
    this.selectedCoupon = new Coupon();
    this.newCouponDetail = new Coupon();
    this.modelsCouponDetail = false;
    this.modelsNewCouponDetail = false;
    this.modelsMyCouponDetail = false;
    this.clearInputCode();
  }
}
