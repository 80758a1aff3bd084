/*
 * Pins down which broken rule a password reports first, and the separate demand that the pattern
 * makes on its last eight characters. "12345678" lacks letters of both cases too, yet reports
 * "letters", because the order of the rules decides.
 */
import { expect, test } from 'vitest';
import { passwordRule } from './passwordRule';

test.each([
  ['Abcdefg1', ''],
  ['~Abcdefg1', ''],
  [`Aa1${'b'.repeat(97)}`, ''],
  ['Abcdef1', 'min'],
  [`Aa1${'b'.repeat(98)}`, 'max'],
  ['12345678', 'letters'],
  ['ABCDEFG1', 'lowercase'],
  ['abcdefg1', 'uppercase'],
  ['Abcdefgh', 'digits'],
  ['Abcdefg 1', 'spaces'],
  ['', 'min'],
])('the password "%s" breaks the rule "%s"', (password, validation) => {
  // `validation` is empty for a good password, so `!validation` is the expected `isPass`.
  expect(passwordRule.check(password)).toMatchObject({ isPass: !validation, validation });
});

test('a sign outside the set may not stand among the last eight', () => {
  // All seven rules hold here, so no rule is named although the password fails; "~" at the start
  // passes, as in "~Abcdefg1".
  expect(passwordRule.check('Abcdefg1~')).toEqual({ isPass: false, validation: '', message: '' });
  expect(passwordRule.check('Abcdefg1ก')).toEqual({ isPass: false, validation: '', message: '' });
});

test('every sign of the set is allowed', () => {
  for (const sign of '@!#$%^&*()_+-=[]{};\':"\\|,.<>/?') expect(passwordRule.check(`Abcdef1${sign}`).isPass).toBe(true);
});
