/*
 * Tests how FamilyStore offers travellers to bookings and saves them, against a simulated service.
 * Two views of the same family are compared: app.member is the record on the service's side,
 * app.held is the ProfileStore of the app, which sees a change there only after a reload. Most
 * cases build a traveller as a booking form would, save it and look at the reloaded family; the
 * last group goes through saveToFamily instead. Faults put into world make requests fail on
 * purpose.
 */
import { autorun } from 'mobx';
import { beforeEach, describe, expect, it, test } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { contactAsFamily, saveToFamily } from '@/modules/checkout/managers/saveToFamily';
import { sampleMembers } from '../../../../../sandbox/member/sampleMembers.ts';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { startServices } from '../../../../../test/services';
import { signedIn } from '../../../../../test/signedIn';
import { TitleNameManager } from '../../lookups/TitleNameManager';
import { ContactPhone } from '../../models/ContactPhone';
import { Family } from '../../models/Family';
import { PersonalMileage } from '../../models/PersonalMileage';
import { TitleName } from '../../models/TitleName';
import type { FamilyStore } from './FamilyStore';

/**
 * Started once for the whole file, so faults pushed by one test outlive it unless they are
 * removed.
 */
const { world } = await startServices();
await TitleNameManager.fetch();

let app: Awaited<ReturnType<typeof signedIn>>;
let store: FamilyStore;
/**
 * A function, not a constant: a save reloads the family, and the record read before it would show
 * the old state.
 */
const suda = () => app.held.profileFamily[0]!;

beforeEach(async () => {
  // Emptied in place, because the services hold on to this very array. It comes before the
  // sign-in, which would otherwise run into the faults of the test before.
  world.faults.length = 0;
  app = await signedIn(world);
  store = app.root.AccountProfileStore.FamilyStore;
  // BOONMEE, the last of the four. Tests below check that she is still selected after a save,
  // since a form of hers would otherwise go on to change somebody else.
  app.held.selectFamily(app.held.profileFamily[3]?.id ?? undefined); // whose form lies open below the booking
});

/**
 * The identity card number that SUDA already holds; the cases below tell it apart from a passport
 * number.
 */
const CARD = '1100000000002';
const RENEWED = { expire_date: '2039-08-09' };

/** What a booking form knows of somebody. */
const traveller = (firstnameEn: string, known: Partial<Family> = {}) =>
  Object.assign(new Family(), { firstnameEn, lastnameEn: 'JAIDEE', title: new TitleName({ _id: 2 }), ...known });
const phone = (number: string) => new ContactPhone({ ccode: '66', number });
const miles = (mileage_number: string) =>
  new PersonalMileage({ mileage_airline_id: 1, mileage_airline_name: 'Miles', mileage_number });

test('bookings offer the member first, then the family', () => {
  // The id is reduced to true or false, as the member is the one traveller without an id.
  const names = (list: readonly Family[]) => list.map(({ id, firstnameEn }) => [Boolean(id), firstnameEn].join(' '));
  expect(names(store.FamilyMembers)).toEqual([
    ...['false SOMCHAI', 'true SUDA', 'true PHUPHA', 'true FASAI'],
    'true BOONMEE',
  ]);
  // PHUPHA and FASAI drop out as younger than 18. The filter goes by today's date, so the
  // expectation holds as long as their birth dates keep them below that age.
  expect(names(store.FamilyMembersAdults)).toEqual(['false SOMCHAI', 'true SUDA', 'true BOONMEE']);
  expect(store.FamilyMembers[0]).toMatchObject({
    birthdate: '1990-05-12',
    title: { _id: 1 },
    passport: { no: 'AA1234567' },
    mileage: [{}],
    taxInvoiceAddress: { road: 'Si Lom' },
    contact: { email: 'demo@example.com' },
  });
  // Without a profile there is no owner, and the list begins with the family instead of an empty
  // traveller.
  app.held.profileInfo = undefined;
  expect(store.FamilyMembers[0]?.firstnameEn).toBe('SUDA');
  app.held.clearProfile();
  expect(store.FamilyMembers).toEqual([]);
});

