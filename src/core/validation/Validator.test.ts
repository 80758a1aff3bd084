/*
 * Checks the shared Validator on passwords and on short field texts. A password is tested in two
 * ways: for the one hint that the field shows, and rule by rule under the names a caller may ask
 * for.
 */
import { expect, test } from 'vitest';
import { Validator } from './Validator';

const { default: validator } = Validator;

test.each([
  ['Abcdefg1', ''],
  ['Abcdef1', 'min'],
  [`Aa1${'b'.repeat(98)}`, 'max'],
  ['12345678', 'letters'],
  ['ABCDEFG1', 'lowercase.uppercase'],
  ['abcdefg1', 'lowercase.uppercase'],
  ['Abcdefgh', 'digits'],
  ['Abcdefg 1', 'spaces'],
  ['Abcdefg1~', 'validate'],
])('the hint for "%s" is "%s"', (password, hint) => {
  // An empty `hint` stays empty through `&&`, which is the answer for a good password; any other
  // gets the key's prefix.
  expect(validator.keyRenderPassword(password)).toBe(hint && `note.password.text.${hint}`);
});

test('one rule of a password at a time', () => {
  // "lowercase.uppercase" fails if either half is broken, so "abcdefgh" fails it for want of a
  // capital.
  const rules = ['digits', 'letters', 'lowercase.uppercase', 'uppercase'];
  const check = (password: string) => rules.map((rule) => validator.validatePasswordType(password, rule));
  expect(check('abcdefgh')).toEqual([false, true, false, false]);
  expect(check('Abcdefg1')).toEqual([true, true, true, true]);
  // Blanks break no rule called "spaces" here; the trimmed text is empty, and that alone refuses
  // every rule.
  expect(check('  ')).toEqual([false, false, false, false]);
});

test.each<['isPincode' | 'isCurrencyCode' | 'isAlphaAndSpace', string[], (string | undefined)[]]>([
  ['isPincode', ['135790'], ['13579', '1357901', '13579a', '+13579', '135790\n', undefined]],
  ['isCurrencyCode', ['THB'], ['TH', 'THBB', 'TH1', undefined]],
  ['isAlphaAndSpace', [' Anna Maria '], ['Anna1', ' ', 'แอนนา', undefined]],
])('%s', (check, good, bad) => {
  // Collecting the texts that went wrong, not a single boolean, makes a failure name them.
  expect(good.filter((text) => !validator[check](text))).toEqual([]);
  expect(bad.filter((text) => validator[check](text))).toEqual([]);
});
