/*
 * Pins down the signed difference in whole seconds and the snapping of a time to one at which a
 * car can be handed over.
 */
import { expect, test } from 'vitest';
import { DateCalculations } from './DateCalculations';

const calculations = new DateCalculations();

test('seconds between two dates, or none without them', () => {
  // 1000 minus 3900 ms is -2.9 seconds, cut toward zero.
  expect(calculations.differenceInSeconds(new Date(1000), new Date(3900))).toBe(-2);
  expect(calculations.differenceInSeconds()).toBe(0);
});

test.each([
  ['05:40', '06:00'],
  ['06:14', '06:00'],
  ['13:52', '13:45'],
  ['21:59', '21:45'],
  ['22:10', '21:00'],
])('a car cannot be taken at %s but at %s', (wanted, offered) => {
  const time = calculations.setTimeOver(new Date(`2025-03-05T${wanted}:59.999`));
  expect(time).toEqual(new Date(`2025-03-05T${offered}:00`));
});
