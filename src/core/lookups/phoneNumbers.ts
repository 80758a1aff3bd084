import type { CountryCode } from 'libphonenumber-js/max';
import { isValidPhoneNumber } from '@/platform/kits';
import { TextFormatUtil } from '../locale/TextFormatUtil';
import { CountryPhoneCodeManager } from './CountryPhoneCodeManager';
import { defaultPhoneNumber, type PhoneNumberValue } from './PhoneNumberValue';

/** An empty phone field, on the first calling code of the list. */
export const emptyPhoneNumber = (): PhoneNumberValue => ({
  phoneCode: CountryPhoneCodeManager.countryPhoneCodes[0] ?? defaultPhoneNumber.phoneCode,
  value: '',
});

/** Whether the country of the calling code has numbers like this one. */
export const isPhoneNumber = ({ phoneCode, value }: PhoneNumberValue): boolean =>
  isValidPhoneNumber(value, phoneCode.country.code as CountryCode);

/** "081-234-5678"; no text while the number or its calling code is missing or unreadable. */
export const nationalPhone = ({ phoneCode, value }: PhoneNumberValue): string =>
  phoneCode.code && value ? TextFormatUtil.phoneFormatNational(`+${phoneCode.code}${value}`).replaceAll(' ', '-') : '';
