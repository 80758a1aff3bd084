/*
 * Runs the points stores against one set of started services, shared by the tests as `world`, and
 * checks conditions, transactions, the card and the use of codes. Each test opens its own app
 * through `open()` and then, where it needs trouble, refuses, cuts or holds back answers. Most
 * assertions on codes read the service's balance beside what the store told, so a code that was
 * spent but not reported shows up. The member starts with 1000 points and KUDORA500 adds 500, so
 * 1500 means used exactly once.
 */
import { expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_REDEEM_POINTS } from '@/core/constants';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { withPoints } from '../../../../../test/loyalty';
import { startServices } from '../../../../../test/services';
import { ConditionManager } from '../managers/ConditionManager';
import { PointServiceFactory } from '../managers/PointServiceFactory';

const { world } = await startServices();

async function open() {
  const app = await withPoints(world);
  const steps = { onStart: vi.fn(), onUsed: vi.fn() };
  return { ...app, store: app.root.KudoraRootStore, steps };
}

test('conditions are listed once and in order, without the hidden ones; a failed load keeps them and the rate', async () => {
  const { store } = await open();
  // Loaded twice on purpose: a second load must replace the conditions, not append them.
  await store.init(false);
  await store.init(false);
  // Both public loads fail here, yet `init` has to resolve and leave the earlier values standing.
  world.faults.push({ path: '/kudora-conditions', kind: 'refused' }, { path: '/conversion/rate', kind: 'cut' });
  await store.init(false);
  expect(ConditionManager.list('th')?.map(({ original_key }) => original_key)).toEqual([
    'earning',
    'spending',
    'transfer',
    'tiers',
  ]);
  expect(ConditionManager.t('exchange.rate', 'en')).toMatchObject({ key: 'en.exchange.rate', title: 'Exchange rate' });
  // A key that is not listed gives an empty entry, not undefined; `showConditions` relies on that
  // when it reads `detail` unchecked.
  expect(ConditionManager.t('partners', 'en')).toMatchObject({ title: '', order: 0 });
  // The rate starts at 0, so 1 shows that the first answer was kept through the failure.
  expect([store.convertionRate.conversionRate, store.hasMemberData]).toEqual([1, false]);
});

test('the member loads beside the exchange rate, not after it', async () => {
  const { store } = await open();
  const { fetch } = globalThis;
  // The rate is never answered, so `init` never settles and must not be awaited. If the member
  // were loaded after the rate, the list would stay empty and the poll would time out.
  vi.spyOn(globalThis, 'fetch').mockImplementation((address, init) =>
    String(address).includes('/conversion/rate') ? new Promise(() => {}) : fetch(address, init),
  );
  void store.init(true);
  await expect.poll(() => store.transactionList.length).toBeGreaterThan(0);
});

test('transactions come a page at a time, each once, until a page is empty', async () => {
  const { store, member } = await open();
  const earn = () => world.loyalty.ledger.write(member, { type: 'EARN', amount: 1 });
  Array.from({ length: 14 }, earn);
  await store.setUpProfile();
  earn(); // pushes a row onto the next page
  // Both calls share one load of page 2. Had the second gone on to page 3, it would have met the
  // empty page and `next_page` would be null already. The 15 rows are ten from page 1 and five new
  // ones; the row that was pushed over comes again and is dropped by its id.
  await Promise.all([store.Transaction.fetch(), store.Transaction.fetch()]);
  expect([store.transactionList.length, store.Transaction.next_page]).toEqual([15, 3]);
  // Only an empty page ends the list, so page 3 has to be asked for although page 2 was not full.
  await store.Transaction.fetch();
  expect(store.Transaction.next_page).toBeNull();
  await store.Transaction.fetch(true);
  expect(store.transactionList).toHaveLength(10);
});

test('the card follows the profile', async () => {
  const { root, store, member } = await open();
  await store.setUpProfile();
  Object.assign(member.person, {
    firstname: 'สมหญิง',
    image_profile: { _id: '1', filename: '', url: 'https://a.example/new.jpg' },
  });
  // Only the profile store is asked to load; the card changes through the reaction in
  // KudoraRootStore's constructor.
  await root.ProfileStore.setupProfileInfo();
  expect(store.KudoraUI.asset).toMatchObject({ name: 'สมหญิง ใจดี', iconProfile: 'https://a.example/new.jpg' });
});

