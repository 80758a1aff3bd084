/*
 * Checks that the account's records can be built from whole, damaged and missing replies, and what
 * they make of ids, days, flags and names. The replies come from services started once for these
 * tests, and are fetched while the module loads, because `test.each` needs them before the first
 * test runs. The tests share the language in `session`, so it is set back to English before each
 * one.
 */
import { autorun, runInAction } from 'mobx';
import { beforeEach, expect, test } from 'vitest';
import { session } from '@/core/session';
import { startServices } from '../../../../test/services';
import { Address } from './Address';
import { City } from './City';
import { ContactEmail } from './ContactEmail';
import { ContactPhone } from './ContactPhone';
import { copyRecord } from './copyRecord';
import { Family } from './Family';
import { Passport } from './Passport';
import { Personal } from './Personal';
import { PersonalMileage } from './PersonalMileage';
import { Points } from './Points';
import { ProfileAccount } from './ProfileAccount';
import { ProfileInfoPersonal } from './ProfileInfoPersonal';
import { ProfileResult } from './ProfileResult';
import { Tier } from './Tier';

const { url, world } = await startServices();
const Authorization = `Bearer ${world.members.signIn(world.members.list[0]!)}`;
/**
 * Sends the token of the first member in the list, and gives only the `data` of the answer.
 */
const reply = async (path: string) =>
  (await (await fetch(`${url}/CMS${path}`, { method: 'POST', headers: { Authorization } })).json()).data;
const profile = await reply('/personal/profile/get');
const [relative] = (await reply('/personal/profile/family/get')).family;

beforeEach(() => {
  session.locale = 'en';
});

/** The reply again and again, each time with one value of another kind. */
function* damaged(value: unknown): Generator<unknown> {
  // The value itself is replaced first, then whatever is inside it: 'text' gives five replies, `{
  // a: 1 }` gives ten, five in its own place and five with another `a`. A list comes back with the
  // damaged item alone, without its neighbours.
  yield* [null, 'text', 7, {}, [null]];
  if (typeof value !== 'object' || value === null) return;
  for (const [key, inner] of Object.entries(value))
    for (const other of damaged(inner)) yield Array.isArray(value) ? [other] : { ...value, [key]: other };
}

test.each([
  { name: 'profile', Record: ProfileResult, whole: profile },
  { name: 'part of a profile', Record: ProfileInfoPersonal, whole: profile.personal },
  { name: 'traveller', Record: Family, whole: relative },
  { name: 'account', Record: ProfileAccount, whole: await reply('/personal/profile/account/get') },
  { name: 'balance', Record: Points, whole: await reply('/point/balance') },
])('a $name is built from anything', ({ Record, whole }) => {
  // A reply of the wrong kind has to give the same record as no reply, so that screens have one
  // empty state to handle.
  for (const odd of [undefined, null, 'text', 7, []]) expect(new Record(odd)).toEqual(new Record());
  for (const odd of damaged(whole)) expect(() => new Record(odd)).not.toThrow();
});

test('a new traveller has everything that a form reads', () => {
  expect(new Family()).toMatchObject({
    id: null,
    firstnameEn: '',
    phone: undefined,
    mileage: [],
    title: { _id: -1 },
    passport: { id: undefined, no: '', expire_date: null, noExpired: false, issued_country: { id: '' } },
    contact: { email: '', phone: { type: 'DEFAULT', cnumber: '' } },
  });
});

test('ids stay of the kind that the service gave them', () => {
  expect(new Address({ _id: 12 }).id).toBe(12);
  // An empty `_id` does not count as an id, so the next key is tried.
  expect(new Address({ _id: '', id: '12' }).id).toBe('12');
  expect([new PersonalMileage({ _id: '5' }).id, new PersonalMileage().id]).toEqual(['5', null]);
});

test('a day that came as its midnight is that day', () => {
  const midnight = { birthdate: '1990-05-12T00:00:00.000Z' };
  const passport = new Passport({ ...midnight, issued_date: null, expire_date: '2031-02-09T00:00:00+00:00' });
  expect(passport).toMatchObject({ birthdate: '1990-05-12', issued_date: null, expire_date: '2031-02-09' });
  for (const Record of [Personal, ProfileInfoPersonal, Family])
    expect(new Record(midnight).birthdate).toBe('1990-05-12');
});

test('the flags of the main e-mail address are numbers, those of the lists may be', () => {
  const flag = (isverify: unknown) => new ContactEmail({ isverify }).isVerify;
  // In a `ContactEmail` only 1 and '1' mean verified, and even `true` does not. A `ContactPhone`
  // takes `true` as well as 1.
  expect([1, '1', 0, true, 'true'].map(flag)).toEqual([true, true, false, false, false]);
  expect([true, 1, false, 0].map((isverify) => new ContactPhone({ isverify }).isVerify)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('the ways to sign in, and the tier', () => {
  const { registerSource } = new ProfileResult({
    register_source: ['local'],
    third_party_link: [{ source: 'google' }, {}],
  });
  // The account's own ways come before the linked ones. A link without a source still takes a
  // place, as an empty text.
  expect(registerSource).toEqual(['local', 'google', '']);
  expect(new Tier({ name_en: 'Gold' }).nameEn).toBe('gold');
});

test('a place is named in the language of the moment', () => {
  const city = new City({ name: 'กระบี่', name_en: 'Krabi' });
  expect(city.name).toBe('Krabi');
  session.locale = 'th';
  expect(city.name).toBe('กระบี่');
  // The setter writes the name of the current language alone, so the English one has to survive
  // this.
  city.name = 'ตรัง';
  expect(city).toMatchObject({ nameTh: 'ตรัง', nameEn: 'Krabi' });
});

test('a copy has everything, and can be edited alone', () => {
  const { personal } = new ProfileResult(profile);
  const copy = copyRecord(personal);
  expect(copy).toEqual(personal);
  const roads: unknown[] = [];
  // Runs once at once, which puts 'Rama IV' in the list, and again only if the road of the copy is
  // observable. A copy made of plain objects would leave the list at one entry.
  const stop = autorun(() => roads.push(copy.address.road));
  runInAction(() => {
    copy.address.road = 'New';
    copy.contact.phone.number = '1';
  });
  stop();
  expect(roads).toEqual(['Rama IV', 'New']);
  // The edits went into nested records, so this fails if the copy shares its address or phone with
  // the original.
  expect(personal).toMatchObject({ address: { road: 'Rama IV' }, contact: { phone: { number: '0812345678' } } });
});
