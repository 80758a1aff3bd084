/** The cart has a place for every product, but so far only activities can be put into it. */
export const PRODUCTS = {
  Flight: 'Flight',
  Hotel: 'Hotel',
  Car_Rental: 'Car_Rental',
  Tour: 'Tour',
  Activities: 'Activities',
} as const;
export type Product = (typeof PRODUCTS)[keyof typeof PRODUCTS];
