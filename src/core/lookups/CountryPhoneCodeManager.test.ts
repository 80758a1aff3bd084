/*
 * Tests the calling codes and the naming of their countries. The first test goes through the
 * shared manager and makes its calls fail by faults in `world`; the others build `Country` and
 * `CountryPhoneCode` straight from raw records. Faults and language are shared state, so both are
 * put back after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { startServices } from '../../../test/services';
import { wrongBody } from '../../../test/wrongBody';
import { session } from '../session';
import { Country } from './Country';
import { CountryPhoneCode, CountryPhoneCodeManager } from './CountryPhoneCodeManager';

const { world } = await startServices();
afterEach(() => {
  world.faults.length = 0;
  session.locale = 'en';
});

test('phone fields start with Thailand, and a calling code finds its country', async () => {
  await CountryPhoneCodeManager.fetch();
  const [first] = CountryPhoneCodeManager.countryPhoneCodes;
  expect(first).toMatchObject({ code: '66', country: { code: 'TH', name: 'Thailand' } });
  expect(CountryPhoneCodeManager.getCountryPhoneCodeFromCode('66')).toBe(first);
  expect(CountryPhoneCodeManager.countryPhonecountryCodeMap.get('TH')).toBe(first);
  // The map's keys have no "+", and the lookup strips none: callers must pass "66".
  expect(CountryPhoneCodeManager.getCountryPhoneCodeFromCode('+66')).toBeUndefined();

  world.faults.push({ path: '/countryPhoneCode', kind: 'refused' });
  await expect(CountryPhoneCodeManager.fetch()).rejects.toMatchObject({ success: false });
  wrongBody('/countryPhoneCode');
  await expect(CountryPhoneCodeManager.fetch()).rejects.toMatchObject({ success: false });
  // Both failures reject before the list is assigned, so the very same object is still first.
  expect(CountryPhoneCodeManager.countryPhoneCodes[0]).toBe(first);
});

// Each case takes away the best remaining source: the name in the app's language, then `name.en`,
// then a `name` that is itself a text. The Japanese name in the second is ignored, as the language
// is Thai.
test.each([
  ['the language of the app', { name_locale: { th: 'ลาว' }, name: { en: 'Laos' } }, 'ลาว'],
  ['English', { name_locale: { ja: 'ラオス' }, name: { en: 'Laos' } }, 'Laos'],
  ['a plain name', { name: 'Laos' }, 'Laos'],
])('a country is named in %s', (_name, names, name) => {
  session.locale = 'th';
  const country = new Country({ id: 5, country: { code: 'la', flagIconUrl: '/la.png', ...names } });
  expect(country).toMatchObject({ id: '5', code: 'LA', name, flagIconUrl: '/la.png' });
  expect([country.displayValue, country.itemKey]).toEqual([`LA - ${name}`, '5']);
});

test('a country that was read before the language changed has its name in the new one', () => {
  const country = new Country({ country: { name_locale: { en: 'Laos', th: 'ลาว' } } });
  expect(country.name).toBe('Laos');
  session.locale = 'th';
  expect(country.name).toBe('ลาว');
});

test('an entry without a country', () => {
  // Empty texts are passed over in the search for a name, so nothing found gives undefined, while
  // the code stays an empty text.
  expect(new CountryPhoneCode({ country: null }).country).toMatchObject({ code: '', name: undefined });
});
