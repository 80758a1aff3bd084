import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { APIResponse, isUnanswered } from '@/core/network/APIResponse';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { type KudoraDiscount, KudoraList } from '@/modules/loyalty/points/models/KudoraList';
import { type AppliedCoupon, codeOrCodes } from '../coupon/models/AppliedCoupon';
import type { CouponsParams } from '../routes';
import { type Checkout, type CheckoutRule, checkoutRules } from './checkoutRules';
import { DiscountManager } from './DiscountManager';
import { type CouponValue, DiscountStrategy, type KudoraValue, NO_KUDORA } from './DiscountStrategy';

/** What the discounts are taken off. */
export interface DiscountOrder {
  readonly orderRef?: string | number;
  /** The price before coupons and points. */
  readonly totalAmount: number;
  readonly productTag?: string;
}

interface PointsOffer {
  readonly kudoraList: KudoraList;
  readonly availableWithKudora: boolean;
}

/** The coupons and points of one checkout, and the points options that go with them. Nothing in it fails outward. */
export class DiscountStore {
  readonly discountStrategy = new DiscountStrategy();
  order?: DiscountOrder = undefined;
  /** The order's first options are on their way. */
  loading = false;

  private offer?: PointsOffer = undefined;
  /** The checkout has shown this order, so its options are kept up to date. */
  private isOpen = false;
  private readonly rule: CheckoutRule;
  private readonly questions = new Questions();

  constructor(
    private readonly rootStore: RootStore,
    checkout: Checkout,
  ) {
    this.rule = checkoutRules[checkout];
    makeAutoObservable<this, 'rootStore' | 'offer' | 'isOpen' | 'rule' | 'questions'>(
      this,
      {
        rootStore: false,
        discountStrategy: false,
        order: observableRef,
        offer: observableRef,
        isOpen: false,
        rule: false,
        questions: false,
      },
      { autoBind: true },
    );
    onMemberChange(rootStore, () => this.forgetMember());
  }

  /** The checkout shows this order. Ends when its points options are there. */
  open(order: DiscountOrder): Promise<void> {
    const isOther = this.isOther(order);
    this.order = order;
    this.isOpen = true;
    this.loading = true;
    return isOther ? this.review() : this.loadOptions(true);
  }

  /** Keeps what still fits of a choice made for another order or amount. To begin without one, `clear` first. */
  setOrder(order: DiscountOrder): void {
    const isOther = this.isOther(order);
    this.order = order;
    if (isOther) void this.review();
  }
  private isOther({ orderRef, totalAmount }: DiscountOrder): boolean {
    return this.order?.orderRef !== orderRef || this.order?.totalAmount !== totalAmount;
  }

  /** Takes the coupon box's list; none removes them. The points choice goes, and the traveller is told. */
  onCouponChange(coupons?: readonly AppliedCoupon[] | null): void {
    const { using } = this.kudora;
    this.choose(coupons);
    if (using) this.rootStore.StickyStore.show({ message: t('discount.points.removed'), success: false });
  }
  /** The points are kept or given back, if they are still on offer beside the coupons. */
  choose(coupons?: readonly AppliedCoupon[] | null, points: KudoraValue = NO_KUDORA): void {
    const { StickyStore } = this.rootStore;
    // It told that they came off.
    if (points.using && StickyStore.message === t('discount.points.removed')) StickyStore.close();
    if (coupons?.length && StickyStore.message === t('discount.coupon.removed')) StickyStore.close();
    this.discountStrategy.setCoupon(coupons);
    this.discountStrategy.changeKudora(points);
    if (!this.rule.stacks) return;
    this.offer = this.pointsInUse(); // the others were for other coupons
    void this.loadOptions();
  }

  /** Takes the points pop-up's option; the id -1 removes it. The traveller is told when the coupon goes. */
  onKudoraChange(option: KudoraDiscount): void {
    const { stacks, pointsWin } = this.rule;
    const { items, using } = this.coupon;
    this.discountStrategy.changeKudora(option);
    const areBarred = !items.some(({ availableWithKudora }) => availableWithKudora);
    if (using && this.kudora.using && (!stacks || (pointsWin && areBarred))) {
      this.discountStrategy.clearCoupon();
      this.rootStore.StickyStore.show({ message: t('discount.coupon.removed'), success: false });
    }
  }

  /** Opens the picker for a checkout that takes one coupon: the picked one replaces the choice. */
  pickCoupon(): void {
    const params: CouponsParams = {
      price: this.order?.totalAmount,
      productID: this.rule.productId,
      onSuccess: ({ code, discounted }) =>
        this.onCouponChange([{ code, discount: discounted, using: true, availableWithKudora: false }]),
    };
    DeeplinkManager.navigation.navigate(MainStack.Coupons, params);
  }

  /** Forgets the order, the choice and the options. A booking may have spent what was chosen. */
  clear(): void {
    if (this.coupon.using || this.kudora.using) this.rootStore.KudoraRootStore.renewHoldings();
    this.questions.drop();
    this.discountStrategy.clear();
    this.order = undefined;
    this.offer = undefined;
    this.isOpen = false;
    this.loading = false;
  }

