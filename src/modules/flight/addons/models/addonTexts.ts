import { capitalized } from '@/core/locale/capitalized';
import { t } from '@/core/locale/Translations';
import { wholeAmount } from '@/core/locale/wholeAmount';
import type { Passenger } from '../../models/booking/Passenger';
import type { SSRModel } from '../../models/booking/SSRModel';

/** "1,500 THB" */
export const priceOf = ({ structure }: SSRModel): string => `${wholeAmount(structure.price)} ${structure.currency}`;

/** "Somchai J." */
export const shortName = ({ displayName }: Passenger): string => displayName || t('flight.add.on.text.passenger');

/** "SOMCHAI J" */
export const headingName = ({ displayName }: Passenger): string =>
  displayName
    .replace(/[\s!-/:-@[-`{-~]+/g, ' ')
    .trim()
    .toUpperCase() || t('flight.add.on.text.passenger');

/**
 * The number is printed as it is, so the caller counts from 1 if people are to read it so.
 */
type Numbered = { readonly passenger: Passenger; readonly number: number };

/** "Adult 2", in English in every language. */
export const plainTypeIndex = ({ passenger, number }: Numbered): string => `${capitalized(passenger.type)} ${number}`;

/**
 * The label key is built from the passenger's type, so each type needs a label of its own.
 */
export const translatedTypeIndex = ({ passenger, number }: Numbered): string =>
  `${t(`add.on.passenger.type.${passenger.type}`)} ${number}`;
