/*
 * Tests the fetching that `LocaleList` does once for each language, through the two managers built
 * on it, and the codes of `Nationality`. Standing faults show whether a call was made: with one in
 * place, `init` can only succeed by sending nothing. The managers keep their lists from test to
 * test, while faults and language are put back.
 */
import { afterEach, expect, test } from 'vitest';
import { startServices } from '../../../test/services';
import { session } from '../session';
import { Nationality, NationalityManager } from './NationalityManager';
import { PhoneCodeCountryManager } from './PhoneCodeCountryManager';

const { world } = await startServices();
afterEach(() => {
  world.faults.length = 0;
  session.locale = 'en';
});

test.each([
  ['countries', PhoneCodeCountryManager, '/countryPhoneCode', () => PhoneCodeCountryManager.countries],
  ['nationalities', NationalityManager, '/nationalities', () => NationalityManager.nationality],
])('%s are asked for once a language', async (_name, manager, path, list) => {
  world.faults.push({ path, kind: 'cut', times: 1 });
  // A failed first call leaves `initialized` false, so the next `init` asks again.
  await expect(manager.init()).rejects.toMatchObject({ success: false });
  await manager.init();
  const english = list();
  expect(english[0]).toMatchObject({ code: 'TH', name: 'Thailand' });
  world.faults.push({ path, kind: 'refused' });
  await manager.init();
  session.locale = 'th';
  await expect(manager.init()).rejects.toMatchObject({ success: false });
  // The list is assigned only after a good answer, so a refused Thai one leaves the English list
  // in place.
  expect(list()).toBe(english);
  world.faults.length = 0;
  await manager.init();
  expect(list()).not.toBe(english);
});

test('an answer in the language that was left comes too late', async () => {
  // The English answer is held back until the Japanese list is in. The second check in `init` then
  // finds the held list current and drops the late one.
  world.faults.push({ path: '/nationalities', kind: 'slow', ms: 50, times: 1 });
  const late = NationalityManager.init();
  session.locale = 'ja';
  await NationalityManager.init();
  const list = NationalityManager.nationality;
  await late;
  expect(NationalityManager.nationality).toBe(list);
});

test('names that were asked for before the language changed are asked for again', async () => {
  // `init` notes "en" before it waits and stores the answer under it. The language is "th" by
  // then, so the list does not count as current and the next `init` asks again.
  const asked = NationalityManager.init();
  session.locale = 'th';
  await asked;
  const english = NationalityManager.nationality;
  await NationalityManager.init();
  expect(NationalityManager.nationality).not.toBe(english);
});

test('a nationality has its code in capitals, however it is written', () => {
  const nationality = new Nationality({ id: 1, code: 'th', name: 'Thai' });
  expect(String(nationality)).toBe('TH - Thai');
  // The setter capitalises later assignments too, not just the constructor's.
  nationality.code = 'la';
  expect(nationality.displayValue).toBe('LA - Thai');
  expect(String(new Nationality())).toBe(' - ');
});
