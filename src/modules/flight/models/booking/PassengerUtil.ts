/*
 * Maps a traveller's kind to its translated texts and its picture. Both functions accept
 * undefined, so a passenger of unknown kind can be passed in unchecked.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { t } from '@/core/locale/Translations';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';

type PassengerType = PassengerTypeEnum | undefined;

/** Names and pictures of the kinds of traveller. No kind has empty ones. */
export const PassengerUtil = {
  // The kind's value is part of the translation key: "adult" looks up
  // `flight.passenger.type.adult.title`, so renaming an enum value also needs new translation
  // keys.
  getPassengerTypeText: (type: PassengerType): { title: string; subTitle: string } => ({
    title: type ? t(`flight.passenger.type.${type}.title`) : '',
    subTitle: type ? t(`flight.passenger.type.${type}.subTitle`) : '',
  }),
  getIconPassenger(type: PassengerType): string {
    const { Adult_32px, Child_32px, Infant_32px } = ImageManager.v2.commons;
    if (type === PassengerTypeEnum.ADULT) return Adult_32px;
    if (type === PassengerTypeEnum.CHILD) return Child_32px;
    return type === PassengerTypeEnum.INFANT ? Infant_32px : '';
  },
};
