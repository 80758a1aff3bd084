import {
  ChildBed,
  ChildBedless,
  type OccupancyCode,
  OneAdult,
  occupancyCodes,
  type PriceKey,
  priceKey,
  ThreeAdult,
  TwoAdult,
  type Variant,
  variants,
} from '../occupancy';

export interface Counted {
  /** The price for one traveller. */
  readonly price: number;
  /** Travellers, not rooms. */
  readonly quantity: number;
  readonly total: number;
}
export interface CartLine extends Counted {
  /** The discount for one traveller; `total` is before it. */
  readonly discount: number;
  readonly product_tag: string;
}
export type CartItems<Line = CartLine> = ReadonlyMap<string, Line>;

export interface Occupancy {
  readonly key: PriceKey;
  readonly code: OccupancyCode;
  readonly variant: Variant;
}

const inBothVariants = (codes: readonly OccupancyCode[]): readonly Occupancy[] =>
  codes.flatMap((code) => variants.map((variant) => ({ key: priceKey(code, variant), code, variant })));

/** The ten lines of a cart, in the order in which the operator takes them. */
export const cartOrder = inBothVariants([OneAdult, TwoAdult, ChildBedless, ChildBed, ThreeAdult]);
const shownOrder = inBothVariants(occupancyCodes);

export const isChildCode = (code: string): boolean => code === ChildBed || code === ChildBedless;

/** `label` names the line. */
export type SummaryLine<Line = CartLine> = Line & Occupancy & { readonly label: string };

/** The lines on which somebody travels, as every screen lists them. */
export const countedLines = <Line extends Counted>(items: CartItems<Line>): readonly SummaryLine<Line>[] =>
  shownOrder.flatMap((occupancy) => {
    const line = items.get(occupancy.key);
    const label = `tour.detail.cart.summary.${occupancy.code}.${occupancy.variant}`;
    return line && line.quantity > 0 ? [{ ...line, ...occupancy, label }] : [];
  });
