import { Fields } from '@/core/network/Fields';

/** What the coupon check says of one code. */
export interface CheckedCoupon {
  /** What the code takes off. */
  readonly coupon_discounted: number;
  /** Whether points may be spent as well. */
  readonly availableWithKudora: boolean;
}

/** The answer of the coupon check, in the order of the codes. Cannot be made of a reply without coupons. */
export class CouponDiscountResponse {
  readonly coupons: readonly CheckedCoupon[];
  /** What all codes take off together. */
  readonly coupon_discounted: number;

  constructor(reply: unknown) {
    const fields = new Fields(reply);
    if (!Array.isArray(fields.value('coupons'))) throw new Error('The coupon check gave no coupons');
    this.coupons = fields.records('coupons').map((coupon) => ({
      coupon_discounted: coupon.number('coupon_discounted'),
      availableWithKudora: coupon.flag('availableWithKudora'),
    }));
    this.coupon_discounted = fields.number('coupon_discounted');
  }
}
