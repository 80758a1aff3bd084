/*
 * Checks that spending is all or nothing, and that an unpaid booking gives its coupons and points
 * back once. Each test has a fresh world and a member with 400 points. The fake clock starts
 * before the world is made, so a payment's end and its timer follow the same time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Member } from '../member/members.ts';
import { createWorld, type World } from '../world.ts';
import { Product } from './coupons.ts';

let world: World;
let member: Member;
beforeEach(() => {
  vi.useFakeTimers();
  world = createWorld();
  member = world.members.add({ points: { balance: 400, max_transfer: 0 } });
});
afterEach(() => vi.useRealTimers());

const stay = { product: Product.hotel, amount: 3200 };
const spend = (codes: string | string[], pointsId?: number) => world.discounts.spend(member, { codes, pointsId }, stay);

// The points ids 1 and 3 stand for 100 and 500 points. STAY400 fits and comes first in each row,
// so a refusal must leave it unspent too.
test.each([
  ['a code for another product', ['STAY400', 'FLY300'], 1, 'COUPON'],
  ['a code twice', ['STAY400', ' stay400'], 1, 'COUPON'],
  ['an empty code', ['STAY400', ''], 1, 'COUPON'],
  ['a code that is sold out', ['STAY400', 'LASTROOM'], 1, 'COUPON_GONE'],
  ['points beside a coupon that bars them', ['STAY400', 'STAY12'], 1, 'POINTS'],
  ['more points than the member has', ['STAY400'], 3, 'POINTS'],
])('%s is refused, and nothing is spent', (_, codes, pointsId, code) => {
  expect(() => spend(codes, pointsId)).toThrow(expect.objectContaining({ code }));
  // The new member's wallet is empty, so a coupon marked as used would show up here.
  expect([member.points.balance, world.discounts.wallets.heldBy(member)]).toEqual([400, []]);
});

test.each([
  ['stay spent when the booking is paid', true, 100],
  ['come back, once, when its time is over', false, 400],
])('coupon and points %s', (_, isPaid, balance) => {
  // 3200 - 400 - 500 leaves 2300, and id 2 takes off 300 points more.
  const spent = spend(['STAY400', 'HELLO500'], 2);
  expect(spent.total).toBe(2000);
  expect(() => spend('stay400')).toThrow('used this coupon');
  const payment = world.paymentOrders.create({
    product: 'hotel',
    bookingNumber: 'H1',
    title: 'Hotel',
    amount: spent.total,
    currency: 'THB',
    expires: new Date(Date.now() + 60_000),
  });
  world.discounts.giveBackIfUnpaid(spent, payment);
  if (isPaid) world.paymentOrders.pay(payment, 'THAIQR');
  vi.advanceTimersByTime(60_000);
  expect(member.points.balance).toBe(balance);
  if (isPaid) return expect(() => spend('STAY400')).toThrow('used this coupon');
  // The timer has given everything back already, so this call must not add the 300 points again.
  spent.giveBack();
  expect([member.points.balance, spend('STAY400').total]).toEqual([balance, 2800]);
});
