/*
 * Runs the coupon stores against simulated services, with faults that make answers slow, refused
 * or cut off. Each test gets a new root store and a new member who is signed in. The cases cover
 * collecting, loads that fail or overtake each other, the marks for unseen offers, a member who
 * leaves, and the discount check with its two ways to report a refusal.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Navigation } from '@/core/navigation/Navigation';
import { startServices } from '../../../../../test/services';
import { Coupon } from '../models/Coupon';
import { pickerOrder } from '../models/pickerOrder';
import type { CouponUIStore } from './CouponUIStore';

const { world } = await startServices();
const storage = StorageManager.default;
let root: RootStore;
let store: CouponUIStore;

// The services and the phone's storage are shared by the tests, so faults and seen offers of an
// earlier test have to go first.
beforeEach(async () => {
  world.faults.length = 0;
  await storage.removeData(['newcoupon']);
  root = RootStore.create();
  store = root.AccountProfileStore.CouponUIStore;
  // A new member holds no coupons yet, which the expected lists rely on.
  AuthManager.token = world.members.signIn(world.members.add());
  root.AuthStore.setAuthenticated(true, AuthManager.token);
});
const codes = (coupons: readonly Coupon[]) => coupons.map(({ code }) => code);

it('a collected offer keeps its place until the next full load, and counts where it fits', async () => {
  await store.setupCoupons();
  expect(await store.getCoupon('STAY400')).toBe(true);
  // Polled, as the held list may follow only after the collecting has resolved.
  await expect.poll(() => codes(store.getAvailableMyCoupon)).toEqual(['STAY400']);
  expect(codes(store.newCoupon)).toContain('STAY400');
  // The coupon counts at exactly 2000 but not at 1999, and not for product 1 even at 9000.
  const counts = [2000, 1999].map((price) => store.getCouponAvailability(2, price));
  expect([...counts, store.getCouponAvailability(1, 9000)]).toEqual([1, 0, 0]);
  // Collecting the same code twice is refused.
  expect(await store.getCoupon('STAY400')).toBe(false);
  await store.refresh();
  expect(codes(store.newCoupon)).not.toContain('STAY400');
});

it('a guest who collects an offer is told to sign in', async () => {
  AuthManager.token = '';
  root.AuthStore.clear();
  expect(await store.getCoupon('STAY400')).toBe(false);
  expect(root.StickyStore).toMatchObject({ visible: true, message: 'coupon.collect.guest', success: false });
});

it('lists the product that was asked for last, whichever answer comes last', async () => {
  // Holds back the first load by 120 ms, so that its answer comes after that of the second.
  world.faults.push({ path: '/coupon/available', kind: 'slow', ms: 120, times: 1 });
  const flights = store.setupCoupons(1);
  // Waits until the first request has used up the fault; otherwise the second load could meet the
  // delay instead.
  await expect.poll(() => world.faults.some(({ times }) => times), { interval: 5 }).toBe(false);
  await Promise.all([flights, store.setupCoupons(7)]);
  // The coupons for product 7; the late answer for product 1 must not replace them.
  expect(codes(store.coupons)).toEqual(['HELLO500', 'DRIVE200', 'DRIVE10']);
});

// One load fails outright, the other gets a well-formed reply that holds no list.
it.each([
  ['is refused', () => world.faults.push({ path: '/coupon/mycoupon', kind: 'refused' })],
  ['meets a Wi-Fi login page', () => vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}))],
])('a load that %s leaves the lists', async (_, spoil) => {
  await store.setupCoupons();
  const { newCoupon } = store;
  spoil();
  await store.refresh();
  // Compared by identity, so even an equal copy of the list would fail.
  expect([store.newCoupon === newCoupon, store.isLoading]).toEqual([true, false]);
});

it('marks the offers that were not seen, and forgets none before a load has come', async () => {
  // The "3" is a text while the offer's id is a number, so offer 3 still counts as unseen.
  await storage.setData([['newcoupon', '[1,2,"3"]']]);
  // Nothing is loaded yet. Saving an empty list here would make the offers 1 and 2 unseen again.
  store.saveSeenCoupons();
  await store.setupCoupons();
  expect(store.newCouponsID.slice(0, 2)).toEqual([3, 4]);
  store.saveSeenCoupons();
  await store.setupCoupons();
  expect(store.newCouponsID).toEqual([]);
});

it('marks every offer when the phone cannot tell which were seen', async () => {
  vi.spyOn(storage, 'getData').mockRejectedValue(new Error('no answer'));
  await store.setupCoupons();
  expect(store.newCouponsID).toEqual(store.newCoupon.map(({ id }) => id));
});

it('keeps nothing of a member who has gone, not even an answer on its way', async () => {
  await store.getCoupon('FLY300');
  // The code is typed in lower case and still finds FLY300.
  await store.getCouponDetailbyCode('fly300');
  expect(store).toMatchObject({ modelsNewCouponDetail: true, selectedCoupon: { code: 'FLY300', received: true } });
  root.AccountProfileStore.ReferralUIStore.setCode('WND1');
  // Not awaited, so that the member leaves while the answer is on its way.
  const late = store.setupCoupons();
  root.AuthStore.clear();
  await late;
  // The late answer must not fill the lists, and the loading flag must still go down.
  expect(store).toMatchObject({ myCoupon: [], coupons: [], isLoading: false, modelsNewCouponDetail: false });
  expect([store.selectedCoupon.code, root.AccountProfileStore.ReferralUIStore.code]).toEqual(['', '']);
});

it('opens no sheet for a code that nobody knows', async () => {
  await store.getCouponDetailbyCode('NONSENSE');
  expect(store.modelsNewCouponDetail).toBe(false);
});

// Each row has the codes in use, the typed text and the codes of each check sent. A single code
// without others goes out as a text; a list in use stays a list, so `[]` and B give `['B']`. Blank
// text sends nothing, while ' b' goes out with its space.
it.each([
  [undefined, 'B', ['B']],
  ['A', 'B', [['A', 'B']]],
  [['A', 'C'], ' b', [['A', 'C', ' b']]],
  [[], 'B', [['B']]],
  ['A', '  ', []],
])('with %j in use and %j typed, the checks are %j', async (applied, code, sent) => {
  const check = vi.spyOn(root.AccountProfileStore.CouponStore, 'getDiscount');
  Object.assign(store, { params_code: applied, code });
  await store.checkDiscount(1, 5000, true);
  expect(check.mock.calls.map(([codes]) => codes)).toEqual(sent);
  // Each check that was sent is refused and marks the field, but as it is silent, no alert
  // appears.
  expect([store.codeError, root.AlertStore.visible]).toEqual([sent.length > 0, false]);
});

it('a refused choice raises an alert that leaves the picker, unless that has closed', async () => {
  const pop = vi.fn();
  DeeplinkManager.init({ pop } as unknown as Navigation, () => {});
  store.code = 'STAY400';
  await store.checkDiscount(1, 5000);
  // Presses the alert's first button, which takes the traveller out of the picker.
  root.AlertStore.actions?.[0]?.onPress();
  expect([pop.mock.calls.length, store.codeError]).toEqual([1, false]);
  // The reset comes while the check is under way, as when the picker closes.
  const late = store.checkDiscount(1, 5000);
  store.reset();
  await late;
  expect(root.AlertStore.visible).toBe(false);
});

it('a check without an answer says nothing of the coupon, and the picker stays', async () => {
  const pop = vi.fn();
  DeeplinkManager.init({ pop } as unknown as Navigation, () => {});
  store.code = 'HELLO500';
  world.faults.push({ path: '/checkdiscount', kind: 'cut' });
  await store.checkDiscount(1, 5000);
  expect([store.isUnchecked, root.AlertStore.header]).toEqual([true, 'coupon.check.failed']);
  // Here the same button closes the alert but does not leave the picker.
  root.AlertStore.actions?.[0]?.onPress();
  expect([pop.mock.calls.length, root.AlertStore.visible]).toEqual([0, false]);
});

// Price, percentage, maximum, result. Ten per cent of 1999 is 199.9: the maximum cuts it to 150,
// and without one it is rounded down to 199.
it.each([
  [1999, 10, 150, 150],
  [1999, 10, 0, 199],
  [100, 12.5, 0, 12],
])('of %d, %d per cent up to %d are %d', (price, percentage, maximum, discount) => {
  expect(store.calculateDiscount(price, percentage, maximum)).toBe(discount);
});

it('the picker lists by minimum, then by status, and a minimum that is just the price last', () => {
  const entries = [
    ['exact', 1000, 'available'],
    ['high', 3000, 'available'],
    ['offer', 500, 'get'],
    ['held', 500, 'available'],
  ];
  store.coupons = entries.map(([code, minimumSpending, status]) => new Coupon({ code, minimumSpending, status }));
  // At the same minimum of 500 `getCoupons` puts the held coupon before the offer, and the stable
  // sort of `pickerOrder` keeps that. The minimum of 1000 equals the price, so it comes after
  // 3000.
  expect(codes(pickerOrder(store.getCoupons, 1000))).toEqual(['held', 'offer', 'high', 'exact']);
});
