/*
 * Checks that paying with points, and giving them back, leaves the ledger's rows and the member's
 * balance in agreement.
 */
import { expect, test } from 'vitest';
import { Product } from '../promotion/coupons.ts';
import { createWorld } from '../world.ts';

test('the successful rows add up to every balance, with the points of checkouts', () => {
  const { members, discounts, loyalty } = createWorld();
  const member = members.add({ points: { balance: 700, max_transfer: 0 } });
  const book = () => discounts.spend(member, { pointsId: 2 }, { product: Product.flight, amount: 3200 });
  book();
  book().giveBack();
  // Two payments of 300 and one refund leave 700 - 300 - 300 + 300 = 400, so 401 is just too many.
  // The list below shows that the refused entry left no row.
  expect(() => loyalty.ledger.write(member, { type: 'REDEEM', amount: -401 })).toThrow('too few');
  expect(loyalty.ledger.rowsOf(member).map(({ type, amount }) => `${type} ${amount}`)).toEqual([
    'REFUND 300',
    'PAYMENT -300',
    'PAYMENT -300',
    'EARN 700',
  ]);
  for (const each of members.list) {
    const settled = loyalty.ledger.rowsOf(each).filter(({ status }) => status === 'success');
    expect(settled.reduce((sum, { amount }) => sum + amount, 0)).toBe(each.points.balance);
  }
});
