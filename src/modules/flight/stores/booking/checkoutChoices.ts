import { type KudoraValue, NO_KUDORA } from '@/modules/promotion/discount/DiscountStrategy';
import type { Reservation } from '../../models/booking/Reservation';

// What the price lists show as taken off: the traveller's choice, or what a booking records.

export interface CouponChoice {
  /** Several coupons have a list. */
  readonly code: string | readonly string[];
  readonly discount: number;
  /** Its discount is taken off the total. */
  readonly using: boolean;
}

/** What a reservation records. The total of a booking is already less by it, so there it is only shown. */
export const recordedCoupon = ({ couponDiscount: { code, discountedAmount }, reserved }: Reservation): CouponChoice =>
  discountedAmount > 0
    ? { code, discount: discountedAmount, using: !reserved }
    : { code: '', discount: 0, using: false };
export const recordedPoints = ({ kudoraDiscount, reserved }: Reservation): KudoraValue => {
  const { id, discountedAmount: discount, usedPoint: pointToUse } = kudoraDiscount;
  return discount > 0 ? { id, discount, pointToUse, using: !reserved } : NO_KUDORA;
};
