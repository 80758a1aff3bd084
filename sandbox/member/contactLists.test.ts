/*
 * Checks over HTTP that a member's contact lists and sign-ins refuse what they should, against one
 * set of services that all the tests share. Requests go out with a member's token, while the
 * expected state and the codes sent are read straight from `world`.
 */
import { expect, test } from 'vitest';
import { startServices } from '../../test/services';

const { world, url } = await startServices();
const [somchai, mali] = [world.members.list[0]!, world.members.list[1]!];

/**
 * Returns the parsed body, so the `status` compared below is the field in the reply and not the
 * HTTP status.
 */
const call = async (token: string, path: string, body: object = {}) => {
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
  return (await fetch(`${url}/CMS/${path}`, { method: 'POST', headers, body: JSON.stringify(body) })).json();
};
const token = world.members.signIn(somchai);

// Each row has the end of the test's name, a path and a body. The address in use is written in
// capitals, to show that case does not make it a new one.
test.each([
  ['removing the default', 'personal/profile/email/delete', { id: somchai.emails[0]?._id }],
  ['an unverified default', 'personal/profile/email/make/default', { id: somchai.emails[2]?._id }],
  ["another member's entry", 'personal/profile/mobile/make/default', { id: mali.phones[0]?._id }],
  ['an address in use', 'personal/profile/email/add', { email: 'MALI@example.com' }],
  ['a code to a stranger', 'account/recovery/request', { type: 'email', data: { id: mali.emails[0]?._id } }],
  ['a second first password', 'account/password/create', { new_password: 'Island4Two', re_new_password: 'Island4Two' }],
])('refuses %s', async (_what, path, body) => {
  expect((await call(token, path, body)).status).toBe(400);
});

test('a code does nothing for another member, or for another purpose', async () => {
  const { data } = await call(token, 'personal/profile/email/add', { email: 'third@example.com' });
  // The pin comes from the first message in the outbox, read right after the call that sent it.
  const body = { ...data, pin: world.outbox[0]?.code };
  // The refusals come first because success spends the code. Another member fails on the code's
  // purpose, which holds the member's id. The edit route shares that purpose, so it accepts the
  // code and then fails, as no entry is named for replacement.
  expect((await call(world.members.signIn(mali), 'personal/profile/email/add/verify', body)).status).toBe(401);
  expect((await call(token, 'personal/profile/email/edit/verify', body)).status).toBe(400);
  expect((await call(token, 'personal/profile/email/add/verify', body)).status).toBe(200);
});

test('a sign-out ends one phone only', async () => {
  const other = world.members.signIn(somchai);
  await call(other, 'auth/signout');
  expect([world.members.byToken(other), world.members.byToken(token)]).toEqual([undefined, somchai]);
});
