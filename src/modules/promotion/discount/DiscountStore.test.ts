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
  await expect.poll(() => store.kudoraData).toEqual({ balance: 600, data: [] });
  store.onCouponChange(undefined);
  await expect.poll(() => store).toMatchObject({ hasKudoraPoint: true, availableWithKudora: true });
});

it.each([
  ['flight', 1, ['DOMESTIC', '']],
  ['hotel', 2, ['DOMESTIC', 'DOMESTIC']],
  ['tour', 3, ['DOMESTIC', 'DOMESTIC']],
  ['activities', 6, ['', '']],
] as const)('%s always asks with the amount before discounts', async (checkout, productId, [first, second]) => {
  const calculation = vi.spyOn(DiscountManager, 'fetchDiscountCalculation');
  (await withPoints(checkout)).onCouponChange(coupon('HELLO500'));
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
  store.onKudoraChange({ id: -1, discount: 0, pointToUse: 0 });
  expect(store.couponCode).toBe('HELLO500');
  store.onKudoraChange(store.kudoraData.data[1]!);
  expect(store).toMatchObject({ totalDiscount: 300, couponCode: '' });
});

describe('at another price', () => {
  const both = [coupon('FAMILY')[0]!, { ...coupon('HELLO500')[0]!, discount: 1 }];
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

it('a code that the member has used already goes at the sign-in', async () => {
  const member = world.members.add();
  world.discounts.wallets.markUsed(member, findCoupon('HELLO500')!);
  root.AuthStore.clear();
  const store = new DiscountStore(root, 'flight');
  await store.open(order);
  store.onCouponChange(coupon('HELLO500'));
  AuthManager.token = world.members.signIn(member);
  root.AuthStore.setAuthenticated(true, AuthManager.token);
  await expect.poll(() => [store.couponCode, root.AlertStore.visible]).toEqual(['', true]);
});

it.each([
  ['a sign-out', async () => root.AuthStore.clear()],
  [
    'a calculation that fails',
    (store: DiscountStore) => {
      world.faults.push({ path: '/discount/calculate', kind: 'cut', times: 1 });
      return store.open(order);
    },
  ],
])('%s takes the points off with their row', async (_, spoil) => {
  const store = await withPoints('hotel');
  await spoil(store);
  expect(store).toMatchObject({ totalDiscount: 0, hasKudoraPoint: false, kudoraData: { balance: 0, data: [] } });
});

it('does not let an older answer about points win', async () => {
  const answers: ((answer: DiscountCalculation) => void)[] = [];
  const asked = () => new Promise<DiscountCalculation>((give) => answers.push(give));
  vi.spyOn(DiscountManager, 'fetchDiscountCalculation').mockImplementation(asked);
  const store = new DiscountStore(root, 'flight');
  const opened = store.open(order);
  store.onCouponChange(undefined);
  answers[1]!({ listKudora: [{ id: 7 }], balance: 5, availableWithKudora: true });
  answers[0]!({ listKudora: [], balance: 9, availableWithKudora: true });
  await opened;
  expect(store).toMatchObject({ loading: false, kudoraData: { balance: 5, data: [{ id: 7 }] } });
});
