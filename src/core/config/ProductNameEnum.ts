/**
 * Gives the products both as runtime values and as a type of the same name.
 */
export const ProductNameEnum = {
  Flight: 'Flight',
  CarRental: 'CarRental',
  Hotel: 'Hotel',
  Tour: 'Tour',
  Activities: 'Activities',
  Insurance: 'Insurance',
  Train: 'Train',
  Visa: 'Visa',
} as const;
export type ProductNameEnum = (typeof ProductNameEnum)[keyof typeof ProductNameEnum];
