import { Refusal } from '../reply.ts';
import { type Coupon, findCoupon } from './coupons.ts';

/** What is bought: its product number, its price, and its mark. */
export interface Purchase {
  readonly product: number;
  readonly amount: number;
  readonly tag?: string;
}

/** What each code takes off, one after the other. A code that does not fit is refused. */
export function couponDiscounts(codes: readonly string[], { product, amount, tag }: Purchase) {
  let left = amount;
  const used = new Set<Coupon>();
  return codes.map((code) => {
    const coupon = findCoupon(code);
    if (!coupon?.products.includes(product)) throw new Refusal('COUPON', 'This coupon is not for this product');
    if (coupon.days < 0) throw new Refusal('COUPON', 'This coupon has run out');
    if (coupon.tag && coupon.tag !== tag) throw new Refusal('COUPON', 'This coupon is for other trips');
    if (amount < coupon.minimumSpending) throw new Refusal('COUPON', 'This coupon needs a higher price');
    if (used.has(coupon)) throw new Refusal('COUPON', 'This coupon is in use already');
    used.add(coupon);
    const part = coupon.unit === '%' ? Math.floor((amount * coupon.discount) / 100) : coupon.discount;
    const discount = Math.min(left, part, coupon.maximumDiscount || part);
    left -= discount;
    return { coupon, discount };
  });
}

export interface PointsOption {
  readonly id: number | string;
  readonly point_to_use: number;
  readonly discount: number;
}

/** The ways to spend points on an amount: a point is worth a baht, for half of the price at most. Ids are of any kind. */
export const pointsOptions = (balance: number, amount: number): PointsOption[] =>
  [100, 300, 500, 1000, 3000]
    .map((points, n) => ({ id: points < 500 ? n + 1 : `P${points}`, point_to_use: points, discount: points }))
    .filter(({ discount }) => discount <= balance && discount <= amount / 2);
