/*
 * Tests the sign-in and sign-up stores through a real root store: which accounts are offered on
 * which platform, who is sent away, and how the forms judge what was typed. The tests write to the
 * stores directly and read their getters, with no screen drawn.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppAuthenConfigManager } from '@/core/config/AppAuthenConfigManager';
import { MenuConfig } from '@/core/config/MenuConfig';
import { DeviceManager } from '@/core/device/DeviceManager';
import { Country } from '@/core/lookups/Country';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';

/**
 * Made anew before each test, so fields set in one do not reach the next.
 */
let root: RootStore;
beforeEach(() => {
  root = RootStore.create();
});
/**
 * A function and not a constant, because the root does not exist yet when this line runs and is
 * replaced for each test.
 */
const stores = () => root.MemberAccountRootStore;

// The rows for iOS 12.4 and 13.0 enclose the version from which Apple is offered. Android 17 shows
// that a high version number alone is not enough.
test.each([
  ['ios', '12.4', 'google line'],
  ['ios', '13.0', 'google line apple'],
  ['ios', '17.2', 'google line apple'],
  ['android', '17', 'google line'],
  ['web', undefined, 'google line'],
])('on %s %s the accounts that can sign in are: %s', (platform, version, offered) => {
  vi.spyOn(DeviceManager, 'getPlatform').mockReturnValue(platform);
  vi.spyOn(DeviceManager, 'getSystemVersion').mockReturnValue(version);
  // The configuration shows all three accounts in every row, so a difference between rows can only
  // come from the platform or its version.
  vi.spyOn(AppAuthenConfigManager, 'get').mockImplementation(
    (key) => new MenuConfig({ visible: /google|line|apple/.test(key) }),
  );
  stores().SigninUIStore.init();
  expect(
    stores()
      .SigninUIStore.listSocial.map(({ type }) => type)
      .join(' '),
  ).toBe(offered);
});

test('sends a member who is signed in away', () => {
  const pop = vi.fn();
  // Only pop is replaced; the rest of the navigation stays as it was.
  DeeplinkManager.init({ ...DeeplinkManager.navigation, pop }, () => {});
  stores().SigninUIStore.init();
  expect(pop).not.toHaveBeenCalled();
  root.AuthStore.setAuthenticated(true, 'token');
  stores().SigninUIStore.init();
  // The count covers both calls of init, so it also proves that the first, made while signed out,
  // did not pop.
  expect(pop).toHaveBeenCalledOnce();
});

// The heights are 600 plus 22 for each message. "abcdefgh" may sign in but is weak, hence 622;
// "Abcdef1" has seven characters and is refused, and with the bad address makes 644.
test.each([
  ['', '', { disableSignin: true, checkUsername: 'hint', checkPassword: 'hint', calculateHeight: 600 }],
  ['a@b.co', 'abcdefgh', { disableSignin: false, checkPassword: 'hint', calculateHeight: 622 }],
  ['a@b.co', 'Abcdefg1', { disableSignin: false, renderErrorPassword: '', calculateHeight: 600 }],
  [
    ...(['a@b', 'Abcdef1'] as const),
    { disableSignin: true, checkUsername: 'error', checkPassword: 'error', calculateHeight: 644 },
  ],
])('the form with "%s" and "%s"', (username, password, expected) => {
  const { SigninEmailUIStore } = stores();
  // Object.assign returns the store itself, so the getters are compared after both fields are set.
  expect(Object.assign(SigninEmailUIStore, { username, password })).toMatchObject(expected);
});

// The Thai number is accepted with its leading zero. A repeated password that differs is an error,
// while an empty one is still a hint. "abcdefg1" is refused for a new account, although signing in
// accepts a password as weak.
test.each([
  ['TH', '0812345678', 'Abcdefg1', 'Abcdefg1', { disableSignup: false, checkUsername: 'pass' }],
  ['TH', '812345678', 'Abcdefg1', 'Abcdefg', { disableSignup: true, checkConfirmPassword: 'error' }],
  ['TH', '0812', 'Abcdefg1', '', { disableSignup: true, checkUsername: 'error', checkConfirmPassword: 'hint' }],
  ['JP', '0812345678', 'abcdefg1', 'abcdefg1', { disableSignup: true, checkPassword: 'error' }],
])('a new account in %s with %s, "%s" and "%s"', (code, value, password, confirmPassword, expected) => {
  const { SignupMobileUIStore } = stores();
  // The calling code stays 66 in every row; only the country changes.
  const phoneCode = { id: '1', code: '66', country: new Country({ country: { code } }) };
  Object.assign(SignupMobileUIStore, { mobileNumber: { phoneCode, value }, password, confirmPassword });
  expect(SignupMobileUIStore).toMatchObject(expected);
});

test('an address that was brought to the form survives its opening, once', () => {
  const { SigninEmailUIStore } = stores();
  SigninEmailUIStore.bringUsername('mali@example.com');
  SigninEmailUIStore.clearStore();
  expect(SigninEmailUIStore.username).toBe('mali@example.com');
  // The second clearing stands for a later opening, when the address must no longer be kept.
  SigninEmailUIStore.clearStore();
  expect(SigninEmailUIStore.username).toBe('');
});
