import { ImageManager } from '@/common/assets/ImageManager';
import { t } from '@/core/locale/Translations';
import { BaggageTypeEnum } from '../models/BaggageTypeEnum';
import type { BaggageItem } from '../models/FacilityDetail';
import { SSRCategoryEnum } from '../models/SSRCategoryEnum';
import type { SSRStructure } from '../models/SSRModel';

const { PERSONAL_BAGGAGE, CARRYON_BAGGAGE } = BaggageTypeEnum;

/** The text with a weight, and the one for baggage that is only counted. */
const baggageTexts = {
  [PERSONAL_BAGGAGE]: [
    'flight.detail.facility.baggage.personal.item',
    'flight.detail.facility.baggage.personal.item.no.weight',
  ],
  [CARRYON_BAGGAGE]: ['flight.detail.facility.baggage.carray.on', 'flight.detail.facility.baggage.carry_on.no.weight'],
  [BaggageTypeEnum.LOAD_BAGGAGE]: [
    'flight.detail.facility.baggage.load',
    'flight.detail.facility.baggage.load.no.weight',
  ],
} as const;

/** How add-ons and free baggage are named and drawn wherever flights are shown. */
export const AddonUtil = {
  renderFreeBaggage({ baggageType, piece, weight }: BaggageItem): { text: string; icon: string } {
    const { Backpack_16px, Luggage_16px } = ImageManager.v2.icon16;
    const [withWeight, counted] = baggageTexts[baggageType ?? BaggageTypeEnum.LOAD_BAGGAGE];
    return {
      text: weight === 0 ? t(counted, { piece }) : t(withWeight, { piece, weight }),
      icon: baggageType === PERSONAL_BAGGAGE ? Backpack_16px : Luggage_16px,
    };
  },
  /** What a bought extra is called where it is only counted. */
  renderShortPurchasedSSR({ category, name }: SSRStructure): string {
    return category === SSRCategoryEnum.UNKNOWN
      ? name
      : t(`add.on.purchased.short.type.${category.toLowerCase().replaceAll('_', '.')}`);
  },
};
