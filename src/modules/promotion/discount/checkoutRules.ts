import { ProductTypeEnum } from '@/modules/loyalty/points/models/ProductTypeEnum';

export interface CheckoutRule {
  readonly productId: ProductTypeEnum;
  /** Several coupons, and points on top. Otherwise one coupon or one points option. */
  readonly stacks: boolean;
  /** Which calculations are told the order's tag; for the others the service takes it from the order. */
  readonly sendsTag?: 'always' | 'at opening';
  /** Chosen points push out coupons that all bar them. */
  readonly pointsWin?: boolean;
}

export type Checkout = 'flight' | 'hotel' | 'tour' | 'activities' | 'cart' | 'car';

export const checkoutRules: Readonly<Record<Checkout, CheckoutRule>> = {
  flight: { productId: ProductTypeEnum.Flight, stacks: true, sendsTag: 'at opening' },
  hotel: { productId: ProductTypeEnum.Hotel, stacks: true, sendsTag: 'always', pointsWin: true },
  tour: { productId: ProductTypeEnum.Tour, stacks: true, sendsTag: 'always' },
  activities: { productId: ProductTypeEnum.Activities, stacks: true },
  cart: { productId: ProductTypeEnum.Activities, stacks: false },
  car: { productId: ProductTypeEnum.CarsRental, stacks: false },
};
