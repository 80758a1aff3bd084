/**
 * Cabin classes, as runtime values and as a type.
 */
export const CabinClassEnum = {
  ECONOMY: 'ECONOMY',
  PREMIUM_ECONOMY: 'PREMIUM_ECONOMY',
  BUSINESS: 'BUSINESS',
  FIRST: 'FIRST',
} as const;
export type CabinClassEnum = (typeof CabinClassEnum)[keyof typeof CabinClassEnum];
