/*
 * Checks the result and the number of alerts for each earlier permission, with the phone's dialogs
 * mocked.
 */
import { expect, test, vi } from 'vitest';
import { location } from '@/platform/device/location';
import { allowLocation } from './allowLocation';
import { HotelAlertManager } from './HotelAlertManager';

// A first refusal gives false without an alert; only one that stood before the question brings up
// the alert.
test.each([
  ['granted', false, true, 0],
  ['undetermined', true, true, 0],
  ['undetermined', false, false, 0],
  ['denied', false, false, 1],
])('a permission that was %s, with the answer %s', async (before, answer, isAllowed, alerts) => {
  vi.spyOn(location, 'permission').mockResolvedValue(before);
  vi.spyOn(location, 'ask').mockResolvedValue(answer);
  const alert = vi.spyOn(HotelAlertManager, 'locationDenied').mockReturnValue();
  expect(await allowLocation('close', () => {})).toBe(isAllowed);
  expect(alert).toHaveBeenCalledTimes(alerts);
});
