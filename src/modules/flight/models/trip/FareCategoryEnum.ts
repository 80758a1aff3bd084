/** The price lines of a quotation. */
export const FareCategoryEnum = {
  FEE: 'FEE',
  TAX: 'TAX',
  FARE: 'FARE',
  BAGGAGE: 'BAGGAGE',
  APP_SERVICE_FEE: 'APP_SERVICE_FEE',
} as const;
export type FareCategoryEnum = (typeof FareCategoryEnum)[keyof typeof FareCategoryEnum];
