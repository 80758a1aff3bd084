/*
 * Runs the stores of numbers and addresses against the sandbox services, from the request for a
 * code to the list that is read afterwards. The services and their `world` are started once and
 * shared by the tests, while each test makes a member and an app of its own. Where a code screen
 * would open, the tests take the parameters of the last `navigate` call and call `verify` and
 * `resend` as that screen would.
 */
import { expect, test, vi } from 'vitest';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { newEmail, newMobile } from '../../../../../sandbox/member/person';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { memberApp } from '../../../../../test/memberApp';
import { startServices } from '../../../../../test/services';

const { world } = await startServices();
// The country codes have to be there before a form looks one up, as `fillSelected` does.
await CountryPhoneCodeManager.fetch();
/**
 * A function, because each message that is sent changes what stands first in the outbox.
 */
const code = () => world.outbox[0]?.code;

test('a number is asked for once, and its code outlasts a resend that fails', async () => {
  const { stores, navigate, member } = await memberApp(world);
  const form = stores.MobileAccountUIStore;
  form.clearStoreAddMobile();
  form.mobileNumber = { ...form.mobileNumber, value: '(089) 111-2233' };
  const sent = world.outbox.length;
  // The second call comes while the first still runs and is dropped, so one message goes out and
  // not two.
  await Promise.all([form.addMobileOnly(), form.addMobileOnly()]);
  const [, { sendTo, verify, resend, otpToken }] = navigate.mock.lastCall ?? [];
  expect([world.outbox.length - sent, sendTo, form.mobileNumber.value]).toEqual([1, '***-***-2233', '']);

  world.faults.push({ path: '/resend', kind: 'refused' });
  expect(await resend(otpToken)).toBeNull();
  // The world is shared, so a fault left here would reach the later tests.
  world.faults.length = 0;
  expect(await verify(code(), otpToken)).toBe(true);
  expect(member.phones[1]).toMatchObject({ number: '0891112233', isverify: true, isprimary: false });
});

test('the list tells what was done where an answer is lost', async () => {
  const { root, stores, navigate, member } = await memberApp(world);
  const { EmailAccountUIStore: email, MobileAccountUIStore: mobile } = stores;
  // A wrong code is refused first, when the list doesn't have the entry yet. Then the right one is
  // accepted by the service but its answer is lost, so only the list that is read afterwards can
  // give `true`.
  const enterCode = async (path: string) => {
    const [, { verify, otpToken }] = navigate.mock.lastCall ?? [];
    expect(await verify('000', otpToken)).toBe(false);
    loseAnswer(path);
    return verify(code(), otpToken);
  };
  // The capital letter is deliberate input: the address must be found in the list whatever its
  // case.
  email.setEmail('Lost@example.com');
  await email.addEmail();
  expect(await enterCode('/email/add/verify')).toBe(true);

  mobile.clearStoreAddMobile();
  mobile.mobileNumber = { ...mobile.mobileNumber, value: '(089) 333-4455' };
  await mobile.addMobileOnly();
  expect(await enterCode('/mobile/add/verify')).toBe(true);
  expect([member.emails.length, member.phones.length]).toEqual([2, 2]);

  const listed = () => root.ProfileStore.profileInfo!.personal.profileEmails;
  // Removing takes no code. What counts is that the list is read again after the failure and no
  // longer has the address.
  loseAnswer('/email/delete');
  await stores.EmailAccountStore.removeEmail(listed()[1]?.id);
  expect(listed()).toHaveLength(1);
});

test('a changed number keeps its place, and one that is in use is refused', async () => {
  const { root, stores, navigate, agree } = await memberApp(world);
  const form = stores.MobileAccountUIStore;
  const listed = () => root.ProfileStore.profileInfo!.personal.profileMobiles;
  // Fills the form from the selected number before each attempt, as a refusal may have emptied it,
  // and replaces only the value, so the country code stays. The request goes out once `agree` has
  // answered the question.
  const changeTo = (value: string) => {
    form.fillSelected();
    form.mobileNumber = { ...form.mobileNumber, value };
    form.editMobile();
    return agree();
  };
  form.openSheet(listed()[0]!);
  await changeTo('812345678');
  expect(root.AlertStore.header).toBe('alert.mobile.already.used.header');
  await changeTo('0894445566');
  const [, { verify, otpToken }] = navigate.mock.lastCall ?? [];
  await verify(code(), otpToken);
  // There is still one entry and it has the id that was selected, so the number was changed in
  // place. The 0 of 0894445566 has given way to the country code.
  expect(listed()).toMatchObject([{ id: form.selectedID, cnumber: '+6689-444-5566' }]);
});

test('the main number and address are those that their lists mark', async () => {
  const second = [
    { ...newMobile('66', '0897770001'), isprimary: false },
    { ...newEmail('main@example.com'), isprimary: false },
  ] as const;
  const { root, stores, member } = await memberApp(world);
  const main = () => {
    const { phone, email } = root.ProfileStore.profileInfo!.personal;
    return [phone?.cnumber, email?.address];
  };
  // These go straight to the member in the sandbox. The app learns of them when `makeDefault`
  // reads the lists again.
  member.phones.push(second[0]);
  member.emails.push(second[1]);
  await Promise.all([
    stores.MobileAccountStore.makeDefault(second[0]._id),
    stores.EmailAccountStore.makeDefault(second[1]._id),
  ]);
  expect(main()).toEqual(['+6689-777-0001', 'main@example.com']);

  // With no entry marked, another read still gives the same two. Only the empty lists further down
  // leave the member without a main number and address.
  for (const entry of [...member.phones, ...member.emails]) entry.isprimary = false;
  await Promise.all([root.ProfileStore.setupPhones(), root.ProfileStore.setupEmails()]);
  expect(main()).toEqual(['+6689-777-0001', 'main@example.com']);
  Object.assign(member, { phones: [], emails: [] });
  await Promise.all([root.ProfileStore.setupPhones(), root.ProfileStore.setupEmails()]);
  expect(main()).toEqual([undefined, undefined]);
});

test('a member without a password gets one with the new address, and stays signed in', async () => {
  const { stores, navigate, member } = await memberApp(world, { password: undefined });
  const form = Object.assign(stores.EmailAccountUIStore, { email: 'second@example.com', password: 'Island4Two' });
  // The address and password are filled in, but the password hasn't been repeated yet.
  expect(form.disableAddEmail).toBe(true);
  form.confirmPassword = 'Island4Two';
  await form.addEmail();
  const [, { verify, resend, otpToken }] = navigate.mock.lastCall ?? [];
  // A resend gives a new token, and the code is checked with that one. `isLocal` turns true only
  // because the profile is read again afterwards.
  const next = await resend(otpToken);
  expect(await verify(code(), next)).toBe(true);
  expect([member.password, member.emails.length, form.isLocal]).toEqual(['Island4Two', 2, true]);
});

test('an address alone has its code sent and closes the form, unless it is in use', async () => {
  const { root, stores, navigate } = await memberApp(world);
  const [form, pop] = [stores.EmailAccountUIStore, vi.fn()];
  form.setEmail('demo@example.com');
  await form.addEmailOnly({ pop });
  // The refusal leaves the form open: `pop` comes only after a token.
  expect([root.AlertStore.header, pop.mock.calls.length]).toEqual(['alert.email.already.used.header', 0]);
  form.setEmail('alone@example.com');
  await form.addEmailOnly({ pop });
  expect([world.outbox[0]?.to, pop.mock.calls.length, form.email]).toEqual(['alone@example.com', 1, '']);
  expect(navigate).not.toHaveBeenCalled();
});
