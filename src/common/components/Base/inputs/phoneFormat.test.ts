/*
 * Checks how a phone number is shown, which characters are read back from it and what a deletion
 * leaves. The first table chains the two directions, so its last column is what survives a round
 * trip through the shown form.
 */
import { expect, test } from 'vitest';
import { formatPhone, phoneCharacters, retypePhone } from './phoneFormat';

test.each([
  ['0812345678', 'TH', '081-234-5678', '0812345678'],
  ['+66 81 234 5678', 'TH', '081-234-5678', '0812345678'],
  ['66812345678', 'TH', '66-81-234-5678', '0812345678'],
  ['+6681234', 'TH', '+66-81-234', '+6681234'],
  ['+6591234567', 'TH', '+65-9123-4567', '+6591234567'],
  ['+66812345678', undefined, '+66-81-234-5678', '+66812345678'],
  ['+7 912 345-67-89', 'RU', '912-345-67-89', '9123456789'],
  ['+1 213 373 4253', 'CA', '(213)-373-4253', '2133734253'],
  ['+39 06 1234 5678', 'IT', '06-1234-5678', '0612345678'],
  ['+54 11 15 2345 6789', 'AR', '91123456789', '91123456789'],
  ['+2612044602', 'MG', '+261-20-44-602', '+2612044602'], // on the way to +261 20 44 602 86
  ['2133734253', 'US', '(213) 373-4253', '2133734253'],
  ['213', 'US', '(213)', '213'],
  ['0812345678', undefined, '0812345678', '0812345678'],
  ['081-2x34-5678', 'TH', '081-234-5678', '0812345678'],
  ['none', 'TH', '', ''],
])('%s in %s shows as %s', (number, region, shown, characters) => {
  expect(formatPhone(number, region)).toBe(shown);
  // Reads `shown`, not `number`: "66-81-234-5678" becomes "0812345678" only here, once the
  // formatter has added the "+".
  expect(phoneCharacters(shown, region)).toBe(characters);
});

// In the last row two characters go at once, so the text is not `shown` less its bracket, and no
// further digit is taken.
test.each([
  ['a bracket takes the digit before it along', '(213)', '(213', 'US', '21'],
  ['and leaves the zero at the front', '(012)', '(012', 'AZ', '01'],
  ['a digit goes alone', '081-234-5', '081-234-', 'TH', '081-234'],
  ['so do several marked characters', '(213)', '(21', 'US', '21'],
])('deleting: %s', (_what, shown, typed, region, left) => {
  expect(retypePhone(typed, shown, region)).toBe(left);
});
