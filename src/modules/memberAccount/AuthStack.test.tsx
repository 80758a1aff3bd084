/*
 * Drives the sign-in screens through a real navigation container, with buttons and fields found by
 * their translation keys. Before each test a fresh root store is made and the stack is rendered on
 * an empty screen, so that leaving the sign-in has somewhere to go. Requests to the account
 * service are replaced by spies, and the tests read the stores, the current route or the recorded
 * calls.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { AppAuthenConfigManager } from '@/core/config/AppAuthenConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { session } from '@/core/session';
import { AuthStack } from './AuthStack';
import { MemberAccountManager } from './managers/MemberAccountManager';
import { SocialSignin } from './managers/SocialSignin';

const Stack = createStack();
/**
 * Stands in for screens whose content does not matter, where only the route's name is checked.
 */
const Empty = () => null;
/**
 * Created once for the file; each render attaches it to a new container.
 */
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const route = () => container.getCurrentRoute();
let root: RootStore;

beforeEach(() => {
  root = RootStore.create();
  // A token set by an earlier test would otherwise carry over, as the session is shared.
  session.token = '';
  DeeplinkManager.init(navigationHandle(container), () => {});
  // Every menu setting asked for reads as visible, so no way of signing in is hidden.
  vi.spyOn(AppAuthenConfigManager, 'get').mockReturnValue(new MenuConfig({ visible: true }));
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Before" component={Empty} />
        <Stack.Screen name="AuthStack" component={AuthStack} />
        <Stack.Screen name="SelectCountryPhoneCodeScreen" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
/**
 * Navigates inside act, so effects and updates of the opened screen are done before the test goes
 * on.
 */
const open = (name: string, params?: object) =>
  act(async () => container.navigate('AuthStack', { screen: name, params }));
/**
 * More than one button can carry the same name, and the last in the document is pressed.
 */
const press = (name: string) => userEvent.click(screen.getAllByRole('button', { name }).at(-1) as HTMLElement);
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name);

test('whoever asked for a sign-in says what comes after it, and where "back" leads', async () => {
  const [callback, cancel] = [vi.fn(), vi.fn()];
  // Both functions travel in the route's parameters, and the sign-in screen has to pick them up
  // from there.
  await open('SigninScreen', { callback, cancel });
  await press('navbar.back');
  // With a cancel function given, "back" calls it and does not leave by itself, so the route is
  // still the sign-in.
  expect([cancel.mock.calls.length, route()?.name]).toEqual([1, 'SigninScreen']);
  // Called directly in place of a completed sign-in, to show that the screen has registered the
  // callback.
  MemberAccountManager.useCallBack();
  expect(callback).toHaveBeenCalledOnce();
});

test('a member who is signed in does not stay', async () => {
  // Set before opening, so the screen meets a member who is already signed in.
  root.AuthStore.setAuthenticated(true, 'token');
  await open('SigninScreen');
  // The screen leaves on its own after it was opened, so the route is polled until the one below
  // is current.
  await waitFor(() => expect(route()?.name).toBe('Before'));
});

test('opened again, the sign-in is empty but for an address that was brought', async () => {
  const { SigninEmailUIStore: store, SigninUIStore } = root.MemberAccountRootStore;
  // Tab 1 holds the form with email and password that the test types into.
  SigninUIStore.currentIndexTab = 1;
  await open('SigninScreen');
  await userEvent.type(field('member.signin.email.title.username'), 'mali@example.com');
  await userEvent.type(field('member.signin.email.title.password'), 'Beach4You');
  // Moves the focus out of the password field before the store is read.
  await userEvent.tab();
  expect([store.username, store.password]).toEqual(['mali@example.com', 'Beach4You']);
  await press('navbar.back');
  await open('SigninScreen');
  // Both texts are gone while the chosen tab stays at 1, so only the form is reset.
  expect([store.username, store.password, SigninUIStore.currentIndexTab]).toEqual(['', '', 1]);
  await press('navbar.back');
  // Brought while the form is closed, the address has to survive the reset at the next opening.
  store.bringUsername('dao@example.com');
  await open('SigninScreen');
  expect(field('member.signin.email.title.username').value).toBe('dao@example.com');
  // Brought while the form is open, the address belongs to that visit: after going back and
  // opening again the field is empty.
  store.bringUsername('nok@example.com'); // a new password was chosen above the form
  await press('navbar.back');
  await open('SigninScreen');
  expect(field('member.signin.email.title.username').value).toBe('');
});

test('Enter in the password signs in with it, once there is enough to sign in with', async () => {
  const { SigninEmailUIStore: store, SigninUIStore } = root.MemberAccountRootStore;
  // The refused result keeps the test on the form; the cast saves building a full reply.
  const signin = vi.spyOn(MemberAccountManager, 'signinWithEmail').mockResolvedValue({ success: false } as never);
  SigninUIStore.currentIndexTab = 1;
  await open('SigninScreen');
  // Enter with a password but no address must send nothing.
  await userEvent.type(field('member.signin.email.title.password'), 'Beach4You{Enter}');
  expect(signin).not.toHaveBeenCalled();
  store.username = 'mali@example.com';
  // The '2' is added to the text already in the field, so the call gets 'Beach4You2'. Exactly one
  // call also proves that the first Enter was not kept for later.
  await userEvent.type(field('member.signin.email.title.password'), '2{Enter}');
  expect(signin).toHaveBeenCalledExactlyOnceWith('mali@example.com', 'Beach4You2');
});

// Each row gives a screen, the manager's method that it calls and the label of its button.
test.each([
  ['Signup', 'signupWithEmail', 'member.signup.button.signup'],
  ['ForgotPassword', 'requestResetForgotEmail', 'member.forgot.email.button.request.reset'],
  ['SigninScreen', 'signinWithEmail', 'member.signin.button.signin'],
] as const)('a second press on the button of %s sends nothing', async (name, call, label) => {
  // The three stores taken out by name hold the tabs, and the rest keeps the forms to be filled
  // in.
  const { SignupUIStore, ForgotPasswordUIStore, SigninUIStore, ...forms } = root.MemberAccountRootStore;
  for (const tabs of [SignupUIStore, ForgotPasswordUIStore, SigninUIStore]) tabs.currentIndexTab = 1;
  // The promise never settles, so the first request is still under way when the second press
  // comes.
  const send = vi.spyOn(MemberAccountManager, call).mockReturnValue(new Promise<never>(() => {}));
  await open(name);
  const address = 'mali@example.com';
  // Filled in through the stores, in one act, so that the buttons are enabled when they are
  // pressed.
  act(() => {
    for (const form of [forms.SignupEmailUIStore, forms.SigninEmailUIStore])
      Object.assign(form, { username: address, password: 'Beach4You', confirmPassword: 'Beach4You' });
    forms.ForgotEmailUIStore.email = address;
  });
  await userEvent.dblClick(screen.getAllByRole('button', { name: label }).at(-1) as HTMLElement);
  expect(send).toHaveBeenCalledOnce();
});

// With a token the service is called once, with the provider and the token; without one it is not
// called at all.
test.each([
  ['a token', 'given', [['google', { accessToken: 'given' }]]],
  ['nothing, when its window is closed,', undefined, []],
])('a provider is asked during the press, and %s goes to the service', async (_, token, sent) => {
  const ask = vi.spyOn(SocialSignin, 'askToken').mockResolvedValue(token);
  const signin = vi.spyOn(root.MemberAccountRootStore.ThirdPartyAppSigninStore, 'handleSigninSuccess');
  // Replaced, so no sign-in takes place and only the arguments are recorded.
  signin.mockResolvedValue();
  await open('SigninScreen');
  // A plain click runs its handlers at once, so the next line can check the call before anything
  // is awaited.
  screen.getAllByRole('button', { name: 'member.signin.button.google' })[0]?.click();
  expect(ask).toHaveBeenCalledExactlyOnceWith('google'); // later a browser would block the window
  // Lets the promise of the token settle before the calls are read.
  await act(async () => {});
  expect(signin.mock.calls).toEqual(sent);
});

// Only '1' opens the list of countries; '0' and a missing setting leave the member on the sign-in.
test.each([
  ['1', 'SelectCountryPhoneCodeScreen'],
  ['0', 'SigninScreen'],
  [undefined, 'SigninScreen'],
])('with the setting %s a press on the country leads to %s', async (setting, name) => {
  // Answers with this value for whatever setting is asked for.
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue(setting);
  await open('SigninScreen');
  await press('flight.nav.title.select.phone.code +');
  expect(route()?.name).toBe(name);
});

test('a member who is signed in asks for a code for the own address only', async () => {
  // The shared setup has emptied the token, so both the session and the store are told of the
  // sign-in.
  session.token = 'token';
  root.AuthStore.setAuthenticated(true, 'token');
  await open('ForgotEmail', { email: 'mali@example.com' });
  const address = field('member.signup.email.placeholder.email');
  // The address from the parameters is filled in and cannot be edited.
  expect([address.value, address.readOnly]).toEqual(['mali@example.com', true]);
  // A locked field must still allow the request, as the member could do nothing to enable it.
  expect(root.MemberAccountRootStore.ForgotEmailUIStore.disableRequest).toBe(false);
});

test('a mail can be sent again after the time to wait', async () => {
  // The fake clock also moves along with real time, so waits inside the test tools do not hang.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  // The wait is three seconds by this setting, which the parameter of 0 leaves in force.
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue('3');
  const resend = vi.fn().mockResolvedValue(true);
  await open('VerifyEmail', { email: 'mali@example.com', resend, resendCooldown: 0 });
  const texts: (string | null)[] = [];
  // Notes the text of the last button, which carries the seconds that are left.
  const read = () => texts.push(screen.getAllByRole('button').at(-1)?.textContent ?? '');
  read();
  for (let second = 0; second < 3; second++) {
    // One second at a time inside act, so the countdown is rendered before it is read.
    act(() => void vi.advanceTimersByTime(1000));
    read();
  }
  // Four readings, one at the start and one after each second, give 3, 2, 1 and then no digit.
  expect(texts.map((text) => text?.match(/\d/)?.[0])).toEqual(['3', '2', '1', undefined]);
  await act(async () => screen.getAllByRole('button').at(-1)?.click());
  read();
  // The press sends to the same address once, and the button shows its first text again, so the
  // wait starts over.
  expect([resend.mock.calls, texts.at(-1)]).toEqual([[['mali@example.com']], texts[0]]);
});
