import { autorun } from 'mobx';
import { beforeEach, expect, test } from 'vitest';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { startServices } from '../../../../../test/services';
import { signedIn } from '../../../../../test/signedIn';
import { TitleNameManager } from '../../lookups/TitleNameManager';
import { ContactPhone } from '../../models/ContactPhone';
import { Family } from '../../models/Family';
import { PersonalMileage } from '../../models/PersonalMileage';
import { TitleName } from '../../models/TitleName';
import type { FamilyStore } from './FamilyStore';

const { world } = await startServices();
await TitleNameManager.fetch();

let app: Awaited<ReturnType<typeof signedIn>>;
let store: FamilyStore;
const suda = () => app.held.profileFamily[0]!;

beforeEach(async () => {
  world.faults.length = 0;
  app = await signedIn(world);
  store = app.root.AccountProfileStore.FamilyStore;
});

/** What a booking form knows of somebody. */
const traveller = (firstnameEn: string, known: Partial<Family> = {}) =>
  Object.assign(new Family(), { firstnameEn, lastnameEn: 'JAIDEE', title: new TitleName({ _id: 2 }), ...known });
const phone = (number: string) => new ContactPhone({ ccode: '66', number });
const miles = (mileage_number: string) =>
  new PersonalMileage({ mileage_airline_id: 1, mileage_airline_name: 'Miles', mileage_number });

test('bookings offer the member first, then the family', () => {
  const names = (list: readonly Family[]) => list.map(({ id, firstnameEn }) => [Boolean(id), firstnameEn].join(' '));
  expect(names(store.FamilyMembers)).toEqual([
    ...['false SOMCHAI', 'true SUDA', 'true PHUPHA', 'true FASAI'],
    'true BOONMEE',
  ]);
  expect(names(store.FamilyMembersAdults)).toEqual(['false SOMCHAI', 'true SUDA', 'true BOONMEE']);
  expect(store.FamilyMembers[0]).toMatchObject({
    birthdate: '1990-05-12',
    title: { _id: 1 },
    passport: { no: 'AA1234567' },
    mileage: [{}],
    taxInvoiceAddress: { road: 'Si Lom' },
    contact: { email: 'demo@example.com' },
  });
  app.held.profileInfo = undefined;
  expect(store.FamilyMembers[0]?.firstnameEn).toBe('SUDA');
  app.held.clearProfile();
  expect(store.FamilyMembers).toEqual([]);
});

test('a new traveller joins the family', async () => {
  const { passport } = new Family();
  Object.assign(passport, { no: 'MN1', expire_date: '2035-01-02' });
  const contact = Object.assign(new Family().contact, { phone: phone('0811112222'), email: 'manee@example.com' });
  const known = { passport, contact, mileage: [miles('1'), miles('2')], birthdate: '2001-02-03' };
  expect(await store.addToFamilyMember(traveller(' MANEE ', known))).toBe(true);
  expect(app.held.selectFamilyId).toBeUndefined();
  expect(app.held.profileFamily.at(-1)).toMatchObject({
    firstname: 'MANEE',
    firstnameEn: 'MANEE',
    title: { _id: 2 },
    birthdate: '2001-02-03',
    IDnumber: 'MN1',
    passport: { no: 'MN1', expire_date: '2035-01-02', firstnameEn: expect.stringContaining('MANEE') },
    contact: { phone: { number: '0811112222' }, email: 'manee@example.com' },
    mileage: [{ mileage_number: '1' }],
  });
});

test('a traveller is not added twice where the answer is lost and the connection stays away', async () => {
  loseAnswer('/family/create');
  world.faults.push({ path: '/family/get', kind: 'cut', times: 2 });
  const saved = [];
  for (let tries = 0; tries < 3; tries++) saved.push(await store.addToFamilyMember(traveller('MANEE')));
  expect(saved).toEqual([false, false, true]);
  expect(app.held.profileFamily.slice(4)).toMatchObject([{ firstnameEn: 'MANEE' }]);
});

test('a form that asks for little takes nothing away from a family member', async () => {
  const { mileage, ...before } = suda();
  const contact = Object.assign(new Family().contact, { email: 'suda@example.com' });
  expect(await store.addToFamilyMember(traveller('SUDA', { contact, mileage: [...mileage, miles('2')] }))).toBe(true);
  expect(app.held.getNumberFamily).toBe(4);
  expect(app.held.selectFamilyId).toBe(before.id);
  const { phone: _phone, contact: _contact, passport: _passport, ...same } = before;
  expect(suda()).toMatchObject(same);
  expect(suda()).toMatchObject({
    passport: { ...before.passport },
    phone: { number: '0823456789' },
    contact: { phone: { number: '0823456789' }, email: 'suda@example.com' },
    mileage: [{ mileage_number: '87654321' }],
  });
});

test('what a form does ask for is renewed', async () => {
  const { passport } = new Family();
  passport.no = 'NEW1';
  const mileage = [miles('555')];
  await store.addToFamilyMember(traveller('SUDA', { passport, mileage, phone: phone('0899999999') }));
  expect(suda()).toMatchObject({
    passport: { no: 'NEW1', height: '170', issued_country: { id: 'TH' } },
    phone: { number: '0899999999' },
    mileage: [{ mileage_number: '87654321' }, { mileage_number: '555' }],
  });
});

test('each traveller goes to the member of the same names, also while a screen watches for doubles', async () => {
  const stop = autorun(() => store.duplicateMember);
  await store.addToFamilyMember(traveller('SUDA', { covidVaccine: 'Yes' }));
  await store.addToFamilyMember(traveller('BOONMEE', { covidVaccine: 'Yes' }));
  await store.addToFamilyMember(traveller('Suda'));
  stop();
  const vaccines = app.held.profileFamily.map(({ firstnameEn, covidVaccine }) => `${firstnameEn} ${covidVaccine}`);
  expect(vaccines).toEqual(['SUDA Yes', 'PHUPHA No', 'FASAI No', 'BOONMEE Yes', 'Suda No']);
});

test('a refusal is answered "no" and leaves the family as it was', async () => {
  const before = JSON.stringify(app.held.profileFamily);
  world.faults.push({ path: '/passenger/family', kind: 'refused' });
  expect(await store.addToFamilyMember(traveller('MANEE'))).toBe(false);
  expect(await store.addToFamilyMember(traveller('SUDA', { birthdate: '1999-09-09' }))).toBe(false);
  expect(JSON.stringify(app.held.profileFamily)).toBe(before);
});
