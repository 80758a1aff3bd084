import { AsYouType, type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

/** The formatter would drop all that follows a letter. */
const charactersIn = (text: string) => text.replace(/[^+\p{Nd}]/gu, '');

/**
 * The number in a text. Phones fill in "+66 81 234 5678": the calling code of the chosen country stands beside the field,
 * and goes. What a country dials in its place is no part of the number, save for a 0.
 */
function numberIn(text: string, region: string): string {
  const typed = charactersIn(text);
  const whole = typed.startsWith('+') ? parsePhoneNumberFromString(typed) : undefined;
  // A number that is half typed can pass for a short local one, to which the kit adds digits.
  if (!whole?.isValid() || whole.number.length > typed.length) return typed;
  const dialled = `0${whole.nationalNumber}`;
  const number = charactersIn(whole.formatNational()) === dialled ? dialled : whole.nationalNumber;
  return parsePhoneNumberFromString(number, region as CountryCode)?.number === whole.number ? number : typed;
}

/** A number in the national form of a country ("TH"), as far as it is typed: "081-234-5". */
export function formatPhone(text: string, region = ''): string {
  const formatted = new AsYouType(region as CountryCode).input(numberIn(text, region));
  return region === 'US' ? formatted : formatted.replaceAll(' ', '-');
}

/** The digits of a number, after the "+" when it has one. */
export function phoneCharacters(text: string, region = ''): string {
  const formatter = new AsYouType(region as CountryCode);
  formatter.input(charactersIn(text));
  return numberIn(formatter.getChars(), region); // the formatter adds the "+" that is missing in "66812345678"
}

/** What a field shows that showed `shown` and in which `typed` is left after a key. */
export function retypePhone(typed: string, shown: string, region?: string): string {
  // The form would put a deleted bracket straight back, so the digit before it goes.
  const lostBracket = /\D$/.test(shown) && typed === shown.slice(0, -1);
  return lostBracket ? phoneCharacters(typed, region).slice(0, -1) : formatPhone(typed, region);
}
