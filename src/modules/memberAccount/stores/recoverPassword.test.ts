/*
 * Replaces a forgotten password against the test services, from asking for a code through proving
 * it to the alert at the end. No screen is rendered: navigation is mocked, the parameters of its
 * last call stand for the screen that is open, and the tests fill the stores' forms themselves.
 * The same cases run by email and by mobile number, with the differences kept in one table.
 * Whether somebody is signed in decides which alert and which screen come last.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { storage } from '@/platform/storage/storage';
import { startServices } from '../../../../test/services';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import type { CodeCheck } from './finishSignup';

const { world } = await startServices();
await CountryPhoneCodeManager.fetch();
const [navigate, pop] = [vi.fn(), vi.fn()];
/**
 * One object that a test may change: a right code leads on only while the current route is still
 * called ConfirmOTP.
 */
const route = { name: 'ConfirmOTP' };
let root: RootStore;

beforeEach(async () => {
  world.faults.length = 0;
  root = RootStore.create();
  await AuthManager.init(root);
  // Starts signed out, because finishNewPassword picks its alert and its target by
  // AuthManager.token.
  AuthManager.clear();
  navigate.mockReset();
  pop.mockReset();
  route.name = 'ConfirmOTP';
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate, pop, getCurrentRoute: () => route }, () => {});
});

/**
 * A function, since beforeEach replaces the root; a store kept from an earlier test would belong
 * to the old one.
 */
const stores = () => root.MemberAccountRootStore;
/**
 * The screen and parameters of the newest navigation. While the code is asked for they hold
 * verify, resend and otpToken; after a right code they hold token. Take out verify and otpToken
 * before calling verify, which replaces them.
 */
const opened = () => navigate.mock.lastCall as [string, CodeCheck & { otpToken: string; token: string }];
/**
 * The newest message stands first in the outbox, so after a resend this gives the second code.
 */
const sentCode = () => world.outbox[0]?.code ?? '';
/**
 * The mobile cases check with this address too, so 0898765432 has to belong to the same member. A
 * successful check also signs the member in.
 */
const isMali = async (password: string) =>
  (await MemberAccountManager.signinWithEmail('mali@example.com', password)).success;
/** Presses the one button of the alert, and gives its texts. */
function press() {
  // Read before the button is pressed, because pressing closes the alert.
  const { header, title, actions } = root.AlertStore;
  actions?.[0]?.onPress();
  expect(root.AlertStore.visible).toBe(false);
  return [header, title, ...(actions ?? []).map(({ text }) => text)];
}

const ways = {
  email: {
    async ask(email = 'mali@example.com') {
      const store = stores().ForgotEmailUIStore;
      store.email = email;
      await store.requestReset();
      // The form keeps what was typed, even when the request is refused.
      expect(store.email).toBe(email);
    },
    sendTo: 'mali@example.com',
    next: 'CreateNewPasswordEmail',
    account: { email: 'mali@example.com' },
    form: () => stores().CreateNewPasswordEmailUIStore,
    retry: 'alert.new.email.password.button.to.forgot.password',
  },
  mobile: {
    async ask(value = '0898765432') {
      const store = stores().ForgotMobileUIStore;
      store.clearStoreForgot();
      // Only the digits are replaced; the other fields of the number stay as clearing left them.
      store.mobileNumber = { ...store.mobileNumber, value };
      await store.requestReset();
      expect(store.mobileNumber.value).toBe(value);
    },
    sendTo: '***-***-5432',
    next: 'CreateNewPasswordMobile',
    account: { mobileNumber: { value: '0898765432' } },
    form: () => stores().CreateNewPasswordMobileUIStore,
    retry: 'alert.button.back',
  },
};

