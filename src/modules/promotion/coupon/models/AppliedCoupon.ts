/** A coupon in a checkout, as the check reported it. */
export interface AppliedCoupon {
  readonly code: string;
  readonly discount: number;
  readonly using: boolean;
  readonly availableWithKudora: boolean;
}

/** Writes codes as checkouts and their services do: none as the empty text, one as a text, several as a list. */
export const codeOrCodes = (codes: readonly string[]): string | readonly string[] =>
  codes.length > 1 ? codes : (codes[0] ?? '');
