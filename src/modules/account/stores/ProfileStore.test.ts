/*
 * Runs a ProfileStore against the services that `startServices` brings up, with their members and
 * faults in `world`. A test pushes faults or changes a member, starts loads, then compares what
 * the store holds and whether the member is still signed in. The stores and the sign-in are
 * renewed before each test, but the members in `world` are not, so a test that changes a person
 * puts the old values back. The last test leaves a fifth family member behind and has to stay
 * after those that count four.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { AuthStore } from '@/core/auth/AuthStore';
import { APIManager } from '@/core/network/APIManager';
import type { Fault } from '../../../../sandbox/control/faults';
import { startServices } from '../../../../test/services';
import { Family } from '../models/Family';
import { ProfileStore } from './ProfileStore';

const { world } = await startServices();
const [somchai, mali] = world.members.list as [(typeof world.members.list)[0], (typeof world.members.list)[0]];

const root = {} as RootStore;
let store = new ProfileStore(root);

function signIn(member: typeof somchai) {
  // The token goes in first because the next line reads it back. Nothing of an earlier member is
  // cleared, so a test can switch members while the store still holds the other's data.
  AuthManager.token = world.members.signIn(member);
  root.AuthStore.setAuthenticated(true, AuthManager.token);
}
const isSignedIn = () => root.AuthStore.isAuthenticated && AuthManager.isAuthen;
/**
 * `fault` is spread last, so its `kind` wins over 'refused', and `times` or `ms` can be added.
 */
const fail = (path: string, fault: Partial<Fault> = {}) => world.faults.push({ path, kind: 'refused', ...fault });

beforeEach(async () => {
  world.faults.length = 0;
  store = new ProfileStore(root);
  Object.assign(root, { AuthStore: new AuthStore(root), ProfileStore: store });
  AuthManager.clear();
  await AuthManager.init(root);
  // Comes last, because `clear` above would take the token away again.
  signIn(somchai);
});

test('a visitor has no profile, and none is asked for', async () => {
  AuthManager.clear();
  store.profileInfo = undefined;
  await store.setupProfile();
  expect([store.profileInfo, store.profileFamily, store.points.balance]).toEqual([undefined, [], 0]);
});

test('a full load brings everything, and names the member to the services', async () => {
  signIn(mali);
  await store.setupProfile();
  expect(store).toMatchObject({
    profileInfo: { isPincodeEnabled: true, memberId: mali.id, personal: { firstname: 'มะลิ' } },
    profileAccount: { memberid: mali.id, registerMobile: { number: '0898765432' }, tier: { nameEn: 'gold' } },
    points: { balance: 8400, max_transfer: 5000 },
  });
  expect([AuthManager.pincode, AuthManager.customerId]).toEqual([true, mali.id]);
});

describe('an outage at the first load, of', () => {
  test.each(['refused', 'cut'] as const)('the profile call (%s) signs the member out', async (kind) => {
    fail('/personal/profile/get', { kind });
    await store.setupProfile();
    // An outage leaves `hasEnded` false, unlike a token that the service turns down. The profile
    // is then an empty one with '' as its id, not undefined.
    expect([isSignedIn(), root.AuthStore.hasEnded]).toEqual([false, false]);
    expect(store).toMatchObject({ profileInfo: { memberId: '', personal: { firstname: '' } }, profileFamily: [] });
    expect([store.profileAccount?.memberid, store.points.balance]).toEqual([undefined, 0]);
  });

  test.each([
    ['the family', '/family/get', { profileFamily: [], getNumberFamily: 0 }],
    ['the account', '/account/get', { profileAccount: undefined }],
    ['the points', '/point/balance', { points: { balance: 0 } }],
  ])('%s leaves the rest', async (_name, path, missing) => {
    fail(path);
    await store.setupProfile();
    expect(isSignedIn()).toBe(true);
    expect(store).toMatchObject({ profileInfo: { personal: { firstnameEn: 'SOMCHAI' } }, ...missing });
  });
});

