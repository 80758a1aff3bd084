/*
 * Drives the pincode check inside a real navigator, with its own UI store and a mocked pincode
 * check, and watches two things: which callbacks run and which route is showing. Each test opens
 * the check above a plain first screen, so that going back has somewhere to lead. Digits arrive by
 * on-screen buttons or by keyboard, and biometric answers come from a mocked LocalAuthenManager.
 * Stores and storage are renewed before each test.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AppStore } from '@/app/stores/AppStore';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { LocalAuthenManager } from '@/core/auth/LocalAuthenManager';
import { STORAGE_BIOMETRIC } from '@/core/constants';
import { setRootStore } from '@/core/rootStore';
import { storage } from '@/platform/storage/storage';
import { ConfirmPincodeUIStore } from '../stores/ConfirmPincodeUIStore';
import { ConfirmPincodeScreen } from './ConfirmPincodeScreen';

const Stack = createStack();
const Empty = () => null;
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const routeName = () => container.getCurrentRoute()?.name;

beforeEach(async () => {
  // The stores take the root in their constructors, so the object has to exist first and is filled
  // afterwards. Emptying the storage keeps one test's biometric choice out of the next.
  const root = {} as RootStore;
  Object.assign(root, {
    AppStore: new AppStore(root),
    MemberAccountRootStore: { ConfirmPincodeUIStore: new ConfirmPincodeUIStore(root) },
  });
  setRootStore(root);
  await storage.remove(await storage.keys());
});

/** Opens the check above a first screen, as something that only the member may do would. */
async function open(params: object) {
  // The first screen listed is the initial route, so the check is reached by navigating and lies
  // on top of it. Waiting for the prompt makes sure that the pincode pad is drawn before a test
  // presses keys.
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Before" component={Empty} />
        <Stack.Screen name="ConfirmPincode" component={ConfirmPincodeScreen} initialParams={params} />
        <Stack.Screen name="ConfirmOTP" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  container.navigate('ConfirmPincode');
  await screen.findByText('pincode.text.put');
}
const press = async (digits: string) => {
  for (const name of digits) await userEvent.click(screen.getByRole('button', { name }));
};
const filled = () => screen.getByRole('progressbar').getAttribute('aria-valuenow');

test('only a right pincode passes, after the screen has closed', async () => {
  const check = vi.spyOn(AuthManager, 'checkPincode').mockImplementation(async (pincode) => pincode === '135790');
  // The expectation runs inside the callback and so sees the route at the moment of the call: the
  // check must have closed before the guarded work starts.
  const passed = vi.fn(() => expect(routeName()).toBe('Before'));
  await open({ callFunction: passed });
  await press('13579');
  await userEvent.click(screen.getByRole('button', { name: 'pincode.key.erase' }));
  // Five digits less the erased one leave 1357, four filled places, and nothing is checked before
  // the sixth digit.
  expect([filled(), check.mock.calls]).toEqual(['4', []]);
  await press('99');
  await screen.findByText('pincode.text.error');
  // The two nines complete 1357 to 135799, which the mock refuses, so the callback has not run.
  expect([check.mock.lastCall, passed.mock.calls]).toEqual([['135799'], []]);

  // Keyboard input works as the buttons do. The x is ignored, the 8 is typed and taken back, and
  // 90 completes 135790. That it comes out right also shows that the refused digits were cleared
  // first.
  await userEvent.keyboard('1357x8{Backspace}90');
  await waitFor(() => expect(passed).toHaveBeenCalledExactlyOnceWith('135790'));
});

describe('a late answer does not pass for a member who', () => {
  test.each([
    ['went back', () => container.goBack()],
    ['asked for a code', () => container.navigate('ConfirmOTP')],
  ])('%s while the pincode was checked', async (_what, leave) => {
    const answer = Promise.withResolvers<boolean>();
    vi.spyOn(AuthManager, 'checkPincode').mockReturnValue(answer.promise);
    const passed = vi.fn();
    await open({ callFunction: passed });
    await press('1357901'); // one too many
    leave();
    // Notes where the member went before the answer comes. A pass that still ran would go back
    // once more, for instance from ConfirmOTP, and the route would then differ.
    const left = routeName();
    answer.resolve(true);
    // Something that must not happen gives no event to wait for, so the test allows a short time
    // for a wrong reaction to show.
    await new Promise((next) => setTimeout(next, 20));
    expect([passed.mock.calls, routeName()]).toEqual([[], left]);
  });
});

test('whoever goes back from the check after a sign-in is not let in; whoever passes is', async () => {
  vi.spyOn(AuthManager, 'checkPincode').mockResolvedValue(true);
  const onLeave = vi.fn();
  await open({ onLeave });
  container.goBack();
  await waitFor(() => expect(onLeave).toHaveBeenCalledOnce());
  container.navigate('ConfirmPincode', { onLeave });
  await screen.findByText('pincode.text.put');
  await press('135790');
  await waitFor(() => expect(routeName()).toBe('Before'));
  // Still the one call from going back earlier: the second opening closed by passing, which must
  // not count as leaving.
  expect(onLeave).toHaveBeenCalledOnce();
});

describe('a finger or face', () => {
  // Both halves are needed: a supported type, so that the device appears able to do it, and a
  // fixed answer in place of the system's dialog.
  const askFor = (answer: Promise<{ success: boolean }>) => {
    LocalAuthenManager.supportedAuthenticationTypes = ['face'];
    return vi.spyOn(LocalAuthenManager, 'useBiometric').mockReturnValue(answer);
  };
  const key = () => screen.queryByRole('button', { name: 'member.enable.security.function.fingerprint' });

  test('is asked for by itself where the member chose so, and again by a key', async () => {
    await storage.set([[STORAGE_BIOMETRIC, 'true']]);
    const ask = askFor(Promise.resolve({ success: false }));
    const passed = vi.fn();
    await open({ callFunction: passed });
    await waitFor(() => expect(ask).toHaveBeenCalledOnce());
    expect(passed).not.toHaveBeenCalled();
    ask.mockResolvedValue({ success: true });
    await userEvent.click(key() as HTMLElement);
    // A finger or face gives no pincode, so the callback gets an empty string.
    expect(passed).toHaveBeenCalledExactlyOnceWith('');
  });

  test.each([
    ['was never turned on', 'false', {}],
    ['will not do', 'true', { disableBiometric: true }],
  ])('is not asked for where it %s', async (_why, stored, params) => {
    await storage.set([[STORAGE_BIOMETRIC, stored]]);
    const ask = askFor(Promise.resolve({ success: true }));
    await open(params);
    // The screen may ask by itself a while after opening, so an immediate look would prove
    // nothing. Afterwards neither a request nor the key may be there.
    await new Promise((next) => setTimeout(next, 550));
    expect([ask.mock.calls, key()]).toEqual([[], null]);
  });
});
