/*
 * Drives a `DiscountStore` against the sandbox's services, to check how coupons and points affect
 * each other as the order, the member or the network changes. Most tests open an order, choose
 * points or coupons as the checkout's boxes would, and then read the totals and what the toast or
 * the alert tells. The toast tells of a choice that pushed out another, the alert of a loss that
 * the service caused. Work that the store starts without handing back a promise is polled for.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { findCoupon } from '../../../../sandbox/promotion/coupons.ts';
import { startServices } from '../../../../test/services';
import { type DiscountCalculation, DiscountManager } from './DiscountManager';
import { DiscountStore } from './DiscountStore';

const { world } = await startServices();
let root: RootStore;

beforeAll(() => KudoraManager.fetch());
// The world outlives a test, so faults left in it would break the next one. The root, the member
// and the 600 points are new each time.
beforeEach(() => {
  world.faults.length = 0;
  root = RootStore.create();
  AuthManager.token = world.members.signIn(world.members.add({ points: { balance: 600, max_transfer: 0 } }));
  root.AuthStore.setAuthenticated(true, AuthManager.token);
});

const order = { orderRef: 'A', totalAmount: 7000, productTag: 'DOMESTIC' };
const coupon = (code: string, availableWithKudora = true) => [
  { code, discount: 500, using: true, availableWithKudora },
];
/**
 * The order has to be opened first, since the options to choose from come with the service's
 * answer. The first one takes off 100, which later totals count on.
 */
async function withPoints(checkout: ConstructorParameters<typeof DiscountStore>[1]) {
  const store = new DiscountStore(root, checkout);
  await store.open(order);
  store.onKudoraChange(store.kudoraData.data[0]!);
  expect(store).toMatchObject({ totalDiscount: 100, hasKudoraPoint: true, loading: false });
  return store;
}

it('a coupon drops the points, and one that bars them their options too', async () => {
  const store = await withPoints('flight');
  store.onCouponChange(coupon('FAMILY', false));
  expect(store).toMatchObject({ totalDiscount: 500, hasKudoraPoint: false, kudora: { id: -1, using: false } });
  // The options are gone at once, as `choose` leaves only points in use on offer and keeps the
  // balance. That interim offer still says that points are allowed, so the refusal below shows
  // that the answer has come.
  await expect.poll(() => store.kudoraData).toEqual({ balance: 600, data: [] });
  await expect.poll(() => store.availableWithKudora).toBe(false);
  store.onCouponChange(undefined);
  await expect.poll(() => store).toMatchObject({ hasKudoraPoint: true, availableWithKudora: true });
});

// The two tags are those of the opening question and of the one after a coupon change. A flight
// sends its tag at the opening only, a hotel and a tour both times, activities not at all.
it.each([
  ['flight', 1, ['DOMESTIC', '']],
  ['hotel', 2, ['DOMESTIC', 'DOMESTIC']],
  ['tour', 3, ['DOMESTIC', 'DOMESTIC']],
  ['activities', 6, ['', '']],
] as const)('%s always asks with the amount before discounts', async (checkout, productId, [first, second]) => {
  const calculation = vi.spyOn(DiscountManager, 'fetchDiscountCalculation');
  (await withPoints(checkout)).onCouponChange(coupon('HELLO500'));
  // No polling is needed: `onCouponChange` gets as far as the second question before it returns.
  // The amount is 7000 in both, although 100 and then 500 were off by then.
  expect(calculation.mock.calls.flat()).toEqual([
    { ...order, productId, productTag: first, couponsCode: [] },
    { ...order, productId, productTag: second, couponsCode: ['HELLO500'] },
  ]);
});

it('a car takes a coupon or points, never both', async () => {
  world.discounts.openOrder('A', { product: 7, amount: 7000 });
  const store = await withPoints('car');
  store.onCouponChange(coupon('HELLO500'));
  expect(store.totalDiscount).toBe(500);
  // The id -1 means no points, so there is nothing to push the coupon out. The options are still
  // there for the next choice, because a checkout that does not stack keeps its offer when coupons
  // change.
  store.onKudoraChange({ id: -1, discount: 0, pointToUse: 0 });
  expect(store.couponCode).toBe('HELLO500');
  store.onKudoraChange(store.kudoraData.data[1]!);
  expect(store).toMatchObject({ totalDiscount: 300, couponCode: '' });
});

