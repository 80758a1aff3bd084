/*
 * Runs the password store and its form against a simulated service, `world`, that all the tests
 * share. `memberApp(world)` gives a test its member and stores; the test then queues a fault or
 * loses an answer, makes the change and compares the result with what `world` holds. Success is
 * judged by the member that the current token belongs to as well as by the returned boolean, since
 * a change may have taken place although its answer was lost.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { APIManager } from '@/core/network/APIManager';
import type { APIResponse } from '@/core/network/APIResponse';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { memberApp } from '../../../../../test/memberApp';
import { startServices } from '../../../../../test/services';

const { world } = await startServices();
// `world` outlives a single test, so a fault left in its list would hit the requests of the next
// one.
beforeEach(() => {
  world.faults.length = 0;
});
const typed = { password: 'Island4Two', confirmPassword: 'Island4Two' };
const change = { currentPassword: 'Travel123', newPassword: 'Island4Two', confirmPassword: 'Island4Two' };

// The second row differs from the first just in its current password, so it is the equality of old
// and new that turns the button off. In the fourth row the empty confirmation does it, although an
// empty field is not shown as an error.
test.each([
  ['old', 'Island4Two', 'Island4Two', false],
  ['Island4Two', 'Island4Two', 'Island4Two', true],
  ['', 'Island4Two', 'Island4Two', true],
  ['old', 'Island4Two', '', true],
  ['old', 'weak', 'weak', true],
])('from "%s" to "%s" and "%s" the button is off: %s', async (currentPassword, password, confirmPassword, isOff) => {
  const { ChangePasswordUIStore: form } = (await memberApp(world)).stores;
  expect(Object.assign(form, { currentPassword, password, confirmPassword }).disableChangePassword).toBe(isOff);
});

test.each([
  ['an address', {}],
  ['a number alone', { emails: [] }],
])('with %s the same member goes on under a new token', async (_what, known) => {
  const { root, stores, member } = await memberApp(world, known);
  const { memberChanges } = root.AuthStore;
  expect(await stores.ChangePasswordStore.changePassword(change)).toBe(true);
  // `memberChanges` was read before the change and must be equal after it: a new token for the
  // same member does not count as a change of member.
  expect([member.password, root.AuthStore.memberChanges]).toEqual(['Island4Two', memberChanges]);
  expect(world.members.byToken(AuthManager.token)).toBe(member);
});

test.each([
  ['an address', {}],
  ['a number alone', { emails: [] }],
])('with %s a change counts though its answer is lost, also when that shows only later', async (_what, known) => {
  const { root, stores, member } = await memberApp(world, known);
  const { ChangePasswordStore: store } = stores;
  loseAnswer('/change');
  expect(await store.changePassword(change)).toBe(true);
  expect(world.members.byToken(AuthManager.token)).toBe(member);

  const again = { currentPassword: 'Island4Two', newPassword: 'Island4Three', confirmPassword: 'Island4Three' };
  loseAnswer('/change');
  // With the answer lost and the request to `/CMS/auth` cut once, the first call cannot tell that
  // the change took place and gives false. The fault is then used up, and the same input gives
  // true.
  world.faults.push({ path: '/CMS/auth', kind: 'cut', times: 1 });
  expect(await store.changePassword(again)).toBe(false);
  expect(await store.changePassword(again)).toBe(true);
  expect([world.members.byToken(AuthManager.token), root.AuthStore.isAuthenticated]).toEqual([member, true]);
});

test('a change that was refused tries no other way in, also after one that never arrived', async () => {
  const { ChangePasswordStore: store } = (await memberApp(world)).stores;
  world.faults.push({ path: '/change', kind: 'cut', times: 1 });
  expect(await store.changePassword(change)).toBe(false);
  expect(await store.changePassword(change)).toBe(true);
  // The spy is set after the two earlier calls, so the count covers the refused change alone: one
  // request and no second attempt.
  const fetch = vi.spyOn(APIManager, 'fetch');
  expect(await store.changePassword({ ...change, currentPassword: 'Other123' })).toBe(false);
  expect(fetch).toHaveBeenCalledOnce();
});

test('a reply without a token signs nobody out', async () => {
  const { root, stores } = await memberApp(world);
  const { token } = AuthManager;
  vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce({ data: { status: 200, data: {} } } as APIResponse);
  expect(await stores.ChangePasswordStore.changePassword(change)).toBe(true);
  expect([AuthManager.token, root.AuthStore.isAuthenticated]).toEqual([token, true]);
});

test('a first password that was not created is not told as a success', async () => {
  const { root, stores, agree } = await memberApp(world, { password: undefined });
  const form = stores.ChangePasswordUIStore;
  // `createPassword` first asks a question, so `agree` has to answer it before the message and
  // `isLocal` mean anything.
  const create = async () => {
    Object.assign(form, typed).createPassword();
    await agree();
    return [root.StickyStore.message, form.isLocal];
  };
  world.faults.push({ path: '/password/create', kind: 'refused' });
  expect(await create()).toEqual(['alert.reset.password.error.title', false]);
  // The fault was queued without a number of times, so it is removed by hand before the second
  // attempt.
  world.faults.length = 0;
  expect(await create()).toEqual(['alert.reset.password.success.title', true]);
});

test('a code to the phone names it masked, and leads to the new password', async () => {
  const { stores, navigate } = await memberApp(world);
  const form = stores.ChangePasswordUIStore;
  form.initChoice();
  await form.onForgotPasswordRequest({ type: 'phone', record: form.choice.mobile! });
  const [, { sendTo, verify, resend, otpToken }] = navigate.mock.lastCall ?? [];
  expect(sendTo).toBe('***-***-5678');
  // Resending replaces the token. The same outbox entry is then tried with the old token, which
  // fails, and with the new one, which passes.
  const next = await resend(otpToken);
  expect(await verify(world.outbox[0]?.code, otpToken)).toBe(false);
  expect(await verify(world.outbox[0]?.code, next)).toBe(true);
  expect(navigate.mock.lastCall).toMatchObject([
    'CreateNewPasswordMobile',
    { mobileNumber: { phoneCode: { code: '66' } } },
  ]);
});
