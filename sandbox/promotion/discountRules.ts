import { Refusal } from '../reply.ts';

export interface Coupon {
  readonly code: string;
  readonly unit: 'BAHT' | '%';
  readonly discount: number;
  /** Of a percentage, in baht; 0 for no limit. */
  readonly maximumDiscount: number;
  readonly minimumSpending: number;
  /** By the numbers that all services share: 1 flight, 2 hotel, 3 tour, 6 activities, 7 car. */
  readonly products: readonly number[];
  /** What the product must be marked with: "DOMESTIC". */
  readonly tag?: string;
  /** Whether points may be spent as well. */
  readonly withPoints: boolean;
}

const everything = [1, 2, 3, 6, 7];
const plain = { unit: 'BAHT', maximumDiscount: 0, minimumSpending: 0, withPoints: true } as const;

export const coupons: readonly Coupon[] = [
  { ...plain, code: 'FLY300', discount: 300, minimumSpending: 1500, products: [1], tag: 'DOMESTIC' },
  { ...plain, code: 'ASIA10', unit: '%', discount: 10, maximumDiscount: 1500, products: [1], tag: 'ASIA' },
  { ...plain, code: 'FAMILY', discount: 500, minimumSpending: 6000, products: [1], withPoints: false },
  { ...plain, code: 'HELLO500', discount: 500, minimumSpending: 3000, products: everything },
];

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
    const coupon = coupons.find((each) => each.code === code.trim().toUpperCase());
    if (!coupon?.products.includes(product)) throw new Refusal('COUPON', 'This coupon is not for this product');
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

/** The ways to spend points on an amount: a point is worth a baht, for half of the price at most. */
export const pointsOptions = (balance: number, amount: number) =>
  [100, 300, 500, 1000, 3000]
    .map((points, n) => ({ id: n + 1, point_to_use: points, discount: points }))
    .filter(({ discount }) => discount <= balance && discount <= amount / 2);
