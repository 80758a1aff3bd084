import { makeAutoObservable, observableRef } from 'mobx';
import type { Id } from '@/core/network/Fields';
import type { KudoraDiscount } from '@/modules/loyalty/points/models/KudoraList';
import type { AppliedCoupon } from '../coupon/models/AppliedCoupon';

export interface CouponValue {
  readonly using: boolean;
  readonly items: readonly AppliedCoupon[];
  readonly codes: readonly string[];
  readonly totalDiscount: number;
}
export interface KudoraValue {
  readonly using: boolean;
  /** The id of a points option; -1 for none. */
  readonly id: Id;
  readonly discount: number;
  readonly pointToUse: number;
}
/** Plain and never changed: it can be handed over as it is. */
export interface DiscountValue {
  readonly coupon: CouponValue;
  readonly kudora: KudoraValue;
}

export const NO_COUPON: CouponValue = { using: false, items: [], codes: [], totalDiscount: 0 };
export const NO_KUDORA: KudoraValue = { using: false, id: -1, discount: 0, pointToUse: 0 };

const couponOf = (items?: readonly AppliedCoupon[] | null): CouponValue =>
  items?.length
    ? {
        using: true,
        items,
        codes: items.map(({ code }) => code),
        totalDiscount: items.reduce((sum, { discount }) => sum + discount, 0),
      }
    : NO_COUPON;

/** The coupons and the points option that a traveller has chosen. */
export class DiscountStrategy {
  private value: DiscountValue = { coupon: NO_COUPON, kudora: NO_KUDORA };

  constructor() {
    makeAutoObservable<this, 'value'>(this, { value: observableRef, toValue: false });
  }

  toValue(): DiscountValue {
    return this.value;
  }

  /** Which points can be spent depends on the coupons: they are chosen anew. */
  setCoupon(items?: readonly AppliedCoupon[] | null): void {
    this.value = { coupon: couponOf(items), kudora: NO_KUDORA };
  }
  /** The same coupons at another price. Leaves the points. */
  updateCoupon(items: readonly AppliedCoupon[]): void {
    this.value = { ...this.value, coupon: couponOf(items) };
  }
  changeKudora({ id, discount, pointToUse }: KudoraDiscount): void {
    this.value = { ...this.value, kudora: id === NO_KUDORA.id ? NO_KUDORA : { using: true, id, discount, pointToUse } };
  }
  resetKudora(): void {
    this.changeKudora(NO_KUDORA);
  }
  /** Leaves the points. */
  clearCoupon(): void {
    this.value = { ...this.value, coupon: NO_COUPON };
  }
  clear(): void {
    this.setCoupon();
  }
}
