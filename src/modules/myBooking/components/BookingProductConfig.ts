import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { t } from '@/core/locale/Translations';
import { BookingProductStyle } from './BookingProductStyle';

const SWITCHES = [
  ['Flight', 'product.flight'],
  ['Car_Rental', 'product.car.rental'],
  ['Hotel', 'product.hotel'],
  ['Tour', 'product.tour'],
  ['Activities', 'product.activities'],
] as const;

/** The products in the order of their chips. */
export const BookingProductConfig = () =>
  SWITCHES.map(([type, key]) => {
    const { visible, disable } = AppMenuConfigManager.get(key);
    const name = t(BookingProductStyle.getIconTitleModule(type));
    return { type, name, icon: BookingProductStyle.getIconModule(type), visible, disable };
  });
