/*
 * Checks that the chosen code leads in whatever case it is given, that a held-back option stays
 * last even when chosen, and that an unknown code lifts nothing.
 */
import { expect, test } from 'vitest';
import { SettingOption } from '@/core/lookups/SettingOption';
import { orderOptions } from './orderOptions';

const options = [{ short_name: 'A' }, { short_name: 'B', coming_soon: true }, { short_name: 'C' }].map(
  (option) => new SettingOption(option),
);

// With "B" chosen the list first becomes B, A, C; B is coming soon and drops behind: ACB.
test.each([
  ['c', 'CAB'],
  ['B', 'ACB'],
  ['unknown', 'ACB'],
])('with %s chosen the order is %s', (current, order) => {
  expect(
    orderOptions(options, current)
      .map(({ id }) => id)
      .join(''),
  ).toBe(order);
});
