import type { CouponDiscountResponse } from './coupon/models/CouponDiscountResponse';

/** The routes of the deals tab. Its history opens on the main stack. */
export const Deal = { DealMain: 'DealMain', CouponsHistory: 'CouponsHistory' } as const;

/** The routes of the coupon stack. */
export const CouponRoutes = {
  MainCouponScreen: 'MainCouponScreen',
  NewCouponDetail: 'NewCouponDetail',
  MyCouponDetail: 'MyCouponDetail',
} as const;

/** Parameters of the screen where a coupon is chosen for a checkout. */
export interface CouponsParams {
  /** What the coupon is for. */
  readonly price?: number;
  readonly productID?: number;
  readonly productTag?: string;
  /** The codes in use already. */
  readonly code?: string | readonly string[];
  /** Gets the code that fits, once the screen has closed. */
  readonly onSuccess?: (checked: {
    readonly code: string;
    readonly result: CouponDiscountResponse;
    readonly discounted: number;
  }) => void;
}
