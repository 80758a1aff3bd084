/*
 * Runs `behindPincode` with a mocked `AuthManager` and navigation. Each row states whether a
 * pincode is active, how the lock lookup answers and whether the check screen must come first.
 */
import { expect, test, vi } from 'vitest';
import { ACTIVITY_BUY_PRODUCTS, ACTIVITY_TRANSFER_POINTS } from '../constants';
import { DeeplinkManager } from '../navigation/DeeplinkManager';
import { AuthManager } from './AuthManager';
import { behindPincode } from './behindPincode';

/**
 * Stands in for `checkActivity`: just the one named activity reads as locked.
 */
const locks = (locked: string) => async (activity: string) => activity === locked;

test.each([
  ['no pincode is set', false, locks(ACTIVITY_TRANSFER_POINTS), false],
  ['another activity is locked', true, locks(ACTIVITY_BUY_PRODUCTS), false],
  ['the activity is locked', true, locks(ACTIVITY_TRANSFER_POINTS), true],
  ['the lock cannot be read', true, () => Promise.reject(new Error('storage')), true],
])('whether the pincode comes first when %s', async (_, hasPincode, checkActivity, isAsked) => {
  vi.spyOn(AuthManager, 'isActiveSecurity').mockReturnValue(hasPincode);
  vi.spyOn(AuthManager, 'checkActivity').mockImplementation(checkActivity);
  const navigate = vi.spyOn(DeeplinkManager.navigation, 'navigate');
  const act = vi.fn();
  await behindPincode(ACTIVITY_TRANSFER_POINTS, act);
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(isAsked ? ['ConfirmPincode'] : []);
  expect(act).toHaveBeenCalledTimes(isAsked ? 0 : 1);

  // Where the screen was opened, its callback now runs the action; otherwise it has run already.
  // Both ways end in one call without arguments, so the entered pincode must not be passed on to
  // `act`.
  const check = navigate.mock.lastCall?.[1] as { callFunction(pincode: string): void } | undefined;
  check?.callFunction('123456');
  expect(act.mock.calls).toEqual([[]]);
});
