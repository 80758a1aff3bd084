import { expect, test } from 'vitest';
import { formatPhone, phoneCharacters, retypePhone } from './phoneFormat';

test.each([
  ['0812345678', 'TH', '081-234-5678', '0812345678'],
  ['+66812345678', 'TH', '+66-81-234-5678', '+66812345678'],
  ['2133734253', 'US', '(213) 373-4253', '2133734253'],
  ['213', 'US', '(213)', '213'],
  ['0812345678', undefined, '0812345678', '0812345678'],
  ['081-2x34-5678', 'TH', '081-234-5678', '0812345678'],
  ['none', 'TH', '', ''],
])('%s in %s shows as %s', (number, region, shown, characters) => {
  expect(formatPhone(number, region)).toBe(shown);
  expect(phoneCharacters(shown, region)).toBe(characters);
});

test.each([
  ['a bracket takes the digit before it along', '(213)', '(213', 'US', '21'],
  ['and leaves the zero at the front', '(012)', '(012', 'AZ', '01'],
  ['a digit goes alone', '081-234-5', '081-234-', 'TH', '081-234'],
  ['so do several marked characters', '(213)', '(21', 'US', '21'],
])('deleting: %s', (_what, shown, typed, region, left) => {
  expect(retypePhone(typed, shown, region)).toBe(left);
});
