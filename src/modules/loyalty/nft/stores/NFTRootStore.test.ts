/*
 * Runs the NFT stores against the test services: what a failed load keeps, that a doubled pincode
 * redeems once, which replies count as failures, and when the detail screen closes. Each test
 * starts from `open`, which loads the member's list and selects its first NFT.
 */
import { expect, test, vi } from 'vitest';
import { ACTIVITY_REDEEM_POINTS } from '@/core/constants';
import { withPoints } from '../../../../../test/loyalty';
import { startServices } from '../../../../../test/services';
import type { NFT } from '../NFT';

const { world } = await startServices();

async function open() {
  const app = await withPoints(world, 'NFTDetail');
  const store = app.root.NFTRootStore;
  const link = { wallet: `0x${app.member.id}`, hash: `signed-0x${app.member.id}` };
  await store.NFTMainUIStore.fetchNFTs(link);
  store.select(store.nfts[0] as NFT, '');
  return { ...app, store, link };
}

test("a failed load keeps the wallet's own list, never another wallet's or member's", async () => {
  const { store, link, signIn } = await open();
  // The address is the same, so `setWallet` keeps the five NFTs and the refused load changes
  // nothing.
  await store.NFTMainUIStore.fetchNFTs({ ...link, hash: 'wrong' });
  expect(store.nfts).toHaveLength(5);
  // A new address empties the list before the request goes out.
  await store.NFTMainUIStore.fetchNFTs({ wallet: '0xb0b' });
  expect(store.nfts).toEqual([]);
  await store.NFTMainUIStore.fetchNFTs(link);
  signIn();
  expect([store.nfts, store.wallet]).toEqual([[], undefined]);
});

test('an NFT is redeemed once, after the pincode', async () => {
  const { root, store, member, lock, toast } = await open();
  await root.KudoraRootStore.setUpProfile();
  const enterPincode = lock(ACTIVITY_REDEEM_POINTS);
  await store.NFTDetailUIStore.cf_redeem();
  // `cf_redeem` has resolved here although the pincode is still to come, so no points have moved.
  expect(member.points.balance).toBe(1000);
  // Both entries run the callback, yet the balance grows by one bonus: 1000 + 600 = 1600.
  await Promise.all([enterPincode(), enterPincode()]);
  expect([member.points.balance, toast.message]).toEqual([1600, 'Redeem success']);
  await expect.poll(() => root.KudoraRootStore.KudoraUI.kudoraBalance).toBe(1600);
});

test.each(['', 'null', '<html>Sign in to the Wi-Fi'])('the reply %j is a failure', async (body) => {
  const { store, toast } = await open();
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(body));
  vi.useFakeTimers();
  await store.NFTDetailUIStore.cf_redeem();
  vi.useRealTimers();
  expect([toast.success, toast.message]).toEqual([false, 'Redeem failed']);
});

test.each([
  ['its screen', 'first', 1],
  ['no screen that was opened since', 'another', 0],
])('a second after a failed call closes %s', async (_, key, closed) => {
  const { store, screen, navigation } = await open();
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Offline'));
  vi.useFakeTimers();
  await store.NFTDetailUIStore.cf_redeem();
  // The screen is swapped while the delayed close is pending; only the one that was open at the
  // start may be popped.
  screen.key = key;
  vi.advanceTimersByTime(1000);
  vi.useRealTimers();
  expect(navigation.pop).toHaveBeenCalledTimes(closed);
});
