/*
 * Runs the whole start of the app against a sandbox of its services and checks where it ends: at
 * the consent gate, at home, at the pincode, or stopped by a named failure. Later tests also call
 * listen and then play what comes from outside, such as a message, a tap, a shake or a return to
 * the app. Each start makes a new RootStore, but storage, the managers and the sandbox are shared
 * by all tests, which is why they are reset in between.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AnalyticsManager } from '@/core/AnalyticsManager';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { StorageManager } from '@/core/device/StorageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { TitleNameManager } from '@/modules/account/lookups/TitleNameManager';
import { NotificationHistoryManager } from '@/modules/notification/managers/NotificationHistoryManager';
import { NOTIFICATION_PUSH, NotificationManager } from '@/modules/notification/managers/NotificationManager';
import { ReferrerManager } from '@/modules/promotion/referral/ReferrerManager';
import { motion } from '@/platform/device/motion';
import { push } from '@/platform/device/push';
import { attribution } from '@/platform/links/attribution';
import { links } from '@/platform/links/links';
import { appEvents } from '@/platform/reports/appEvents';
import { cacheFolder } from '@/platform/storage/cacheFolder';
import { startServices } from '../../../test/services';
import { storeAnswers } from '../../../test/storeAnswers';
import { wrongBody } from '../../../test/wrongBody';
import { ConsentManager } from '../consent/managers/ConsentManager';
import { RootStore } from '../RootStore';
import { Startup } from './Startup';

vi.mock('@/platform/screen/fonts', () => ({ loadFonts: async () => {} }));
/**
 * vi.mock is lifted to the top of the module, so what its factory refers to has to be lifted as
 * well. The stub keeps the latest listener here, and a test brings the app back by calling
 * comeBack.
 */
const phone = vi.hoisted(() => ({ comeBack: () => {} }));
vi.mock('@/platform/device/comeback', () => ({
  onComeback: (listener: () => void) => {
    phone.comeBack = listener;
    return () => {};
  },
}));

/**
 * Awaited at the top level, so the services are up before the first test and are started once for
 * the whole file.
 */
const sandbox = await startServices();
const storage = StorageManager.default;

// Without this, a fault, a waiting link, a token or stored answers from one test would change the
// route that the next one reaches.
beforeEach(async () => {
  sandbox.world.faults.length = 0;
  DeeplinkManager.expireDeeplink();
  AuthManager.token = '';
  await storage.removeData(await storage.getAllKey());
});

/**
 * initialApp resolves even when the start fails, so a test reads the outcome from isAppReady,
 * route and startFailure of the returned store.
 */
async function start() {
  const store = RootStore.create();
  await new Startup(store).initialApp();
  return store.AppStore;
}

test('a first start ends at the consent gate, the next one at home', async () => {
  expect(await start()).toMatchObject({ isAppReady: true, route: 'ConsentMain' });
  // Storage is kept between the two starts of one test, so the stored answers alone move the
  // second one past the gate.
  await storeAnswers();
  expect(await start()).toMatchObject({ isAppReady: true, route: 'HomeNav' });
});

test('a phone without room for anything more still starts', async () => {
  await storeAnswers();
  // From here on writes are refused, so the answers have to be stored before.
  vi.spyOn(storage, 'setData').mockRejectedValue(new Error('full'));
  expect(await start()).toMatchObject({ isAppReady: true, route: 'HomeNav' });
});

test('a phone that cannot read which messages and promotions were seen still starts', async () => {
  await storeAnswers();
  // Taken before the spy is set: calling storage.getData inside the mock would only call the mock
  // again.
  const { getData } = storage;
  const isSeenList = (key: string) => ['readNotificationIds', 'customer|promotion|manager'].includes(key);
  vi.spyOn(storage, 'getData').mockImplementation((key) =>
    isSeenList(key) ? Promise.reject(new Error('no answer')) : getData(key),
  );
  expect(await start()).toMatchObject({ isAppReady: true, route: 'HomeNav' });
});

test('the screens of a traveller who declined it are not counted', async () => {
  await storeAnswers();
  await start();
  expect(AnalyticsManager.isDeclined()).toBe(false);
  await ConsentManager.setConsent([{ type: 'Analytic', key: 'consent.analytic', value: false }]);
  expect(AnalyticsManager.isDeclined()).toBe(true);
});

test('a member with the open-app lock meets the pincode first', async () => {
  await storeAnswers();
  const member = sandbox.world.members.list.find(({ pincode }) => pincode);
  AuthManager.token = sandbox.world.members.signIn(member!);
  await AuthManager.setActivity('activityOpenApp');
  expect(await start()).toMatchObject({ route: 'ConfirmPincode' });
});

