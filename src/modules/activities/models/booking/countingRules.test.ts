/*
 * Checks how visitor counts may rise and fall, and which price rows can be counted on. The helpers
 * turn plain numbers into `VisitorItems` and back, so each case reads as counts before and after.
 */
import { expect, it } from 'vitest';
import { PaxAmount } from '../PaxAmount';
import { add, canBeSubtract, subtract } from './countingRules';
import { initPax, type VisitorItems } from './visitorItems';

const [ADULT, CHILD, ADULT_JP, CHILD_JP] = ['adult-[0]-th', 'child-[1]-th', 'adult-[2]-jp', 'child-[3]-jp'];
/**
 * A minimum of 0 means that the row has no fixed number.
 */
const items = (counts: Record<string, number>, minPurchaseQty = 0): VisitorItems =>
  Object.fromEntries(
    Object.entries(counts).map(([key, quantity]) => [
      key,
      { quantity, raw: new PaxAmount({ minPurchaseQty }), nationable: [] },
    ]),
  );
const counts = (all: VisitorItems) => Object.values(all).map(({ quantity }) => quantity);
/**
 * One place is left, so a refusal in the cases below comes from the rows and not from the
 * allotment.
 */
const room = { qty: 9, max: 10 };

it.each([
  ['no child without an adult', { [ADULT]: 0, [CHILD]: 0 }, CHILD, [0, 0]],
  ['a second child for one adult', { [ADULT]: 1, [CHILD]: 1 }, CHILD, [1, 2]],
  ['no third one', { [ADULT]: 1, [CHILD]: 2 }, CHILD, [1, 2]],
  ["a child with another market's adult", { [ADULT_JP]: 1, [CHILD]: 0 }, CHILD, [1, 1]],
  ['no child with a senior', { 'senior citizen-[2]': 1, [CHILD]: 0 }, CHILD, [1, 0]],
  ['nobody on a row that is not there', { [ADULT]: 1 }, CHILD, [1]],
])('adds %s', (_case, before, key, after) => {
  expect(counts(add(items(before), key, room))).toEqual(after);
});

// With three children, the one adult who stays covers only two, and all three go. Children of
// another market count too: 1 + 2 is also above 2.
it.each([
  [{ [ADULT]: 2, [CHILD]: 2 }, [1, 2]],
  [{ [ADULT]: 2, [CHILD]: 3 }, [1, 0]],
  [{ [ADULT]: 1, [CHILD]: 1 }, [0, 0]],
  [{ [ADULT]: 2, [CHILD]: 1, [CHILD_JP]: 2 }, [1, 0, 0]],
  [{ [ADULT]: 0, [CHILD]: 0 }, [0, 0]],
])('an adult less than %j leaves %j', (before, after) => {
  expect(counts(subtract(items(before), ADULT))).toEqual(after);
});

it.each([
  [{ sellingLoginPrice: 1 }, 1],
  [{ sellingLoginPrice: 1, sellingSavePrice: null }, 0],
])('counts the visitors of a row with the prices %j: %d', (prices, rows) => {
  expect(Object.keys(initPax([new PaxAmount({ paxType: 'ADULT', ...prices })]))).toHaveLength(rows);
});

// The pair goes from 1 to 2, then the second `add` is refused at the bound, and 2 can't be lowered
// either.
it('stops at the last place, and at the number that a row is sold in', () => {
  expect(counts(add(items({ [ADULT]: 1 }), ADULT, { qty: 10, max: 10 }))).toEqual([1]);
  const pair = add(add(items({ [ADULT]: 1 }, 2), ADULT, room), ADULT, room);
  expect([counts(pair), canBeSubtract(pair, ADULT)]).toEqual([[2], false]);
});
