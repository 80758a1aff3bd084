/*
 * Runs the favourites store against the test services, as a guest and as a member, and compares
 * what it shows with what `FavoriteManager` has kept. The cases cover quick presses, the move of a
 * guest's hearts to a member, a change of member with a save under way, and replies that are lost
 * or malformed. Each test starts as a guest with empty storage and a new root store.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { session } from '@/core/session';
import { storage } from '@/platform/storage/storage';
import { sampleMembers } from '../../../../../sandbox/member/sampleMembers.ts';
import { startServices } from '../../../../../test/services';
import { FavoriteManager, liveSearchId } from '../../managers/FavoriteManager';
import type { HotelFavUIStore } from './HotelFavUIStore';

const { world } = await startServices();

let root: RootStore;
let store: HotelFavUIStore;
// Token and storage are cleared before the root store is created, so nothing of the test before
// can reach it.
beforeEach(async () => {
  session.token = undefined;
  await storage.remove(await storage.keys());
  root = RootStore.create();
  store = root.HotelRootStore.HotelFavUIStore;
});

const newMember = () => world.members.signIn(world.members.add(sampleMembers()[0]));
/**
 * The session's token comes first, so a load that the sign-in signal sets off already runs under
 * the new token.
 */
function become(token?: string): void {
  session.token = token;
  root.AuthStore.setAuthenticated(!!token, token);
}
/**
 * All presses start in the same tick; none waits for the one before it.
 */
const press = (...ids: string[]) => Promise.all(ids.map((hotelId) => store.setDataHotelFav({ hotelId })));
const shown = () => store.favourites.map(({ hotelId }) => hotelId).join('');
/**
 * Oldest first, the reverse of `shown`: the same two hotels read 'ac' here and 'ca' there.
 */
const kept = async () => [...(await FavoriteManager.load()).keys()].join('');

test.each([
  ['guest', () => undefined],
  ['member', newMember],
])("a %s's quick presses are all kept, also before anything has loaded", async (_who, token) => {
  become(token());
  // Nothing has loaded yet, so the three presses share one load and each then adds its hotel. The
  // second press of 'b' takes it out again, which leaves a and c.
  await press('a', 'b', 'c');
  await press('b');
  expect([shown(), await kept()]).toEqual(['ca', 'ac']);
  await store.removeAllHotelFav();
  expect([shown(), await kept()]).toEqual(['', '']);
});

test("a guest's favourite opens for the search that it was seen in until the first day of the stay is over", async () => {
  vi.stubEnv('TZ', 'America/Los_Angeles'); // by the phone's clock, as in the calendar
  await store.setDataHotelFav({ hotelId: 'a', searchId: 's', checkIn: '2030-02-10' });
  await store.setupHotelFav();
  const openedAt = (now: string) => {
    // Only `Date` is faked, so promises and timers run on as usual.
    vi.useFakeTimers({ now: new Date(now), toFake: ['Date'] });
    return store.favourites.map(liveSearchId);
  };
  // Los Angeles is eight hours behind UTC in February: 07:30Z is still 23:30 on the 10th, and
  // 08:30Z is 00:30 on the 11th, when the stay's first day is over.
  expect(openedAt('2030-02-11T07:30Z')).toEqual(['s']);
  expect(openedAt('2030-02-11T08:30Z')).toEqual([undefined]);
  vi.useRealTimers();
});

test("a guest's favourites join the member's, and a heart pressed meanwhile loses none", async () => {
  const token = newMember();
  become(token);
  await press('b', 'c');
  become();
  expect(shown()).toBe('');
  await press('a', 'b');

  become(token);
  await store.setupHotelFav();
  // The member's b and c keep their places, the guest's a joins behind them without a second b,
  // and d comes last.
  await Promise.all([FavoriteManager.moveLocalStoreToDBStore(), press('d')]);
  expect(await kept()).toBe('bcad');
  // Polled, because the reload that follows a move is not awaited by anyone.
  await expect.poll(shown).toBe('dacb');
  become();
  // Back as a guest the list is empty: the move took the hearts out of the phone's storage.
  expect(await kept()).toBe('');
});

test("the next member gets nothing of the last one's, not even a heart that was on its way", async () => {
  become(newMember());
  await press('a');
  // Left unawaited on purpose, so that the member changes while this save is under way.
  const late = press('b');
  become(newMember());
  await late;
  await press('c');
  expect([shown(), await kept()]).toEqual(['c', 'c']);
});

test('there are none only once that is known, and a lost list can be asked for again', async () => {
  const expectState = (isNotFound: boolean, hasFailed = false) =>
    expect(store).toMatchObject({ isNotFound, hasFailed });
  expectState(false);
  await store.setupHotelFav();
  expectState(true);
  const send = vi.spyOn(APIManager, 'fetch').mockRejectedValue(new APIResponse({}));
  become(newMember());
  expectState(false);
  // The change of member schedules a reload of its own, which joins this one instead of sending a
  // second request.
  await store.setupHotelFav();
  expectState(false, true);
  send.mockRestore();
  await store.setupHotelFav();
  expectState(true);
});

test.each([
  ['is lost', () => Promise.reject(new APIResponse({}))],
  ['is a login page', async () => new APIResponse('<html>', true)],
  ['lacks the list', async () => new APIResponse({ data: [{ attributes: { jsonData: {} } }] }, true)],
])('nothing is saved over a record whose reply %s', async (_how, reply) => {
  await press('a');
  // In place before the sign-in, so that the member's very first load meets the bad reply.
  const send = vi.spyOn(APIManager, 'fetch').mockImplementation(reply);
  become(newMember());
  await Promise.all([press('b'), FavoriteManager.moveLocalStoreToDBStore()]);
  // Reading the record is allowed; any other method on it would be a save made without knowing
  // what it held.
  expect(send.mock.calls.filter(([{ url, method }]) => url.includes('key=hotel') && method !== 'GET')).toEqual([]);
  become();
  // The guest's heart is still there, so a move that fails does not remove the local copy.
  expect(await kept()).toBe('a');
});
