/*
 * Tests how `AppStore.checkVersion` judges the published versions and what the button of its
 * update dialog does. A test publishes rows in the sandbox table, runs the check and reads the
 * status together with a real `AlertStore`. Configuration, store links and restarts are replaced
 * by spies, so a press on the button can be observed without leaving the test.
 */
import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { APIManager } from '@/core/network/APIManager';
import { updates } from '@/platform/device/updates';
import { links } from '@/platform/links/links';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import type { RootStore } from '../RootStore';
import { AlertStore } from './AlertStore';
import { AppStore } from './AppStore';

const { world } = await startServices();
const platform = Platform.OS;
let configuration: Record<string, string> = {};
let store: AppStore;
let alert: AlertStore;

beforeEach(() => {
  alert = new AlertStore({} as RootStore);
  // The check and its dialogs read nothing from the root store but `AlertStore`, so this stub is
  // enough.
  store = new AppStore({ AlertStore: alert } as RootStore);
  configuration = {};
  // Looks the variable up at each call, so a test can still fill or replace `configuration` after
  // this setup.
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => configuration[key]);
  vi.spyOn(links, 'open').mockResolvedValue(true);
  vi.spyOn(updates, 'restart').mockResolvedValue(true);
});
afterEach(() => {
  Object.assign(Platform, { OS: platform });
  // The services are started once for the whole file, so a fault left here would reach the next
  // test.
  world.faults.length = 0;
});

const publish = (...versions: object[]) => {
  tables['app-versions'] = () => versions as Record<string, unknown>[];
};
const pressUpdate = () => alert.actions?.[0]?.onPress();

// The running app counts as 7.4.7, build 620. Builds are compared for equality, not order: 619 is
// refused just as 621 is. With no rows the check returns early, which leaves 'CHECKING' without
// failing.
test.each([
  ['this version', [{ version: '7.4.7', build_number: '620' }], 'PASS'],
  [
    'this version as the newest of two',
    [
      { version: '7.4.6', build_number: '610' },
      { version: '7.4.7', build_number: '620' },
    ],
    'PASS',
  ],
  ['a newer build', [{ version: '7.4.7', build_number: '621' }], 'MISMATCH'],
  ['an older build', [{ version: '7.4.7', build_number: '619' }], 'MISMATCH'],
  ['another version', [{ version: '7.5.0', build_number: '620' }], 'MISMATCH'],
  ['no version at all', [], 'CHECKING'],
])('published is %s', async (_name, versions, status) => {
  publish(...versions);
  const check = store.checkVersion();
  if (status === 'MISMATCH') await expect(check).rejects.toThrow('Version mismatch');
  else await check;
  expect([store.checkVersionStatus, alert.visible]).toEqual([status, status === 'MISMATCH']);
});

test('the check can be switched off, and then asks nobody', async () => {
  configuration['should.skip.check.version'] = '1';
  const fetch = vi.spyOn(APIManager, 'fetch');
  await store.checkVersion();
  expect([store.checkVersionStatus, fetch.mock.calls]).toEqual(['PASS', []]);
});

test('a check that fails stops the start without a word', async () => {
  // The refused request is caught inside `checkVersion` before any dialog is offered, yet it ends
  // in the same error as a real mismatch.
  world.faults.push({ path: '/app-versions', kind: 'refused' });
  await expect(store.checkVersion()).rejects.toThrow('Version mismatch');
  expect([store.checkVersionStatus, alert.visible]).toEqual(['MISMATCH', false]);
});

test.each([
  ['a new build', async () => true, 1],
  ['no new build', async () => false, 0],
  ['a failure', () => Promise.reject(new Error('offline')), 1],
])('an update over the air: %s', async (_name, fetch, restarts) => {
  vi.spyOn(updates, 'fetch').mockImplementation(fetch);
  publish({ version: '7.4.7', build_number: '621', type: 'app' });
  await store.checkVersion().catch(() => {});
  pressUpdate();
  expect(alert.visible).toBe(false);
  // Lets the promises inside `updateVersion` settle first. A failed fetch still restarts; only the
  // answer false does not.
  await new Promise((next) => setTimeout(next));
  expect(updates.restart).toHaveBeenCalledTimes(restarts);
});

test.each([
  ['ios', 'itms-apps://wendora'],
  ['android', 'market://wendora'],
  ['web', undefined],
])('an update from the store of %s', async (os, link) => {
  Object.assign(Platform, { OS: os });
  configuration = { 'deeplink.app.store.ios': 'itms-apps://wendora', 'deeplink.app.store.android': 'market://wendora' };
  publish({ version: '8.0.0', build_number: '700', type: 'store' });
  await store.checkVersion().catch(() => {});
  pressUpdate();
  // Unlike the dialog for an update over the air, this one stays open after the press.
  expect(alert.visible).toBe(true);
  expect(vi.mocked(links.open).mock.calls).toEqual(link ? [[link]] : []);
  // The web has no entry in `storeLinks`, so the press restarts the app instead of opening a link.
  expect(updates.restart).toHaveBeenCalledTimes(link ? 0 : 1);
});