describe('an outage at a later load, of', () => {
  beforeEach(() => store.setupProfile());

  test.each([
    ['everything', '/CMS', 'cut'],
    ['the profile', '/personal/profile/get', 'refused'],
    ['the family', '/family/get', 'refused'],
    ['the account', '/account/get', 'cut'],
    ['the points', '/point/balance', 'refused'],
  ] as const)('%s takes nothing away', async (_name, path, kind) => {
    // Text instead of references: a load may renew objects in place, and an old reference would
    // then equal itself whatever had changed.
    const held = () => JSON.stringify([store.profileInfo, store.profileAccount, store.profileFamily, store.points]);
    const before = held();
    fail(path, { kind });
    await store.setupProfile();
    await store.setupProfileRefresh();
    expect(held()).toBe(before);
    // A balance above 0 shows that the comparison was not between two empty states.
    expect([isSignedIn(), store.points.balance > 0]).toEqual([true, true]);
  });

  test('the profile signs out whoever has signed in since', async () => {
    // The store still holds the first member's profile, so keeping it after the outage would show
    // one member's data to another.
    signIn(mali);
    fail('/personal/profile/get', { kind: 'cut' });
    await store.setupProfile();
    expect([isSignedIn(), store.profileInfo?.memberId]).toEqual([false, '']);
  });

  test('the lists of a refresh leaves those that the profile brought', async () => {
    fail('/profile/emails');
    await store.setupProfileRefresh();
    const { personal } = store.profileInfo ?? {};
    expect(personal?.profileEmails[0]).toMatchObject({ address: 'demo@example.com', isPrimary: true });
    expect(personal?.profileMobiles[0]).toMatchObject({ cnumber: '+6681-234-5678' });
  });

  test('a part leaves what is held; only a reload of the whole profile fails aloud', async () => {
    fail('/CMS');
    const { profileInfo } = store;
    const held = JSON.stringify(profileInfo);
    await Promise.all([store.setupMileage(), store.setupContract(), store.setupAddress(), store.setupPassport()]);
    await Promise.all([
      store.setupHealth(),
      store.setupEmails(),
      store.setupPhones(),
      store.setupProfileInfoPersonal(),
    ]);
    await expect(store.setupPersonal()).rejects.toThrow('Not Login');
    expect(store.profileInfo).toBe(profileInfo);
    expect(JSON.stringify(profileInfo)).toBe(held);
  });
});

test('a token that the service no longer takes ends the sign-in, and what is held of the member goes', async () => {
  await store.setupProfile();
  world.members.signOutEverywhere(somchai);
  await store.setupProfile();
  expect([isSignedIn(), root.AuthStore.hasEnded, store.profileInfo?.memberId]).toEqual([false, true, '']);
});

test('an answer that comes after the member left is dropped, and the next member stays', async () => {
  // `times: 1` limits the delay to one call, and the 60 ms keep that load open while the members
  // change.
  fail('/account/get', { kind: 'slow', ms: 60, times: 1 });
  const late = store.setupProfile();
  AuthManager.clear();
  signIn(mali);
  await store.setupProfile();
  // Awaited before the checks, so that the late answer has had its chance to overwrite the next
  // member.
  await late;
  expect(store.profileInfo?.memberId).toBe(mali.id);
  expect([AuthManager.customerId, isSignedIn()]).toEqual([mali.id, true]);
});

test('of two answers the one to the newer question stays', async () => {
  await store.setupProfile();
  fail('/profile/health', { kind: 'slow', ms: 60, times: 1 });
  const late = store.setupHealth();
  // Waits until the slow fault is used up (`times` goes from 1 to 0), so the first question has
  // taken the delay and the second one does not meet it.
  await expect.poll(() => world.faults[0]?.times, { interval: 5 }).toBe(0);
  somchai.person.covidVaccine = 'No';
  await store.setupHealth();
  // Changed back before the late answer is awaited, so 'No' below shows that the second answer
  // stayed.
  somchai.person.covidVaccine = 'Yes';
  await late;
  expect(store.profileInfo?.personal.covidVaccine).toBe('No');
});

test('a part is loaded for itself', async () => {
  await store.setupProfile();
  const personal = store.profileInfo?.personal;
  const { person } = somchai;
  // A shallow copy is enough to restore from, since the fields are replaced below and not changed
  // inside.
  const before = { ...person };
  Object.assign(person, { firstname_en: 'CHAI', mileage: [], passport: null, address: null, covidVaccine: 'No' });
  await Promise.all([store.setupProfileInfoPersonal(), store.setupMileage(), store.setupPassport()]);
  await Promise.all([store.setupAddress(), store.setupHealth()]);
  expect(store.profileInfo?.personal).toBe(personal);
  expect(personal).toMatchObject({ firstnameEn: 'CHAI', mileage: [], passport: undefined, covidVaccine: 'No' });
  // One load covers both addresses, yet each is cleared for itself: only `address` was set to
  // null, so the tax invoice address keeps its road.
  expect([personal?.address.id, personal?.taxinvoiceaddress.road]).toEqual([undefined, 'Si Lom']);
  Object.assign(person, before);
});

