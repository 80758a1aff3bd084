/*
 * Counts the renewals of a form: one at the start, one when the page's visibility changes, and
 * none after closing.
 */
import { expect, test, vi } from 'vitest';
import { keepDatesFresh } from './keepDatesFresh';

test('a form renews its dates when the app is taken up again, until it closes', () => {
  const renewDates = vi.fn();
  const takeUp = () => document.dispatchEvent(new Event('visibilitychange'));
  const close = keepDatesFresh({ renewDates });
  takeUp();
  expect(renewDates).toHaveBeenCalledTimes(2);
  close();
  takeUp();
  expect(renewDates).toHaveBeenCalledTimes(2);
});
