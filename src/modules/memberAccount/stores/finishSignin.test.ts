/*
 * Runs whole sign-ins against the test services, from the stores of the forms to the screen that
 * finishSignin leads to. The helpers fill a store, sign in and check that the typed values are
 * still there; the tests then look at the session, the alert and the mocked navigation. Faults
 * placed in the shared world make single requests fail. The later tests cover what follows a
 * sign-in: an unfinished account, a waiting callback, the pincode and the moment the token is
 * stored.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_SIGN_IN, STORAGE_BIOMETRIC } from '@/core/constants';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { secure } from '@/platform/storage/secure';
import { storage } from '@/platform/storage/storage';
import type { Fault } from '../../../../sandbox/control/faults';
import { startServices } from '../../../../test/services';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { checkCallBack } from './finishSignin';

const { world } = await startServices();
await CountryPhoneCodeManager.fetch();
const password = 'Travel123';
const navigate = vi.fn();
const reset = vi.fn();
let root: RootStore;

beforeEach(async () => {
  world.faults.length = 0;
  // A flag left by another test, such as ACTIVITY_SIGN_IN, would bring up the pincode where a test
  // expects the home screen.
  await storage.remove(await storage.keys());
  root = RootStore.create();
  // AuthManager is shared by all the tests while the root is new for each, so it is tied to the
  // new root and then rid of the last session.
  await AuthManager.init(root);
  AuthManager.clear();
  navigate.mockReset();
  reset.mockReset();
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate, reset }, () => {});
});

const byEmail = async (username: string, word = password) => {
  const store = root.MemberAccountRootStore.SigninEmailUIStore;
  Object.assign(store, { username, password: word });
  await store.signinWithEmail();
  expect(store).toMatchObject({ username, password: word });
};
const byMobile = async (value: string, word = password) => {
  const store = root.MemberAccountRootStore.SigninMobileUIStore;
  store.clearStore();
  // Only the value is replaced: the country stays the one clearStore has set, which the check
  // below expects to be 66.
  Object.assign(store, { mobileNumber: { ...store.mobileNumber, value }, password: word });
  await store.signinWithMobile();
  expect(store).toMatchObject({ mobileNumber: { phoneCode: { code: '66' }, value }, password: word });
};
/**
 * Without a second argument the token is issued for the given address. A case that passes its own
 * token leaves the address unused.
 */
const byGoogle = (email: string, accessToken = world.socialAccounts.give('google', email)) =>
  root.MemberAccountRootStore.ThirdPartyAppSigninStore.handleSigninSuccess('google', { accessToken });

/**
 * The exact arguments of reset: Home as the single route at index 0, which leaves no sign-in
 * screen to go back to.
 */
const home = [0, [{ name: 'Home' }]];
const name = () => root.ProfileStore.profileInfo?.personal.firstnameEn;

// The address is typed in mixed case on purpose, and the same member is found by the number with
// and without its leading zero.
test.each([
  ['an e-mail address', () => byEmail('Demo@Example.com'), 'SOMCHAI'],
  ['a mobile number', () => byMobile('0845678901'), 'PRASERT'],
  ['a mobile number without its zero', () => byMobile('845678901'), 'PRASERT'],
  ['a Google account', () => byGoogle('nicha@example.com'), 'NICHA'],
])('signs in with %s, and leads home', async (_way, signIn, firstName) => {
  await signIn();
  expect([root.AuthStore.isAuthenticated, name(), root.AlertStore.visible]).toEqual([true, firstName, false]);
  expect(reset.mock.calls).toEqual([home]);
});

describe('a refused sign-in says so, signs nobody in and keeps what was typed:', () => {
  // The spread comes last, so { kind: 'cut' } replaces the default kind and the path stays.
  const refused = (path: string, fault: Partial<Fault> = {}) => world.faults.push({ path, kind: 'refused', ...fault });
  // The middle part of the text keys: 'signin.email' is looked for as
  // alert.signin.email.error.header and its title.
  const [email, mobile, social] = ['signin.email', 'signin.mobile', 'signin.third.party'];
  test.each<[string, () => Promise<void>, string | undefined, (() => unknown)?]>([
    ['a wrong password', () => byEmail('demo@example.com', 'Travel124'), email],
    ['an unknown address', () => byEmail('nobody@example.com'), email],
    ['a member who never had a password', () => byEmail('nicha@example.com', ''), email],
    ['a service out of order', () => byEmail('demo@example.com'), email, () => refused('/auth/email')],
    ['no reply', () => byEmail('demo@example.com'), email, () => refused('/auth/email', { kind: 'cut' })],
    ['a profile that cannot be loaded', () => byEmail('demo@example.com'), email, () => refused('/profile/get')],
    ['a wrong password for a number', () => byMobile('0812345678', 'travel123'), mobile],
    ['an unknown number', () => byMobile('0812345679'), mobile],
    ['no number', () => byMobile(''), mobile],
    ['no reply for a number', () => byMobile('0812345678'), mobile, () => refused('/mobile', { kind: 'cut' })],
    ['a number whose profile cannot be loaded', () => byMobile('0812345678'), mobile, () => refused('/profile/get')],
    ['an account that is not linked', () => byGoogle('demo@example.com'), social],
    ['a token of another provider', () => byGoogle('', world.socialAccounts.give('line', 'nicha@example.com')), social],
  ])('%s', async (_reason, signIn, alert, prepare) => {
    // The faults are placed here and not while the table is built, because beforeEach empties the
    // list before each case.
    prepare?.();
    await signIn();
    expect(root.AlertStore).toMatchObject({
      visible: true,
      header: `alert.${alert}.error.header`,
      title: `alert.${alert}.error.title`,
      actions: [{ text: 'alert.button.close' }],
    });
    // The store and the manager are both asked. Where only the profile fails to load, the password
    // was right, and still no session may remain.
    expect([root.AuthStore.isAuthenticated, AuthManager.isAuthen]).toEqual([false, false]);
    expect([navigate.mock.calls, reset.mock.calls]).toEqual([[], []]);
    root.AlertStore.actions?.[0]?.onPress();
    expect(root.AlertStore.visible).toBe(false);
  });
});

