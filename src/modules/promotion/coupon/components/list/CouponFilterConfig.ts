import { ProductTypeEnum } from '@/modules/loyalty/points/models/ProductTypeEnum';

const { Flight, Hotel, Tour, Activities, CarsRental } = ProductTypeEnum;

/** The chips of the coupon lists, in their order. All are chosen at first, whatever the menu switches say. */
export const CouponFilterConfig = {
  productTypeFilter: [Flight, Hotel, Tour, Activities, CarsRental],
  historyFilter: [Flight, Hotel, Tour, CarsRental],
} as const;
