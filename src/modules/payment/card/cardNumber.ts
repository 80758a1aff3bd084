import type { CardTypeLayout } from '../models/CardTypeLayout';

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The first type that the number belongs to, also while the number is still being typed. */
export const cardTypeOf = (number: string, types: readonly CardTypeLayout[]): CardTypeLayout | undefined =>
  number
    ? types.find(({ validate: { pattern } }) => pattern instanceof RegExp && number.search(pattern) >= 0)
    : undefined;

/** The digits in the groups that are printed on cards of their type. */
export function groupCardNumber(number: string, type: CardTypeLayout | undefined): string {
  if (!type) return number;
  const { format, length } = type.validate;
  const digits = length.length > 0 ? number.slice(0, Math.max(...length)) : number;
  if (!(format instanceof RegExp)) return digits;
  const groups = format.global ? digits.match(format) : format.exec(digits)?.slice(1);
  const grouped = groups?.filter(Boolean).join(' ') ?? '';
  return digitsOf(grouped) === digits ? grouped : digits; // never at the price of a digit
}

/** The checksum that every card number ends with. */
function hasCheckDigit(number: string): boolean {
  const sum = [...number].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

export const isCardNumber = (number: string, type: CardTypeLayout | undefined): boolean =>
  !!type?.validate.length.includes(number.length) && hasCheckDigit(number);

export const isSecurityCode = (code: string, type: CardTypeLayout | undefined): boolean =>
  /^\d+$/.test(code) && (type?.validate.cvcLength ?? [3, 4]).includes(code.length);