describe.each(['email', 'mobile'] as const)('a password forgotten, by %s,', (way) => {
  const { ask, sendTo, next, account, form, retry } = ways[way];
  const change = async (password: string, tokenReset: string) => {
    Object.assign(form(), { ...account, tokenReset, password, confirmPassword: password });
    await form().createNewPassword();
    // The typed passwords stay in the form whether the change succeeds or is refused.
    expect(form()).toMatchObject({ password, confirmPassword: password });
  };
  /** The token that a right code gives. */
  const prove = async () => {
    await ask();
    // Taken out now, since a right code navigates on and opened() then describes the form for the
    // new password.
    const { verify, otpToken } = opened()[1];
    expect(await verify(sentCode(), otpToken)).toBe(true);
    return opened()[1].token;
  };

  test('is replaced by whoever has the newest code', async () => {
    await ask();
    const [screen, { verify, resend, otpToken, ...shown }] = opened();
    expect([screen, shown.sendTo]).toEqual(['ConfirmOTP', sendTo]);
    const first = sentCode();
    // A resend gives a new token along with the new code, and the old pair is void from then on.
    const newToken = (await resend(otpToken)) ?? '';
    // The first code fails with its old token, and five digits fail with the new one. The wrong
    // try does not use up the new token, as the right code below shows.
    expect([await verify(first, otpToken), await verify('12345', newToken)]).toEqual([false, false]);
    expect(pop).not.toHaveBeenCalled();

    expect(await verify(sentCode(), newToken)).toBe(true);
    expect(pop).toHaveBeenCalledOnce();
    expect(opened()).toMatchObject([next, account]);
    await change('Better123', opened()[1].token);
    // Whatever the key says, this alert tells of success: finishNewPassword shows it after a
    // change when nobody is signed in.
    const texts = 'alert.new.email.password.error';
    expect(press()).toEqual([`${texts}.header`, `${texts}.title`, 'alert.new.email.password.button.signin']);
    expect(opened()[0]).toBe('SigninScreen');
    // This check signs in, which is why the second change ends in the settings and not at the
    // sign-in.
    expect(await isMali('Better123')).toBe(true);

    // Signed in, it is changed from the settings.
    await change('Travel123', await prove());
    expect(press()).toContain('alert.create.new.pasword.success.header');
    expect(opened()[0]).toBe('InitialChangePasswordScreen');
  });

  test('stays when the code was used before, and another one can be asked for', async () => {
    const token = await prove();
    await change('Travel123', token);
    await change('Other1234', token);
    const texts = 'alert.new.email.password.error.expried';
    expect(press()).toEqual([`${texts}.header`, `${texts}.title`, retry]);
    expect(opened()[0]).toBe('ForgotPassword');
    expect(await isMali('Travel123')).toBe(true);
    // The same refusal once more, but the check above has signed the member in, so its button now
    // leads to the settings.
    await change('Other1234', token);
    press();
    expect(opened()[0]).toBe('InitialChangePasswordScreen');
  });

  test('a right code opens nothing for whoever has left it', async () => {
    await ask();
    const { verify, otpToken } = opened()[1];
    route.name = 'Home';
    await verify(sentCode(), otpToken);
    // The one navigation is that of ask(), which opened the code; nothing is closed or opened
    // after it.
    expect([navigate.mock.calls.length, pop.mock.calls]).toEqual([1, []]);
  });

  test('says that a stranger gets no code', async () => {
    // Counted beforehand, as the outbox may already hold codes of earlier tests.
    const sent = world.outbox.length;
    await ask(way === 'email' ? 'nobody@example.com' : '0811111111');
    expect([navigate.mock.calls, world.outbox.length]).toEqual([[], sent]);
    expect(press()).toEqual([
      'alert.forgot.email.error.header',
      'alert.forgot.email.error.title',
      'member.signup.button.close',
    ]);
  });
});

test('the sign-in opens on the address whose password is new', async () => {
  const form = stores().CreateNewPasswordEmailUIStore;
  await ways.email.ask();
  await opened()[1].verify(sentCode(), opened()[1].otpToken);
  form.handleDataFromDeeplink('mali@example.com', opened()[1].token);
  Object.assign(form, { password: 'Travel123', confirmPassword: 'Travel123' });
  await form.createNewPassword();
  form.clearStoreNewPassword(); // the screen may close before the alert does
  press();
  expect([stores().SigninEmailUIStore.username, stores().SigninUIStore.currentIndexTab]).toEqual([
    'mali@example.com',
    1,
  ]);
});

test('no code, token or password gets into a log or into plain storage', async () => {
  const log = vi.spyOn(console, 'log');
  await ways.email.ask();
  const { verify, otpToken } = opened()[1];
  await verify('000111', otpToken);
  await verify(sentCode(), otpToken);
  await MemberAccountManager.createNewPasswordEmail('feeble', 'feeble', opened()[1].token, 'mali@example.com');
  const plain = await Promise.all((await storage.keys()).map((key) => storage.get(key)));
  const written = JSON.stringify([log.mock.calls, plain]);
  // Shows that requests do reach the log; without it, the check below would also pass on an empty
  // one.
  expect(written).toContain('/recovery/email/confirm');
  // One pattern with an alternative for each secret. A value that never came would leave an empty
  // alternative, which matches everything and fails the test.
  expect(written).not.toMatch(new RegExp(['000111', sentCode(), otpToken, opened()[1].token, 'feeble'].join('|')));
});
