/*
 * Drives the countdown with a fake clock, through a change of deadline, a sleep and the end, and
 * watches both the label and the store's `awaited`.
 */
import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { setRootStore } from '@/core/rootStore';
import { PaymentUIStore } from '../stores/PaymentUIStore';
import { PaymentExpiryCountdown } from './PaymentExpiryCountdown';

test('counts to the end of the time to pay, and shows the true time after a sleep', () => {
  // The extra 400 ms show that part seconds are dropped: 25 hours less 0.4 s reads as 1 day,
  // 00:59:59.
  vi.useFakeTimers({ now: new Date('2027-01-15T10:00:00.400Z') });
  const root = {} as RootStore;
  const store = new PaymentUIStore(root);
  setRootStore(Object.assign(root, { PaymentUIStore: store }));
  const shown = () => screen.getByRole('timer').getAttribute('aria-label');
  const after = (ms: number) => act(() => vi.advanceTimersByTime(ms));

  const { rerender } = render(<PaymentExpiryCountdown expiredISOString="2027-01-16T11:00:00Z" />);
  expect(shown()).toBe('01:00:59:59');
  rerender(<PaymentExpiryCountdown expiredISOString="2027-01-15T10:20:03Z" />);
  after(1000);
  expect(shown()).toBe('00:20:01');
  // Moves the clock without running the timers, as a sleep does; the visibility event then has to
  // bring the new count.
  vi.setSystemTime(new Date('2027-01-15T10:20:01Z'));
  act(() => document.dispatchEvent(new Event('visibilitychange')));
  expect([shown(), store.awaited]).toEqual(['00:00:02', undefined]);
  after(2000);
  expect([shown(), store.awaited]).toEqual(['00:00:00', 'deadline']);
  // The count stays at zero and does not run below it.
  after(5000);
  expect(shown()).toBe('00:00:00');
});
