import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { type CountryPhoneCode, CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { isPhoneNumber } from '@/core/lookups/phoneNumbers';
import type { ContactPhone } from '@/modules/account/models/ContactPhone';
import type { Family } from '@/modules/account/models/Family';

/** What the phone field of a booking form holds. */
export interface FormPhone {
  /** The number as it is dialled inside the country. */
  readonly value: string;
  readonly phoneCode: CountryPhoneCode | undefined;
}
export const noPhone: FormPhone = { value: '', phoneCode: undefined };

/** An empty number is not wrong, but a missing calling code is. */
export function isRightPhone({ phoneCode, value: typed }: FormPhone): boolean {
  const value = typed.trim();
  if (!phoneCode?.country.code || value.startsWith('+')) return false;
  return !value || isPhoneNumber({ phoneCode, value });
}
export const isReadyPhone = (phone: FormPhone): boolean => Boolean(phone.value.trim()) && isRightPhone(phone);

/** The number of a person of the profile. A member may have given none but the one that signs in. */
export const phoneOfMember = ({ contact, phone }: Pick<Family, 'contact' | 'phone'>): ContactPhone =>
  contact.phone.cnumber || !phone ? contact.phone : phone;

/** A number of the profile, as a form holds it. A calling code that is missing or unknown gives none. */
export const formPhoneOf = ({ ccode, cnumber }: Pick<ContactPhone, 'ccode' | 'cnumber'>): FormPhone => ({
  value: TextFormatUtil.phoneFormatNational(cnumber).replace(/\D/g, ''),
  phoneCode: CountryPhoneCodeManager.getCountryPhoneCodeFromCode(ccode?.replaceAll('+', '')),
});
