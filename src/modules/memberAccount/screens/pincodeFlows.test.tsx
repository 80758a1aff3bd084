/*
 * Drives the screens that create and change a pincode in a real navigation stack, by keystrokes
 * and by going back, against the test services. What a screen shows is read from its progressbar:
 * the label is the question or the complaint, the value tells how far the dots are filled. Each
 * test signs in anew and gets fresh pincode stores; open puts the screen third in the stack, enter
 * types a code and waits for what is asked next, and routes tells which screens are left.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ACTIVITY_OPEN_APP, STORAGE_BIOMETRIC } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { setRootStore } from '@/core/rootStore';
import { storage } from '@/platform/storage/storage';
import { startServices } from '../../../../test/services';
import { signedIn } from '../../../../test/signedIn';
import { ChangePincodeUIStore } from '../stores/ChangePincodeUIStore';
import { CreatePincodeUIStore } from '../stores/CreatePincodeUIStore';
import { ChangePincodeScreen } from './ChangePincodeScreen';
import { CreatePincodeScreen } from './CreatePincodeScreen';

const { world } = await startServices();
await AppMenuConfigManager.fetch();
const Stack = createStack();
const Empty = () => null;
const container = createNavigationContainerRef<Record<string, object | undefined>>();
/**
 * There is no root state before the container has mounted, hence the optional chaining.
 */
const routes = () => container.getRootState()?.routes.map(({ name }) => name);

/**
 * The labels are compared with translation keys, not with sentences, so a changed wording does not
 * break these tests.
 */
const ask = {
  current: 'pincode.text.current.pin.code.put',
  new: 'pincode.text.new.pin.code.put',
  again: 'pincode.text.new.pin.code.again',
  wrong: 'pincode.text.error',
  same: 'pincode.text.new.pin.code.error.same.as.current',
};
const dots = (attribute: string) => screen.getByRole('progressbar').getAttribute(attribute);
const question = () => dots('aria-label');
/** Types a pincode into the screen on top, and waits until that asks for the next one. */
async function enter(pincode: string, next?: string) {
  // Both the label and the empty dots are awaited, because a complaint can show while the old
  // digits are still there, and typing on at that moment could mix two entries. Without next there
  // is no wait, and the caller checks the outcome itself.
  await userEvent.keyboard(pincode);
  if (next) await waitFor(() => expect([question(), dots('aria-valuenow')]).toEqual([next, '0']));
}

let member: Awaited<ReturnType<typeof signedIn>>['member'];
let root: Awaited<ReturnType<typeof signedIn>>['root'];
beforeEach(async () => {
  // Storage is shared by the tests, so it is emptied before the sign-in; otherwise the settings
  // saved by one test would reach the next.
  await storage.remove(await storage.keys());
  ({ member, root } = await signedIn(world));
  const stores = {
    CreatePincodeUIStore: new CreatePincodeUIStore(root),
    ChangePincodeUIStore: new ChangePincodeUIStore(root),
  };
  // Puts an object with just the two stores of these screens in place of the whole member account
  // store.
  Object.assign(root, { MemberAccountRootStore: stores });
  setRootStore(root);
  DeeplinkManager.init(navigationHandle(container), () => {});
});

