/*
 * Checks the sizes `CM` computes against a scale worked out by hand in each row, with platform and
 * window faked.
 */
import { Dimensions, Platform } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { CM } from './CM';

const { OS: system } = Platform;
// `Object.assign` writes to the one `Platform` object all tests share, so a row's values would
// leak without this.
afterEach(() => void Object.assign(Platform, { OS: system, isPad: undefined }));

// In the 412 by 732 row, 732 / 412 = 1.78 is below the design's 844 / 390 = 2.16, so the height
// decides.
test.each([
  ['ios', false, 375, 667, 375 / 390],
  ['ios', true, 1024, 1366, 1366 / 844],
  ['android', false, 390, 844, 1],
  ['android', false, 360, 800, 360 / 390],
  ['android', false, 412, 732, 732 / 844],
  ['web', false, 360, 640, 360 / 390],
  ['web', false, 390, 560, 1],
  ['web', false, 600, 900, 900 / 844],
  ['web', false, 1280, 800, 800 / 844],
  ['web', false, 0, 0, 1],
])('%s (tablet: %s) of %i by %i', (OS, isPad, width, height, scale) => {
  Object.assign(Platform, { OS, isPad });
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 2 });
  expect(CM.getPoint(16)).toBeCloseTo(16 * scale);
  expect(CM.font(16)).toBeCloseTo(16 * scale);
  expect(CM.point()).toBe(0);
  // The side padding, 16 on each side, is not scaled.
  expect(CM.getScreenWidthWithMainPadding()).toBe(width - 32);
});