// A car and a cart do not stack, so there even a coupon that allows points goes. A hotel lets
// points win only over a coupon that bars them, and in a flight both stay.
it.each([
  ['car', 'allows', true],
  ['cart', 'allows', true],
  ['hotel', 'bars', true],
  ['hotel', 'allows', false],
  ['flight', 'bars', false],
] as const)('in the checkout of a %s, points take off a coupon that %s them: %s', async (checkout, way, isTold) => {
  const toast = vi.spyOn(root.StickyStore, 'show');
  const [points, coupons] = [{ id: 1, discount: 100, pointToUse: 100 }, coupon('HELLO500', way === 'allows')];
  const store = new DiscountStore(root, checkout);
  store.onKudoraChange(points); // nothing comes off yet
  store.choose(coupons);
  store.onKudoraChange(points);
  const told = isTold ? [[{ message: 'discount.coupon.removed', success: false }]] : [];
  expect([store.coupon.using, store.kudora.id, toast.mock.calls]).toEqual([!isTold, 1, told]);
  // Choosing the coupon again makes the toast about its removal untrue, so `choose` closes it.
  store.choose(coupons);
  expect([store.coupon.using, root.StickyStore.visible]).toEqual([true, false]);
});

describe('at another price', () => {
  // The discount of 1 is wrong on purpose: only a check with the service turns it into 500, which
  // gives the totals of 1000 and 500 below.
  const both = [coupon('FAMILY')[0]!, { ...coupon('HELLO500')[0]!, discount: 1 }];
  // Codes are checked one after the other, each together with those that passed. At 5000 FAMILY is
  // refused, so HELLO500 is then asked about alone and stays with its 500.
  it.each([
    ['all stays that fits, with what it takes off now', 6500, ['FAMILY', 'HELLO500'], 1000, false],
    ['a code that does not fit goes, and the traveller is told', 5000, ['HELLO500'], 500, true],
    ['so it is with all of them', 1000, [], 0, true],
  ])('%s', async (_, totalAmount, codes, totalDiscount, isTold) => {
    const store = new DiscountStore(root, 'flight');
    await store.open(order);
    store.onCouponChange(both);
    await store.open({ ...order, totalAmount });
    expect([store.coupon.codes, store.totalDiscount, root.AlertStore.visible]).toEqual([codes, totalDiscount, isTold]);
  });

  it('codes stay when the service does not answer', async () => {
    const store = new DiscountStore(root, 'flight');
    store.setOrder(order);
    store.onCouponChange(both);
    // A cut line is no refusal: both coupons are kept as they were, and as the list is no shorter
    // no alert comes.
    world.faults.push({ path: '/checkdiscount', kind: 'cut' });
    await store.open({ ...order, totalAmount: 5000 });
    expect([store.couponCode, root.AlertStore.visible]).toEqual([['FAMILY', 'HELLO500'], false]);
  });

  it.each([
    ['stay while they are offered', 6000, 100],
    ['go when they are not, and the traveller is told', 150, 0],
  ])('points %s', async (_, totalAmount, totalDiscount) => {
    const store = await withPoints('tour');
    await store.open({ ...order, totalAmount });
    expect([store.totalDiscount, root.AlertStore.visible]).toEqual([totalDiscount, !totalDiscount]);
  });
});

it('points that a reservation brings stay on offer, also if its service writes their id as a text', async () => {
  const store = new DiscountStore(root, 'flight');
  store.discountStrategy.changeKudora({ id: '1', discount: 100, pointToUse: 100 });
  await store.open(order);
  // The ids are compared as texts, so '1' finds the option 1. The loaded option then replaces the
  // reservation's, which is why the id is a number here.
  expect([store.kudora.id, store.totalDiscount, root.AlertStore.visible]).toEqual([1, 100, false]);
});

it('a code that the member has used already goes at the sign-in', async () => {
  const member = world.members.add();
  world.discounts.wallets.markUsed(member, findCoupon('HELLO500')!);
  root.AuthStore.clear();
  const store = new DiscountStore(root, 'flight');
  await store.open(order);
  store.onCouponChange(coupon('HELLO500'));
  AuthManager.token = world.members.signIn(member);
  // The sign-in alone starts the check, because the store is open and listens for a change of
  // member.
  root.AuthStore.setAuthenticated(true, AuthManager.token);
  await expect.poll(() => [store.couponCode, root.AlertStore.visible]).toEqual(['', true]);
});

