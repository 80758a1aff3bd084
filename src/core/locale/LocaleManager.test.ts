/*
 * Follows a choice of language from storage through the labels request to the session, the store
 * and the drawn text, with `world.faults` refusing, cutting or slowing that request. The tests
 * share one LocaleManager, session and storage, and labels loaded by one test stay held for those
 * after it. Their order therefore matters: 'th 1' in the second test was loaded by the start
 * tests, and 'ja' in the fourth by the third.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { storage } from '@/platform/storage/storage';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import { ConfigurationManager } from '../config/ConfigurationManager';
import { APP_LANG } from '../constants';
import { StorageManager } from '../device/StorageManager';
import { session } from '../session';
import { Datetime } from './Datetime';
import { LanguageManager } from './LanguageManager';
import { LocaleManager } from './LocaleManager';
import { Translations, t } from './Translations';

const { world } = await startServices();
const store = { locale: { locale: 'en' } } as RootStore;
const keep = (code: string) => StorageManager.default.setData([[APP_LANG, code]]);
const refuse = (kind: 'refused' | 'cut' = 'refused', times?: number) =>
  world.faults.push({ path: '/app-labels', kind, times });

/**
 * Part of the served greeting and read at each request, so 'th 1' against 'th 2' tells held texts
 * from newly loaded ones.
 */
let greeting = 1;
beforeEach(async () => {
  world.faults.length = 0;
  tables['app-labels'] = (_world, locale) => [
    { key: 'greeting', value: 'replaced by the last of its key' },
    { key: 'greeting', value: `${locale} ${greeting}` },
    { key: 'bare' },
    { value: 'nameless' },
  ];
  await LanguageManager.fetch();
});

// Has to run before any labels are loaded: for a held language `init` makes no request, and the
// cut answer would go unnoticed.
test('the app does not start without texts', async () => {
  refuse('cut');
  await expect(LocaleManager.init(store)).rejects.toMatchObject({ success: false });
});

test.each([
  ['the kept language, however it is written', 'TH', 'th'],
  ['one that the service has switched off since', 'zh', 'zh'],
  ['English when the kept one is no longer offered', 'fr', 'en'],
])('starts in %s', async (_name, kept, locale) => {
  // A kept language that is not offered leaves the session as it was, so without this the 'fr' row
  // would start in the 'zh' of the row before.
  session.locale = 'en';
  await keep(kept);
  await LocaleManager.init(store);
  expect([LocaleManager.locale, store.locale.locale, t('greeting')]).toEqual([locale, locale, `${locale} 1`]);
  // The choice is written back in lower case: 'TH' becomes 'th', and 'fr' gives way to 'en'.
  expect(await StorageManager.default.getData(APP_LANG)).toBe(locale);
  expect(t('bare')).toBe('');
});

test('a language is loaded once, and again only when forced', async () => {
  greeting = 2;
  // With every request for labels refused, the next fetch can succeed only from held texts; 'TH'
  // finds them because the code is lowered first.
  refuse();
  await LocaleManager.fetch('TH');
  expect([session.locale, t('greeting')]).toEqual(['th', 'th 1']);
  world.faults.length = 0;
  await LocaleManager.fetch('th', true);
  expect(t('greeting')).toBe('th 2');
});

test('a change that cannot be made leaves the language as it is', async () => {
  // Held since the start tests, hence 'en 1' below although the service would now give 'en 2'.
  await LocaleManager.fetch('en');
  refuse();
  await expect(LocaleManager.fetch('ja')).rejects.toMatchObject({ success: false });
  await expect(LocaleManager.fetch('')).rejects.toBe('fail');
  expect([session.locale, store.locale.locale, t('greeting')]).toEqual(['en', 'en', 'en 1']);
  expect(await StorageManager.default.getData(APP_LANG)).toBe('en');
  world.faults.length = 0;
  await LocaleManager.fetch('ja');
  expect(t('greeting')).toBe('ja 2');
});

test('of two choices the later one counts, however long the texts of the first take', async () => {
  // Meets the forced 'th' alone, which asks first; 'ja' is held and needs no request. By the time
  // 'th' arrives a later question has been asked, so its texts are stored but the language is not
  // set.
  world.faults.push({ path: '/app-labels', kind: 'slow', ms: 50, times: 1 });
  const late = LocaleManager.fetch('th', true);
  await LocaleManager.fetch('ja');
  await late;
  expect([session.locale, store.locale.locale, t('greeting')]).toEqual(['ja', 'ja', 'ja 2']);
});

test('a phone without room starts and switches all the same', async () => {
  vi.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
  await LocaleManager.init(store);
  await LocaleManager.fetch('en');
  expect([session.locale, store.locale.locale, t('greeting')]).toEqual(['en', 'en', 'en 1']);
});

test('whatever is drawn by a new label finds calls and dates in the new language too', async () => {
  await LocaleManager.fetch('en');
  const march = () => Datetime.format('2024-03-05', 'MMMM');
  const drawn: string[] = [];
  const stop = Translations.onChange(() => drawn.push(t('greeting'), session.locale, march()));
  // Calls back once, hence three entries. The session and Datetime have to be set before
  // Translations announces the change, or the label would be Thai beside an English month.
  await LocaleManager.fetch('th');
  stop();
  expect(drawn).toEqual(['th 2', 'th', 'มีนาคม']);
});

test('the prefix of the configuration stands before every text', async () => {
  tables['app-configurations'] = () => [{ key: 'label.prefix', value: '*' }];
  await ConfigurationManager.fetch();
  // The prefix is joined on while labels load, so this takes a language that is not held yet. It
  // goes before the value, not the key, which is why '*greeting' does not exist.
  await LocaleManager.fetch('ko');
  expect([t('greeting'), Translations.exists('*greeting')]).toEqual(['*ko 2', false]);
});
