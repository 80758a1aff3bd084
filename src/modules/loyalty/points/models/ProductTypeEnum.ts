/** The products by the numbers that the points, coupon and discount services share. */
export const ProductTypeEnum = {
  Flight: 1,
  Hotel: 2,
  Tour: 3,
  Insurrance: 4,
  CruiseShip: 5,
  Activities: 6,
  CarsRental: 7,
} as const;
export type ProductTypeEnum = (typeof ProductTypeEnum)[keyof typeof ProductTypeEnum];
