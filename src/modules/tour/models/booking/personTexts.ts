import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { fullName } from '@/modules/checkout/models/fullName';

export const withoutLeadingZero = (number: string): string => number.replace(/^0/, '');

/** "(+66) 081-234-5678", or the bare number where it cannot be read. `dialCode` has its plus. */
export function phoneText(dialCode: string, number: string): string {
  const national = /\d/.test(dialCode) ? TextFormatUtil.phoneFormatNational(dialCode + number) : '';
  return national ? `(${dialCode}) ${national.replaceAll(' ', '-')}` : withoutLeadingZero(number);
}

/** "Mr. SOMCHAI JAIDEE" */
export const travelerName = (title: string, ...names: readonly string[]): string =>
  fullName(title && `${title}.`, ...names);
