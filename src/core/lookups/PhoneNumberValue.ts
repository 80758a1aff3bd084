import type { Country } from './Country';
import type { CountryPhoneCode } from './CountryPhoneCodeManager';

/** What a phone field of a form store holds. */
export interface PhoneNumberValue {
  phoneCode: Pick<CountryPhoneCode, 'code'> & {
    readonly id: string | null | undefined;
    readonly country: Omit<Country, 'id'> & { readonly id: string | number | undefined };
  };
  /** The number as it is dialled inside the country. */
  value: string;
}

/** The value that phone fields start with. Take a copy. */
export const defaultPhoneNumber: Readonly<PhoneNumberValue> = {
  phoneCode: {
    id: null,
    code: '',
    country: { id: -1, code: 'TH', name: '', flagIconUrl: '', displayValue: '', itemKey: '' },
  },
  value: '',
};
