/** An add-on or a discount. */
export interface PriceLine {
  /** "KUDORA" for a points discount; any other discount is a coupon, whose `title` is its code. */
  readonly key: string;
  readonly title: string;
  readonly quantity: number;
  /** The amount for one unit, for the whole rental; positive for a discount too. */
  readonly amount: number;
  readonly currencyCode: string;
}

/** What a car's price is made of: of a selection or of a booking. Plain, so it can be handed over. */
export interface PricedCar {
  readonly companyName: string;
  readonly model: string;
  readonly days: number;
  /** The price of the car alone. */
  readonly price: number;
  readonly currency: string;
  readonly addOns: readonly PriceLine[];
  readonly discounts: readonly PriceLine[];
  /** The total without a payment channel's fee. */
  readonly total: number;
}

export const POINTS_KEY = 'KUDORA';

type Units = Pick<PriceLine, 'amount' | 'quantity'>;

export const lineTotal = ({ amount, quantity }: Units): number => amount * quantity;

/** What a car comes to with its add-ons, less a discount. Every bar, sheet, card and hand-over asks here. */
export function carTotal(price: number, addOns: readonly Units[], discount = 0): number {
  const total = addOns.reduce((sum, line) => sum + lineTotal(line), price - discount);
  return Math.round(total * 100) / 100; // sums of satang leave traces
}
