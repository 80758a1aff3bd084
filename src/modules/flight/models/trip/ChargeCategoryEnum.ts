/** The price lines of a reservation. */
export const ChargeCategoryEnum = {
  FARE: 'FARE',
  BAGGAGE: 'BAGGAGE',
  FEE: 'FEE',
  APP_SERVICE_FEE: 'APP_SERVICE_FEE',
  TAX: 'TAX',
  CANCELLATION: 'CANCELLATION',
  MODIFICATION: 'MODIFICATION',
  ETC: 'ETC',
  SEAT_ASSIGNMENT: 'SEAT_ASSIGNMENT',
} as const;
/**
 * The union of the values above; sharing the object's name lets one import serve as type and
 * value.
 */
export type ChargeCategoryEnum = (typeof ChargeCategoryEnum)[keyof typeof ChargeCategoryEnum];
