/** A coupon or points; `using`: it is taken off. */
type Choice = { readonly discount: number; readonly using: boolean };

/** What is left to pay. Discounts above the total leave 1. */
export function amountToPay(total: number, ...choices: readonly Choice[]): number {
  const rest = choices.reduce((left, { discount, using }) => left - (using ? discount : 0), total);
  return rest < 0 ? 1 : rest;
}
