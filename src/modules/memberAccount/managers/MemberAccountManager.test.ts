/*
 * Runs the account manager against the local test service: password recovery by e-mail and by
 * mobile, then registration, sign-in and naming an account. The recovery tests share one path: ask
 * for a code, confirm it, change the password with the confirmed token. The service and its
 * members last for the whole file while the root store is renewed for each test, so recovery tests
 * that change the password set it back to `Travel123`. Faults pushed into `world` make chosen
 * calls fail.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { loseAnswer } from '../../../../test/loseAnswer';
import { startServices } from '../../../../test/services';
import { MemberAccountManager } from './MemberAccountManager';

const { world } = await startServices();
const sentCode = () => world.outbox[0]?.code ?? '';
let root: RootStore;

beforeEach(async () => {
  root = RootStore.create();
  await AuthManager.init(root);
  AuthManager.clear();
});

const account = MemberAccountManager;
const MALI = 'mali@example.com';
const MOBILE = { phoneCode: { code: '66' }, value: '898765432' };
/**
 * Brings both recoveries into one shape. The token comes after the passwords for e-mail, but
 * before them for mobile.
 */
const ways = {
  email: {
    ask: () => account.requestResetForgotEmail('mali@example.com'),
    verify: (token: string, code: string) => account.verifyByOTPForgotEmail(token, code),
    change: (token: string, password: string) => account.createNewPasswordEmail(password, password, token, MALI),
  },
  mobile: {
    ask: () => account.requestResetForgotMobile('66', '898765432'),
    verify: (token: string, code: string) => account.verifyByOTPForgotMobile(token, code),
    change: (token: string, password: string) => account.createNewPasswordMobile(token, password, password, MOBILE),
  },
};
/**
 * This is a real sign-in: if the password is right, the member stays signed in, and a later
 * password change then renews the token.
 */
const isMali = async (password: string) => (await account.signinWithEmail('mali@example.com', password)).success;

describe.each(['email', 'mobile'] as const)('a forgotten password, by %s', (way) => {
  const { ask, verify, change } = ways[way];
  // Arguments are evaluated from left to right, so the code is read from the outbox only after the
  // request for it was answered.
  const confirm = async () => (await verify((await ask()) ?? '', sentCode())) ?? '';

  test('is replaced by whoever has the code, once', async () => {
    const token = (await ask()) ?? '';
    // A wrong code, a wrong token and a token that was not confirmed yet are refused, and none of
    // them spends the code.
    expect([await verify(token, 'x'), await verify('x', sentCode()), await change(token, 'Better123')]).toEqual([
      null,
      null,
      false,
    ]);
    const confirmed = (await verify(token, sentCode())) ?? '';
    expect(await verify(token, sentCode())).toBeNull();
    // A weak password does not use up the confirmed token, which is needed again below.
    expect(await change(confirmed, 'weak')).toBe(false);
    expect(await isMali('Better123')).toBe(false);

    expect(await change(confirmed, 'Better123')).toBe(true);
    // With no token on the phone, a new password signs nobody in. The confirmed token is spent by
    // now.
    expect([root.AuthStore.isAuthenticated, await change(confirmed, 'Other1234')]).toEqual([false, false]);
    expect(await isMali('Better123')).toBe(true);
    expect(await change(await confirm(), 'Travel123')).toBe(true);
  });

  test('is replaced though the answer is lost', async () => {
    // The service takes the password but its reply is lost, so the manager finds out by signing in
    // with the new password.
    loseAnswer('/confirm');
    expect(await change(await confirm(), 'Better123')).toBe(true);
    expect(await change(await confirm(), 'Travel123')).toBe(true);
  });

  test('is looked up before the next try where the answer is lost and the connection stays away', async () => {
    const token = await confirm();
    loseAnswer('/confirm');
    // Both cuts hit look-ups by sign-in: the one after the lost answer, and the one with which the
    // second try begins. Neither can tell what happened, so both tries give false.
    world.faults.push({ path: '/auth/', kind: 'cut', times: 2 });
    expect([await change(token, 'Better123'), await change(token, 'Better123')]).toEqual([false, false]);
    expect(await change(token, 'Other1234')).toBe(false); // corrected meanwhile: the code is spent
    // The look-up with the password that was taken succeeds and clears the memory of the lost
    // answer. The next try therefore sends the spent token and is refused.
    expect([await change(token, 'Better123'), await change(token, 'Better123')]).toEqual([true, false]);
    expect(await change(await confirm(), 'Travel123')).toBe(true);
  });

  test('ends the sign-in on other phones, and renews it on the one that changed it', async () => {
    await isMali('Travel123');
    const old = AuthManager.token;
    // The same password again is enough to get a new token.
    await change(await confirm(), 'Travel123');
    expect(AuthManager.token).not.toBe(old);
    expect(root.AuthStore.AccessToken).toBe(AuthManager.token);
    // Asks the service directly with the old token, as another phone would.
    const headers = { authorization: `Bearer ${old}` };
    const reply = await fetch(`${world.origin}/CMS/personal/profile/get`, { method: 'POST', headers });
    expect(reply.status).toBe(401);
    expect(root.ProfileStore.profileInfo?.memberId).toBe(world.members.byToken(AuthManager.token)?.id);
  });

  test('keeps the member signed in though the profile does not load', async () => {
    await isMali('Travel123');
    const { profileInfo } = root.ProfileStore;
    const { memberChanges, departures } = root.AuthStore;
    const token = await confirm();
    // Two refusals are needed: `setupPersonal` fails first, then `setupProfile`, which is its
    // fallback. The old profile stays, so the member id is unchanged and no member change is
    // noted.
    world.faults.push({ path: '/profile/get', kind: 'refused', times: 2 });
    expect(await change(token, 'Travel123')).toBe(true);
    expect(root.AuthStore).toMatchObject({ isAuthenticated: true, memberChanges, departures });
    expect(root.ProfileStore.profileInfo).toBe(profileInfo);
  });

  test('of another member than the one signed in leaves nothing of the first', async () => {
    await account.signinWithEmail('demo@example.com', 'Travel123');
    expect(root.ProfileStore.profileFamily).toHaveLength(4);
    const { memberChanges, departures } = root.AuthStore;
    const token = await confirm();
    // One refusal only: the fallback loads Mali's profile, whose id differs from the demo
    // member's, and that starts the full reload.
    world.faults.push({ path: '/profile/get', kind: 'refused', times: 1 });
    await change(token, 'Travel123');
    expect(root.AuthStore).toMatchObject({ memberChanges: memberChanges + 1, departures: departures + 1 });
    const { profileInfo, profileFamily } = root.ProfileStore;
    expect([profileInfo?.personal.firstnameEn, profileFamily.length]).toEqual(['MALI', 0]);
    // The customer id and the pincode flag must be Mali's too, not just the profile.
    expect([AuthManager.customerId, AuthManager.pincode]).toEqual([profileInfo?.memberId, true]);
  });
});

