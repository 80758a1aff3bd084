/*
 * Checks which cancellation steps are shown for given conditions, with the clock held at one
 * moment. stepsOf builds the conditions and runs the formatter, and inShort reduces each step to a
 * line of text, so that a table of cases can compare action, label, type, refund and percentage at
 * once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { _ModelcancellationPolicies } from './_ModelcancellationPolicies';
import { ModelFormats } from './ModelFormats';

// Months count from 0, so the clock stands at 10 May 2030, 10:00 local time. Every expected result
// depends on it.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2030, 4, 10, 10) }));
// Gives the real clock back, so that the fixed time does not reach beyond a test.
afterEach(() => void vi.useRealTimers());

/**
 * The amount is what cancelling costs: 500 of the usual total of 2000 refunds 1500, or 75%.
 */
const stepsOf = (conditions: readonly (readonly [amount: unknown, from: string])[], total = 2000) =>
  ModelFormats.cancellationPolicies(
    conditions.map(([amount, from]) => new _ModelcancellationPolicies({ amount, from })),
    total,
    'thb',
  );
/**
 * Keeps only the part of the label key after "cancellation.", and leaves out the dates, which
 * other tests check.
 */
const inShort = (steps: ReturnType<typeof stepsOf>) =>
  steps.map(
    (step) =>
      `${step.action} ${step.key.split('cancellation.')[1]} ${step.type} ${step.refundAmount} ${step.refundPercent}%`,
  );

const FREE = 'Before free complete 2000 100%';

// A free step needs a full day ahead: 25 hours count as one day, 23 hours as none. A charge of
// 2500 on 2000 gives a refund of -500, or -25%, since the result is not cut off at 0.
test.each([
  ['no conditions', [], ['noRefund non.refundable error 0 0%']],
  ['a start 25 hours ahead', [[500, '2030-05-11T11:00']], [FREE, 'After charges primary 1500 75%']],
  ['a start tomorrow, but within 24 hours', [[500, '2030-05-11T09:00']], ['Since charges primary 1500 75%']],
  ['a past start with a charge above the price', [['2500', '2030-01-01']], ['noRefund non.refundable error -500 -25%']],
  [
    'steps out of date order',
    [
      [2000, '2030-05-20'],
      [0, '2030-05-01'],
    ],
    [FREE, 'After non.refundable error 0 0%', 'After free complete 2000 100%'],
  ],
  [
    'a start tomorrow, listed after a later one',
    [
      [2000, '2030-05-20'],
      [500, '2030-05-11T09:00'],
    ],
    ['Since charges primary 1500 75%', 'After non.refundable error 0 0%'],
  ],
  [
    'steps that are over, in whatever order',
    [
      [1000, '2030-05-09'],
      [500, '2030-05-01'],
      [2000, '2030-05-12'],
    ],
    ['Since charges primary 1000 50%', 'After non.refundable error 0 0%'],
  ],
  [
    'a step that is over, listed after one that is to come',
    [
      [2000, '2030-05-20'],
      [1000, '2030-05-09'],
    ],
    ['Since charges primary 1000 50%', 'After non.refundable error 0 0%'],
  ],
  [
    'the last step of all',
    [
      [1000, '2030-05-07'],
      [2000, '2030-05-09'],
    ],
    ['noRefund non.refundable error 0 0%'],
  ],
  ['a start that cannot be read', [[500, 'soon']], ['Since charges primary 1500 75%']],
  ['a charge that cannot be read', [['some', '2030-01-01']], ['noRefund non.refundable error 0 0%']],
] as const)('%s', (_name, conditions, expected) => {
  expect(inShort(stepsOf(conditions))).toEqual(expected);
});

test('it is free until the nearest step, wherever that is listed', () => {
  const steps = stepsOf([
    [2000, '2030-05-20'],
    [500, '2030-05-13'],
  ]);
  // The 13th ends the free time and also starts its own charge, so it appears twice; the "After"
  // steps keep their listed order.
  expect(steps.map(({ action, from }) => `${action} ${from.getDate()}`)).toEqual(['Before 13', 'After 20', 'After 13']);
});

test('conditions that apply already begin today, and a price of nothing is free to cancel', () => {
  // The step starts at midnight of the current day, not at the condition's own date, and the
  // currency comes out in capitals.
  expect(stepsOf([[500, '2030-01-01']])[0]).toMatchObject({ from: new Date(2030, 4, 10), currency: 'THB' });
  // Without conditions the charge is the whole price, and here that is 0.
  expect(inShort(stepsOf([], 0))).toEqual(['Since free complete 0 100%']);
});