describe('after a sign-in', () => {
  test('a member without a name completes the account first, whatever else waits', async () => {
    const callback = vi.fn();
    MemberAccountManager.setCallBack(callback);
    await byEmail('new@example.com');
    // The unfinished account goes before the callback, which is not lost: it stays set until
    // checkCallBack runs it.
    expect([navigate.mock.calls, callback.mock.calls]).toEqual([[['UpdateAccountStack']], []]);
    checkCallBack();
    expect(callback).toHaveBeenCalledOnce();
  });

  test('the newest callback runs once; the next sign-in leads home', async () => {
    const [older, newer] = [vi.fn(), vi.fn()];
    MemberAccountManager.setCallBack(older);
    MemberAccountManager.setCallBack(newer);
    await byEmail('demo@example.com');
    await byEmail('demo@example.com');
    // Setting a callback replaces the one before, hence 0 and 1. The first sign-in uses the newer
    // one up, so the second finds none and resets to home once.
    expect([older, newer, reset].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 1]);
  });

  test('the pincode is asked for where the member wished it, and whoever leaves it is not let in', async () => {
    await byEmail('mali@example.com');
    // Without the stored activity the same member gets in with no pincode; the two flags set next
    // are what changes the outcome.
    expect(navigate).not.toHaveBeenCalled();
    await storage.set([
      [ACTIVITY_SIGN_IN, 'true'],
      [STORAGE_BIOMETRIC, 'true'],
    ]);
    await byEmail('mali@example.com');
    const [[route, params]] = navigate.mock.calls as [[string, Record<'callFunction' | 'onLeave', () => void>]];
    expect(route).toBe('ConfirmPincode');
    // mustAskPincode removes the fingerprint or face flag before it looks at the activity, so it
    // is gone even though the pincode has not been given yet.
    expect(await storage.get(STORAGE_BIOMETRIC)).toBeUndefined();
    params.onLeave();
    expect(root.AuthStore.isAuthenticated).toBe(false);
    await byEmail('mali@example.com');
    // Leaving the check does not count as passing it: the next sign-in asks again, which makes two
    // calls in all.
    expect(navigate).toHaveBeenCalledTimes(2);
  });

  test('the token outlives the run only once the pincode was given', async () => {
    await storage.set([[ACTIVITY_SIGN_IN, 'true']]);
    await byEmail('mali@example.com');
    // At this point the member has a token for the run only, as keepToken waits for callFunction
    // of the pincode screen.
    expect(await secure.get('auth_token')).toBeFalsy();
    (navigate.mock.lastCall as [string, { callFunction: () => void }])[1].callFunction();
    expect(reset.mock.calls).toEqual([home]);
    // finishSignin does not wait for keepToken, so the stored value is polled instead of read
    // once.
    await expect.poll(() => secure.get('auth_token')).toBe(AuthManager.token);

    // This member is not asked for a pincode although the activity is still stored, so the new
    // token is kept at once.
    await byEmail('demo@example.com');
    await expect.poll(() => secure.get('auth_token')).toBe(AuthManager.token);
  });
});

test('no password and no token gets into a log or into plain storage', async () => {
  const log = vi.spyOn(console, 'log');
  await byEmail('demo@example.com', 'Travel124');
  await byEmail('demo@example.com');
  const plain = await Promise.all((await storage.keys()).map((key) => storage.get(key)));
  const written = JSON.stringify([log.mock.calls, plain]);
  // Proves that the log did record the requests; with an empty log the next check would pass
  // without showing anything.
  expect(written).toContain('/auth/email');
  // "Travel" covers the wrong password as well as the right one.
  expect(written).not.toMatch(new RegExp(`Travel|${AuthManager.token}`));
});
