/*
 * Checks how a card's type, its groups, its checksum and the length of its CVV follow from the
 * typed digits. The types are those of the sandbox's content plus one awkward type made here, all
 * read by readCardTypes as the program would read them. The rows share these types, so a pattern
 * that kept state between calls would show up.
 */
import { expect, test } from 'vitest';
import { cardTypes } from '../../../../sandbox/content/payments.ts';
import { readCardTypes } from '../models/CardTypeLayout';
import { cardTypeOf, groupCardNumber, isCardNumber, isSecurityCode } from './cardNumber';

/**
 * Groups of four would turn 900001 into 9000 and lose 01, so the number has to stay ungrouped. It
 * passes the checksum: the 9 is doubled to 18, counts as 9, and with the last 1 makes 10.
 */
const plain = { key: 'plain', validate: { pattern: '/^9/g', format: '/(\\d{4})/g', length: [6], cvcLength: [3] } };
const types = readCardTypes([...cardTypes({ origin: '' } as never), plain]);

test.each([
  ['', undefined, '', false],
  ['1', undefined, '1', false],
  ['41111', 'visa', '4111 1', false],
  ['4111111111111111', 'visa', '4111 1111 1111 1111', true],
  ['4111111111111112', 'visa', '4111 1111 1111 1112', false],
  ['411111111111111177', 'visa', '4111 1111 1111 1111', true],
  ['5555555555554444', 'mastercard', '5555 5555 5555 4444', true],
  ['378282246310005', 'amex', '3782 822463 10005', true],
  ['3782822463', 'amex', '3782 822463', false],
  // Its groups would lose two digits, and its pattern (with the flag g) would match every other time.
  ['900001', 'plain', '900001', true],
  ['900001', 'plain', '900001', true],
])('%j is read as %s and shown as %j', (typed, key, shown, isGood) => {
  const type = cardTypeOf(typed, types);
  // Grouping also cuts: 18 digits of a visa card become the first 16, and those are what is
  // checked.
  const grouped = groupCardNumber(typed, type);
  // The spaces go first, because isCardNumber compares the length of the text with the lengths of
  // the type.
  expect([type?.key, grouped, isCardNumber(grouped.replaceAll(' ', ''), type)]).toEqual([key, shown, isGood]);
});

test.each([
  ['4', ['123'], ['12', '1234', '']],
  ['34', ['1234'], ['123']],
  ['', ['123', '1234'], ['12', '12345', '12a']],
])('the CVV of a card that begins with %j', (number, good, wrong) => {
  const type = cardTypeOf(number, types);
  // One comparison covers both lists: a good code that fails is missing from the result, and a
  // wrong one that passes is too many. Without a type, three or four digits will do.
  expect([...good, ...wrong].filter((code) => isSecurityCode(code, type))).toEqual(good);
});
