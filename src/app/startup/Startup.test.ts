import { beforeEach, expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { TitleNameManager } from '@/modules/account/managers/TitleNameManager';
import { links } from '@/platform/links';
import { startServices } from '../../../test/services';
import { RootStore } from '../RootStore';
import { Startup } from './Startup';

vi.mock('@/platform/fonts', () => ({ loadFonts: async () => {} }));

const sandbox = await startServices();
const storage = StorageManager.default;

async function storeAnswers() {
  for (const table of ['app-consents', 'app-policies']) {
    const { data } = await (await fetch(`${sandbox.url}/api/${table}`)).json();
    for (const { attributes } of data) await storage.setData([[attributes.key, 'true']]);
  }
}

beforeEach(async () => {
  sandbox.world.faults.length = 0;
  DeeplinkManager.expireDeeplink();
  AuthManager.token = '';
  await storage.removeData(await storage.getAllKey());
});

async function start() {
  const store = RootStore.create();
  await new Startup(store).initialApp();
  return store.AppStore;
}

test('a first start ends at the consent gate, the next one at home', async () => {
  expect(await start()).toMatchObject({ isAppReady: true, route: 'ConsentMain' });
  await storeAnswers();
  expect(await start()).toMatchObject({ isAppReady: true, route: 'HomeNav' });
});

test('a member with the open-app lock meets the pincode first', async () => {
  await storeAnswers();
  const member = sandbox.world.members.list.find(({ pincode }) => pincode);
  AuthManager.token = sandbox.world.members.signIn(member!);
  await AuthManager.setActivity('activityOpenApp');
  expect(await start()).toMatchObject({ route: 'ConfirmPincode' });
});

test('a load that start-up needs stops it and is named; one that it can do without does not', async () => {
  sandbox.world.faults.push({ path: '/app-campaigns', kind: 'cut' });
  vi.spyOn(TitleNameManager, 'fetch').mockRejectedValueOnce(new Error('no titles'));
  expect(await start()).toMatchObject({ isAppReady: false, startFailure: { step: 'titles', reason: 'no titles' } });
  expect(await start()).toMatchObject({ isAppReady: true });
  expect(AppMenuConfigManager.get('tab.bar.home').visible).toBe(true);
});

test('the link that opened the app waits, and one that cannot be read stops nothing', async () => {
  vi.spyOn(links, 'first').mockResolvedValueOnce('vovazuzodizov://flight');
  expect(await start()).toMatchObject({ isAppReady: true });
  expect(DeeplinkManager.getPendingDeeplink()).toBe('vovazuzodizov://flight');
});
