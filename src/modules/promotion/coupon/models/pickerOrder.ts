import type { Coupon } from './Coupon';

/** Lowest minimum first; those whose minimum is just the price come after all others. */
export function pickerOrder(coupons: readonly Coupon[], price: number): readonly Coupon[] {
  const isExact = ({ minimumSpending }: Coupon) => Number(minimumSpending === price);
  return [...coupons].sort((a, b) => isExact(a) - isExact(b) || a.minimumSpending - b.minimumSpending);
}
