import type { AppliedCoupon } from '@/modules/promotion/coupon/components/CouponContainer';
import type { Reservation } from '../../models/booking/Reservation';

// What the traveller takes off the price of a checkout. Such a record is replaced whole, never changed.

export interface CouponChoice {
  readonly coupons: readonly AppliedCoupon[] | undefined;
  /** Several coupons have a list. */
  readonly code: string | readonly string[];
  readonly discount: number;
  /** Its discount is taken off the total. */
  readonly using: boolean;
}
export interface PointsChoice {
  /** Of a points option; -1 for none. */
  readonly id: number;
  readonly discount: number;
  readonly pointToUse: number;
  readonly using: boolean;
}

export const noCoupon = (): CouponChoice => ({ coupons: undefined, code: '', discount: 0, using: false });
export const noPoints = (): PointsChoice => ({ id: -1, discount: 0, pointToUse: 0, using: false });

/** What a reservation records. The total of a booking is already less by it, so there it is only shown. */
export const recordedCoupon = ({ couponDiscount: { code, discountedAmount }, reserved }: Reservation): CouponChoice =>
  discountedAmount > 0 ? { ...noCoupon(), code, discount: discountedAmount, using: !reserved } : noCoupon();
export const recordedPoints = ({ kudoraDiscount, reserved }: Reservation): PointsChoice => {
  const { id, discountedAmount: discount, usedPoint: pointToUse } = kudoraDiscount;
  return discount > 0 ? { id, discount, pointToUse, using: !reserved } : noPoints();
};

/** What is left to pay. Discounts above the total leave 1. */
export function amountToPay(total: number, ...choices: readonly (CouponChoice | PointsChoice)[]): number {
  const rest = choices.reduce((left, { discount, using }) => left - (using ? discount : 0), total);
  return rest < 0 ? 1 : rest;
}
