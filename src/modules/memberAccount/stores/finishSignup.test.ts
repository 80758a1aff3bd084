/*
 * Runs whole sign-ups by e-mail and by mobile number against the test services, most of them once
 * for each way. A helper fills and sends the form, codeScreen picks up what the code screen was
 * opened with, and the test then calls verify and resend as that screen would. The codes are read
 * from the outbox of the test world. The remaining tests cover refused forms, an answer without a
 * code, and what gets into logs and storage.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { Translations } from '@/core/locale/Translations';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { storage } from '@/platform/storage/storage';
import { loseAnswer } from '../../../../test/loseAnswer';
import { startServices } from '../../../../test/services';
import type { CodeCheck } from './finishSignup';

const { world } = await startServices();
await CountryPhoneCodeManager.fetch();
const password = 'Beach4You';
const navigate = vi.fn();
let root: RootStore;
/**
 * Not reset between tests, since the members and waiting times of the services outlast a single
 * test.
 */
let number = 0;

beforeEach(async () => {
  world.faults.length = 0;
  world.outbox.length = 0;
  root = RootStore.create();
  await AuthManager.init(root);
  AuthManager.clear();
  navigate.mockReset();
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate }, () => {});
});

/** Another person each time: a second code to the same place has to wait. */
const ways = {
  email: async (username = `traveller${++number}@example.com`, word = password) => {
    const store = root.MemberAccountRootStore.SignupEmailUIStore;
    Object.assign(store, { username, password: word, confirmPassword: word });
    await store.signupWithEmail();
    expect(store).toMatchObject({ username, password: word, confirmPassword: word });
  },
  // With the counter at 7 after the increment this gives "(081) 555-1007", written with separators
  // so that the store has to strip them.
  mobile: async (value = `(081) 555-${1000 + ++number}`, word = password) => {
    const store = root.MemberAccountRootStore.SignupMobileUIStore;
    store.clearStoreSignup();
    Object.assign(store, { mobileNumber: { ...store.mobileNumber, value }, password: word, confirmPassword: word });
    await store.signupWithMobile();
    expect(store).toMatchObject({ mobileNumber: { value }, password: word, confirmPassword: word });
  },
};
/** What the one-time-password screen was opened with. */
function codeScreen() {
  // Reads the first navigation of the test, so it has to follow a sign-up that was accepted.
  const [[route, params]] = navigate.mock.calls as [[string, CodeCheck & { otpToken: string }]];
  expect(route).toBe('ConfirmOTP');
  return params;
}
/**
 * The newest code is expected at index 0: after a resend the tests read the new one from the same
 * place.
 */
const sentCode = () => world.outbox[0]?.code ?? '';
/**
 * Each digit goes up by one and 9 turns into 0, so 1290 becomes 2301: as long as the right code
 * and different at each place.
 */
const wrongCode = () => sentCode().replace(/./g, (digit) => String((Number(digit) + 1) % 10));