  get coupon(): CouponValue {
    return this.discountStrategy.toValue().coupon;
  }
  get kudora(): KudoraValue {
    return this.discountStrategy.toValue().kudora;
  }
  /** The empty text, one code, or a list of several. */
  get couponCode(): string | readonly string[] {
    return codeOrCodes(this.coupon.codes);
  }
  /** Coupons and points together. */
  get totalDiscount(): number {
    return this.coupon.totalDiscount + this.kudora.discount;
  }

  get kudoraData(): { balance: number; data: readonly KudoraDiscount[] } {
    const { balance = 0, discountList = [] } = this.offer?.kudoraList ?? {};
    return { balance, data: discountList };
  }
  /** Whether the service allows points beside the chosen coupons. */
  get availableWithKudora(): boolean {
    return this.offer?.availableWithKudora ?? false;
  }
  get hasKudoraPoint(): boolean {
    return (
      this.kudoraData.data.length > 0 && this.rootStore.AuthStore.isAuthenticated && KudoraManager.isEnableKudora()
    );
  }

  /** What `CouponContainer` takes. */
  get couponBox() {
    return {
      coupons: this.coupon.items,
      code: this.couponCode || undefined,
      price: this.order?.totalAmount ?? 0,
      productID: this.rule.productId,
      productTag: this.order?.productTag,
      onCouponChange: this.onCouponChange,
    };
  }
  /** What `RedeemKudoraPointModal` takes of the discounts. */
  get pointsPopup() {
    return { ...this.kudoraData, valueSelected: this.kudora.id, onPress: this.onKudoraChange };
  }

  private forgetMember(): void {
    this.questions.drop();
    this.discountStrategy.resetKudora();
    this.offer = undefined;
    this.loading = false;
    if (this.isOpen && this.rootStore.AuthStore.isAuthenticated) void this.review();
  }

  /** The order, its price or its buyer is another one: each code is checked again, and the points options are new. */
  private async review(): Promise<void> {
    const { order, coupon } = this;
    if (order && coupon.using) {
      const counts = this.questions.ask('codes');
      const items = await whileBusy(() => this.stillFitting(coupon.items, order));
      if (counts() && this.coupon === coupon) {
        this.discountStrategy.updateCoupon(items);
        if (items.length < coupon.items.length) this.tellLoss();
      }
    }
    if (this.isOpen) await this.loadOptions(true);
  }
  private async stillFitting(
    coupons: readonly AppliedCoupon[],
    { totalAmount, productTag }: DiscountOrder,
  ): Promise<readonly AppliedCoupon[]> {
    const { CouponStore } = this.rootStore.AccountProfileStore;
    const fitting: AppliedCoupon[] = [];
    for (const coupon of coupons) {
      const codes = [...fitting, coupon].map(({ code }) => code);
      try {
        const checked = await CouponStore.getDiscount(codeOrCodes(codes), this.rule.productId, totalAmount, productTag);
        fitting.push({ ...coupon, discount: checked.coupons.at(-1)?.coupon_discounted ?? coupon.discount });
      } catch (failure) {
        // Without the service's word the coupon stays: the booking decides.
        if (failure instanceof APIResponse && isUnanswered(failure)) fitting.push(coupon);
      }
    }
    return fitting;
  }
  tellLoss(header = 'alert.discount.lost.header', title = 'alert.discount.lost.title'): void {
    const { AlertStore } = this.rootStore;
    AlertStore.show({
      header: t(header),
      title: t(title),
      actions: [{ text: t('common.close'), onPress: AlertStore.close }],
    });
  }

  private async loadOptions(isOpening = false): Promise<void> {
    if (!this.order) return;
    const counts = this.questions.ask();
    const offer = await this.fetchOffer(this.order, isOpening);
    if (!counts()) return;
    runInAction(() => {
      this.offer = offer ?? this.pointsInUse();
      this.loading = false;
      if (!this.kudora.using) return;
      // Points that the checkout cannot show must not stay off its total.
      const chosen = String(this.kudora.id); // a reservation's service may write it in another way
      const option = this.offer.kudoraList.discountList.find(({ id }) => String(id) === chosen);
      this.discountStrategy.changeKudora(option ?? NO_KUDORA);
      if (!option) this.tellLoss();
    });
  }

  /** Without the service's word the chosen points stay, to be taken back. No others are on offer. */
  private pointsInUse(): PointsOffer {
    const { kudora, kudoraData } = this;
    const discountList = kudora.using ? [kudora] : [];
    return { kudoraList: { balance: kudoraData.balance, discountList }, availableWithKudora: true };
  }

  /** Nothing when the service does not answer. */
  private async fetchOffer(order: DiscountOrder, isOpening: boolean): Promise<PointsOffer | undefined> {
    const { productId, stacks, sendsTag } = this.rule;
    const { orderRef, totalAmount, productTag = '' } = order;
    if (!stacks) {
      const kudoraList = await KudoraManager.getKudoraPointList(productId, orderRef);
      return kudoraList && { kudoraList, availableWithKudora: true };
    }
    const isTagged = sendsTag === 'always' || (sendsTag === 'at opening' && isOpening);
    const calculation = await DiscountManager.fetchDiscountCalculation({
      couponsCode: this.coupon.codes,
      productId,
      totalAmount,
      productTag: isTagged ? productTag : '',
      orderRef,
    });
    if (calculation.isUnanswered) return undefined;
    const { listKudora, balance, availableWithKudora } = calculation;
    return { kudoraList: new KudoraList({ discountList: listKudora, balance }), availableWithKudora };
  }
}
