/*
 * Checks the screen for a one-time code through what a member sees and presses. `open` renders it
 * in a real navigator, with `verify` and `resend` handed over as route parameters, as its callers
 * do. Both are mocks whose answers decide what the screen does next: false for a wrong code, null
 * when no new code was sent. Labels are matched by their translation keys.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { createStack } from '@/common/functions/createStack';
import { ConfirmOTPScreen } from './ConfirmOTPScreen';

const Stack = createStack();
/**
 * Lets a test navigate from outside the rendered tree.
 */
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const [verify, resend] = [vi.fn(), vi.fn()];
const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'member.verify.mobile.title' });
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const confirm = () => button('member.signup.button.confirm.otp');
/**
 * The state is read from `aria-disabled`, not from the `disabled` property.
 */
const isOff = (element: HTMLElement) => element.getAttribute('aria-disabled') === 'true';
const WRONG = 'member.verify.mobile.error.message';

// A reset drops calls and answers of the test before; by default the code is wrong and no other
// one is sent.
beforeEach(() => {
  verify.mockReset().mockResolvedValue(false);
  resend.mockReset().mockResolvedValue(null);
});

function open(params: object) {
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="ConfirmOTP" component={ConfirmOTPScreen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

test('a wrong code is taken away and can be typed again', async () => {
  open({ otpToken: 'first', sendTo: '***-***-5678', verify });
  expect([screen.queryByText('member.verify.mobile.detail ***-***-5678') !== null, isOff(confirm())]).toEqual([
    true,
    true,
  ]);
  await userEvent.type(field(), '12345');
  expect(isOff(confirm())).toBe(true);
  // Five digits are in, so the 6 completes the code and the 7 is dropped: `verify` gets "123456".
  await userEvent.type(field(), '67'); // one too many
  await userEvent.click(confirm());
  expect(verify).toHaveBeenCalledExactlyOnceWith('123456', 'first');
  expect([screen.queryByText(WRONG) !== null, field().value, isOff(confirm())]).toEqual([true, '', true]);
  // The error goes with the first new digit, not with the next answer.
  await userEvent.type(field(), '6');
  expect(screen.queryByText(WRONG)).toBeNull();
});

test('a pasted code takes the place of what was typed', async () => {
  open({ verify });
  await userEvent.type(field(), '12');
  await userEvent.paste('654321');
  expect([field().value, isOff(confirm()), document.activeElement === field()]).toEqual(['654321', false, false]);
  // The field is full here, and the second paste must replace all six digits.
  await userEvent.click(field());
  await userEvent.paste('111222');
  expect(field().value).toBe('111222');
});

test('another code can be asked for after the time to wait, and is the one that counts', async () => {
  // The faked clock still moves with real time, so waits inside the libraries end; `user` advances
  // it for its own delays.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const user = userEvent.setup({ advanceTimers: vi.advanceTimersByTime });
  open({ otpToken: 'first', resendCooldown: 30, verify, resend });
  const waiting = () => button(/^member.verify.email.button.resend \d+ member.verify.email.button.seconds$/);
  expect(isOff(waiting())).toBe(true);
  // Exactly the cooldown of 30 seconds. `act` lets the countdown's updates reach the screen.
  act(() => void vi.advanceTimersByTime(30_000));
  const again = () => button('member.verify.email.button.resend.again');
  await user.click(again());
  expect(isOff(again())).toBe(false); // none was sent
  // Only a new token starts the wait again. Both requests carry "first", since the null before
  // replaced nothing.
  resend.mockResolvedValue('second');
  await user.click(again());
  expect([resend.mock.calls, isOff(waiting())]).toEqual([[['first'], ['first']], true]);
  await user.type(field(), '123456');
  await user.click(confirm());
  expect(verify).toHaveBeenCalledWith('123456', 'second');
});

test('a second press sends neither the code nor the wish for another one again', async () => {
  let answer = (_: boolean) => {};
  // Each mock gets a promise that stays open. `answer` ends up with the resolver of the last one,
  // so it settles `resend` while `verify` goes on waiting.
  for (const send of [verify, resend]) send.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  open({ otpToken: 'first', verify, resend });
  await userEvent.type(field(), '123456');
  await userEvent.dblClick(confirm());
  await userEvent.dblClick(button('member.verify.email.button.resend.again'));
  expect([verify.mock.calls.length, resend.mock.calls.length]).toEqual([1, 1]);
  // False means that no code was sent, so the button works again without a wait.
  await act(async () => answer(false));
  await userEvent.click(button('member.verify.email.button.resend.again'));
  expect(resend).toHaveBeenCalledTimes(2);
});

test('opened again for another code, it starts afresh', async () => {
  open({ otpToken: 'first', verify });
  await userEvent.type(field(), '123');
  // The screen is already open, so it gets new parameters; the three typed digits belong to the
  // first code and must go.
  await act(async () => container.navigate('ConfirmOTP', { otpToken: 'second', verify }));
  expect(field().value).toBe('');
  await userEvent.type(field(), '123456');
  await userEvent.click(confirm());
  expect(verify).toHaveBeenCalledWith('123456', 'second');
});
