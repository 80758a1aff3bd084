/*
 * Checks the wallpaper stores against the test services: paying, refusals, late answers, sign-in
 * and file names. open() gives a member with points and an album that is already loaded, which the
 * tests need because marking a picture as paid changes that album. Navigation calls and the
 * visible alert stand for what the member would see.
 */
import { expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_REDEEM_POINTS } from '@/core/constants';
import { withPoints } from '../../../../../test/loyalty';
import { startServices } from '../../../../../test/services';
import { wallpaperFileName } from './WallpaperViewUIStore';

const { world } = await startServices();
const TAG = 'amazing-asia';

async function open() {
  const app = await withPoints(world, 'WallpaperViewScreen');
  const store = app.root.WallpaperRootStore;
  await store.MianWallpaperUIStore.getWallpapers(TAG);
  return { ...app, store };
}

// The screen brings a price of 1, but the balance falls from 1000 to 700: the 300 that the service
// tells is what counts.
test("a picture costs the service's price, once, after the pincode", async () => {
  const { root, store, member, lock, agree } = await open();
  await root.KudoraRootStore.setUpProfile();
  const enterPincode = lock(ACTIVITY_REDEEM_POINTS);
  await store.getWallpaper(TAG, '2', 'wallpaper-2', 1);
  await agree();
  // Agreeing to the offer alone takes nothing; the pincode is still to come.
  expect(member.points.balance).toBe(1000);
  // Two entries at the same moment must lead to one payment, or the balance would be 400.
  await Promise.all([enterPincode(), enterPincode()]);
  expect([member.points.balance, store.MianWallpaperUIStore.album?.wallpaper[1]?.redeem_point]).toEqual([700, 0]);
  // The balance on show is fetched anew after the payment, so it is polled until it arrives.
  await expect.poll(() => root.KudoraRootStore.KudoraUI.kudoraBalance).toBe(700);
});

// A page that is no proper reply leaves the price at 300 and closes the picture. An empty body
// counts as success: the price becomes 0 and the alert is shown.
test.each([
  ['a Wi-Fi login page pays for no picture', '<html>', false],
  ['a reply that says nothing has taken the points', '', true],
])('%s', async (_name, body, isPaid) => {
  const { store, root, navigation, agree } = await open();
  await store.getWallpaper(TAG, '2', 'wallpaper-2', 300);
  // Replaced only after the offer has been made, so the one false reply goes to the payment and
  // not to the loading.
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(body));
  await agree();
  expect([root.AlertStore.visible, store.album?.wallpaper[1]?.redeem_point]).toEqual([isPaid, isPaid ? 0 : 300]);
  expect(navigation.pop).toHaveBeenCalledTimes(isPaid ? 0 : 1);
});

// The single pop belongs to picture 99. Picture 2 is left before its reply is there, so it neither
// closes a screen nor shows an alert.
test('an unknown picture closes its screen; one that was left makes no offer', async () => {
  const { store, root, navigation } = await open();
  await store.getWallpaper(TAG, '99', 'wallpaper-99', 0);
  const late = store.getWallpaper(TAG, '2', 'wallpaper-2', 300);
  store.leave('WallpaperViewScreen');
  await late;
  expect([navigation.pop.mock.calls.length, root.AlertStore.visible]).toEqual([1, false]);
});

// The app still takes the member for signed in, so the request is sent, and its refusal leads to
// the sign-in.
test('an album leads to the sign-in when the last one has ended elsewhere', async () => {
  const { store, member, navigation } = await open();
  world.members.signOutEverywhere(member);
  await store.MianWallpaperUIStore.getWallpapers(TAG);
  expect(navigation.reset.mock.lastCall?.[1]).toMatchObject([{ name: 'Home' }, { name: 'AuthStack' }]);
});

test('a sign-in leads back to the album that was asked for, also when it cannot be loaded', async () => {
  const { store, navigation, signIn } = await open();
  // The change of member empties both stores, which the next line checks before anything is loaded
  // again.
  AuthManager.clear();
  expect([store.album, store.MianWallpaperUIStore.album]).toEqual([undefined, undefined]);
  await store.getWallpapers('gone');
  // Reads the latest reset at each call, because the callback below causes another one.
  const lastScreen = () => navigation.reset.mock.lastCall?.[1][1].state.routes[0];
  signIn();
  // The album 'gone' cannot be loaded, yet the callback still ends on the album screen with that
  // tag.
  await lastScreen().params.callback();
  expect(lastScreen()).toEqual({ name: 'MianWallpaperScreen', params: { tag: 'gone' } });
});

// Spaces, underscores and dots leave the name, so '.jpg' within it becomes 'jpg' before the
// extension is added. A name with no Latin letter or digit leaves the extension alone.
test.each([
  ['Sea View_01.jpg', '.jpg', 'SeaView01jpg.jpg'],
  ['../ทะเล', '/.png', '.png'],
])('%s is saved under a plain name', (name, ext, file) => {
  expect(wallpaperFileName({ url: '', name, ext })).toBe(file);
});
