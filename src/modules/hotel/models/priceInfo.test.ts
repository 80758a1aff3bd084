/*
 * Checks which price, tag and struck-through price come out for guests and members.
 */
import { expect, test } from 'vitest';
import { priceInfo } from './priceInfo';

// A guest gets red only when the member price is above 0 and below 500; an equal price leads to
// the green discount instead.
test.each([
  [false, 450, 30, [500, 'red', 450]],
  [false, 500, 30, [500, 'green', 30]],
  [false, 600, 30, [500, 'none', undefined]],
  [false, undefined, 30, [500, 'none', undefined]],
  [true, 450, 0, [450, 'none', undefined]],
  [true, 0, 0, [500, 'none', undefined]],
  [true, 450, 30, [450, 'green', 30]],
])('signed in %s, with a member price of %s and %d off 500', (isAuthenticated, memberPrice, discount, expected) => {
  const info = priceInfo({ isAuthenticated, sellingPrice: 500, memberPrice, discount });
  expect([info.sellingPrice, info.typePriceTag, info.promotionPrice]).toEqual(expected);
});

// Both prices are cut to whole numbers first: 52.7 and 52.2 both give 52, so nothing is struck
// through, while 53 is above 52.
test.each([
  [52.7, null],
  [53.9, 53],
])('a former price of %d beside 52.2', (strikethroughPrice, shown) => {
  expect(priceInfo({ isAuthenticated: false, sellingPrice: 52.2, strikethroughPrice }).strikethroughPrice).toBe(shown);
});