test('a profile without its member lets nobody past the pincode, and takes no lock away', async () => {
  await storeAnswers();
  const { members } = sandbox.world;
  const signIn = () => {
    AuthManager.token = members.signIn(members.list.find(({ pincode }) => pincode)!);
  };
  signIn();
  await AuthManager.setActivity('activityOpenApp');
  // The answer has the status of a success but carries no member, so the status alone cannot
  // reveal the problem. Calling end brings the proper answer back.
  const end = wrongBody('/profile/get', { status: 200, data: {} });
  await start();
  expect(AuthManager.token).toBeFalsy();
  end();
  signIn();
  // The lock was switched on only once, before the failed start, so meeting the pincode now shows
  // that the setting survived.
  expect(await start()).toMatchObject({ route: 'ConfirmPincode' });
});

test('a member whose sign-in has ended elsewhere is told so, once there is room for it', async () => {
  await storeAnswers();
  AuthManager.token = 'ended';
  const store = RootStore.create();
  const startup = new Startup(store);
  // Listening begins before the start, as the refusal that ends the sign-in happens during it.
  const stop = startup.listen();
  const { AlertStore, AuthStore } = store;
  // This alert takes the place first. The news of the ended sign-in must not overwrite it and
  // appears only after close.
  AlertStore.show({ header: 'Of the call that found out' });
  sandbox.world.faults.push({ path: '/notification-history', kind: 'refused', status: 403, times: 1 });
  await startup.initialApp();
  expect([AlertStore.header, AuthStore.isAuthenticated]).toEqual(['Of the call that found out', false]);
  AlertStore.close();
  // The waiting alert does not come in the same tick as close, hence the polling. Once it is
  // shown, hasEnded is false again, so the news is not told twice.
  await expect.poll(() => AlertStore.title).toContain('change of password');
  expect(AuthStore.hasEnded).toBe(false);
  stop();
});

test('a load that start-up needs stops it and is named; one that it can do without does not', async () => {
  // The cut campaigns stay in place for both starts, while the titles fail only once. The first
  // start therefore stops at the titles, and the second gets through with the campaigns still
  // failing.
  sandbox.world.faults.push({ path: '/app-campaigns', kind: 'cut' });
  vi.spyOn(TitleNameManager, 'fetch').mockRejectedValueOnce(new Error('no titles'));
  expect(await start()).toMatchObject({ isAppReady: false, startFailure: { step: 'titles', reason: 'no titles' } });
  expect(await start()).toMatchObject({ isAppReady: true });
  expect(AppMenuConfigManager.get('tab.bar.home').visible).toBe(true);
});

test('the hotel form, which is made before the configuration comes, takes the usual stay from it', async () => {
  // The store, and with it the hotel form, is made before the configured values are put in place.
  // The 4 expected below can thus only arrive during initialApp, where the text '4' also becomes a
  // number.
  const store = RootStore.create();
  const { get } = ConfigurationManager;
  const configured = (key: string) =>
    key.startsWith('hotel.search.default') ? '4' : get.call(ConfigurationManager, key);
  vi.spyOn(ConfigurationManager, 'get').mockImplementation(configured);
  await new Startup(store).initialApp();
  expect(store.HotelRootStore.HotelMainUIStore.formData).toMatchObject({ numberOfAdults: 4, numberOfRoom: 4 });
});

test('the link that opened the app waits, and one that cannot be read stops nothing', async () => {
  vi.spyOn(links, 'first').mockResolvedValueOnce('vovazuzodizov://flight');
  expect(await start()).toMatchObject({ isAppReady: true });
  // The link is kept as pending and not opened during the start.
  expect(DeeplinkManager.getPendingDeeplink()).toBe('vovazuzodizov://flight');
  vi.spyOn(links, 'first').mockRejectedValueOnce(new Error('no answer'));
  expect(await start()).toMatchObject({ isAppReady: true });
});

test('the social network counts a start, and its failure is none of the app', async () => {
  const kit = { askForTracking: vi.fn(), start: vi.fn(), log: vi.fn() };
  appEvents.kit = kit;
  await start();
  // Exactly one event is logged for one start.
  expect(kit.log.mock.calls).toEqual([['Start_App']]);
  kit.start.mockRejectedValue(new Error('no network'));
  expect(await start()).toMatchObject({ isAppReady: true });
  // The kit is shared by the whole module, so it is taken out again for the tests that follow.
  appEvents.kit = undefined;
});

test('the codes of an attribution link wait for a sign-up; those of a member are sent at once', async () => {
  const link = vi.spyOn(ReferrerManager, 'link').mockResolvedValue(false); // refused: the member sees the page all the same
  const subscribe = vi.spyOn(attribution, 'subscribe');
  const { rootStore } = await start();
  const navigate = vi.spyOn(DeeplinkManager.navigation, 'navigate');
  // Plays an attribution link through the latest subscribed listener, with the codes as JSON text
  // inside params. The timeout lets the storing finish before the stored campaign code is read
  // back.
  const receive = async (params: string) => {
    subscribe.mock.lastCall?.[0]({ params: { params } });
    await new Promise((next) => setTimeout(next));
    return storage.getData('campaign_code');
  };
  expect(await receive('{"referrer":"R7","campaign_code":"SEA"}')).toContain('SEA');
  expect(await storage.getData('referral')).toContain('R7');
  // Text that is not JSON must neither throw nor send anything.
  await receive('no JSON');
  expect(link).not.toHaveBeenCalled();

  // From here there is a member, so codes no longer wait: SUN is sent at once and the SEA stored
  // earlier is gone as well. A link without a referrer sends an empty text in its place.
  rootStore.AuthStore.setAuthenticated(true, 'token');
  expect(await receive('{"campaign_code":"SUN"}')).toBeUndefined();
  expect(link.mock.calls).toEqual([['', 'SUN']]);
  expect(navigate.mock.lastCall?.[0]).toBe('ReferralScreen');
});

