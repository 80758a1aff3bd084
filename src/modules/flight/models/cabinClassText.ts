import { t } from '@/core/locale/Translations';
import type { CabinClassEnum } from './CabinClassEnum';

/** The name of a cabin class in the app's language; no class has none. */
export const cabinClassText = (cabinClass: CabinClassEnum | undefined): string =>
  cabinClass ? t(`flight.cabin_class.${cabinClass.toLowerCase()}.title`) : '';
