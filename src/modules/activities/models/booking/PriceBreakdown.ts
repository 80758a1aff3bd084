import { amountToPay } from '@/modules/checkout/models/amountToPay';
import { type DiscountValue, NO_COUPON, NO_KUDORA } from '@/modules/promotion/discount/DiscountStrategy';
import type { BookedItem } from './BookedItem';

/** How a total comes about. */
export interface PriceBreakdown {
  /** A package each, at its list price. */
  readonly rows: readonly { readonly title: string; readonly count: number; readonly amount: number }[];
  /** The rows together. */
  readonly totalBase: number;
  /** What the app's own prices are below the list. */
  readonly WNDdiscount: number;
  readonly kudora?: { readonly pointToUse: number; readonly discount: number };
  readonly coupon?: { readonly codes: readonly string[]; readonly discount: number };
  readonly total: number;
}

const NO_DISCOUNT: DiscountValue = { coupon: NO_COUPON, kudora: NO_KUDORA };

/** The price before coupons and points. */
export const sellingTotal = (items: readonly BookedItem[], isMember: boolean): number =>
  items.reduce((sum, { totals }) => sum + (isMember ? totals.member : totals.guest), 0);

/** Every amount of the booking steps. Discounts leave at least 1 to pay, unless the booking `canBeFree`. */
export function priceBreakdown(
  items: readonly BookedItem[],
  isMember: boolean,
  { coupon, kudora } = NO_DISCOUNT,
  canBeFree = false,
): PriceBreakdown {
  const rows = items.map((item) => ({
    title: item.packageName || item.activityName,
    count: item.visitors.length,
    amount: Math.max(item.totals.list, sellingTotal([item], isMember)),
  }));
  const totalBase = rows.reduce((sum, { amount }) => sum + amount, 0);
  const price = sellingTotal(items, isMember);
  const total = amountToPay(price, { discount: coupon.totalDiscount, using: coupon.using }, kudora);
  return {
    rows,
    totalBase,
    WNDdiscount: totalBase - price,
    kudora: kudora.using ? kudora : undefined,
    coupon: coupon.using ? { codes: coupon.codes, discount: coupon.totalDiscount } : undefined,
    total: canBeFree || total === price ? total : Math.max(1, total),
  };
}
