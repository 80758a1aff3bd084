/*
 * Checks which values become dates and which come back untouched.
 */
import { expect, test } from 'vitest';
import { createSafeDate } from './createSafeDate';

test("reads a moment, and a date alone as the phone's day", () => {
  expect(createSafeDate('2027-03-01T12:00:00+07:00')).toEqual(new Date('2027-03-01T05:00:00Z'));
  expect(createSafeDate('2027-03-01')).toEqual(new Date(2027, 2, 1));
});

// `toBe` demands the very same value, even for 31 February, which names no day.
test.each([new Date(Number.NaN), '', 'soon', '2027-02-31', 1_800_000_000_000, null, undefined])('leaves %s', (value) =>
  expect(createSafeDate(value)).toBe(value),
);