async function open(name: 'CreatePincode' | 'ChangePincode') {
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Before" component={Empty} />
        <Stack.Screen name="SecurityPincodeScreen" component={Empty} />
        <Stack.Screen name="CreatePincode" component={CreatePincodeScreen} />
        <Stack.Screen name="ChangePincode" component={ChangePincodeScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Gives the pincode screen something to return to: the stack is Before, SecurityPincodeScreen
  // and then the screen under test.
  act(() => container.navigate('SecurityPincodeScreen'));
  act(() => container.navigate(name));
  await screen.findByRole('progressbar');
}
const back = () => act(() => container.goBack());

describe('a new pincode', () => {
  test('is entered twice, and guards everything that can be guarded', async () => {
    const settings = root.AccountProfileStore.SecurityMainUIStore;
    // Stands for a wish for biometrics from before there was a pincode. Saving the pincode has to
    // fulfil it and lower the flag again, as the checks at the end show.
    settings.shouldBiometricActive = true;
    await open('CreatePincode');
    expect(question()).toBe(ask.new);
    await enter('246810', ask.again);
    // One digit off is a miss, but the first entry still stands: 246810 typed once more is enough
    // to finish, and both pincode screens close.
    await enter('246811', ask.wrong);
    await enter('246810');
    await waitFor(() => expect(routes()).toEqual(['Before', 'SecurityPincodeScreen']));
    expect([member.pincode, AuthManager.pincode]).toEqual(['246810', true]);
    expect(settings).toMatchObject({ pincodeActive: true, biometricActive: true, shouldBiometricActive: false });
    expect([await storage.get(ACTIVITY_OPEN_APP), await storage.get(STORAGE_BIOMETRIC)]).toEqual(['true', 'true']);
  });

  test('is asked for anew after three wrong repeats', async () => {
    await open('CreatePincode');
    await enter('246810', ask.again);
    await enter('111111', ask.wrong);
    await enter('111111', ask.wrong);
    // The third wrong repeat gives up the first entry. Three routes remain, the two below and one
    // pincode screen, so the screen for the repeat has gone.
    await enter('222222', ask.new);
    expect(routes()).toHaveLength(3);
    await enter('135790', ask.again);
  });

  test('is forgotten by whoever goes back', async () => {
    await open('CreatePincode');
    await enter('246810', ask.again);
    // Two digits are in the dots when the screen closes. The one below must come back empty and
    // take 135790 as a first entry, with no memory of 246810.
    await enter('24');
    back();
    await waitFor(() => expect(question()).toBe(ask.new));
    expect(dots('aria-valuenow')).toBe('0');
    await enter('135790', ask.again);
    await enter('135790');
    await waitFor(() => expect(routes()).toEqual(['Before', 'SecurityPincodeScreen']));
    expect(member.pincode).toBe('135790');
  });

  test('that the service refuses can be entered again', async () => {
    // Only the first request is refused. The first entry survives that, so a single repeat of
    // 246810 then goes through.
    world.faults.push({ path: '/pincode/add', kind: 'refused', times: 1 });
    await open('CreatePincode');
    await enter('246810', ask.again);
    await enter('246810', ask.wrong);
    expect(AuthManager.pincode).toBe(false);
    await enter('246810');
    await waitFor(() => expect(member.pincode).toBe('246810'));
  });
});

describe('another pincode', () => {
  beforeEach(() => {
    // Runs after the outer beforeEach, which has to set member first.
    member.pincode = '135790';
  });

  test('needs the one in use, and must differ from it', async () => {
    await open('ChangePincode');
    // In turn: 111111 is not the pincode in use, 135790 is, the same 135790 is then turned down as
    // the new one, 246810 differs from it, and 246811 fails to repeat that. Each miss stays on its
    // step.
    await enter('111111', ask.wrong);
    await enter('135790', ask.new);
    await enter('135790', ask.same);
    await enter('246810', ask.again);
    await enter('246811', ask.wrong);
    await enter('246810');
    await waitFor(() => expect(root.AlertStore.header).toBe('alert.pincode.change.success.header'));
    expect(member.pincode).toBe('246810');
    // The alert alone closes nothing. The press on its button leads back and resets the store, so
    // both are checked only after it.
    act(() => void root.AlertStore.actions?.[0]?.onPress());
    await waitFor(() => expect(routes()).toEqual(['Before', 'SecurityPincodeScreen']));
    expect(root.MemberAccountRootStore.ChangePincodeUIStore).toMatchObject({ state: 'CURRENT', currentValue: '' });
  });

  test('cannot be set by whoever finds the phone on a later step', async () => {
    await open('ChangePincode');
    await enter('135790', ask.new);
    await enter('246810', ask.again);
    // Each way back returns to the question before: from the repeat to the new pincode, from there
    // to the current one. That one must then be proved again, and also after the whole flow has
    // been left and reopened.
    back();
    await waitFor(() => expect(question()).toBe(ask.new));
    back();
    await waitFor(() => expect(question()).toBe(ask.current));
    await enter('135790', ask.new);
    back();
    back();
    await act(async () => container.navigate('ChangePincode'));
    expect(question()).toBe(ask.current);
  });

  test('is not asked for when the answer comes after the screen has closed', async () => {
    // Resolved by hand, so that the screen can close while the check is still running. The late
    // true must not push the next step over the screen that the member went back to.
    const answer = Promise.withResolvers<boolean>();
    vi.spyOn(AuthManager, 'checkPincode').mockReturnValue(answer.promise);
    await open('ChangePincode');
    await enter('135790');
    back();
    await act(async () => answer.resolve(true));
    expect(routes()).toEqual(['Before', 'SecurityPincodeScreen']);
  });
});
