/*
 * Runs the one shared inbox against a test service, through failed pages, refreshes, a change of
 * member and read marks. The inbox and the service live on from test to test, so order matters:
 * the mark tests still work as the second member, whose inbox has 6 entries.
 */
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { storedList } from '@/core/device/storedList';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { session } from '@/core/session';
import { storage } from '@/platform/storage/storage';
import { startServices } from '../../../../test/services';
import { NotificationUIStore } from '../stores/NotificationUIStore';
import { NotificationHistoryManager as inbox } from './NotificationHistoryManager';

const { world } = await startServices();
const bell = new NotificationUIStore({} as RootStore);
/**
 * Sets the session alone; the inbox learns of the change through init or restart.
 */
const signIn = (at: number) => {
  const member = world.members.list[at]!;
  Object.assign(session, { token: world.members.signIn(member), customerId: member.id });
};

test('a page that is refused or comes without its list is asked for again', async () => {
  signIn(0);
  await inbox.init();
  // Two bad answers, one rejected and one without `data`; after them the spy falls back to the
  // real fetch.
  vi.spyOn(APIManager, 'fetch').mockRejectedValueOnce('cut off').mockResolvedValueOnce(new APIResponse({}, true));
  for (let turn = 0; turn < 5; turn++) await inbox.nextPage();
  // Two of the five turns fail, two bring 20 and 4 entries to the first 20, and the last finds
  // nothing more. Counting distinct ids shows that no page was skipped.
  expect(new Set(inbox.notifications.map(({ id }) => id)).size).toBe(44);
});

test('a refresh that is answered without a list leaves the inbox; an empty list empties it', async () => {
  signIn(0);
  await inbox.init();
  const answer = (body: object) => vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce(new APIResponse(body, true));
  answer({});
  await expect(inbox.fetch()).rejects.toThrow();
  // With 20 entries held, a reply without `data` throws before the list or the total is touched.
  expect([inbox.notifications.length, inbox.totalNoti]).toEqual([20, 44]);
  answer({ data: [] });
  await inbox.fetch();
  expect([inbox.notifications, bell.numberOfUnreadMessage]).toEqual([[], 0]);
});

test('whoever reads further down stays there when the app is taken up again', async () => {
  signIn(0);
  await inbox.init();
  await inbox.nextPage();
  await inbox.renew();
  // renew asks for max(20, 40) entries in one page, so paging must then go on to the last 4.
  expect(inbox.notifications).toHaveLength(40);
  await inbox.nextPage();
  expect(new Set(inbox.notifications.map(({ id }) => id)).size).toBe(44);
});

test("the next member sees nothing of the last one's inbox, not even what was under way", async () => {
  signIn(0);
  await inbox.init();
  // Deliberately not awaited: this page of the first member is still loading when the second signs
  // in.
  const late = inbox.nextPage();
  signIn(1);
  inbox.restart();
  expect([inbox.notifications, bell.numberOfUnreadMessage]).toEqual([[], 0]);
  await late;
  // restart gives no promise for its load, hence the polling.
  await expect.poll(() => [inbox.notifications.length, bell.numberOfUnreadMessage]).toEqual([6, 6]);

  world.faults.push({ path: '/notification', kind: 'cut' });
  await expect(inbox.fetch()).rejects.toThrow();
  // The 6 entries held survive the failure, so the inbox is not unknown; after restart has cleared
  // them, the same failure makes it so.
  expect(inbox.isUnknown).toBe(false);
  inbox.restart();
  await expect.poll(() => inbox.isUnknown).toBe(true);
  // Emptied in place, because later tests use the same service.
  world.faults.length = 0;
});

test('quick taps keep each mark, once, beside those of earlier runs', async () => {
  await storage.set([['readNotificationIds', '[7]']]);
  await inbox.init();
  await Promise.all(['a', 'b', 'a'].map((id) => inbox.markAsRead(id)));
  // The stored number 7 becomes '7', the second 'a' vanishes in the set, and 6 entries less 3
  // marks leave 3 unread.
  expect([await storedList('readNotificationIds'), bell.numberOfUnreadMessage]).toEqual([['7', 'a', 'b'], 3]);
});

test('marks that cannot be read stop no load and are not written over; a new one holds until it can join them', async () => {
  await storage.set([['readNotificationIds', '["earlier"]']]);
  const get = vi.spyOn(storage, 'get').mockRejectedValue(new Error('no answer'));
  await inbox.init();
  await inbox.markAsRead('now');
  expect(inbox.isRead('now')).toBe(true);
  get.mockRestore();
  // storeMarks reads before it writes, so the failed read kept 'now' from replacing 'earlier'.
  expect(await storedList('readNotificationIds')).toEqual(['earlier']);
  await inbox.markAsRead('later');
  // The set in memory also holds marks of the test before, so only these three are asked for.
  expect(await storedList('readNotificationIds')).toEqual(expect.arrayContaining(['earlier', 'now', 'later']));
});
