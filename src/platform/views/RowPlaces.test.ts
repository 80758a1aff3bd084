/*
 * Checks where rows are placed and which of them are drawn, first for a few fixed heights, then
 * along two paths of scroll offsets where each step hands its window on to the next.
 */
import { expect, test } from 'vitest';
import { RowPlaces } from './RowPlaces';

const SCREEN = 800;

test('rows lie where their measured heights put them, the others by the guess', () => {
  const places = new RowPlaces(200);
  Object.assign(places.heights, { 0: 50, 1: 0, 3: 500 }); // 0: measured while it had no room
  // A height of 0 and a missing one both count as the guess of 200, so row 4 begins at 50 + 200 +
  // 200 + 500 = 950.
  expect([0, 1, 2, 4, 5].map((row) => places.topOf(row))).toEqual([0, 50, 250, 950, 1150]);
  expect(places.atStart(SCREEN)).toEqual({ first: 0, end: 5 });
});

test.each([
  ['read slowly, there and back', Array.from({ length: 400 }, (_, n) => 20 * (200 - Math.abs(200 - n))), 8],
  ['in leaps', [90_000, 300, 400_000, -100], 4],
])('the screen is always covered by few rows, and seldom by new ones: %s', (_name, offsets, mostChanges) => {
  const places = new RowPlaces(200);
  places.heights.push(...Array.from({ length: 30 }, (_, n) => 150 + 40 * (n % 4)));
  let drawn = places.atStart(SCREEN);
  const windows = new Set<unknown>();
  for (const y of offsets) {
    drawn = places.around(y, SCREEN, drawn);
    // A set tells objects apart by identity, so a window that is handed back unchanged counts
    // once.
    windows.add(drawn);
    expect(places.topOf(drawn.first)).toBeLessThanOrEqual(Math.max(0, y - SCREEN / 2));
    expect(places.topOf(drawn.end)).toBeGreaterThan(y + 1.5 * SCREEN);
    expect(drawn.end - drawn.first).toBeLessThan(22);
  }
  expect(windows.size).toBeLessThanOrEqual(mostChanges);
});
