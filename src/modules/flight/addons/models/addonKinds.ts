import type { ImageManager } from '@/common/assets/ImageManager';
import type { SSRCategoryEnum } from '../../models/booking/SSRCategoryEnum';

export type AddonKind = Exclude<SSRCategoryEnum, 'UNKNOWN'>;

export interface AddonEntry {
  readonly key: AddonKind;
  /** The menu switch that shows it. */
  readonly configKey: string;
  /** By name, so that no picture is loaded before it is drawn. */
  readonly icon: keyof typeof ImageManager.v2.icon32;
  /** A label. */
  readonly title: string;
}

const entry = (key: AddonKind, name: string, icon: AddonEntry['icon']): AddonEntry => ({
  key,
  configKey: `add.on.menu.type.${name}`,
  icon,
  title: `add.on.type.${name}`,
});

/** In the order in which they are listed. */
export const ADDON_KINDS: readonly AddonEntry[] = [
  entry('BAGGAGE', 'baggage', 'Product_Baggage'),
  entry('BAGGAGE_SPECIAL', 'baggage.special', 'Product_Special_Belonging'),
  entry('MEAL', 'meal', 'Product_Meal_Product'),
  entry('SEAT', 'seat', 'Product_Seat_Product'),
  entry('INSURANCE', 'insurance', 'Product_Protection'),
  entry('PRIORITY_BOARDING', 'priority.boarding', 'Product_First_priority'),
  entry('FLEXIBLE', 'flexible', 'Product_Change_flight'),
  entry('REFUND', 'refund', 'Product_Refunable'),
  entry('INFANT', 'infant', 'Product_Infant'),
];
