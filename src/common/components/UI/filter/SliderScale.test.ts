/*
 * Checks the arithmetic under the slider without drawing it: the size of a step, where a moved
 * thumb stops and how a given range is brought onto the scale.
 */
import { expect, test } from 'vitest';
import { SliderScale } from './SliderScale';

// A step is a rounded hundredth of the range, at least 1: 150 gives 1.5, so 2. An empty or
// reversed range still gets a top one above `min`, which keeps `place` from dividing by zero.
test.each([
  [0, 100_000, 1000, 100_000],
  [0, 150, 2, 150],
  [0, 149, 1, 149],
  [0, 50, 1, 50],
  [7, 7, 1, 8],
  [7, 3, 1, 8],
  [undefined, undefined, 1, 1],
])('from %s to %s by %i, up to %i', (min, max, step, top) => {
  const scale = new SliderScale(min, max);
  expect([scale.step, scale.max]).toEqual([step, top]);
});

// From 0 to 1044 the step is 10, so 117 goes to 120, while the end at 1044 lies off the regular
// steps.
test.each([
  ['to the next step', [100, 900], 0, 117, [120, 900]],
  ['to the end, although the last step is a short one', [100, 900], 1, 5000, [100, 1044]],
  ['to the start', [100, 900], 0, -30, [0, 900]],
  ['up to the other thumb, not past it', [100, 900], 0, 1000, [900, 900]],
  ['down to the other thumb', [100, 900], 1, 0, [100, 100]],
] as const)('a thumb moves %s', (_what, range, thumb, target, expected) => {
  expect(new SliderScale(0, 1044).move(range, thumb, target)).toEqual(expected);
});

test.each([
  [undefined, [10, 20]],
  [
    [0, 99],
    [10, 20],
  ],
  [
    [18, 12],
    [12, 18],
  ],
])('the range %o lies at %o', (given, range) => {
  expect(new SliderScale(10, 20).fit(given)).toEqual(range);
});
