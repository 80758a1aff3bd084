/** Whether the shown price of an offer holds the tax, or is the fare with the tax beside it. */
export const PriceDisplayModeEnum = {
  ALL: 'ALL',
  FARE_ONLY: 'FARE_ONLY',
} as const;
export type PriceDisplayModeEnum = (typeof PriceDisplayModeEnum)[keyof typeof PriceDisplayModeEnum];
