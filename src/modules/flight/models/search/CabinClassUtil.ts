/*
 * Maps a cabin class to translated texts and to an icon; an undefined class is accepted
 * throughout.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { t } from '@/core/locale/Translations';
import { CabinClassEnum } from './CabinClassEnum';

type CabinClass = CabinClassEnum | undefined;

/** Names and pictures of the cabin classes. No class has empty ones. */
export const CabinClassUtil = {
  // The class in lower case becomes part of the translation key: PREMIUM_ECONOMY asks for
  // `flight.cabin_class.premium_economy.title`. A new class therefore needs its texts under such
  // keys.
  getCabinClassText: (cabinClass: CabinClass): string =>
    cabinClass ? t(`flight.cabin_class.${cabinClass.toLowerCase()}.title`) : '',
  getCabinClassSubText: (cabinClass: CabinClass): string =>
    cabinClass ? t(`flight.cabin_class.${cabinClass.toLowerCase()}.sub.title`) : '',
  getIconCabinClass(cabinClass: CabinClass): string {
    const { Economy, Premium_Economy, Business_class, First_Class } = ImageManager.v2.icon32;
    if (cabinClass === CabinClassEnum.ECONOMY) return Economy;
    if (cabinClass === CabinClassEnum.PREMIUM_ECONOMY) return Premium_Economy;
    if (cabinClass === CabinClassEnum.BUSINESS) return Business_class;
    // An undefined class passes the checks above and ends here as an empty string.
    return cabinClass === CabinClassEnum.FIRST ? First_Class : '';
  },
};
