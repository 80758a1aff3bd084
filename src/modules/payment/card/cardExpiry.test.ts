import { expect, test } from 'vitest';
import { formatExpiry, isExpiryGood, readExpiry } from './cardExpiry';

test.each([
  ['', ''],
  ['5', '05 / '],
  ['1', undefined],
  ['0', undefined],
  ['13', '1'],
  ['12', '12 / '],
  ['05', '05 / '],
  ['12 /', '1'],
  ['12 / 2', '12 / 2'],
  ['12 / 2027', '12 / 2027'],
  // these come from the phone's own cards, or were typed faster than the separator came
  ['3/27', '03 / 27'],
  ['03/27', '03/27'],
  ['0327', '03 / 27'],
  ['122', '12 / 2'],
  ['327', '03 / 27'],
  ['.', ''],
  // typed with its stroke, before and after the separator came
  ['1/', '01 / '],
  ['12/', '12 / '],
  ['12 / /', '12 / '],
  ['12 / /29', '12 / 29'],
  // the last digit of 12/29 was deleted
  ['12/2', '12 / 2'],
])('%j is shown as %j', (typed, shown) => {
  expect(formatExpiry(typed)).toBe(shown);
});

const now = new Date(2027, 2, 31, 23, 59);
test.each([
  ['03 / 27', 30, true],
  ['02 / 27', 30, false],
  ['03/2027', 30, true],
  ['13 / 28', 30, false],
  ['00 / 28', 30, false],
  ['04 / ', 30, false],
  ['0428', 30, false],
  ['04 / 00', 30, false],
  ['02 / 58', 30, true],
  ['03 / 58', 30, false],
  ['04 / 38', 10, false],
])('%j with at most %i years ahead', (text, years, isGood) => {
  expect(isExpiryGood(text, years, now)).toBe(isGood);
});

test('reads the month and the whole year', () => {
  expect(readExpiry('03 / 27', now)).toEqual({ month: 3, year: 2027 });
});
