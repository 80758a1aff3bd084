/*
 * Drives the switch through its touch handlers alone, with a clock set by hand, and reads the
 * outcome from the shared service addresses.
 */
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { settings } from '@/core/settings';
import { useServiceSwitch } from './useServiceSwitch';

test('five long touches in a row go to production first, and then to development', () => {
  const now = vi.spyOn(Date, 'now');
  const told = vi.spyOn(window, 'alert').mockReturnValue();
  settings.hotelDevelopmentHost = 'https://dev.example';
  const title = renderHook(useServiceSwitch).result.current;
  const touch = (ms: number, times: number) => {
    for (let n = 0; n < times; n++) {
      now.mockReturnValue(0);
      title.onResponderGrant();
      now.mockReturnValue(ms);
      title.onResponderRelease();
    }
  };
  // Four long touches, then one a millisecond too short, which sets the count back to 0; four more
  // stop short of the fifth, so nothing has moved yet.
  touch(1000, 4);
  touch(999, 1);
  touch(1000, 4);
  expect(ServiceURLs.hotelSearch).toContain('/green/');
  // The first of these six completes a run of five and goes to production; the other five make the
  // next run and go to development.
  touch(1000, 6);
  expect(told.mock.calls).toEqual([['Prod'], ['Dev']]);
  expect(ServiceURLs.hotelBooking).toBe('https://dev.example/hotel/search/v2/api/booking');
});
