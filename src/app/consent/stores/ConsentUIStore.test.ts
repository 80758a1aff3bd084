/*
 * Tests the consent gate's rules from phone storage up to the screen store, with the real managers
 * and a content service that answers from tables. A test publishes lists, puts answers into
 * storage, calls restart to load both, and checks what counts as accepted or what the screens
 * would show. Managers, storage and the fault list are shared by the tests: beforeEach resets
 * storage and faults, restart resets the managers, and a test that skips restart may see the lists
 * of the one before.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { StorageManager } from '@/core/device/StorageManager';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { session } from '@/core/session';
import { tables } from '../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../test/services';
import type { RootStore } from '../../RootStore';
import { ConsentManager } from '../managers/ConsentManager';
import { TermPolicyManager } from '../managers/TermPolicyManager';
import { ConsentStore } from './ConsentStore';
import { ConsentUIStore } from './ConsentUIStore';

const { world } = await startServices();
const storage = StorageManager.default;
/**
 * p.terms.2 is not in the default lists but belongs here, or an answer stored for it would outlast
 * its test.
 */
const KEYS = ['c.necessary', 'c.analytic', 'c.marketing', 'p.terms', 'p.privacy', 'p.terms.2'];

let asked: string[];
beforeEach(async () => {
  session.locale = 'en';
  asked = [];
  world.faults.length = 0;
  tables['app-consents'] = (_world, locale) => [
    { key: 'c.necessary', type: 'Necessary', name: `Necessary ${locale}`, force_enable: true },
    { key: 'c.analytic', type: 'Analytic', name: `Analytics ${locale}`, sub_title: 'Why', detail: '<p>How</p>' },
    { key: 'c.marketing', type: 'Marketing', name: `Offers ${locale}` },
  ];
  publishPolicies('p.terms', 'p.privacy');
  await storage.removeData(KEYS);
});

/**
 * The type is the middle part of the key: p.terms and p.terms.2 both give terms, so a new key can
 * be published for the same type.
 */
function publishPolicies(...keys: string[]) {
  tables['app-policies'] = (_world, locale) => {
    asked.push(locale);
    return keys.map((key) => ({ key, type: key.split('.')[1], name: `${key} ${locale}` }));
  };
}
const answer = (answers: Record<string, string>) => storage.setData(Object.entries(answers));

/** What a new start of the app does: it loads both lists and reads the answers that the phone holds. */
async function restart() {
  // The list is not requested again while initialized is true and the locale is the same. The
  // entries are emptied too, so that a failed load leaves an empty list and not the one from
  // before.
  for (const manager of [ConsentManager, TermPolicyManager])
    Object.assign(manager, { initialized: false, entries: [] });
  await Promise.all([ConsentManager.init(), TermPolicyManager.init()]);
  return { policies: TermPolicyManager.acceptedPolicy, consents: ConsentManager.acceptedConsent };
}
const openScreens = () =>
  new ConsentUIStore(new ConsentStore({ locale: { locale: session.locale } } as unknown as RootStore));

const all = {
  'c.necessary': 'true',
  'c.analytic': 'false',
  'c.marketing': 'true',
  'p.terms': 'true',
  'p.privacy': 'true',
};

// The last two columns are the expected results for policies and consents. A consent needs exactly
// 'true' or 'false', so '1' leaves it open; a policy takes any text that is not empty, so '1'
// passes and '' does not.
test.each([
  ['nothing is answered', {}, false, false],
  ['everything is answered, be it with no', all, true, true],
  ['a consent holds no real answer', { ...all, 'c.analytic': '1' }, true, false],
  ['a policy holds any text', { ...all, 'p.terms': '1' }, true, true],
  ['one policy is left', { ...all, 'p.terms': '' }, false, true],
])('at the start, when %s', async (_case, answers, policies, consents) => {
  await answer(answers);
  expect(await restart()).toEqual({ policies, consents });
});

test('a policy published under a new key is asked again', async () => {
  await answer(all);
  publishPolicies('p.terms.2', 'p.privacy');
  expect(await restart()).toEqual({ policies: false, consents: true });
});

