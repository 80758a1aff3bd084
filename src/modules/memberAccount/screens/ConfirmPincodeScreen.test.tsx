import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfirmPincodeScreen } from './ConfirmPincodeScreen';

const Stack = createStack();
const container = createNavigationContainerRef<Record<string, object | undefined>>();

/** Opens the check above a first screen, as something that only the member may do would. */
async function open(callFunction: (pincode: string) => void) {
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Before" component={() => null} />
        <Stack.Screen name="ConfirmPincode" component={ConfirmPincodeScreen} initialParams={{ callFunction }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  container.navigate('ConfirmPincode');
  return screen.findByLabelText('pincode.text.put');
}

test('only a right pincode passes, after the screen has closed', async () => {
  const check = vi.spyOn(AuthManager, 'checkPincode').mockImplementation(async (pincode) => pincode === '135790');
  const passed = vi.fn(() => expect(container.getCurrentRoute()?.name).toBe('Before'));
  const field = await open(passed);
  await userEvent.type(field, '1357a9');
  expect(check).not.toHaveBeenCalled();
  await userEvent.type(field, '9');
  await screen.findByLabelText('pincode.text.error');
  expect([check.mock.lastCall, passed.mock.calls]).toEqual([['135799'], []]);
  await userEvent.type(field, '135790');
  await waitFor(() => expect(passed).toHaveBeenCalledExactlyOnceWith('135790'));
});

test('who goes back while the pincode is checked does not pass', async () => {
  const answer = Promise.withResolvers<boolean>();
  vi.spyOn(AuthManager, 'checkPincode').mockReturnValue(answer.promise);
  const passed = vi.fn();
  await userEvent.type(await open(passed), '135790');
  container.goBack();
  answer.resolve(true);
  await new Promise((next) => setTimeout(next, 20));
  expect([passed.mock.calls, container.getCurrentRoute()?.name]).toEqual([[], 'Before']);
});
