/*
 * Describes the kinds of add-on that the step can list, each with its menu switch, icon name and
 * label key. The array's order is the order of display, so moving an entry moves its card. The
 * imports are of types only and load nothing at run time.
 */
import type { ImageManager } from '@/common/assets/ImageManager';
import type { SSRCategoryEnum } from '../../models/booking/SSRCategoryEnum';

/**
 * A category added to the enum becomes a kind here too. The `Record` in `sampleSSRs` then stops
 * compiling until it has samples for it, but the array below does not complain.
 */
export type AddonKind = Exclude<SSRCategoryEnum, 'UNKNOWN'>;

export interface AddonEntry {
  /**
   * Also leads to the kind's screen: `FlightAddon` opens the route `capitalized(key)`, so
   * PRIORITY_BOARDING goes to "Priority_boarding".
   */
  readonly key: AddonKind;
  /** The menu switch that shows it. */
  readonly configKey: string;
  /** The icon's name, so that no picture is loaded before it is drawn. */
  readonly icon: keyof typeof ImageManager.v2.icon32;
  /** A label. */
  readonly title: string;
}

/** The kinds in the order in which they are listed. */
export const ADDON_KINDS: readonly AddonEntry[] = [
  { key: 'BAGGAGE', configKey: 'add.on.menu.type.baggage', icon: 'Product_Baggage', title: 'add.on.type.baggage' },
  {
    key: 'BAGGAGE_SPECIAL',
    configKey: 'add.on.menu.type.baggage.special',
    icon: 'Product_Special_Belonging',
    title: 'add.on.type.baggage.special',
  },
  { key: 'MEAL', configKey: 'add.on.menu.type.meal', icon: 'Product_Meal_Product', title: 'add.on.type.meal' },
  { key: 'SEAT', configKey: 'add.on.menu.type.seat', icon: 'Product_Seat_Product', title: 'add.on.type.seat' },
  {
    key: 'INSURANCE',
    configKey: 'add.on.menu.type.insurance',
    icon: 'Product_Protection',
    title: 'add.on.type.insurance',
  },
  {
    key: 'PRIORITY_BOARDING',
    configKey: 'add.on.menu.type.priority.boarding',
    icon: 'Product_First_priority',
    title: 'add.on.type.priority.boarding',
  },
  {
    key: 'FLEXIBLE',
    configKey: 'add.on.menu.type.flexible',
    icon: 'Product_Change_flight',
    title: 'add.on.type.flexible',
  },
  { key: 'REFUND', configKey: 'add.on.menu.type.refund', icon: 'Product_Refunable', title: 'add.on.type.refund' },
  { key: 'INFANT', configKey: 'add.on.menu.type.infant', icon: 'Product_Infant', title: 'add.on.type.infant' },
];
