/*
 * Tests what the country, currency and distance unit lookups share: the default choice, a kept
 * choice, a new one and a failed call. `keep` writes choices to storage as an earlier run would
 * have left them, and `start` runs the three `init` methods and returns what they wrote to
 * `settings`. Storage, faults and language are reset before each test, but the managers are not,
 * so they still hold entries from earlier tests.
 */
import { beforeEach, expect, test } from 'vitest';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import { StorageManager } from '../device/StorageManager';
import { session } from '../session';
import { AppCountryManager } from './AppCountryManager';
import { CurrencyManager } from './CurrencyManager';
import { DistanceUnitManager } from './DistanceUnitManager';

const { world } = await startServices();
const storage = StorageManager.default;
const settings = { selectCountry: { id: '' }, selectCurrency: '', selectDistanceUnit: '' };
/**
 * The three can load side by side, as each writes a different field of `settings`.
 */
const start = async () => {
  await Promise.all([AppCountryManager, CurrencyManager, DistanceUnitManager].map((each) => each.init(settings)));
  return [settings.selectCountry.id, settings.selectCurrency, settings.selectDistanceUnit];
};
const keep = ([country, currency, unit]: readonly [country: string, currency: string, unit: string]) =>
  storage.setData([
    ['app_country', country],
    ['app_currency', currency],
    ['app_distance_unit', unit],
  ]);

beforeEach(async () => {
  world.faults.length = 0;
  session.locale = 'en';
  // Clears the kept choices, so that each test starts as someone who has chosen nothing.
  await storage.removeData(await storage.getAllKey());
});

test('who has chosen nothing has Thailand, baht and kilometres', async () => {
  expect(await start()).toEqual(['TH', 'THB', 'Km']);
});

// "jp" and "usd" are codes and match in either case. "mi" must match exactly, so it falls back to
// "Km" although "Mi" is offered.
test.each([
  ['as it is offered', ['JP', 'USD', 'Mi'], ['JP', 'USD', 'Mi']],
  ['codes in small letters, a unit in others than offered', ['jp', 'usd', 'mi'], ['JP', 'USD', 'Km']],
  ['no longer offered', ['XX', 'XXX', 'Li'], ['TH', 'THB', 'Km']],
] as const)('a kept choice: %s', async (_name, kept, chosen) => {
  await keep(kept);
  expect(await start()).toEqual(chosen);
  expect([AppCountryManager.country, CurrencyManager.currency, DistanceUnitManager.distanceUnit]).toEqual(chosen);
  // Storage still has the text that was kept: a start that turns "XX" into "TH" does not write
  // "TH" back.
  expect(await storage.getData('app_country')).toBe(kept[0]);
});

test('a choice holds at once and after the next start', async () => {
  await AppCountryManager.setCountry('jp');
  await CurrencyManager.setCurrency('usd');
  await DistanceUnitManager.setDistanceUnit('Mi');
  // No start in between: the getters give the new choice at once, in the spelling that is offered.
  expect([AppCountryManager.country, CurrencyManager.currency, DistanceUnitManager.distanceUnit]).toEqual([
    'JP',
    'USD',
    'Mi',
  ]);
  // The choice is stored as it was passed, in small letters, and the next start finds "USD" from
  // it.
  expect(await storage.getData('app_currency')).toBe('usd');
  expect(await start()).toEqual(['JP', 'USD', 'Mi']);
});

test('countries are named in the language of the moment, else in English', async () => {
  // Thailand has both names and both icons, to show which is preferred; Laos has only the second
  // of each. The empty record becomes an entry whose code is an empty text.
  tables['app-countries'] = () => [
    { code: 'TH', name_th: 'ไทย', name_en: 'Thailand', flag_icon_url: '/th.png', icon: '/old.png' },
    { code: 'LA', name_en: 'Laos', icon: '/la.png' },
    {},
  ];
  session.locale = 'th';
  await AppCountryManager.fetch();
  expect(AppCountryManager.getCountryFromCode('TH')).toMatchObject({ name: 'ไทย', icon: '/th.png' });
  expect(AppCountryManager.getCountryFromCode('LA')).toMatchObject({ name: 'Laos', icon: '/la.png' });
  expect(AppCountryManager.getCountryFromCode('JP')?.nameEn).toBe('Japan'); // the name that an earlier answer gave
  // An answer replaces the list, here with three entries, but only adds to the map, which is why
  // Japan is still found.
  expect(AppCountryManager.countries).toHaveLength(3);
  expect((await start())[0]).toBe('TH'); // the entry without a code is not the choice of who has none
});

test('a currency without a sign of its own is written by its code', async () => {
  // Three ways to have no sign: an empty symbol, a missing one, and "XXX", which is in no record.
  tables['app-currencies'] = () => [
    { short_name: 'THB', symbol: '฿' },
    { short_name: 'CHF', symbol: '' },
    { short_name: 'SEK' },
  ];
  await CurrencyManager.fetch();
  expect(['THB', 'CHF', 'SEK', 'XXX'].map((id) => CurrencyManager.getSymbol(id))).toEqual(['฿', 'CHF', 'SEK', 'XXX']);
});

test('a failed call fails the start and keeps what was there', async () => {
  await keep(['JP', 'USD', 'Mi']);
  // Without `times` the fault stands until the next reset.
  world.faults.push({ path: '/app-distance-units', kind: 'cut' });
  await expect(DistanceUnitManager.init(settings)).rejects.toMatchObject({ success: false });
  // The units held from before the cut are still there, as a failed call does not empty the list.
  expect(DistanceUnitManager.distanceUnits.map(({ id }) => id)).toEqual(['Km', 'M', 'Mi']);
  expect(DistanceUnitManager.distanceUnits[0]?.image).toMatch(/^http/);
});
