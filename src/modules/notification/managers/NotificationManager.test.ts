/*
 * Checks registration, stored settings, the list of types, taps on messages and the unread count.
 * Replies come from a spy on APIManager.fetch, while settings go through real phone storage, which
 * is emptied before each test. The managers are shared and keep their state in memory, so the tap
 * test must begin before anything has set the two ready flags.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { NOTIFICATION_TOKEN } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { setRootStore } from '@/core/rootStore';
import { push } from '@/platform/device/push';
import { storage } from '@/platform/storage/storage';
import { NotificationUIStore } from '../stores/NotificationUIStore';
import { NotificationHistoryManager } from './NotificationHistoryManager';
import { NOTIFICATION_PUSH, NOTIFICATION_SOUND, NotificationManager } from './NotificationManager';

/**
 * Registration reaches this store through rootStore(), so the tests can read the flag it sets.
 */
const WNDHomeUIStore = { allowNotification: false };
const root = { HomeRootStore: { WNDHomeUIStore } } as RootStore;
setRootStore(root);
/**
 * Answers each request alike until it is called again; the returned spy gives access to the
 * requests made.
 */
const answer = (data: unknown) => vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse(data, true));

beforeEach(async () => storage.remove(await storage.keys()));

test('the phone registers with its settings, once the member allows messages', async () => {
  const asked = answer({});
  vi.spyOn(push, 'token').mockResolvedValue('token-1');
  await NotificationManager.registerForPushNotificationsAsync();
  // Without permission, registration returns before it sets the flag or sends anything.
  expect([WNDHomeUIStore.allowNotification, asked.mock.calls.length]).toEqual([false, 0]);

  vi.spyOn(push, 'ask').mockResolvedValue(true);
  await NotificationManager.registerForPushNotificationsAsync();
  expect(WNDHomeUIStore.allowNotification).toBe(true);
  // Nothing is stored yet: no types are excluded, a missing mute flag means false and a missing
  // sound flag means true.
  const first = { tokenID: 'token-1', typeNotifications: [], isMute: false, isSound: true };
  expect(asked.mock.lastCall?.[0].makeBody()).toMatchObject(first);

  await storage.set([
    [NOTIFICATION_TOKEN, '["activity.flash.sale"]'],
    [NOTIFICATION_PUSH, 'true'],
    [NOTIFICATION_SOUND, 'false'],
  ]);
  await NotificationManager.registerForPushNotificationsAsync();
  // NOTIFICATION_PUSH holds the muting, not the permission, so 'true' arrives as isMute.
  const later = { typeNotifications: ['activity.flash.sale'], isMute: true, isSound: false };
  expect(asked.mock.lastCall?.[0].makeBody()).toMatchObject(later);
});

test('the first start writes the default flags, a later one leaves the choice alone', async () => {
  await NotificationManager.init();
  expect([await storage.get(NOTIFICATION_PUSH), await storage.get(NOTIFICATION_SOUND)]).toEqual(['false', 'true']);
  // One flag is left on purpose. init writes defaults only when both are missing, and the stored
  // text 'false' counts as present, since any text but the empty one is truthy.
  await storage.remove([NOTIFICATION_PUSH]);
  await NotificationManager.init();
  expect(await storage.get(NOTIFICATION_PUSH)).toBeUndefined();
});

test('types that are no list are a failure and keep the earlier ones', async () => {
  // The null entry does not spoil the list: it becomes a type with empty key and name.
  answer([{ key: 'activity.flash.sale' }, null]);
  await NotificationManager.fetch();
  answer('<h1>Out of order</h1>');
  // The reply itself is thrown, before the new list is assigned, which is why the earlier two
  // types are still there below.
  await expect(NotificationManager.fetch()).rejects.toBeInstanceOf(APIResponse);
  expect(NotificationManager.typeNotification).toEqual([
    { key: 'activity.flash.sale', type: '' },
    { key: '', type: '' },
  ]);
});

