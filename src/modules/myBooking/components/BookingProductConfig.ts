/*
 * Joins each product's menu switch with its translated name and its icon, in the order of the
 * table.
 */
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { t } from '@/core/locale/Translations';
import type { ProductType } from '../models/productItems';
import { BookingProductStyle } from './BookingProductStyle';

/** The products' menu switches, in the order of their chips. */
const SWITCHES: Record<ProductType, string> = {
  Flight: 'product.flight',
  Car_Rental: 'product.car.rental',
  Hotel: 'product.hotel',
  Tour: 'product.tour',
  Activities: 'product.activities',
};

/**
 * A function, so that switches and language are read at every call. Hidden products stay in the
 * list; the caller has to heed visible and disable.
 */
export const BookingProductConfig = () =>
  (Object.keys(SWITCHES) as ProductType[]).map((type) => {
    const { visible, disable } = AppMenuConfigManager.get(SWITCHES[type]);
    const name = t(BookingProductStyle.getIconTitleModule(type));
    return { type, name, icon: BookingProductStyle.getIconModule(type), visible, disable };
  });
