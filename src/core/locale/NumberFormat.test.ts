/*
 * Checks grouping, decimals and padding of numbers given as numbers or as texts.
 */
import { expect, test } from 'vitest';
import { NumberFormat } from './NumberFormat';

test.each([
  [100000, '100,000', '100,000'],
  ['100000', '100,000', '100,000'],
  ['1,234,567.5', '1,234,567.5', '1,234,567'],
  ['-1234', '-1,234', '-1,234'],
  [999.99, '999.99', '999'],
  ['1234.50', '1,234.50', '1,234'],
  [0.1 + 0.2, '0.3', '0'],
  [1234.9999999999998, '1,235', '1,235'],
  [-5.7e-14, '0', '0'],
  [Number.NaN, '', ''],
  ['', '', ''],
])('%s is written %s, and %s without decimals', (value, full, whole) => {
  // Rounding comes before the decimals are dropped: 1234.9999999999998 has a long tail and becomes
  // 1235, while 999.99 has two decimals, is not rounded and gives 999.
  expect(NumberFormat.numberWithCommas(value)).toBe(full);
  expect(NumberFormat.numberWithCommas(value, true)).toBe(full);
  expect(NumberFormat.numberWithCommas(value, false)).toBe(whole);
});

test('zeros are put in front, and nothing is cut', () => {
  expect(NumberFormat.leadingZero('7', 2)).toBe('07');
  expect(NumberFormat.leadingZero('123', 2)).toBe('123');
});