test('a phone that cannot tell which types are off still lists them, and forgets none at the next switch', async () => {
  answer([{ key: 'sale' }, { key: 'trip' }]);
  await NotificationManager.fetch();
  await storage.set([[NOTIFICATION_TOKEN, '["sale"]']]);
  // From here until mockRestore no read of the storage succeeds.
  const get = vi.spyOn(storage, 'get').mockRejectedValue(new Error('no answer'));
  const settings = new NotificationUIStore(root);
  await settings.setupNotifications();
  expect(settings.typeNotification.map(({ key }) => key)).toEqual(['sale', 'trip']);
  await settings.setNotificationActivity(false, 'trip');
  get.mockRestore();
  // updateTokenType reads the excluded keys before it writes. As that read failed, nothing was
  // written; a list built without it would have been ["trip"] and lost 'sale'.
  expect(await NotificationManager.getExcludedNotifications()).toEqual(['sale']);
  await settings.setNotificationActivity(false, 'trip');
  // With reading restored, 'trip' joins 'sale' in storage, so both show as off.
  expect(settings.typeNotification.map(({ push }) => push)).toEqual([false, false]);
});

test('a tap opens the message, or leaves its link for later', () => {
  const navigate = vi.fn();
  const follow = vi.fn();
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate }, follow);
  // Title and body are empty, which open() turns into undefined; toEqual ignores such fields, so
  // the expected params below leave them out.
  const tap = (data?: Record<string, unknown>) =>
    NotificationManager.handlerNotification({
      notification: { request: { identifier: '1', content: { title: '', body: '', data } } },
    });
  tap({ link: 'https://example.com' });
  // Before the app is ready a plain link is dropped, and only a deeplink is kept.
  expect(DeeplinkManager.getPendingDeeplink()).toBeUndefined();
  tap({ deeplink: 'app://deal' });
  expect([DeeplinkManager.getPendingDeeplink(), navigate.mock.calls]).toEqual(['app://deal', []]);

  // Both flags are needed before a tap may navigate.
  Object.assign(NotificationManager, { appIsReady: true, navigationIsReady: true });
  tap({ link: 'https://example.com' });
  tap();
  const opened = (uri?: string) => [
    'NotificationStack',
    { screen: 'NotificationContent', params: { showDetail: true, uri } },
  ];
  expect(navigate.mock.calls).toEqual([opened('https://example.com'), opened()]);

  // A booking that lies above the inbox stays open.
  const push = vi.fn();
  // The inbox lies below the hotel stack here. Spreading the present navigation keeps the earlier
  // navigate mock, whose count must stay at 2 while push takes the new screen.
  const getState = () => ({ routes: [{ name: 'NotificationStack' }, { name: 'HotelStack' }] });
  DeeplinkManager.init({ ...DeeplinkManager.navigation, push, getState }, follow);
  tap();
  expect([push.mock.calls, navigate.mock.calls.length]).toEqual([[opened()], 2]);

  // Nothing opens above a pincode check, or above an account that must be completed.
  DeeplinkManager.setLockDeeplink();
  tap({ deeplink: 'app://home' });
  // The lock alone holds the link back, though both ready flags are true.
  expect([navigate.mock.calls.length, follow.mock.calls]).toEqual([2, []]);
  DeeplinkManager.unlockDeeplink();
  expect(follow).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ url: 'app://home' }));
});

// The row with real marks must stay last: the shared inbox only adds marks and never drops them,
// so its two would lower the count of a row after it. Marks that are no JSON list count as none,
// giving 7 - 0; the last row gives 7 - 2 = 5.
test.each([
  ['not JSON', 7],
  ['{}', 7],
  ['["1","2"]', 5],
])('unread messages are those of the inbox less the ones marked as read: %s', async (marks, unread) => {
  await storage.set([['readNotificationIds', marks]]);
  // The list is empty while itemCount is 7, so the count can come only from the total.
  answer({ data: [], meta: { itemCount: 7 } });
  await NotificationHistoryManager.init();
  expect(new NotificationUIStore(root).numberOfUnreadMessage).toBe(unread);
});
