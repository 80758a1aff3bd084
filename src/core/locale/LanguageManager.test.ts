/*
 * Loads the language list from the test services and checks its order, its defaults and the lookup
 * by code. The second test needs the first to have run, because both use the one shared
 * `LanguageManager`.
 */
import { expect, test } from 'vitest';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import { LanguageManager } from './LanguageManager';

const { world } = await startServices();

test('languages come in their order and are found by the code as the service spells it', async () => {
  tables['app-languages'] = () => [
    { order: 2, language_code: 'EN', display_label: 'English', visible: true },
    { order: 1, language_code: 'TH', icon: { data: { attributes: { url: '/th.png' } } } },
    { order: 3 },
  ];
  await LanguageManager.fetch();
  const [thai] = LanguageManager.language;
  // The record without a code is kept, with an empty id.
  expect(LanguageManager.language.map(({ id }) => id)).toEqual(['TH', 'EN', '']);
  expect(thai).toEqual({ id: 'TH', name: '', image: '/th.png', visible: false, disable: false, comingSoon: false });
  expect(LanguageManager.getLanguageFromCode('TH')).toBe(thai);
  expect(LanguageManager.getLanguageFromCode('th')).toBeUndefined();
});

test('a failed call leaves the languages as they were', async () => {
  // The call rejects before the list is replaced, so the three languages loaded above must still
  // be there.
  world.faults.push({ path: '/app-languages', kind: 'cut' });
  await expect(LanguageManager.fetch()).rejects.toMatchObject({ success: false });
  expect(LanguageManager.getLanguageFromCode('EN')?.name).toBe('English');
  expect(LanguageManager.language).toHaveLength(3);
});
