/*
 * Checks that `attribution` keeps early events and hands them over once.
 */
import { expect, test, vi } from 'vitest';
import { attribution } from './attribution';

test('what a kit reports before the app listens waits for its first listener', () => {
  const [first, second] = [vi.fn(), vi.fn()];
  attribution.receive({ uri: 'early' });
  for (const heard of [first, second]) attribution.subscribe(heard);
  attribution.receive({ uri: 'late' });
  // The first subscriber empties the queue, so the second hears only "late".
  expect([first.mock.calls, second.mock.calls]).toEqual([[[{ uri: 'early' }], [{ uri: 'late' }]], [[{ uri: 'late' }]]]);
});
