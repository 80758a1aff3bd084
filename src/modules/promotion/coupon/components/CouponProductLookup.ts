/*
 * Keeps one table from product id to icon and title key, from which the two lookups answer. An id
 * outside the table gives an empty string, so callers can drop it without a check for undefined.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { t } from '@/core/locale/Translations';
import { ProductTypeEnum } from '@/modules/loyalty/points/models/ProductTypeEnum';
import type { CouponId } from '../models/Coupon';

const { icon32, icon64 } = ImageManager.v2;
const products = new Map<CouponId, { readonly icon: string; readonly title: string }>([
  [ProductTypeEnum.Flight, { icon: icon32.Filter_Toggle_Flight, title: 'home.menu.flight' }],
  [ProductTypeEnum.Hotel, { icon: icon32.Filter_Toggle_Hotel, title: 'home.menu.hotel' }],
  [ProductTypeEnum.Tour, { icon: icon64.Package_tour_64px, title: 'home.menu.tour' }],
  [ProductTypeEnum.Activities, { icon: icon64.Activities_64px, title: 'home.menu.activities' }],
  [ProductTypeEnum.CarsRental, { icon: icon32.Filter_Toggle_Car, title: 'home.menu.car_rental' }],
]);

/** The picture and the title of a product; both are empty for one that has no coupons. */
export const CouponProductLookup = {
  getIconModule: (id: CouponId): string => products.get(id)?.icon ?? '',
  // The table holds the key and the translation happens on each call, so a title follows the
  // language in force when it is asked for.
  getTitleModule(id: CouponId): string {
    const product = products.get(id);
    return product ? t(product.title) : '';
  },
};