test('nothing of a member stays after the sign-out, not even an answer on its way', async () => {
  const { store, steps } = await open();
  // The code is spent first so that balance, tier and used codes all hold something before the
  // sign-out; otherwise empty values afterwards would prove nothing.
  await store.Redeem.spendCode('KUDORA500', steps);
  await store.setUpProfile();
  await store.Redeem.getRedeemCodeDetail('TRAVELFAIR');
  expect([store.KudoraUI.kudoraBalance, store.Tier.currentTier, store.Redeem.myRedeemList.length]).toEqual([
    1500,
    'SILVER',
    1,
  ]);
  // Started but not awaited: the sign-out on the next line overtakes all three answers. None may
  // reject, or `Promise.all` would fail the test, and `loadingRefetch` must still come down.
  const late = [store.KudoraUI.run(true), store.Transaction.fetch(true), store.Redeem.fetchRedeemHistoryList()];
  AuthManager.clear();
  await Promise.all(late);
  expect(store.KudoraUI).toMatchObject({
    asset: { name: '', wendoraId: '', kudoraBalance: 0 },
    transactionList: [],
    myRedeemHistotries: [],
    loadingRefetch: false,
  });
  expect([store.Tier.currentTier, store.Redeem.redeemDetail]).toEqual([undefined, null]);
});

test('a code waits for the pincode, and two taps use it once without a complaint', async () => {
  const { store, member, steps, lock, toast } = await open();
  // `lock` puts the pincode before this activity and returns the function that enters it.
  // `spendCode` resolves while the code is still waiting, so `onStart` must not have run yet.
  const enterPincode = lock(ACTIVITY_REDEEM_POINTS);
  await store.Redeem.spendCode('KUDORA500', steps);
  expect(steps.onStart).not.toHaveBeenCalled();
  await Promise.all([enterPincode(), enterPincode()]);
  expect([member.points.balance, steps.onUsed.mock.calls.length, toast.visible]).toEqual([1500, 1, false]);
});

test('a code is not sent when the profile cannot be read', async () => {
  const { store, member, steps } = await open();
  world.faults.push({ path: '/CMS/personal', kind: 'refused' });
  // A spy without an implementation passes the calls on and merely records them.
  const sent = vi.spyOn(globalThis, 'fetch');
  await store.Redeem.spendCode('KUDORA500', steps);
  expect(sent.mock.calls.filter(([address]) => String(address).includes('/redeem/use'))).toEqual([]);
  expect([member.points.balance, store.Redeem.isRedeemError]).toEqual([1000, true]);
});

test.each([
  ['a code whose answer was lost is told as used', 'kudora500', [], true],
  ['a code that was used before is told as refused', 'KUDORA500', ['KUDORA500'], false],
])('%s', async (_, code, usedBefore, isUsed) => {
  const { store, member, steps, toast } = await open();
  // Goes straight to the service, so the store knows nothing of this use.
  for (const used of usedBefore) await PointServiceFactory().useRedeem(used); // on another phone
  // The answer to the use is lost and one read of the history fails as well, so the store cannot
  // settle the matter at the first look. The balance is 1500 in both rows; only what the member is
  // told differs.
  world.faults.push({ path: '/redeem/history', kind: 'cut', times: 1 });
  loseAnswer('/redeem/use');
  await store.Redeem.spendCode(code, steps);
  expect([member.points.balance, steps.onUsed.mock.calls.length, toast.visible]).toEqual([
    1500,
    Number(isUsed),
    !isUsed,
  ]);
});

test('a code of which nobody could tell whether it was used can be tried again', async () => {
  const { store, member, steps } = await open();
  const { Redeem } = store;
  await Redeem.getRedeemCodeDetail('KUDORA500');
  const { fetch } = globalThis;
  let isOffline = false;
  // The real request goes out before the error is thrown, so the service does spend the code. From
  // `/redeem/use` on, the flag stays set and every later answer is lost too, which leaves the
  // store nothing to check against.
  const line = vi.spyOn(globalThis, 'fetch').mockImplementation(async (...call) => {
    const reply = await fetch(...call);
    isOffline ||= String(call[0]).endsWith('/redeem/use');
    if (isOffline) throw new TypeError('The connection was lost');
    return reply;
  });
  await Redeem.spendCode('KUDORA500', steps);
  line.mockRestore();
  expect([member.points.balance, steps.onUsed.mock.calls.length]).toEqual([1500, 0]);

  await store.setUpProfile();
  // The history now holds the code, but its use was never reported, so it must still be offered,
  // in small letters too.
  expect(await Redeem.getRedeemCodeDetail('kudora500')).toMatchObject({ point: 500 });
  // The second try adds no points: the balance stays 1500 and the earlier use is reported through
  // `onUsed`. Only then does the code count as used and its detail become null.
  await Redeem.spendCode('KUDORA500', steps);
  expect([member.points.balance, steps.onUsed.mock.calls.length]).toEqual([1500, 1]);
  expect(await Redeem.getRedeemCodeDetail('KUDORA500')).toBeNull();
});

test("a coupon's code adds it to the coupons on show", async () => {
  const { root, store, steps } = await open();
  const { CouponUIStore: coupons } = root.AccountProfileStore;
  // The coupons are loaded first, because the new one has to join a list already on show. It may
  // arrive after `spendCode` has returned, hence the poll.
  await coupons.setupCoupons();
  await store.Redeem.spendCode('THANKYOU250', steps);
  await expect.poll(() => coupons.myCoupon.map(({ code }) => code)).toContain('THANKYOU250');
});
