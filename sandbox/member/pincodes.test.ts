/*
 * Calls the pincode routes over HTTP and then looks at the member objects in the world itself, so
 * that a refusal which still changed something would be noticed. The calls carry a token made
 * straight from the world, without a password. The routes alter members that all the tests share,
 * so the two whose pincodes change are put back before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { startServices } from '../../test/services';

const { world, url } = await startServices();
/**
 * Taken by place: the hole skips the third member, and another order in the list would give these
 * names to the wrong accounts.
 */
const [somchai, mali, , prasert] = world.members.list as [...(typeof world.members.list)[number][]];

const call = async (member: typeof somchai, path: string, body?: object) => {
  const reply = await fetch(`${url}/CMS/${path}`, {
    method: 'POST',
    headers: { authorization: `Bearer ${world.members.signIn(member!)}`, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  return { status: reply.status, data: (await reply.json()).data };
};

beforeEach(() => {
  Object.assign(somchai!, { pincode: undefined });
  Object.assign(mali!, { pincode: '135790' });
});

test.each([
  ['a wrong one', 'auth/pincode', { pincode: '135791' }],
  ['none', 'auth/pincode', {}],
  ['a second one', 'account/pincode/add', { pincode: '111111' }],
  ['a change without the old one', 'account/pincode/change', { new_pincode: '111111' }],
  ['a change to five digits', 'account/pincode/change', { old_pincode: '135790', new_pincode: '11111' }],
  ['a removal with a wrong one', 'account/pincode/remove', { pincode: '' }],
])('refuses %s, and changes nothing', async (_what, path, body) => {
  expect((await call(mali, path, body)).status).toBe(400);
  expect(mali?.pincode).toBe('135790');
});

test('nobody without a pincode passes, changes or removes one', async () => {
  for (const path of ['auth/pincode', 'account/pincode/change', 'account/pincode/remove'])
    expect((await call(somchai, path, { new_pincode: '111111' })).status).toBe(400);
  expect(somchai?.pincode).toBeUndefined();
});

test('a forgotten one is turned off by a code to the member, and to nobody else', async () => {
  expect((await call(prasert, 'account/recovery/pincode/request')).data).toMatchObject({
    to: '+66845678901',
    verify_type: 'MOBILE',
  });
  const { data } = await call(mali, 'account/recovery/pincode/request');
  expect(data).toMatchObject({ to: 'mali@example.com', verify_type: 'EMAIL' });
  // Prasert's code went out first, so this needs the latest message to stand at index 0.
  const body = { otp_token: data.otp_token, otp_pin: world.outbox[0]?.code };
  // The refusal must leave the code unspent, as the next line succeeds with the same body.
  expect((await call(prasert, 'account/recovery/pincode/verify', body)).status).toBe(401);
  expect((await call(mali, 'account/recovery/pincode/verify', body)).status).toBe(200);
  expect([mali?.pincode, prasert?.pincode]).toEqual([undefined, '246801']);
});
