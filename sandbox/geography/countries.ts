import { type CountryCode, getCountries, getCountryCallingCode } from 'libphonenumber-js';

export interface Country {
  /** The same number in every service: phone codes, passport countries, nationalities. */
  readonly id: number;
  readonly code: string;
  readonly dialCode: string;
  readonly en: string;
  readonly th: string;
  /** The name in plain Latin letters, as forms want a nationality's. */
  readonly nationality: string;
}

/** Territories on another country's calling code: they would hide that country when it is looked up by code. */
const withoutOwnCode = new Set(
  'AC AI AS AX BL BM BQ CC CX EH GG GU IM JE KY MF MP MS PR SJ SX TA TC VA VG VI YT'.split(' '),
);

const names = (locale: string) => {
  const long = new Intl.DisplayNames(locale, { type: 'region' });
  const short = new Intl.DisplayNames(locale, { type: 'region', style: 'short' });
  return (code: string) => (['HK', 'MO'].includes(code) ? short : long).of(code) ?? code;
};
const plain = (name: string) =>
  name
    .replace(/\(.*\)/, '')
    .replace('&', 'and')
    .normalize('NFD')
    .replace(/[^\w -]/g, '')
    .replace(/\s+/g, ' ')
    .trim();
const english = names('en');
const thai = names('th');

/** Thailand first: the first entry is the default of every phone field. */
export const countries: readonly Country[] = getCountries()
  .filter((code) => !withoutOwnCode.has(code))
  .map((code: CountryCode) => ({ code, dialCode: getCountryCallingCode(code), en: english(code), th: thai(code) }))
  .map((country) => ({ ...country, nationality: plain(country.en) }))
  .sort((a, b) => Number(b.code === 'TH') - Number(a.code === 'TH') || a.en.localeCompare(b.en))
  .map((country, n) => ({ id: n + 1, ...country }));

export const countryByCode = new Map(countries.map((country) => [country.code, country]));
