/*
 * Checks the countdown by its label under a fake clock: rounding and expiry, the return from
 * sleep, and a deadline given as a bare date.
 */
import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { BookingExpiryCountdown } from './BookingExpiryCountdown';

test('asks for the booking once, when the deadline is over for the service, too', () => {
  vi.useFakeTimers({ now: new Date('2027-01-15T10:00:00Z') });
  const expire = vi.fn();
  const shown = () => screen.getByRole('timer').ariaLabel;
  const after = (ms: number) => act(() => vi.advanceTimersByTime(ms));
  render(<BookingExpiryCountdown expiredTime="2027-01-15T10:00:03.400Z" onExpired={expire} />);
  expect(shown()).toBe('00:00:04');
  after(4000);
  // Seconds are rounded up, so 3.4 start as 4. At 4 seconds, -0.6 becomes zero and nothing is
  // called; at 5, -1.6 becomes -1, which calls once and stops the timer.
  expect([shown(), expire.mock.calls.length]).toEqual(['00:00:00', 0]);
  after(1000);
  expect(expire).toHaveBeenCalledOnce();
  after(5000);
  expect([shown(), expire.mock.calls.length]).toEqual(['00:00:00', 1]);
});

test('shows the true time after a sleep', () => {
  vi.useFakeTimers({ now: new Date('2027-01-15T10:00:00Z') });
  render(<BookingExpiryCountdown expiredTime="2027-01-16T11:02:03Z" />);
  expect(screen.getByRole('timer').ariaLabel).toBe('01:01:02:03');
  vi.setSystemTime(new Date('2027-01-16T11:00:00Z'));
  // Moving the clock runs no timer, so only this event can bring the new time.
  act(() => document.dispatchEvent(new Event('visibilitychange')));
  expect(screen.getByRole('timer').ariaLabel).toBe('00:02:03');
});

test('counts to the end of a day that is named without a time', () => {
  vi.stubEnv('TZ', 'Asia/Bangkok');
  vi.useFakeTimers({ now: new Date('2027-01-15T10:00:00+07:00') });
  render(<BookingExpiryCountdown expiredTime="2027-01-15" />);
  // From 10:00 to midnight in Bangkok.
  expect(screen.getByRole('timer').ariaLabel).toBe('14:00:00');
});