test('a new traveller joins the family', async () => {
  const { passport } = new Family();
  Object.assign(passport, { no: 'MN1', expire_date: '2035-01-02' });
  const contact = Object.assign(new Family().contact, { phone: phone('0811112222'), email: 'manee@example.com' });
  // Two mileage entries are given, but the expectation below has one: only the first is saved with
  // a new traveller.
  const known = { passport, contact, mileage: [miles('1'), miles('2')], birthdate: '2001-02-03' };
  // The spaces around the name are deliberate: the stored name comes out trimmed, and firstname is
  // filled from firstnameEn, as the form gave no other.
  expect(await store.addToFamilyMember(traveller(' MANEE ', known))).toBe(true);
  expect(app.held.getFamilyById.firstnameEn).toBe('BOONMEE');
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
  // The service creates MANEE, but the app never learns of it, so the first try answers false.
  loseAnswer('/family/create');
  // The reloads that would show her fail as well. A later try must not create her again on the
  // strength of the old list; it has to wait for a family that is known.
  world.faults.push({ path: '/family/get', kind: 'cut', times: 2 });
  const saved = [];
  for (let tries = 0; tries < 3; tries++) saved.push(await store.addToFamilyMember(traveller('MANEE')));
  expect(saved).toEqual([false, false, true]);
  // Index 4 is the first place after the original four. The array must match in length too, so a
  // second MANEE would fail here.
  expect(app.held.profileFamily.slice(4)).toMatchObject([{ firstnameEn: 'MANEE' }]);
});

test('a form that asks for little takes nothing away from a family member', async () => {
  const { mileage, ...before } = suda();
  const contact = Object.assign(new Family().contact, { email: 'suda@example.com' });
  // The form brings an email address but no phone number and no passport. Its first mileage entry
  // is one SUDA already has, and the second is not saved, so her mileage stays at one entry.
  expect(await store.addToFamilyMember(traveller('SUDA', { contact, mileage: [...mileage, miles('2')] }))).toBe(true);
  expect(app.held.getNumberFamily).toBe(4);
  expect(app.held.getFamilyById.firstnameEn).toBe('BOONMEE');
  // Phone, contact and passport are taken out here because they are compared one by one below;
  // everything else must be unchanged.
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
  // Only the passport number is filled in, so height and issuing country must survive from the
  // stored passport. The mileage entry is new to her and joins the one she has.
  await store.addToFamilyMember(traveller('SUDA', { passport, mileage, phone: phone('0899999999') }));
  expect(suda()).toMatchObject({
    passport: { no: 'NEW1', height: '170', issued_country: { id: 'TH' } },
    phone: { number: '0899999999' },
    mileage: [{ mileage_number: '87654321' }, { mileage_number: '555' }],
  });
});

// Each row gives the number typed, the passport expected and the identity card number expected.
// With no number typed, even the new expiry date is ignored. The number 1100000000009 is taken for
// an identity card, so it replaces IDnumber and leaves the passport alone. A new passport number
// brings the traveller's own name, SUDA, in place of SUDA MAE.
test.each([
  ['no number', { no: '' }, { no: 'AA7654321', firstnameEn: 'SUDA MAE' }, CARD],
  ['the same number', { no: 'AA7654321' }, { no: 'AA7654321', firstnameEn: 'SUDA MAE', ...RENEWED }, CARD],
  ['a new number', { no: 'NEW1' }, { no: 'NEW1', firstnameEn: 'SUDA', ...RENEWED }, CARD],
  ["another card's number", { no: '1100000000009' }, { no: 'AA7654321', firstnameEn: 'SUDA MAE' }, '1100000000009'],
])('of a passport and an identity card, a form with %s renews its own alone', async (_form, typed, held, IDnumber) => {
  const passport = { ...app.member.family[0]!.passport!, firstnameEn: 'SUDA MAE' };
  // Changed on the service's side, therefore the reload in the next line: without it the app would
  // still hold the passport without MAE.
  app.member.family[0]!.passport = passport;
  await app.held.setUpFamilyList();
  const form = Object.assign(new Family().passport, RENEWED, typed);
  expect(await store.addToFamilyMember(traveller('SUDA', { passport: form }))).toBe(true);
  // The old expiry date is the default; the rows that spread RENEWED override it with the new one.
  expect(suda()).toMatchObject({ passport: { expire_date: passport.expire_date, ...held }, IDnumber });
});

test('somebody new who showed an identity card has its number, and no passport', async () => {
  // The expiry date belongs to the card here, so it must not end up in a passport: the expected
  // one has neither number nor date.
  const passport = Object.assign(new Family().passport, RENEWED, { no: CARD });
  await store.addToFamilyMember(traveller('MANEE', { passport }));
  expect(app.held.profileFamily.at(-1)).toMatchObject({ IDnumber: CARD, passport: { no: '', expire_date: null } });
});

