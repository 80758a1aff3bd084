/*
 * Maps a product type to its icon and its title from a single table.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import type { ProductType } from '../models/productItems';

/**
 * The const assertion keeps the icon names literal, so they are checked against the keys of
 * icon32.
 */
const PRODUCTS = {
  Flight: { icon: 'Filter_Toggle_Flight', title: 'home.menu.flight' },
  Hotel: { icon: 'Filter_Toggle_Hotel', title: 'home.menu.hotel' },
  Car_Rental: { icon: 'Filter_Toggle_Car', title: 'home.menu.car_rental' },
  Tour: { icon: 'Filter_Toggle_Tour', title: 'home.menu.tour' },
  Activities: { icon: 'Filter_Toggle_Activities', title: 'home.menu.activities' },
} as const;

/** A product's icon, and the label of its name. */
export const BookingProductStyle = {
  getIconModule: (type: ProductType): string => ImageManager.v2.icon32[PRODUCTS[type].icon],
  // Gives the translation key, not the text; the caller translates it.
  getIconTitleModule: (type: ProductType): string => PRODUCTS[type].title,
};
