import type { CouponDiscountResponse } from './coupon/models/CouponDiscountResponse';

/** Where a coupon is chosen for a checkout. */
export interface CouponsParams {
  /** What the coupon is for. */
  readonly price?: number;
  readonly productID?: number;
  readonly productTag?: string;
  /** Those in use already. */
  readonly code?: string | readonly string[];
  /** Gets the code that fits, once the screen has closed. */
  readonly onSuccess?: (checked: {
    readonly code: string;
    readonly result: CouponDiscountResponse;
    readonly discounted: number;
  }) => void;
}
