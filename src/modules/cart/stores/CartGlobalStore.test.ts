/*
 * Checks how the cart store keeps its items in step with the service when answers are lost,
 * refused, late or empty. Most tests add through `add`, disturb a request with `loseAnswer`,
 * `world.faults` or a spy on `APIManager.fetch`, and compare what the store holds afterwards. Ids
 * start again with the cleared carts, which is why keys such as `Activities-2` can be written out.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { createActivityForAddToCart } from '@/modules/activities/models/booking/bodies';
import { chooseActivity } from '../../../../test/chooseActivity';
import { loseAnswer } from '../../../../test/loseAnswer';
import { startServices } from '../../../../test/services';
import { CartManager } from '../managers/CartManager';
import type { ActivitiesCartItem } from '../models/ActivitiesCartItem';
import { PRODUCTS } from '../models/PRODUCTS';
import type { CartGlobalStore } from './CartGlobalStore';

const { world } = await startServices();
let root: RootStore;
let cart: CartGlobalStore;
beforeEach(async () => {
  vi.restoreAllMocks();
  world.activities.carts.clear();
  // The id is kept outside the root store, so a new `RootStore` alone would still find the last
  // test's cart.
  await CartManager.default.removeCartId();
  root = RootStore.create();
  cart = root.CartGlobalStore;
});

/**
 * The same default choice gives entries of equal content, which the store can then tell apart by
 * their ids alone.
 */
const choose = async (id = 'skyview-deck', visitors = ['adult-[0]', 'adult-[0]', 'child-[1]']) =>
  (await chooseActivity(root, id, visitors)).choice!;
const add = async (...choice: Parameters<typeof choose>) =>
  cart.addToCart(PRODUCTS.Activities, createActivityForAddToCart(await choose(...choice)));
const entry = (id: number, cartId = 'c') => ({ id, cartId, activityId: 'a', packageId: 'p', showTime: '' });

it('asks for no cart before the first add, and finds it again in the next run', async () => {
  const fetch = vi.spyOn(APIManager, 'fetch');
  // With no cart id and no earlier failure, `getCart` settles for an empty list without a request.
  await cart.getCart();
  expect(fetch).not.toHaveBeenCalled();
  const choice = await choose('royal-heritage-museum', ['adult-[0]-th']);
  const body = createActivityForAddToCart(choice);
  expect(JSON.stringify(body)).not.toContain('priceId');
  expect(await Promise.all([1, 2].map(() => cart.addToCart(PRODUCTS.Activities, body)))).toEqual([true, undefined]);

  // Forgets the id in memory as a restart would, so the next store has to find it in the storage.
  CartManager.default.userCartId = undefined;
  const next = RootStore.create().CartGlobalStore;
  await next.getCart();
  const { serviceDate, totals, thumbnail } = choice;
  expect([...next.items.values()].map((item) => (item as ActivitiesCartItem).booked)).toMatchObject([
    { serviceDate, totals, thumbnail, visitors: [{ nationable: ['TH'] }] },
  ]);
});

// One reply has an entry but no success, the other success but no entry; neither may put an item
// into the cart.
it.each([new APIResponse(entry(1), false), new APIResponse({}, true)])('adds nothing on %j', async (reply) => {
  vi.spyOn(APIManager, 'fetch').mockResolvedValue(reply);
  expect([await cart.addToCart(PRODUCTS.Activities, {}), cart.hasItem]).toEqual([false, false]);
});

it('holds an item whose answer was lost, and takes none for it that it knows', async () => {
  loseAnswer('/cart/add');
  expect([await add(), cart.items.size]).toEqual([true, 1]);
  world.faults.push({ path: '/cart/add', kind: 'cut', times: 1 });
  // The reading after the failed add finds just the entry of the first add. It has the same
  // content, but its id is already held, so it is not taken for the new one.
  expect([await add(), cart.items.size]).toEqual([false, 1]);
});

