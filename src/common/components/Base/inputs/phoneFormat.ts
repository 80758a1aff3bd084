import { AsYouType, type CountryCode } from 'libphonenumber-js/max';

/** The formatter would drop all that follows a letter. */
const numberIn = (text: string) => text.replace(/[^+\p{Nd}]/gu, '');

/** A number in the national form of a country ("TH"), as far as it is typed: "081-234-5". */
export function formatPhone(text: string, region = ''): string {
  const formatted = new AsYouType(region as CountryCode).input(numberIn(text));
  return region === 'US' ? formatted : formatted.replaceAll(' ', '-');
}

/** The digits of a number, after the "+" when it has one. */
export function phoneCharacters(text: string, region = ''): string {
  const formatter = new AsYouType(region as CountryCode);
  formatter.input(numberIn(text));
  return formatter.getChars();
}

/** What a field shows that showed `shown` and in which `typed` is left after a key. */
export function retypePhone(typed: string, shown: string, region?: string): string {
  // The form would put a deleted bracket straight back, so the digit before it goes.
  const lostBracket = /\D$/.test(shown) && typed === shown.slice(0, -1);
  return lostBracket ? phoneCharacters(typed, region).slice(0, -1) : formatPhone(typed, region);
}
