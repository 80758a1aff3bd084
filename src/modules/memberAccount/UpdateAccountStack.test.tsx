/*
 * Runs `UpdateAccountStack` inside a real navigation container and checks what a member sees and
 * where the app goes next. Each test starts from a new root store and stubbed biometrics, opens
 * the stack through `open`, acts through the accessible names of buttons, fields and switches, and
 * then reads the current route, the switches or the managers. The labels looked up are translation
 * keys, so a renamed key breaks these tests.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { STORAGE_BIOMETRIC } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { biometrics } from '@/platform/device/biometrics';
import { storage } from '@/platform/storage/storage';
import { MemberAccountManager } from './managers/MemberAccountManager';
import { UpdateAccountStack } from './UpdateAccountStack';

const Stack = createStack();
const Empty = () => null;
/**
 * One ref serves three uses: it drives the navigation, tells the current route, and backs the
 * handle given to `DeeplinkManager`.
 */
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const route = () => container.getCurrentRoute();
let root: RootStore;

beforeEach(() => {
  root = RootStore.create();
  // This is static state that outlives a test, and one test below turns it on, so it is reset each
  // time.
  AuthManager.enablePincode = false;
  DeeplinkManager.init(navigationHandle(container), () => {});
  vi.spyOn(AppMenuConfigManager, 'get').mockReturnValue(new MenuConfig({ visible: true }));
  vi.spyOn(biometrics, 'hasHardware').mockResolvedValue(true);
  vi.spyOn(biometrics, 'isEnrolled').mockResolvedValue(true);
  vi.spyOn(biometrics, 'ask').mockResolvedValue({ success: true });
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="UpdateAccountStack" component={UpdateAccountStack} />
        <Stack.Screen name="CreatePincode" component={Empty} />
        <Stack.Screen name="ConfirmPincode" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
/**
 * Without a `screen` the nested stack opens on its initial route, the name form; with
 * `EnableSecurity` it goes straight to the switches.
 */
const open = (screen?: string) => act(async () => container.navigate('UpdateAccountStack', { screen }));
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(`member.update.account.placeholder.${name}`);
const NEXT = 'member.update.account.button.next';
const isOn = (name: string) =>
  screen.getByRole('switch', { name: `member.enable.security.function.${name}` }).getAttribute('aria-checked') ===
  'true';
const flip = (name: string) =>
  userEvent.click(screen.getByRole('switch', { name: `member.enable.security.function.${name}` }));

test('a new member gives a name, skips the locks and goes on; links wait until then', async () => {
  // The first save is refused and the later ones succeed, so the same form is sent through both
  // outcomes.
  const save = vi.spyOn(MemberAccountManager, 'updateAccount').mockResolvedValueOnce(false).mockResolvedValue(true);
  const next = vi.fn();
  MemberAccountManager.setCallBack(next);
  await open();
  expect(DeeplinkManager.lockDeeplink).toBe(true);
  await userEvent.type(field('firstname'), ' Anna Lee ');
  // The digit makes this last name invalid, while the blanks around the first name are accepted
  // and trimmed: ' Anna Lee ' is saved as 'Anna Lee'.
  await userEvent.type(field('lastname'), 'Smith2');
  await press(NEXT);
  expect(screen.getByRole('alert').textContent).toBe('member.update.account.error.lastname');
  // The focus moves to the field at fault, and nothing has been sent so far.
  await waitFor(() => expect(document.activeElement).toBe(field('lastname')));
  expect(save).not.toHaveBeenCalled();
  await userEvent.type(field('lastname'), '{Backspace}');
  await userEvent.tab();
  await press(NEXT);
  expect(field('lastname').value).toBe('Smith'); // refused, and still there
  await press(NEXT);
  expect(save.mock.calls).toEqual(Array(2).fill(['Anna Lee', 'Smith', '']));
  await waitFor(() => expect(route()?.name).toBe('EnableSecurity'));
  // Saving the name is not the end: links stay locked and the callback stays silent until the
  // locks are skipped as well.
  expect([DeeplinkManager.lockDeeplink, next.mock.calls]).toEqual([true, []]);
  await press('member.enable.security.button.skip');
  // `[[]]` means exactly one call, made without arguments.
  expect([DeeplinkManager.lockDeeplink, next.mock.calls]).toEqual([false, [[]]]);
});

test('biometrics need a pincode: without one they are off again', async () => {
  await open('EnableSecurity');
  await waitFor(() => expect([isOn('fingerprint'), isOn('pincode')]).toEqual([false, false]));
  await flip('fingerprint');
  await waitFor(() => expect(route()?.name).toBe('CreatePincode'));
  const settings = root.AccountProfileStore.SecurityMainUIStore;
  expect([settings.biometricActive, settings.shouldBiometricActive]).toEqual([true, true]);
  // Going back leaves without a pincode having been made, which must undo both flags that the flip
  // had set.
  await act(async () => container.goBack());
  expect([isOn('fingerprint'), settings.shouldBiometricActive]).toEqual([false, false]);
});

test('a pincode is turned off with the pincode, and the biometrics with it', async () => {
  AuthManager.enablePincode = true;
  // Stored before the stack opens, so that the fingerprint switch starts as on.
  await storage.set([[STORAGE_BIOMETRIC, 'true']]);
  await open('EnableSecurity');
  await waitFor(() => expect([isOn('fingerprint'), isOn('pincode')]).toEqual([true, true]));
  await flip('pincode');
  // Taken while the pincode screen is still the current route; after `goBack` the params would be
  // those of another route.
  const { callFunction } = (route()?.params ?? {}) as { callFunction: (pincode: string) => Promise<boolean> };
  const remove = vi.spyOn(AuthManager, 'removePincode').mockResolvedValue(false);
  await act(async () => container.goBack());
  // A refused removal must leave both switches as they were; only the second call, which succeeds,
  // turns them off and drops the stored setting.
  await act(() => callFunction('246810'));
  expect([isOn('fingerprint'), isOn('pincode')]).toEqual([true, true]);
  remove.mockResolvedValue(true);
  await act(() => callFunction('246810'));
  expect([isOn('fingerprint'), isOn('pincode'), await storage.get(STORAGE_BIOMETRIC)]).toEqual([
    false,
    false,
    undefined,
  ]);
});

test('a phone without an enrolled finger or face offers the pincode alone', async () => {
  // Replaces the answer given in `beforeEach`; the hardware is still reported as present, so
  // enrolment alone decides here.
  vi.spyOn(biometrics, 'isEnrolled').mockResolvedValue(false);
  await open('EnableSecurity');
  expect(screen.getAllByRole('switch')).toHaveLength(1);
});
