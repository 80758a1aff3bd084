/*
 * Checks that a member gets the member price where there is one, 2700 instead of 3000, and that
 * the selling price of 3000 holds otherwise.
 */
import { expect, test } from 'vitest';
import { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import { shownPrices } from './shownPrices';

test.each([
  ['a guest', false, 2700, 3000],
  ['a member', true, 2700, 2700],
  ['a member, of a hotel without a member price', true, undefined, 3000],
])('the map shows the price of %s', (_who, isMember, memberPrice, sellingRate) => {
  const hotel = new ModelItemHotelSuggest({ sellingPrice: 3000, memberPrice });
  expect(shownPrices(hotel, isMember)).toMatchObject({ sellingRate });
});