describe.each(['email', 'mobile'] as const)('a new account by %s', (way) => {
  test('is opened by the code that was sent, and asks for the name', async () => {
    await ways[way]();
    const { verify, otpToken, sendTo } = codeScreen();
    // The masks still let the member recognise the place: traveller1 shows as trav***er1, and of a
    // phone number the last four digits stay.
    expect(sendTo).toMatch(way === 'email' ? /^trav\*\*\*er\d+@example.com$/ : /^\*{3}-\*{3}-\d{4}$/);
    expect(await verify(wrongCode(), otpToken)).toBe(false);
    expect(root.AuthStore.isAuthenticated).toBe(false);

    expect(await verify(sentCode(), otpToken)).toBe(true);
    expect(root.AuthStore.isAuthenticated).toBe(true);
    expect(navigate).toHaveBeenLastCalledWith('UpdateAccountStack');
    const member = world.members.byToken(AuthManager.token);
    // The empty first name is the reason why the way leads on to the completion of the account.
    expect(member).toMatchObject({ password, person: { firstname: '' } });

    expect(await verify(sentCode(), otpToken)).toBe(false); // spent
  });

  test('is opened though the answer to its code is lost', async () => {
    await ways[way]();
    const { verify, otpToken } = codeScreen();
    // The two ways check their codes at different paths, so the lost answer has to be set up for
    // the right one.
    loseAnswer(way === 'email' ? '/verify/v2' : '/verify');
    expect(await verify(sentCode(), otpToken)).toBe(true);
    expect(navigate).toHaveBeenLastCalledWith('UpdateAccountStack');
  });

  test('is opened by a second try where the connection stays away after the first', async () => {
    await ways[way]();
    const { verify, otpToken } = codeScreen();
    loseAnswer(way === 'email' ? '/verify/v2' : '/verify');
    // One more request is cut after the lost answer, so the first try ends in false. The second
    // passes with the very same code and token.
    world.faults.push({ path: '/auth/', kind: 'cut', times: 1 });
    expect([await verify(sentCode(), otpToken), await verify(sentCode(), otpToken)]).toEqual([false, true]);
  });

  test('a new code replaces the one before', async () => {
    await ways[way]();
    const { verify, resend, otpToken } = codeScreen();
    const first = sentCode();
    const newToken = (await resend(otpToken)) ?? '';
    expect(newToken).not.toBe('');
    // The old token is void together with its code: it can neither check the old code nor have
    // another one sent.
    expect([await verify(first, otpToken), await resend(otpToken)]).toEqual([false, null]);
    expect(await verify(sentCode(), newToken)).toBe(true);
  });

  test('a code is good for ten minutes and five tries', async () => {
    await ways[way]();
    const { verify, resend, otpToken } = codeScreen();
    // Only Date is faked, so real timers and requests go on working. Eleven minutes is one more
    // than a code lasts.
    vi.useFakeTimers({ now: Date.now() + 11 * 60_000, toFake: ['Date'] });
    expect(await verify(sentCode(), otpToken)).toBe(false);
    vi.useRealTimers();
    // Five wrong tries use the code up: the sixth is refused although it is right, and no new code
    // can be had with this token.
    for (let tries = 0; tries < 5; tries++) await verify(wrongCode(), otpToken);
    expect([await verify(sentCode(), otpToken), await resend(otpToken)]).toEqual([false, null]);
  });

  test('a member whose profile cannot be loaded is led to the sign-in, not to a form without a way out', async () => {
    await ways[way]();
    const { verify, otpToken } = codeScreen();
    world.faults.push({ path: '/personal/profile/get', kind: 'refused' });
    // True only says that the code was right. The member is not signed in, because enterAccount
    // failed on the profile.
    expect(await verify(sentCode(), otpToken)).toBe(true);
    expect(root.AuthStore.isAuthenticated).toBe(false);
    expect(navigate).toHaveBeenLastCalledWith('SigninScreen');
    expect(root.AlertStore).toMatchObject({ visible: true, header: `alert.signin.${way}.error.header` });
  });

  test('who leaves the code while it is checked stays a visitor', async () => {
    await ways[way]();
    const { verify, otpToken } = codeScreen();
    let name = 'ConfirmOTP';
    DeeplinkManager.navigation.getCurrentRoute = () => ({ name });
    const checked = verify(sentCode(), otpToken);
    // finishSignup has noted the route name before its first wait and compares it once the code is
    // checked, so changing it right after the call acts like leaving the screen. The one
    // navigation counted below is the opening of the code screen.
    name = 'Home';
    await checked;
    expect([root.AuthStore.isAuthenticated, navigate.mock.calls.length]).toEqual([false, 1]);
  });

  test('a second code for the same place has to wait', async () => {
    const [ns, title] = ['translation', `alert.signup.${way}.error.time.wait.title`];
    // Gives the text a place for the seconds, so that the test can see the number that the service
    // sent.
    Translations.addResource({ lng: 'en', ns, resources: { [title]: 'Wait {{value}} s' } });
    await ways[way]();
    const store = root.MemberAccountRootStore;
    // Sends the filled store again; the helper would have made up another address or number, which
    // need not wait.
    await (way === 'email' ? store.SignupEmailUIStore.signupWithEmail() : store.SignupMobileUIStore.signupWithMobile());
    expect(navigate).toHaveBeenCalledOnce();
    // The pattern takes 40 to 49 seconds, which leaves room for the time the test itself needs.
    expect(root.AlertStore).toMatchObject({ header: '', title: expect.stringMatching(/^Wait 4\d s$/) });
  });
});

// Passing undefined keeps the made-up address, so that the password alone, which lacks a capital,
// is to blame.
test.each<[string, () => Promise<void>, 'email' | 'mobile']>([
  ['an address in use', () => ways.email('demo@example.com'), 'email'],
  ['an address in use, in capitals', () => ways.email('DEMO@example.com'), 'email'],
  ['a weak password', () => ways.email(undefined, 'beach4you'), 'email'],
  ['a number in use', () => ways.mobile('081-234-5678'), 'mobile'],
  ['half a number', () => ways.mobile('0812'), 'mobile'],
])('%s is refused, and no code is sent', async (_reason, signUp, way) => {
  // Counted before the attempt, because earlier tests have added members of their own.
  const members = world.members.list.length;
  await signUp();
  expect(root.AlertStore).toMatchObject({
    visible: true,
    header: `alert.signup.${way}.error.header`,
    title: `alert.signup.${way}.error.title`,
  });
  expect([navigate.mock.calls, world.outbox, world.members.list.length]).toEqual([[], [], members]);
});

test('an answer that names no code opens no screen for one', async () => {
  // The request succeeds but carries no otp_token, and askForCode needs both before it opens the
  // code screen.
  vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce(new APIResponse({ status: 200, data: {} }, true));
  await ways.email();
  expect(navigate).not.toHaveBeenCalled();
  expect(root.AlertStore).toMatchObject({ visible: true, header: 'alert.signup.email.error.header' });
});

test('no password and no code gets into a log or into plain storage', async () => {
  const log = vi.spyOn(console, 'log');
  await ways.email();
  const { verify, otpToken } = codeScreen();
  const wrong = wrongCode();
  await verify(wrong, otpToken);
  await verify(sentCode(), otpToken);
  const plain = await Promise.all((await storage.keys()).map((key) => storage.get(key)));
  const written = JSON.stringify([log.mock.calls, plain]);
  expect(written).toContain('/verify/v2');
  // Joined as alternatives, so a single one of the secrets in the text fails the test. An empty
  // one would match anything and fail it too.
  expect(written).not.toMatch(new RegExp([password, wrong, sentCode(), otpToken, AuthManager.token].join('|')));
});
