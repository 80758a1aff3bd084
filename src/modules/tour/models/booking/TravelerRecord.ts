import type { Country } from '@/core/lookups/Country';
import type { Nationality } from '@/core/lookups/NationalityManager';
import type { PassengerTitle } from '@/modules/checkout/models/PassengerTitle';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';

/** A traveller as the form has saved them. Dates are calendar days. */
export interface TravelerRecord {
  readonly firstName: string;
  readonly lastName: string;
  readonly passportNumbers: string;
  readonly birthDate: string;
  readonly nationality: Nationality | undefined;
  readonly passportIssuingCountry: Country | undefined;
  readonly passportExpiryDate: string;
  readonly type: PassengerTypeEnum;
  /** The occupancy code of the slot. */
  readonly categoryKey: string;
  readonly title: PassengerTitle;
}