test('what cannot be loaded or read never stops the start', async () => {
  await answer(all);
  world.faults.push({ path: '/app-policies', kind: 'cut' });
  // With the policies cut off, the first read is one for a consent. That consent stays unanswered,
  // while the empty policy list counts as accepted.
  vi.spyOn(storage, 'getData').mockRejectedValueOnce(new Error('unreadable'));
  expect(await restart()).toEqual({ policies: true, consents: false });
});

test('accepting stores every policy and each switch, and the next start passes the gate', async () => {
  await restart();
  const store = openScreens();
  await Promise.all([store.getPolicy(), store.getConsent()]);
  expect(store.consentSettingList.map(({ title, value, onPress }) => [title, value, Boolean(onPress)])).toEqual([
    ['Necessary en', true, false],
    ['Analytics en', true, true],
    ['Offers en', true, true],
  ]);
  // Turning Analytics off gives exactly the answers in `all`, with which storage is compared next.
  store.consentSettingList[1]?.onPress?.(false);
  await store.onAcceptApp();
  expect(await Promise.all(Object.keys(all).map((key) => storage.getData(key)))).toEqual(Object.values(all));
  expect(await restart()).toEqual({ policies: true, consents: true });

  // A switch that was moved but not accepted is back when a screen opens again.
  store.consentSettingList[2]?.onPress?.(false);
  await store.getConsent();
  expect(store.consentSettingList.map(({ value }) => value)).toEqual([true, false, true]);
});

test('an answer that cannot be kept is reported, and does not count', async () => {
  await restart();
  const store = openScreens();
  await Promise.all([store.getPolicy(), store.getConsent()]);
  // Policies are stored first, so the one rejected write hits a policy. Its answer is not put into
  // the map, and no consent is written.
  vi.spyOn(storage, 'setData').mockRejectedValueOnce(new Error('full'));
  await expect(store.onAcceptApp()).rejects.toThrow('full');
  expect(TermPolicyManager.acceptedPolicy).toBe(false);
});

test('policies are loaded once a language, and again after a failure', async () => {
  await restart();
  const store = openScreens();
  await store.getPolicy();
  await store.getPolicy();
  expect(asked).toEqual(['en']);

  world.faults.push({ path: '/app-policies', kind: 'refused', times: 1 });
  // The refusal brings back the English list and localePolicy stays en, so the next call for th
  // asks again and succeeds.
  await store.getPolicy('th');
  expect([store.getPolicyByType('terms')?.name, store.isLoadingPolicy]).toEqual(['p.terms en', false]);
  await store.getPolicy('th');
  expect(store.getPolicyByType('terms')?.name).toBe('p.terms th');
  session.locale = 'th';
  await store.getPolicy();
  expect(asked).toEqual(['en', 'th']);
});

test('the language chosen last decides which policies are shown', async () => {
  await restart();
  const store = openScreens();
  await store.getPolicy();
  world.faults.push({ path: 'locale=th', kind: 'slow', ms: 100 });
  const thai = store.getPolicy('th');
  // English is already shown, so this call loads nothing, but it still makes the Thai list
  // outdated when that arrives.
  await store.getPolicy('en');
  expect(store.isLoadingPolicy).toBe(false);
  await thai;
  expect(store.policy[0]?.name).toBe('p.terms en');
});

test('the current language is offered first, and an unknown one changes nothing', async () => {
  tables['app-languages'] = () => ['TH', 'EN', 'JA'].map((language_code, order) => ({ language_code, order }));
  await LanguageManager.fetch();
  const store = openScreens();
  const order = () => store.settingLanguage.map(({ id }) => id).join(' ');
  store.getLanguage('ja');
  expect(order()).toBe('JA TH EN');
  // The order follows the argument of getLanguage; currentLanguage follows the root store's
  // locale, which is still en here.
  expect(store.currentLanguage?.text).toBe('EN');
  store.getLanguage('fr');
  expect(order()).toBe('TH EN JA');
});
