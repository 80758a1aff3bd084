/*
 * Checks the store behind the pincode check: turning off a forgotten pincode by a sent code,
 * leaving the check, and how long a wrong entry stays. No screen is rendered; navigate and pop are
 * mocks, and the params given to navigate hold the verify and resend functions that the tests then
 * call as the code screen would. The codes themselves are read from the outbox of the test
 * services. A fresh root store and a new sign-in precede each test.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ACTIVITY_OPEN_APP, STORAGE_BIOMETRIC } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { storage } from '@/platform/storage/storage';
import { startServices } from '../../../../test/services';
import type { PincodeCheck } from './ConfirmPincodeUIStore';
import type { CodeCheck } from './finishSignup';

const { world } = await startServices();
await AppMenuConfigManager.fetch();
const [, mali, , prasert] = world.members.list as [...(typeof world.members.list)[number][]];
const [navigate, pop] = [vi.fn(), vi.fn()];
const route = { name: 'ConfirmPincode' };
let root: RootStore;

beforeEach(async () => {
  // Emptied in place, since the services hold on to these same arrays.
  world.faults.length = 0;
  world.outbox.length = 0;
  // Put back each time, because a successful recovery deletes the pincode from this shared member.
  Object.assign(mali!, { pincode: '135790' });
  root = RootStore.create();
  await AuthManager.init(root);
  navigate.mockReset();
  // mockReset has dropped the implementation. It keeps route in step with the last navigation, as
  // the store asks getCurrentRoute which screen is on top.
  navigate.mockImplementation((name: string) => {
    route.name = name;
  });
  pop.mockReset();
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate, pop, getCurrentRoute: () => route }, () => {});
  await signIn(mali);
});

async function signIn(member = mali) {
  // The old session goes first, then token, profile and security settings are set up for the given
  // member, so a test can switch to another one midway.
  AuthManager.clear();
  AuthManager.token = world.members.signIn(member!);
  root.AuthStore.setAuthenticated(true, AuthManager.token);
  await root.ProfileStore.setupProfile();
  await AuthManager.initSecurity();
}
const store = () => root.MemberAccountRootStore.ConfirmPincodeUIStore;
/**
 * These are the params of the last navigation. A resend opens no screen, so otpToken in here stays
 * the first one, and a newer token must be taken from what resend returns.
 */
const asked = () => (navigate.mock.lastCall as [string, CodeCheck & { otpToken: string }])[1];
/**
 * The newest message comes first in the outbox; with none sent this is an empty string.
 */
const sentCode = () => world.outbox[0]?.code ?? '';
/** Turns the pincode off by the code that was sent, and presses the button below the news. */
async function recover(check: PincodeCheck) {
  store().open(check);
  await store().forgotPincode();
  expect(await asked().verify(sentCode(), asked().otpToken)).toBe(true);
  // Read before the press, which closes the alert. The close afterwards stands for the pincode
  // screen going away, and must not count as the member giving up.
  const { header } = root.AlertStore;
  root.AlertStore.actions?.[0]?.onPress();
  expect(root.AlertStore.visible).toBe(false);
  store().close();
  return header;
}

