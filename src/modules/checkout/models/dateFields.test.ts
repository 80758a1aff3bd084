/*
 * Checks how a required date and one that may be left out are marked, and whether each lets the
 * form be saved.
 */
import { expect, test } from 'vitest';
import { birthDateField, passportExpiryField } from './dateFields';
import { fieldMode, isReady } from './formField';

const required = (value: string) => birthDateField(value, 'adult');
const optional = (value: string) => passportExpiryField(value, undefined, { required: false });

// The pairs give the required field first. Typed text that is not accepted blocks the optional
// field too, because date fields are strict.
test.each([
  ['1971-05-12', 'pass', [true, true]],
  ['', 'normal', [false, true]],
  ['12/05/2514', 'error', [false, false]], // typed, and not accepted
])('a form with the date "%s" marks it as %s, and can be saved: %s', (value, mode, isComplete) => {
  expect([required, optional].map((field) => fieldMode(field(value)))).toEqual([mode, mode]);
  expect([required, optional].map((field) => isReady(field(value)))).toEqual(isComplete);
});
