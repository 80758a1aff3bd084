/*
 * Runs the social account store against the test services and checks what ends up linked, which
 * alert is shown and which channels are listed. The sign-in page is replaced by a stub that only
 * remembers the `state` in its address, so a test can play the answer that LINE would send back.
 */
import { expect, test, vi } from 'vitest';
import { DeviceManager } from '@/core/device/DeviceManager';
import { memberApp } from '../../../../test/memberApp';
import { startServices } from '../../../../test/services';

/**
 * Vitest lifts `vi.mock` above the imports, so its factory can use only variables that
 * `vi.hoisted` has lifted as well.
 */
const line = vi.hoisted(() => ({ state: '' }));
vi.mock('@/platform/signin/authorize', () => ({
  async openSigninPage(page: string) {
    line.state = /state=(\w+)/.exec(page)?.[1] ?? '';
  },
}));
const { world } = await startServices();

test('LINE links only the answer to a question of this app', async () => {
  const { stores, member } = await memberApp(world);
  const store = stores.SocialMediaUIStore;
  const code = world.socialAccounts.give('line', 'krit@example.com');
  // No question has been asked yet and the answer has no state, so it must be ignored.
  await store.getLineAccessToken(code);
  await store.signinWithLine();
  // Now a question is open, but this state is not the one it was sent with.
  await store.getLineAccessToken(code, 'k7q2m9w4tz');
  expect(member.socials).toEqual([]);
  await store.getLineAccessToken(code, line.state);
  expect(store.socialMedailList.filter(({ linked }) => linked)).toMatchObject([{ type: 'line' }]);
});

test("somebody else's account is not linked", async () => {
  const { root, stores, member } = await memberApp(world);
  await stores.SocialMediaUIStore.handleSigninSuccess(
    'google',
    world.socialAccounts.give('google', 'nicha@example.com'),
  );
  // The refused link comes back as an empty list of sources, which the store tells as "has been
  // used".
  expect([member.socials, root.AlertStore.header]).toEqual([[], 'alert.social.media.link.has.used.header']);
});

test('an account is told as linked also when the profile cannot be loaded after it', async () => {
  const { root, stores } = await memberApp(world);
  // Cuts the one profile load that follows the link. The held profile then stays the same object,
  // and `linkSocialMedia` adds the channel to it itself.
  world.faults.push({ path: '/profile/get', kind: 'cut', times: 1 });
  const store = stores.SocialMediaUIStore;
  await store.handleSigninSuccess('google', world.socialAccounts.give('google', 'krit@example.com'));
  expect(root.AlertStore.header).toBe('alert.social.media.link.success.header');
  expect(store.socialMedailList.filter(({ linked }) => linked)).toMatchObject([{ type: 'google' }]);
});

test.each([
  ['ios', '13.0', true],
  ['ios', '12.5', false],
  ['android', '14', false],
])('%s %s lists Apple: %s', async (platform, version, isListed) => {
  const store = (await memberApp(world)).stores.SocialMediaUIStore;
  vi.spyOn(DeviceManager, 'getPlatform').mockReturnValue(platform as 'ios');
  vi.spyOn(DeviceManager, 'getSystemVersion').mockReturnValue(version);
  // The spies must be in place before this call, as the channels on offer are worked out here.
  // Apple is passed as linked, so only the platform and version can keep it off the list.
  store.getSocailMedia(['apple']);
  expect(store.socialMedailList.some(({ type }) => type === 'apple')).toBe(isListed);
});