test('no code for a stranger', async () => {
  const sent = world.outbox.length;
  expect([
    await account.requestResetForgotEmail('nobody@example.com'),
    await account.requestResetForgotMobile('66', '0811111111'),
    world.outbox.length,
  ]).toEqual([null, null, sent]);
});

test('a new password without a new token keeps the old one', async () => {
  await isMali('Travel123');
  const { token } = AuthManager;
  // Mocked only after the sign-in, which needs the real service. The reply is a success without
  // `auth_token`, so the token is not replaced.
  vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({ status: 200, data: {} }, true));
  expect(await account.createNewPasswordEmail('Travel123', 'Travel123', 'confirmed', MALI)).toBe(true);
  expect(AuthManager.token).toBe(token);
});

// A rejected call keeps only the seconds to wait, so "Please wait for 60 seconds" becomes "60" and
// other texts become null. A refusal that arrives as an answer keeps its message.
test.each([
  ['an error', { status: 400, message: 'Please wait for 60 seconds' }, false, { message: '60', mustWait: true }],
  ['an error', { status: 400, message: 'E-mail in use' }, false, { message: null, mustWait: false }],
  ['an error', 'Bad gateway', false, { message: null, mustWait: false }],
  ['an answer', { status: 400, message: 'E-mail in use' }, true, { message: 'E-mail in use', mustWait: false }],
])('a registration refused by %s %j', async (_kind, body, isAnswer, expected) => {
  const reply = new APIResponse(body, isAnswer);
  vi.spyOn(APIManager, 'fetch').mockImplementation(() => (isAnswer ? Promise.resolve(reply) : Promise.reject(reply)));
  expect(await account.signupWithEmail('a@b.co', 'p', 'p')).toEqual({ success: false, otp_token: null, ...expected });
});

test('an answer that is no success, or brings no token, signs nobody in', async () => {
  // A refusal that carries a token all the same, a success without one, and a body that is no
  // object.
  for (const body of [{ status: 400, data: { auth_token: 'token' } }, { status: 200, data: {} }, 'ok']) {
    vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse(body, true));
    expect(await account.signinWithEmail('a@b.co', 'password')).toEqual({ success: false });
    expect(AuthManager.token).toBeFalsy();
  }
});

test('completes an account with its name, trimmed', async () => {
  await account.signinWithEmail('new@example.com', 'Travel123');
  expect(await account.updateAccount(' Anna ', 'Maria')).toBe(true);
  expect(root.ProfileStore.profileInfo?.personal).toMatchObject({ firstname: 'Anna', lastnameEn: 'Maria' });
  // A refused save gives false and does not throw.
  world.faults.push({ path: '/general/save', kind: 'refused', times: 1 });
  expect(await account.updateAccount('Anne', 'Maria')).toBe(false);
});
