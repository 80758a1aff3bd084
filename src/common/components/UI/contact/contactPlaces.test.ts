/*
 * Pins the limits of where the bubble may rest, how far down it opens and which way its actions
 * fan out, with cases on both sides of each limit.
 */
import { expect, test } from 'vitest';
import { fanSide, mayRest, openTop } from './contactPlaces';

const WINDOW = { width: 390, height: 800 };

test.each([
  [200, 400, true],
  [20, 400, false],
  [26, 400, true],
  [370, 400, false],
  [364, 400, true],
  [200, 100, false],
  [200, 121, false],
  [200, 122, true],
  [200, 745, true],
  [200, 746, false],
])('a bubble let go at %i, %i may stay: %s', (x, y, expected) => {
  expect(mayRest(x, y, WINDOW)).toBe(expected);
});

// On 568 points the bar decides: 568 - 0 - 190 - 78 = 300, less than 426. On 1200 it is three
// quarters: 900 is less than 932.
test.each([
  [568, 0, 300],
  [844, 34, 542],
  [1200, 0, 900],
])("on a screen of %i points, %i of them the phone's, it opens at %i", (height, inset, top) => {
  expect(openTop(height, inset)).toBe(top);
});

test.each([
  [0, -1],
  [401, -1],
  [400, 1],
  [130, 1],
])('dropped at %i it fans out to %i', (droppedAt, side) => {
  expect(fanSide(droppedAt, WINDOW)).toBe(side);
});