it.each([0, 1])('after %i items, adds none twice when the cart could not be read either', async (before) => {
  if (before) await add();
  loseAnswer('/cart/add');
  world.faults.push({ path: '/cart?', kind: 'cut', times: 1 });
  // The service has the item, but neither the add nor the reading after it could tell, so the
  // store notes the failure.
  expect([await add(), cart.hasFailed]).toEqual([false, true]);
  // Something else may be added in between.
  expect(await add('skyview-deck', ['adult-[0]', 'adult-[0]', 'adult-[0]'])).toBe(true);
  // Because of that failure the cart is read before anything is sent, and the lost entry is found
  // and taken. With one item before, that makes 1 + 1 + 1 = 3, where a second sending would have
  // left a fourth at the service.
  expect([await add(), cart.items.size]).toEqual([true, before + 2]);
  await cart.getCart();
  expect([cart.items.size, cart.hasFailed]).toEqual([before + 2, false]);
});

it('keeps what it knows when it cannot be read, and is not empty then', async () => {
  await add();
  world.faults.push({ path: '/cart?', kind: 'refused', times: 1 });
  await cart.invalidate();
  expect([cart.hasFailed, cart.totolCount, cart.isListed]).toEqual([true, 1, false]);
  // Now the reading succeeds and finds nothing, which does empty the store, unlike the refused one
  // before.
  world.activities.carts.clear();
  await cart.invalidate();
  expect([cart.hasFailed, cart.hasItem]).toEqual([false, false]);
});

it('has deleted an item also when only the answer was lost, and shows one again that is still there', async () => {
  const toast = vi.spyOn(root.StickyStore, 'show');
  await add();
  // Matches the address of the removal of item 1. The store reads the cart again, no longer finds
  // the item and reports success.
  loseAnswer('itemId=1');
  await cart.deleteItemAsync('Activities-1');
  await add();
  world.faults.push({ path: '/cart/remove', kind: 'refused', times: 1 });
  // The item leaves the store at once, and the reading after the refusal brings it back.
  await cart.deleteItemAsync('Activities-2');
  expect([...cart.items.keys()]).toEqual(['Activities-2']);
  expect(toast.mock.calls).toMatchObject([[{ success: true }], [{ success: false }]]);
});

it('remembers the cart of the entries that came last', async () => {
  await add();
  vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse(entry(7, 'other'), true));
  await cart.addToCart(PRODUCTS.Activities, {});
  expect(await CartManager.default.getCartIdFromStorage()).toBe('other');
});

it('reads again for another member, and drops the older answer', async () => {
  // Without an id the store would not ask the service at all.
  await CartManager.default.setCartId('c');
  const slow = Promise.withResolvers<APIResponse>();
  const fetch = vi.spyOn(APIManager, 'fetch').mockReturnValueOnce(slow.promise);
  const older = cart.invalidate();
  // The id is looked up before the request goes out. Without this wait, the member's reading could
  // be the one to get the slow answer.
  await expect.poll(() => fetch).toHaveBeenCalled();
  fetch.mockResolvedValue(new APIResponse([entry(2)], true));
  root.AuthStore.setAuthenticated(true, 'token');
  await expect.poll(() => cart.isInitialLoading).toBe(false);
  // The older answer comes last and must be dropped, or item 1 would appear beside item 2.
  slow.resolve(new APIResponse([entry(1)], true));
  await older;
  expect([...cart.items.keys()]).toEqual(['Activities-2']);
});

it('sums and deletes what is selected', async () => {
  for (let added = 0; added < 3; added++) await add();
  cart.selectAllItem();
  // `selectItem` returns its own undoing, called here at once. Items 1 and 3 stay selected: 2 ×
  // 1170 = 2340, and 2 × 1040 = 2080 for members.
  cart.selectItem('Activities-2')();
  expect([cart.totalWith('selectedSelling'), cart.totalWith('selectedMemberSelling')]).toEqual([2340, 2080]);
  expect(await cart.deleteSelectedItemAsync()).toBe(true);
  // Reads again to show that the service has deleted them too, and not just the store.
  await cart.invalidate();
  expect([...cart.items.keys()]).toEqual(['Activities-2']);
  await cart.deleteItemAsync('Activities-2');
  await cart.invalidate();
  expect([cart.hasItem, cart.onToggleEditMode()]).toEqual([false, 'STALE']);
});