test('each traveller goes to the member of the same names, also while a screen watches for doubles', async () => {
  // Keeps duplicateMember observed through all three saves, as a screen would. A value left over
  // from SUDA would send BOONMEE's answers to the wrong member.
  const stop = autorun(() => store.duplicateMember);
  await store.addToFamilyMember(traveller('SUDA', { covidVaccine: 'Yes' }));
  await store.addToFamilyMember(traveller('BOONMEE', { covidVaccine: 'Yes' }));
  await store.addToFamilyMember(traveller('Suda'));
  stop();
  const vaccines = app.held.profileFamily.map(({ firstnameEn, covidVaccine }) => `${firstnameEn} ${covidVaccine}`);
  // Names are compared with their capitals, so "Suda" is nobody's double and becomes a fifth
  // member.
  expect(vaccines).toEqual(['SUDA Yes', 'PHUPHA No', 'FASAI No', 'BOONMEE Yes', 'Suda No']);
});

test('a refusal is answered "no" and leaves the family as it was', async () => {
  const before = JSON.stringify(app.held.profileFamily);
  // Given without a count, the fault meets both tries: MANEE would be created, SUDA would be
  // updated.
  world.faults.push({ path: '/passenger/family', kind: 'refused' });
  expect(await store.addToFamilyMember(traveller('MANEE'))).toBe(false);
  expect(await store.addToFamilyMember(traveller('SUDA', { birthdate: '1999-09-09' }))).toBe(false);
  expect(JSON.stringify(app.held.profileFamily)).toBe(before);
});

describe("a booking's form", () => {
  // Takes the way of a booking's contact form, which knows one name per field and not which script
  // it is in.
  const save = (firstname: string, lastname: string) => {
    const contact = { title: undefined, phone: { value: '0811112222' }, email: 'new@example.com' };
    return saveToFamily(store, contactAsFamily({ ...contact, firstname, lastname }));
  };
  // Read from the service's side and in both spellings, so that a name overwritten by the form
  // would show.
  const family = () => app.member.family.map(({ firstname, firstname_en }) => `${firstname} ${firstname_en}`);

  it.each([
    ['SUDA', 'JAIDEE'],
    ['Suda', 'Jaidee'],
    ['สุดา', 'ใจดี'],
  ])('that names %s %s is saved to her alone, and undoes nothing that another phone has changed', async (...names) => {
    const before = family();
    // Another phone's change: the app still holds the old passport. A save that sent its own copy
    // back would undo RENEWED1.
    app.member.family[0]!.passport = { ...app.member.family[0]!.passport!, no: 'RENEWED1' };
    await save(...names);
    expect(suda()).toMatchObject({ passport: { no: 'RENEWED1' }, contact: { email: 'new@example.com' } });
    expect(family()).toEqual(before);
  });
  it('goes by the exact names where two people differ in capitals alone', async () => {
    // Now SUDA and Suda both exist with the same last name. The filter below finds everybody who
    // got the email address, so saving to both would fail as well.
    await store.addToFamilyMember(traveller('Suda'));
    await save('Suda', 'JAIDEE');
    const saved = app.held.profileFamily.filter(({ contact }) => contact.email === 'new@example.com');
    expect(saved).toMatchObject([{ firstnameEn: 'Suda' }]);
  });
  it('that is saved while another one is neither brings back an old record nor adds anybody twice', async () => {
    app.member.family[0]!.passport = { ...app.member.family[0]!.passport!, no: 'RENEWED1' };
    // All three start before any has finished. The family must end at 5, the original four and one
    // MANEE, which the second save for her can only achieve by seeing the first one's result.
    await Promise.all([save('SUDA', 'JAIDEE'), save('MANEE', 'JAIDEE'), save('MANEE', 'JAIDEE')]);
    expect([app.member.family[0]?.passport?.no, app.member.family.length]).toEqual(['RENEWED1', 5]);
  });
  it('is not saved to somebody else who has signed in meanwhile', async () => {
    const next = world.members.add(sampleMembers()[0]);
    const saving = save('MANEE', 'JAIDEE');
    // The token changes after the save has begun but before it has finished. Both families must
    // stay at 4, so the contact reaches neither the old member nor the new one.
    AuthManager.token = world.members.signIn(next);
    await saving;
    expect([next.family.length, app.member.family.length]).toEqual([4, 4]);
  });
});