describe('a forgotten pincode', () => {
  test('is turned off by the newest code, with everything that it guarded', async () => {
    await storage.set([
      [STORAGE_BIOMETRIC, 'true'],
      [ACTIVITY_OPEN_APP, 'true'],
    ]);
    const settings = root.AccountProfileStore.SecurityMainUIStore;
    settings.biometricActive = true;
    await store().forgotPincode();
    expect(asked().sendTo).toBe('mali@example.com');
    const first = sentCode();
    const token = (await asked().resend(asked().otpToken)) ?? '';
    // The first code has been replaced by the resend, and 12345 is not the code that was sent.
    // After both failures the pincode is still on and no alert shows; then the newest code with
    // the newest token passes.
    expect([await asked().verify(first, asked().otpToken), await asked().verify('12345', token)]).toEqual([
      false,
      false,
    ]);
    expect([AuthManager.pincode, mali?.pincode, root.AlertStore.visible]).toEqual([true, '135790', false]);
    expect(await asked().verify(sentCode(), token)).toBe(true);
    expect([AuthManager.pincode, mali?.pincode]).toEqual([false, undefined]);
    expect(settings).toMatchObject({ pincodeActive: false, biometricActive: false });
    expect([await storage.get(STORAGE_BIOMETRIC), await storage.get(ACTIVITY_OPEN_APP)]).toEqual([
      undefined,
      undefined,
    ]);
  });

  // This member's code goes to a phone, and the code screen is given the number masked down to its
  // last four digits.
  test('asks for the code that went to the phone of a member without an address', async () => {
    await signIn(prasert);
    await store().forgotPincode();
    expect(asked().sendTo).toBe('***-***-8901');
  });

  test('gets one code for two quick presses, and none from a service out of order', async () => {
    await Promise.all([store().forgotPincode(), store().forgotPincode()]);
    expect([world.outbox.length, navigate.mock.calls.length]).toEqual([1, 1]);
    // Set without a number of times, so it meets both the resend, which gives null, and the next
    // request, which opens no further screen.
    world.faults.push({ path: '/recovery/pincode/request', kind: 'refused' });
    expect(await asked().resend(asked().otpToken)).toBeNull();
    await store().forgotPincode();
    expect(navigate).toHaveBeenCalledOnce();
  });

  test('lets the member into the app when it opens', async () => {
    const callFunction = vi.fn();
    expect(await recover({ callFunction, isAuthenFlow: true })).toBe('alert.pincode.disable.success.header');
    // With isAuthenFlow the callback gets success and no screen is popped here.
    expect([callFunction.mock.calls, pop.mock.calls]).toEqual([[['success']], []]);
  });

  test('lets the member in who has just signed in', async () => {
    const [callFunction, onLeave] = [vi.fn(), vi.fn()];
    expect(await recover({ callFunction, onLeave })).toBe('alert.forgot.pincode.header');
    // With onLeave given, the callback still gets success and two screens are popped, the code
    // entry and the pincode check. onLeave itself stays silent, although recover closes the check
    // at the end.
    expect([callFunction.mock.calls, onLeave.mock.calls, pop.mock.calls]).toEqual([[['success']], [], [[2]]]);
  });

  // With neither isAuthenFlow nor onLeave the callback is not called: a recovery must not pass for
  // a correct pincode. Both screens close all the same.
  test('does nothing else that was guarded', async () => {
    const callFunction = vi.fn();
    await recover({ callFunction });
    expect([callFunction.mock.calls, pop.mock.calls]).toEqual([[], [[2]]]);
  });

  test.each([
    ['the code', 'ConfirmPincode', [[1]]],
    ['both screens', 'Home', []],
  ])('closes no other screen when the member has left %s meanwhile', async (_what, name, closed) => {
    await store().forgotPincode();
    await asked().verify(sentCode(), asked().otpToken);
    // Moves the member elsewhere between the code and the press. On ConfirmPincode one screen is
    // left to close, on Home none.
    route.name = name;
    root.AlertStore.actions?.[0]?.onPress();
    // pop without an argument closes one screen, so a missing count is read as 1.
    expect(pop.mock.calls.map(([count = 1]) => [count])).toEqual(closed);
  });
});

test('a member who leaves the check after a sign-in is signed out, and no link leads past it', async () => {
  const onLeave = vi.fn();
  store().open({ onLeave });
  expect(DeeplinkManager.lockDeeplink).toBe(true);
  store().close();
  // The second close must do nothing: onLeave is called once.
  store().close();
  expect([onLeave.mock.calls.length, DeeplinkManager.lockDeeplink]).toEqual([1, false]);
});

test('a wrong pincode stays in the dots for a moment, and in no other entry', async () => {
  const check = store();
  check.value = '111111';
  // The answer comes before the dots are cleared: 111111 is still there with the normal text, and
  // only the poll below sees the empty value and the error.
  expect(await check.authPincode()).toBe(false);
  expect(check).toMatchObject({ value: '111111', renderText: 'pincode.text.put', checkMode: 'normal' });
  await expect.poll(() => check.value).toBe('');
  expect(check).toMatchObject({ renderText: 'pincode.text.error', checkMode: 'error' });

  check.value = '222222';
  await check.authPincode();
  // Resets while the clearing of 222222 is still due. That must then touch neither the new entry 3
  // nor the count, which is what the wait of 120 ms gives it time to show.
  check.resetStore();
  check.value = '3';
  await new Promise((next) => setTimeout(next, 120));
  expect(check).toMatchObject({ value: '3', countFail: 0 });
});