test('the profile is renewed in place; its parts with loads of their own stay', async () => {
  await store.setupProfile();
  const { profileInfo } = store;
  const before = { ...somchai.person };
  Object.assign(somchai.person, { lastname_en: 'DEE', mileage: [] });
  await store.setupProfileInfo();
  // Restored before the checks, so that a failing one does not hand the change on to later tests.
  Object.assign(somchai.person, before);
  expect(store.profileInfo).toBe(profileInfo);
  // The service had an empty mileage list at the reload, but the held number stays: mileage is
  // left to `setupMileage`.
  expect(profileInfo?.personal).toMatchObject({ lastnameEn: 'DEE', mileage: [{ mileage_number: '12345678' }] });
});

test.each(['refused', 'cut'] as const)('a reload after a change that fails (%s) takes nothing away', async (kind) => {
  await store.setupProfile();
  const { profileInfo, profileFamily } = store;
  fail('/profile/', { kind });
  await Promise.all([store.setupProfileInfo(), store.setUpFamilyList()]);
  // Text where a list belongs must not replace the family, even under `success: true`. `Once`
  // spends this answer on a single call; later ones reach the real `fetch` again.
  vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce({ success: true, data: '<html>Wi-Fi</html>' } as never);
  await store.setUpFamilyList();
  expect([store.profileInfo, store.profileFamily, isSignedIn()]).toEqual([profileInfo, profileFamily, true]);
  expect(store.getNumberFamily).toBe(4);
});

test('the selected family member, or an empty one to fill in', async () => {
  await store.setupProfile();
  expect(store.getNumberFamily).toBe(4);
  expect(store.getFamilyById.id).toBeNull();
  store.selectFamilyId = store.profileFamily[1]?.id ?? undefined;
  expect(store.getFamilyById.firstnameEn).toBe('PHUPHA');
  // The same id as a number selects nobody: ids are matched without conversion, so the type counts
  // as well as the value.
  store.selectFamilyId = Number(store.selectFamilyId);
  expect(store.getFamilyById.id).toBeNull();
});

test('an answer without data leaves the addresses that are held', async () => {
  await store.setupProfile();
  await store.setupAddress();
  vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce({ success: true, data: {} } as never);
  await store.setupAddress();
  expect(store.profileInfo?.personal.address.road).toBe('Rama IV');
});

test.each([
  ['without a passport clears it', { status: 200, data: null }, undefined],
  ['that refuses leaves it', { status: 401, data: null }, 'AA1234567'],
  ['from a Wi-Fi login page leaves it', '<html>', 'AA1234567'],
])('an answer %s', async (_, data, no) => {
  await store.setupProfile();
  // The outer `success` is true in all three rows, so the body decides: status 200 with null means
  // that there is no passport, while 401 or plain text tells nothing about it.
  vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce({ success: true, data } as never);
  await store.setupPassport();
  expect(store.profileInfo?.personal.passport?.no).toBe(no);
});

test('a whole traveller is added to the family, or saved over the selected member', async () => {
  await store.setupProfile();
  const traveller = Object.assign(new Family(), { firstnameEn: ' NOK ', lastnameEn: 'DEE' });
  expect(await store.createOrUpdateFamily(traveller)).toBe(true);
  await store.setUpFamilyList();
  const added = store.profileFamily.at(-1);
  // 4 members and 1 new one make 5. ' NOK ' was trimmed on the way, and the local first name, not
  // given here, was filled from the English one.
  expect([store.getNumberFamily, added?.firstnameEn, added?.firstname]).toEqual([5, 'NOK', 'NOK']);

  // With an id selected the same call updates instead of adding, so the count stays 5.
  store.selectFamilyId = added?.id ?? undefined;
  traveller.lastnameEn = 'JAIDEE';
  expect(await store.createOrUpdateFamily(traveller)).toBe(true);
  await store.setUpFamilyList();
  expect([store.getNumberFamily, store.getFamilyById.lastnameEn]).toEqual([5, 'JAIDEE']);
});
