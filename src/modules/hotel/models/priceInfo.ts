export interface Prices {
  readonly isAuthenticated: boolean;
  /** What a guest pays. */
  readonly sellingPrice: number;
  readonly memberPrice?: number;
  readonly discount?: number;
  readonly strikethroughPrice?: number | null;
}

export interface PriceInfo {
  /** What this traveller pays. */
  readonly sellingPrice: number;
  readonly strikethroughPrice: number | null;
  /** Green tells what is saved; red tells a guest what a member would pay. */
  readonly typePriceTag: 'green' | 'red' | 'none';
  readonly promotionPrice?: number;
}

/** What this traveller pays. A reply without a member price reads as 0, which is no price. */
export const priceToPay = ({ sellingPrice, memberPrice }: Omit<Prices, 'isAuthenticated'>, isMember: boolean): number =>
  (isMember && memberPrice) || sellingPrice;

/** Which price is shown, which is struck through, and which tag goes with them. */
export function priceInfo(prices: Prices): PriceInfo {
  const { isAuthenticated, sellingPrice, memberPrice = 0, discount = 0 } = prices;
  const shown = priceToPay(prices, isAuthenticated);
  const former = Math.trunc(prices.strikethroughPrice ?? 0);
  const amounts = { sellingPrice: shown, strikethroughPrice: former > Math.trunc(shown) ? former : null };

  if (isAuthenticated || prices.memberPrice === sellingPrice) {
    if (discount > 0) return { ...amounts, typePriceTag: 'green', promotionPrice: discount };
  } else if (memberPrice > 0 && memberPrice < sellingPrice)
    return { ...amounts, typePriceTag: 'red', promotionPrice: memberPrice };
  return { ...amounts, typePriceTag: 'none' };
}