test('a message that arrives is shown unless messages are muted, and counted either way', async () => {
  const { rootStore } = await start();
  const count = vi.spyOn(NotificationHistoryManager, 'init').mockResolvedValue();
  const received = vi.spyOn(push, 'onReceived');
  new Startup(rootStore).listen();
  const content = { title: 'Sale', body: null };
  // The mute flag is stored as text. The message that comes under 'false' is queued and the one
  // under 'true' is not, but both refresh the count, which makes two calls.
  for (const muted of ['false', 'true']) {
    await storage.setData([[NOTIFICATION_PUSH, muted]]);
    await received.mock.lastCall?.[0]({ request: { identifier: muted, content } });
  }
  expect(rootStore.NotificationMainStore.notificationQueue).toEqual([content]);
  expect(count).toHaveBeenCalledTimes(2);
});

test('the inbox is loaded when the app is taken up, unless it is being loaded for a tapped message', async () => {
  const { rootStore } = await start();
  new Startup(rootStore).listen();
  const load = vi.spyOn(NotificationHistoryManager, 'fetch');
  // Not awaited on purpose: the load has to be under way when the app comes back, and the number
  // of calls must then stay at 1.
  void NotificationHistoryManager.fetch();
  phone.comeBack();
  expect(load).toHaveBeenCalledTimes(1);
  // loading is undefined again once the load is over, and only then does a return to the app start
  // a new one.
  await expect.poll(() => NotificationHistoryManager.loading).toBeUndefined();
  phone.comeBack();
  expect(load).toHaveBeenCalledTimes(2);
});

test('the inbox of who signs in is asked for once more, with the number that their profile brings', async () => {
  await storeAnswers();
  const { rootStore } = await start();
  const stop = new Startup(rootStore).listen();
  const { members } = sandbox.world;
  // Without a customer number the first load counts 4 messages. Setting up the profile brings the
  // number, and the inbox is asked for again and counts 44.
  AuthManager.customerId = '';
  AuthManager.token = members.signIn(members.byEmail('demo@example.com')!);
  rootStore.AuthStore.setAuthenticated(true, AuthManager.token);
  await expect
    .poll(() => [NotificationHistoryManager.loading, NotificationHistoryManager.totalNoti])
    .toEqual([undefined, 4]);
  await rootStore.ProfileStore.setupProfile();
  await expect.poll(() => NotificationHistoryManager.totalNoti).toBe(44);
  stop();
});

test('no copy of a photo stays behind a member who leaves', async () => {
  const { rootStore } = await start();
  const stop = new Startup(rootStore).listen();
  const remove = vi.spyOn(cacheFolder, 'remove');
  // The folders are removed by a listener, so clear has to come before stop.
  AuthManager.clear();
  stop();
  expect(remove.mock.calls).toEqual([['ImagePicker'], ['ImageManipulator'], ['Camera']]);
});

test('a tapped message opens although the inbox cannot be loaded', async () => {
  const { rootStore } = await start();
  // The spy must be in place before listen, as its last call holds the listener that the test then
  // plays the tap on.
  const tapped = vi.spyOn(push, 'onTapped');
  const open = vi.spyOn(NotificationManager, 'open').mockReturnValue();
  new Startup(rootStore).listen();
  sandbox.world.faults.push({ path: '/notification-history', kind: 'cut' });
  const content = { title: 'Sale', body: null };
  await tapped.mock.lastCall?.[0]({ notification: { request: { identifier: 'sale', content } } });
  expect(open.mock.calls).toEqual([[content]]);
});

test.each([
  ['1', 1],
  ['0', 0],
])('a shake loads the texts again where the configuration says so: %s', async (isOn, times) => {
  const { get } = ConfigurationManager;
  const configured = (key: string) => (key === 'debug.on.shake.enable' ? isOn : get.call(ConfigurationManager, key));
  vi.spyOn(ConfigurationManager, 'get').mockImplementation(configured);
  const listen = vi.spyOn(motion, 'listen');
  await start();
  const load = vi.spyOn(LocaleManager, 'fetch').mockResolvedValue('success');
  // Two readings lead to at most one load: 1.9 is too weak and 2 is just enough. With '0' in the
  // configuration neither counts, and the expected list of calls is empty.
  for (const strength of [1.9, 2]) listen.mock.lastCall?.[0](strength);
  expect(load.mock.calls).toEqual(Array(times).fill(['en', true]));
});
