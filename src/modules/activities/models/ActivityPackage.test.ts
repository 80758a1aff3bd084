/*
 * Checks which price a package's card shows to guests and members, and which cancellation policy
 * holds on a given day.
 */
import { expect, test } from 'vitest';
import { ActivityPackage } from './ActivityPackage';

const entry = (priceName: string, sellingNotLoginPrice: number, sellingLoginPrice: number) => ({
  priceName,
  sellingNotLoginPrice,
  sellingLoginPrice,
});

// Each row ends with the guest's and the member's price. In the third row the winner differs: 700
// beats 750 for a guest, 600 beats 690 for a member.
test.each([
  ['an adult before a cheaper child', [entry('CHILD', 500, 450), entry('adult', 900, 800)], 900, 800],
  ['the cheapest of any kind without an adult', [entry('SENIOR', 600, 550), entry('CHILD', 500, 450)], 500, 450],
  [
    'for each traveller the entry that is cheapest for them',
    [entry('ADULT', 700, 690), entry('ADULT', 750, 600)],
    700,
    600,
  ],
  ['nothing without entries', [], undefined, undefined],
])('a card shows %s', (_name, amountsFrom, guest, member) => {
  const item = new ActivityPackage({ amountsFrom });
  expect([false, true].map((isMember) => item.cheapestPrice(isMember)?.sellingPrice(isMember))).toEqual([
    guest,
    member,
  ]);
});

test('a day that the package does not hold gets the kind of its policy, but no other day’s deadline', () => {
  const day = (date: string) => ({
    date,
    operationDetails: [
      { resourceData: { cancellationPolicies: [{ type: 'FREE.CANCELLATION', cancelBefore: `${date}T08:00:00Z` }] } },
    ],
  });
  const item = new ActivityPackage({ operationDates: [day('2031-03-10'), day('2031-03-11')] });
  expect(item.cancellationPolicyOn('2031-03-11')?.cancelBefore).toBe('2031-03-11T08:00:00Z');
  // The type comes from the first day, without its deadline. `toEqual` compares fields and not the
  // class, so a plain object will do.
  expect(item.cancellationPolicyOn('2031-05-01')).toEqual({ type: 'FREE.CANCELLATION', cancelBefore: '' });
});
