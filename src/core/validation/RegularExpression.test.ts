/*
 * Runs the input rules of RegularExpression against a table of samples. For each rule the table
 * holds texts that must pass and texts that must be refused, and one loop turns every entry into
 * tests, adding the two answers for an empty field. Two more tests call `validate` directly with a
 * pattern, because there an empty value is refused by default, the opposite of the named rules.
 */
import { describe, expect, test } from 'vitest';
import { RegularExpression } from './RegularExpression';

/**
 * Each key must be the name of a rule, since the loop below calls it by that name; the first list
 * passes, the second is refused. For the citizen number 1111111111119 the weights 13 to 2 add up
 * to 90, 90 % 11 is 2, and 11 - 2 gives the last digit 9. The two numbers made mostly of zeros
 * cover the sums where 11 - sum % 11 is 11 or 10, which the final % 10 turns into 1 and 0.
 */
const cases = {
  NameValidate: [['Anna Maria'], ['Anna-Maria', 'Anna1', 'แอนนา']],
  fullNameValidate: [['Anna Maria'], ['Anna-Maria']],
  UserNameValidateIncludeThai: [
    ['แอนนา', 'Anna', 'น้ำเพ็ชร์'],
    ['Anna Maria', 'Anna1', '๑๒'],
  ],
  PassportNumberValidate: [['AA1234567'], ['AA-1234567']],
  PassportValidate: [['AA1234567'], ['AA 1234567']],
  MileageNumberValidate: [['TG0012'], ['TG 0012']],
  identificationNumberValidate: [['1234567890123'], ['123456789012', '12345678901234', '123456789012A']],
  emailValidate: [
    ['a.b-c_d+e@mail.co.th'],
    ['a@mail', 'a@mail.c', 'a@ma+il.com', 'a@mail.c0m', 'a b@mail.com', 'a@mail.com\n'],
  ],
  ValidateEmailFormat: [['a@mail.com'], ['a@mail']],
  phoneNumberValidate: [['0812345678'], ['+66812345678', '081-2345678']],
  thaiPhoneNumberValidate: [['0812345678'], ['081234567', '08123456789']],
  creditCardValidate: [['4111111111111111'], ['411111111111111', '41111111111111111', '4111 1111 1111 1111']],
  ValidateAddress: [['99/1 (ชั้น 2), ถนนสุขุมวิท\nBangkok-Noi 10.5'], ['บ้าน #9', 'เลขที่ ๙']],
  ValidatePostCodeTH: [['10110'], ['1011', '101100', '1011A']],
  ValidatePostCodeETC: [['SW1A/1-A.A'], ['SW1A 1AA']],
  ValidateThaiCitizen: [
    ['1111111111119', '0000000000001', '0100000000000'],
    ['1111111111118', '111111111111', '11111111111190', '111111111111A'],
  ],
  ValidatePasswordWithSpecialChar: [['Abcdefg1'], ['abcdefg1', 'Abcdefg1~']],
} as const;

// `Object.keys` is typed as plain strings, so the cast is what lets `check` index both the table
// and the rules.
describe.each(Object.keys(cases) as (keyof typeof cases)[])('%s', (check) => {
  const [good, bad] = cases[check];
  test.each(good)('passes %j', (text) => expect(RegularExpression[check](text)).toBe(true));
  test.each(bad)('refuses %j', (text) => expect(RegularExpression[check](text)).toBe(false));
  test('passes an empty field unless it is asked for', () => {
    expect(RegularExpression[check]()).toBe(true);
    expect(RegularExpression[check]('', false)).toBe(false);
  });
});

test('a pattern of the caller gives the same answer each time, and refuses an empty value unless told otherwise', () => {
  // With the "g" flag `test` would remember where it stopped: true for the first "abc", then false
  // from index 3. Three calls in a row show that no such state is kept.
  const pattern = /^[a-z]+$/g;
  expect([1, 2, 3].map(() => RegularExpression.validate(pattern, 'abc'))).toEqual([true, true, true]);
  expect(RegularExpression.validate(pattern, undefined)).toBe(false);
  expect(RegularExpression.validate(pattern, undefined, true)).toBe(true);
});

test('any text will do for "any", blanks too', () => {
  // The pattern asks for one character of any kind, line breaks included, so only the empty text
  // fails.
  expect(RegularExpression.validate(RegularExpression.regEx.any, ' \n')).toBe(true);
  expect(RegularExpression.validate(RegularExpression.regEx.any, '')).toBe(false);
});
