/*
 * Feeds both clamp functions plain numbers, without a list or an animation.
 */
import { expect, test } from 'vitest';
import { draggedClamp, restingClamp } from './headerClamp';

const CEILING = 1600;

// Columns: clamp, `y`, `startY`, result. From the top to 400, the way is 400, less 150 for the
// start and 100 for the gap: 150. The next event adds 150 again, giving 300.
test.each([
  ['at the very top', 900, 0, 500, 0],
  ['beyond the very top', 900, -20, 500, 0],
  ['before the first drag', 0, 400, undefined, 0],
  ['within the first points', 700, 149, 400, 700],
  ['a short way down', 0, 299, 200, 0],
  ['a short way up', 800, 301, 400, 800],
  ['from the top', 0, 400, 0, 150],
  ['from the top, at the next event', 150, 400, 0, 300],
  ['from further down', 0, 500, 300, 100],
  ['down, when nearly hidden', 1550, 900, 300, CEILING],
  ['up', 1600, 600, 1000, 1300],
  ['up, when nearly shown', 100, 600, 1000, 0],
])('a drag %s', (_where, clamp, y, startY, expected) => {
  expect(draggedClamp(clamp, y, startY, CEILING)).toBe(expected);
});

// Exactly half, 800, still goes on to hidden; 801 turns back to 0.
test.each([
  [0, 0],
  [1, CEILING],
  [800, CEILING],
  [801, 0],
  [CEILING, CEILING],
])('a header let go at %i comes to rest at %i', (clamp, expected) => {
  expect(restingClamp(clamp, CEILING)).toBe(expected);
});