it('a checkout that ends with discounts has the points and coupons on show read again', async () => {
  const { ProfileStore: profile, AccountProfileStore } = root;
  const { CouponUIStore: coupons } = AccountProfileStore;
  const member = world.members.byToken(`Bearer ${AuthManager.token}`)!;
  world.discounts.wallets.collect(member, 'STAY400');
  await Promise.all([profile.setupProfile(), coupons.setupCoupons()]);
  const store = await withPoints('hotel');
  // Points and coupon are spent behind the app's back, so 500 points and one used coupon can only
  // show up if `clear` has both read again. It does so only when something was chosen, hence the
  // points taken above.
  world.loyalty.ledger.write(member, { type: 'PAYMENT', amount: -100 });
  world.discounts.wallets.markUsed(member, findCoupon('STAY400')!);
  store.clear();
  await expect.poll(() => [profile.points.balance, coupons.getUsedCoupon.length]).toEqual([500, 1]);
});

describe.each([
  ['flight', 1, '/discount/calculate'],
  ['hotel', 2, '/discount/calculate'],
  ['tour', 3, '/discount/calculate'],
  ['activities', 6, '/discount/calculate'],
  ['cart', 6, '/point/discount/list'],
  ['car', 7, '/point/discount/list'],
] as const)('points in the checkout of a %s', (checkout, product, path) => {
  // A cart and a car ask for options with the product and the order's reference but no amount, so
  // the service must know the order beforehand.
  beforeEach(() => world.discounts.openOrder('A', { product, amount: 7000 }));

  it('stay when the service does not answer, and can be taken back', async () => {
    const store = await withPoints(checkout);
    world.faults.push({ path, kind: 'cut' });
    await store.open({ ...order, totalAmount: 6900 });
    expect(store).toMatchObject({ totalDiscount: 100, hasKudoraPoint: true, availableWithKudora: true });
    // The other options were for another price.
    const { data, valueSelected } = store.pointsPopup;
    expect([data.map(({ id }) => id), root.AlertStore.visible]).toEqual([[valueSelected], false]);
  });

  it('go after a refusal, and the traveller is told', async () => {
    const store = await withPoints(checkout);
    // Unlike a cut line, a refusal counts as an answer without options. The chosen points are not
    // found in it, so they go and the alert comes.
    world.faults.push({ path, kind: 'refused', status: 400 });
    await store.open(order);
    expect([store.totalDiscount, store.hasKudoraPoint, root.AlertStore.visible]).toEqual([0, false, true]);
  });

  it('go when the coupons change, which is told once, and silently with their member or the checkout', async () => {
    const toast = vi.spyOn(root.StickyStore, 'show');
    const store = await withPoints(checkout);
    store.clear();
    await store.open(order);
    store.onKudoraChange(store.kudoraData.data[0]!);
    // The store stays open when the member leaves, so the next sign-in loads the options without
    // another `open`.
    root.AuthStore.clear();
    expect([store.totalDiscount, store.hasKudoraPoint, toast.mock.calls]).toEqual([0, false, []]);

    root.AuthStore.setAuthenticated(true, AuthManager.token);
    await expect.poll(() => store.hasKudoraPoint).toBe(true);
    store.onKudoraChange(store.kudoraData.data[0]!);
    store.onCouponChange(coupon('HELLO500'));
    // The points went with the coupon before, so this second change has nothing to tell.
    store.onCouponChange(undefined);
    expect(toast.mock.calls).toEqual([[{ message: 'discount.points.removed', success: false }]]);
    expect(root.AlertStore.visible).toBe(false);
  });
});

it('points that are given back leave the toast of something else alone', async () => {
  const store = await withPoints('hotel');
  // Kept before the coupon comes, since the change resets the store's choice to none.
  const { kudora } = store;
  store.onCouponChange(coupon('HELLO500'));
  root.StickyStore.show({ message: 'saved', success: true });
  store.choose(undefined, kudora);
  expect([store.totalDiscount, root.StickyStore.message]).toEqual([100, 'saved']);
});

it('does not let an older answer about points win', async () => {
  const answers: ((answer: DiscountCalculation) => void)[] = [];
  const asked = () => new Promise<DiscountCalculation>((give) => answers.push(give));
  vi.spyOn(DiscountManager, 'fetchDiscountCalculation').mockImplementation(asked);
  const store = new DiscountStore(root, 'flight');
  const opened = store.open(order);
  store.onCouponChange(undefined);
  // The newer question is answered first. The older answer, with its balance of 9, must then be
  // dropped, and `loading` must have ended with the newer one.
  answers[1]!({ listKudora: [{ id: 7 }], balance: 5, availableWithKudora: true });
  answers[0]!({ listKudora: [], balance: 9, availableWithKudora: true });
  await opened;
  expect(store).toMatchObject({ loading: false, kudoraData: { balance: 5, data: [{ id: 7 }] } });
});
