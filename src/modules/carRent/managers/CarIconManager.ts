/*
 * Maps facility and add-on keys to icons and builds the chips that show a car's facilities. The
 * two lookups treat an unknown key differently: a facility without an icon is dropped, while an
 * add-on falls back to a default picture.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { t } from '@/core/locale/Translations';
import type { CarFacility } from '../models/CarFacility';

/**
 * Ready for display: the text is already translated, so chips must be built anew after a change of
 * language.
 */
export interface FacilityChip {
  readonly text: string;
  readonly icon: string;
  readonly mode: 'positive';
}

const { icon16, icon20, icon32, commons } = ImageManager.v2;

/**
 * Being listed here is also what lets a facility become a chip.
 */
const allFacilitiesImg = new Map([
  ['car.type.door', icon16.car_door_16px],
  ['car.type.seat', icon20.Business_20px],
  ['car.type.largeBag', icon16.Luggage_16px],
  ['car.type.smallBag', icon16.Backpack_16px],
  ['car.type.transmission.automatic', icon16.gearbox_16px],
  ['car.type.transmission.manual', icon16.gearbox_16px],
  ['car.type.air', icon16.flake_16px],
  ['car.type.usb', icon16.usb_16px],
]);

const addOnIcons = new Map([
  ['CSI', icon32.baby_seat_illus],
  ['CSB', icon32.child_seat_illus],
  ['CST', icon32.booter_seat_illus],
  ['NVS', icon32.map_illus],
  ['ADD', commons.ABG_additional_driver],
  ['PAI', commons.Personal_accident_insurance],
  ['CDW', commons.Collision_damage_waiver],
  ['TPW', commons.Theft_protection],
]);

/** The pictures of facilities and add-ons. For views only: it loads the icons. */
export const CarIconManager = {
  allFacilitiesImg,

  /** Chips for those of the first `count` facilities that have an icon. */
  facilityShort: (facilities: readonly CarFacility[], count?: number): FacilityChip[] =>
    facilities.slice(0, count || undefined).flatMap(({ key, keyShort, value }) => {
      // The list is cut before the lookup, so dropped entries are not made up for: a count of 3
      // with one unknown key among the first three gives 2 chips. A count of 0 or none takes the
      // whole list.
      const icon = allFacilitiesImg.get(key);
      // The empty array adds nothing to the result, as flatMap flattens it away.
      return icon ? { text: t(keyShort, { value }), icon, mode: 'positive' } : [];
    }),

  /** The icon of an add-on. */
  getIcon: (key: string): string => addOnIcons.get(key) ?? commons.Default_addons,
};
