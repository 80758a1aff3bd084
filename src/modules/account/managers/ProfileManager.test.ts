/*
 * Saves through ProfileManager against the started services and loads again to compare. Fixtures
 * come in pairs, what a form sends and what should come back, because names, numbers and dates
 * change on the way. A new member is added and signed in before each test, so nothing saved by one
 * is met by the next. Tables then run the same steps over the kinds of address and over reply
 * statuses, and the last test covers refusals and lost calls.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { session } from '@/core/session';
import { startServices } from '../../../../test/services';
import { Address } from '../models/Address';
import { copyRecord } from '../models/copyRecord';
import { Family } from '../models/Family';
import { PersonalMileage } from '../models/PersonalMileage';
import type { Id } from '../models/readId';
import { TitleName } from '../models/TitleName';
import { ProfileManager } from './ProfileManager';

const { world } = await startServices();
let member = world.members.add();

beforeEach(() => {
  world.faults.length = 0;
  member = world.members.add({ password: 'Travel123' });
  // Requests go out under this token, so the member added above is the one whose data the calls
  // read and change.
  session.token = world.members.signIn(member);
});

const title = new TitleName({ _id: 3, name: 'นางสาว', name_en: 'Ms.' });
const person = {
  title,
  firstnameEn: 'MALI',
  midnameEn: 'ANN',
  lastnameEn: 'SRISUK',
  birthdate: '1988-08-02',
  nationality: { id: 1 },
  IDnumber: '1100000000009',
};
/**
 * Only the English names are sent, and they come back as the local names too. The nationality goes
 * out as an id and returns with its code and name. The title is left out because it comes back in
 * two shapes: titleId for the member, a title record for a relative.
 */
const saved = {
  firstname: 'MALI',
  firstnameEn: 'MALI',
  midname: 'ANN',
  midnameEn: 'ANN',
  lastname: 'SRISUK',
  lastnameEn: 'SRISUK',
  birthdate: '1988-08-02',
  nationality: { id: 1, code: 'TH', nameEn: 'Thailand' },
  IDnumber: '1100000000009',
};

const contact = {
  phone: { ccode: '+66', number: '0812345678', type: 'default' },
  emergencyHomeNumber: { ccode: '66', number: '021234567', type: 'home' },
  emergencyMobileNumber: { ccode: '66', number: '', type: 'mobile' },
  email: 'mali@example.com',
};
/**
 * The "+" of the country code is dropped, and cnumber is put together from code and number without
 * its leading zero: 66 and 0812345678 give +6681-234-5678. An empty number gives an empty cnumber,
 * with no code in front.
 */
const savedContact = {
  phone: { ccode: '66', number: '0812345678', cnumber: '+6681-234-5678', type: 'default' },
  emergencyHomeNumber: { ccode: '66', number: '021234567', cnumber: '+662-123-4567', type: 'home' },
  emergencyMobileNumber: { cnumber: '' },
  email: 'mali@example.com',
};

/** The passport as the form holds it. */
const passport = {
  title,
  firstnameEn: 'MALI',
  middlenameEn: 'ANN',
  lastnameEn: 'SRISUK',
  birthdate: '1988-08-02',
  nationality: { id: 1, name: 'Thailand', nameEn: 'Thailand', code: 'TH' },
  gender: { id: 2, name: 'หญิง', name_en: 'Female' },
  height: '165',
  placeofBirth: 'KRABI',
  IDnumber: '1100000000009',
  no: 'AA1234567',
  issued_date: '2024-02-29',
  expire_date: '2034-02-28',
  issued_country: { id: 'TH', nameTh: 'ไทย', nameEn: 'Thailand', shortName: 'TH' },
  noExpired: false,
};
/**
 * Title and gender are sent as records but come back as ids, so they are taken out here and put in
 * again below as 3 and 2.
 */
const { title: _title, gender: _gender, ...sameInPassport } = passport;
const savedPassport = { ...sameInPassport, title_id: 3, gender_id: 2 };

/**
 * Entries differ in the number alone, which lets a test tell a changed entry from an added one.
 */
const miles = (mileage_number: string) =>
  new PersonalMileage({
    mileage_airline_id: 7,
    mileage_airline_code: 'Z1',
    mileage_airline_name: 'Siam Breeze Miles',
    mileage_number,
  });

const [state, district, subdistrict] = [{ _id: 8 }, { _id: 118 }, { _id: 1041 }];
/**
 * The IDnumber is sent with every kind of address, but only a tax-invoice address is expected to
 * give it back.
 */
const thaiAddress = new Address({
  addressno: '9/1',
  road: 'Beach Road',
  country: { _id: 'TH' },
  zipcode: '81000',
  IDnumber: '55',
  state,
  district,
  subdistrict,
});
const foreignAddress = new Address({
  name: 'Flat 4',
  address1: '12 High Street',
  address2: 'Camden',
  city: 'London',
  country: { _id: 'GB' },
  zipcode: 'NW1 8QS',
  IDnumber: '55',
});
/**
 * The places are sent as bare ids and come back joined to one another: subdistrict 1041 names
 * district 118, which names state 8. The type is not sent by the fixture either.
 */
const savedThai = {
  type: 'THAI',
  addressno: '9/1',
  road: 'Beach Road',
  zipcode: '81000',
  state: { id: 8, nameEn: 'Krabi' },
  district: { id: 118, stateId: 8 },
  subDistrict: { id: 1041, districtId: 118 },
  country: { id: 'TH', shortName: 'TH' },
};
/**
 * "ETC" marks the form for addresses abroad, which has free lines and a city in place of the
 * numbered Thai places.
 */
const savedForeign = {
  type: 'ETC',
  name: 'Flat 4',
  address1: '12 High Street',
  address2: 'Camden',
  city: 'London',
  zipcode: 'NW1 8QS',
  country: { id: 'GB', nameEn: 'United Kingdom' },
};

const picture = 'data:image/png;base64,iVBORw0KGgo=';

describe('what is saved of the member comes back unchanged', () => {
  test('personal data, contact and health', async () => {
    expect(await ProfileManager.updatePersonalInformation(person)).toBe(true);
    expect(await ProfileManager.getProfilePersonal()).toMatchObject({ ...saved, titleId: 3 });
    expect(await ProfileManager.updateContact(contact)).toBe(true);
    expect(await ProfileManager.setupContract()).toMatchObject({ contact: savedContact });
    expect(await ProfileManager.updateVaccinePersonal({ covidVaccine: 'Yes' })).toBe(true);
    expect(await ProfileManager.setupHealth()).toEqual({ covidVaccine: 'Yes' });
  });

  test('a passport', async () => {
    // A member without a passport gets an answer that says so, which differs from the plain
    // undefined of a failed load.
    expect(await ProfileManager.setupPassport()).toEqual({ passport: undefined });
    expect(await ProfileManager.createPersonalPassport(passport, 'POST')).toBe(true);
    const added = (await ProfileManager.setupPassport())?.passport;
    expect(added).toMatchObject(savedPassport);
    // The same call adds with "POST" and replaces with "PUT". The id must stay, so the passport is
    // changed and not added anew.
    expect(await ProfileManager.createPersonalPassport({ ...passport, no: 'BB1' }, 'PUT')).toBe(true);
    const changed = (await ProfileManager.setupPassport())?.passport;
    expect(changed).toMatchObject({ ...savedPassport, id: added?.id, no: 'BB1' });
    expect(await ProfileManager.deletePersonalPassport()).toBe(true);
    expect(await ProfileManager.setupPassport()).toEqual({ passport: undefined });
  });

  test('frequent-flyer numbers', async () => {
    expect(await ProfileManager.addMileagePersonal(miles('123'))).toBe(true);
    // The same airline and number a second time is refused, so the list still has one entry for
    // the steps below.
    expect(await ProfileManager.addMileagePersonal(miles('123'))).toBe(false);
    const [entry] = (await ProfileManager.setupMileage())?.mileage ?? [];
    // Nothing but the id is added by the service; the rest must equal what was sent.
    expect(entry).toEqual({ ...miles('123'), id: entry?.id });
    expect(await ProfileManager.updateMileagePersonal(Object.assign(miles('456'), { id: entry?.id }))).toBe(true);
    expect(await ProfileManager.setupMileage()).toMatchObject({ mileage: [{ id: entry?.id, mileage_number: '456' }] });
    expect(await ProfileManager.deleteMileagePersonal(entry?.id as Id)).toBe(true);
    // An empty list is a real answer here and must not turn into undefined.
    expect(await ProfileManager.setupMileage()).toEqual({ mileage: [] });
  });

  test('photos: the newest picture takes the place', async () => {
    expect(await ProfileManager.updateImageProfile(picture, member.id, 'profile')).toBe(true);
    expect(await ProfileManager.updateImagePassport(picture, member.id, 'passport')).toBe(true);
    const { personal } = await ProfileManager.getProfile();
    // The list keeps the order of sending, so the profile picture is first and the passport
    // picture second.
    expect([personal.imageProfile, personal.imagePassport]).toEqual(personal.image);
    // The thirteen digits are the milliseconds of the clock at the time of sending.
    expect(personal.imagePassport.filename).toMatch(new RegExp(`^\\d{13}_type:passport_memberid:${member.id}$`));
    const photo = await fetch(personal.imageProfile.url ?? '');
    expect(photo.headers.get('content-type')).toBe('image/png');
    // The bytes are compared with the part of the picture's data address after the comma.
    expect(Buffer.from(await photo.arrayBuffer()).toString('base64')).toBe('iVBORw0KGgo=');
  });

  test('the photo of a passport that another phone sends meanwhile takes no place', async () => {
    // Stands in for the moment the picture is stored. The list is replaced by our picture, its
    // name encoded so that ":" reads "%3A", followed by a passport picture from elsewhere. The
    // answer 2 is the new length, as `push` would give.
    vi.spyOn(member.images, 'push').mockImplementationOnce((own) => {
      const passport = { _id: 'other', filename: '1790000000000_type:passport_memberid:7', url: '' };
      member.images = [{ ...own, filename: encodeURIComponent(own.filename) }, passport];
      return 2;
    });
    expect(await ProfileManager.updateImageProfile(picture, member.id, 'profile')).toBe(true);
    // The last picture in the list is the passport, so taking simply the newest would put the
    // wrong one in place.
    expect(member.person.image_profile).toBe(member.images[0]);
  });

  test('a refused upload leaves the photo as it was', async () => {
    await ProfileManager.updateImageProfile(picture, member.id, 'profile');
    const held = member.person.image_profile;
    await ProfileManager.updateImagePassport(picture, member.id, 'passport');
    // An earlier profile picture exists by now. If the refusal went unnoticed, that one would be
    // found as the newest and saved again, and the change could wrongly be answered with true.
    vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce(new APIResponse({ status: 400 }, true));
    expect(await ProfileManager.updateImageProfile(picture, member.id, 'profile')).toBe(false);
    world.faults.push({ path: '/upload/', kind: 'cut' });
    expect(await ProfileManager.updateImageProfile(picture, member.id, 'profile')).toBe(false);
    // Compared by identity: the place must still hold the very same record after a refused call
    // and a lost one.
    expect(member.person.image_profile).toBe(held);
  });

  test('a photo without a member or a file is not sent, nor a deletion without a picture', async () => {
    expect(await ProfileManager.updateImageProfile(picture, undefined, 'profile')).toBe(false);
    // The address leads to no file, so there is nothing to send although the member is known.
    expect(await ProfileManager.updateImageProfile('blob:gone', member.id, 'profile')).toBe(false);
    expect(await ProfileManager.deleteImagePassport()).toBe(false);
    expect(member.images).toEqual([]);
  });
});

const manager = ProfileManager;
/**
 * Read at the time of the call, since the relative is created inside the test, long after the
 * table is built.
 */
const relative = () => member.family[0]?._id as string;
/**
 * Gives a relative's save the shape of the member's own, with the address as its one argument, so
 * one loop can run both.
 */
const ofRelative = (save: typeof manager.createCurrentFamilyAddress) => (address: Address) => save(address, relative());

// The functions are taken off the manager and called without it. That works because they are
// fields holding functions that do not depend on how they are called; a method using `this` would
// break here. One `remove` serves both forms of an address.
test.each([
  {
    name: 'the current address',
    get: manager.getCurrentAddress,
    thai: [manager.createCurrentAddress, manager.updateCurrentAddress],
    etc: [manager.createCurrentEtcAddress, manager.updateCurrentEtcAddress],
    remove: manager.deleteCurrentEtcAddress,
  },
  {
    name: 'the tax-invoice address',
    get: manager.getTaxInvoiceAddress,
    thai: [manager.createTaxInvoiceAddress, manager.updateTaxInvoiceAddress],
    etc: [manager.createTaxInvoiceEtcAddress, manager.updateTaxInvoiceEtcAddress],
    remove: manager.deleteTaxInvoiceEtcAddress,
    IDnumber: '55',
  },
  {
    name: "a family member's current address",
    get: () => manager.getCurrentFamilyAddress(relative()),
    thai: [manager.createCurrentFamilyAddress, manager.updateCurrentFamilyAddress].map(ofRelative),
    etc: [manager.createCurrentFamilyEtcAddress, manager.updateCurrentFamilyEtcAddress].map(ofRelative),
    remove: manager.deleteCurrentEtcFamilyAddress,
  },
  {
    name: "a family member's tax-invoice address",
    get: () => manager.getFamilyTaxInvoiceAddress(relative()),
    thai: [manager.createFamilyTaxInvoiceAddress, manager.updateFamilyTaxInvoiceAddress].map(ofRelative),
    etc: [manager.createFamilyTaxInvoiceEtcAddress, manager.updateFamilyTaxInvoiceEtcAddress].map(ofRelative),
    remove: manager.deleteCurrentEtcFamilyTaxInvoiceAddress,
    IDnumber: '55',
  },
])('$name comes back unchanged, in both forms', async ({ get, thai, etc, remove, IDnumber }) => {
  // Needed by the rows about a relative; for the member's own addresses it changes nothing.
  await manager.createFamilyInformation(person);
  for (const [[create, update], address, saved] of [
    [thai, thaiAddress, savedThai],
    [etc, foreignAddress, savedForeign],
  ] as const) {
    // Both forms share one place, so the Thai address has to be gone before the foreign one can be
    // created. The removal at the end of the round sees to that.
    expect((await get())?.id).toBeUndefined();
    expect(await create?.(address)).toBe(true);
    const held = await get();
    // For a current address IDnumber is undefined in the table, so the 55 that was sent must not
    // come back.
    expect(held).toMatchObject({ ...saved, IDnumber });
    // The address is copied first, because other rows use the same fixture and would otherwise
    // start with this id and zipcode.
    expect(await update?.(Object.assign(copyRecord(address), { id: held?.id, zipcode: '10000' }))).toBe(true);
    expect(await get()).toEqual({ ...held, zipcode: '10000' });
    // Creating is refused while an address is held; it does not overwrite.
    expect(await create?.(address)).toBe(false);
    expect(await remove(held?.id as Id)).toBe(true);
  }
});

test('what is saved of a family member comes back unchanged', async () => {
  const only = async () => (await ProfileManager.getFamily())?.[0];
  expect(await ProfileManager.getFamily()).toEqual([]);
  // A relative's birthdate is sent as day/month/year and comes back as year-month-day: 02/08/1988
  // must return as 1988-08-02, not as 8 February.
  expect(await ProfileManager.createFamilyInformation({ ...person, birthdate: '02/08/1988' })).toBe(true);
  // A new relative starts with "No" for the vaccine and without a phone, though neither was sent.
  expect(await only()).toMatchObject({ ...saved, title: { _id: 3 }, covidVaccine: 'No', phone: undefined });
  const id = (await only())?.id as Id;

  // These calls start as the array is built and run side by side, so a change to one part must not
  // undo another that is under way.
  const changes = [
    ProfileManager.updateFamilyInformation({ ...person, birthdate: '31/12/1990', lastnameEn: 'JAIDEE' }, id),
    ProfileManager.updateFamilyContact(contact, id),
    ProfileManager.updateVaccineFamily({ covidVaccine: 'Yes' }, id),
    ProfileManager.addMileageFamily(miles('123'), id),
    ProfileManager.createFamilyPassport(passport, id),
    ProfileManager.updateImageFamily(picture, member.id, 'profile', id),
    ProfileManager.updateFamilyImagePassport(picture, member.id, 'passport', id),
  ];
  // A set of the answers equals { true } only if not one of them was refused.
  expect(new Set(await Promise.all(changes))).toEqual(new Set([true]));
  const full = await only();
  // The new last name replaces both spellings, and the phone of the contact is found a second time
  // on the relative itself.
  expect(full).toMatchObject({
    ...saved,
    id,
    birthdate: '1990-12-31',
    lastname: 'JAIDEE',
    lastnameEn: 'JAIDEE',
    contact: savedContact,
    phone: savedContact.phone,
    covidVaccine: 'Yes',
    passport: savedPassport,
    mileage: [{ mileage_number: '123' }],
    imageProfile: { filename: expect.stringContaining('_type:profile_') },
    imagePassport: { filename: expect.stringContaining('_type:passport_') },
  });

  const mileageId = full?.mileage[0]?.id as Id;
  // For a relative one call both creates and replaces a passport. The second one must keep the id
  // of the first.
  const more = [
    ProfileManager.updateMileageFamily(Object.assign(miles('456'), { id: mileageId }), id),
    ProfileManager.createFamilyPassport({ ...passport, no: 'BB1' }, id),
  ];
  expect(await Promise.all(more)).toEqual([true, true]);
  expect(await only()).toMatchObject({
    mileage: [{ id: mileageId, mileage_number: '456' }],
    passport: { id: full?.passport.id, no: 'BB1' },
  });

  const gone = [ProfileManager.deleteMileageFamily(mileageId, id), ProfileManager.deleteFamilyPassport(id)];
  expect(await Promise.all(gone)).toEqual([true, true]);
  // After a deletion the relative still has a passport record, with an empty number and no id,
  // whereas the member's own becomes undefined.
  expect(await only()).toMatchObject({ mileage: [], passport: { id: undefined, no: '' } });
  expect(await ProfileManager.deleteFamilyInformation(id)).toBe(true);
  expect(await ProfileManager.getFamily()).toEqual([]);
});

// The columns are the HTTP status, the body and the expected family. "Nobody" may come as a
// successful reply without data, as an empty list without a status or as a 404 in the body. A 404
// page that is not such a body, or a bare {}, says nothing about the family and gives undefined,
// so a fault is not mistaken for an empty family.
test.each([
  [200, { status: 200, data: null }, []],
  [200, { data: { family: [] } }, []],
  [200, { status: 201, data: { family: [{}] } }, [new Family({})]],
  [200, { status: 404, message: 'Nobody' }, []],
  [404, { status: 404, message: 'Nobody' }, []],
  [200, { status: 401, data: {} }, undefined],
  [400, { status: 400, message: 'Unreadable' }, undefined],
  [429, { status: 429, message: 'Too many requests' }, undefined],
  [200, { status: 500, data: {} }, undefined],
  [500, { data: { family: [] } }, undefined],
  [404, '<h1>Not found</h1>', undefined],
  [200, {}, undefined],
])('a reply with status %i and %j tells of the family %j', async (status, body, family) => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(body, { status }));
  expect(await ProfileManager.getFamily()).toEqual(family);
});

test('refused changes and lost calls are answered "no"; loads that fail answer nothing', async () => {
  // Three refusals by content: a thirteenth month, a family id that is not the member's, and a
  // foreign address sent through the Thai form.
  expect(await ProfileManager.updatePersonalInformation({ ...person, birthdate: '1988-13-02' })).toBe(false);
  expect(await ProfileManager.updateVaccineFamily({ covidVaccine: 'Yes' }, 'stranger')).toBe(false);
  expect(await ProfileManager.createCurrentAddress(foreignAddress)).toBe(false);
  // The fault is not used up by one call. It cuts off the change and the loads below, until the
  // next test empties the list.
  world.faults.push({ path: '/CMS', kind: 'cut' });
  expect(await ProfileManager.updateContact(contact)).toBe(false);
  const { getCurrentAddress } = ProfileManager;
  const loads = [
    ...[ProfileManager.getFamily(), ProfileManager.getAccount(), ProfileManager.getPoint(), getCurrentAddress()],
    ...[ProfileManager.setupPersonal(), ProfileManager.setupAddress(), ProfileManager.setupPassport()],
    ...[ProfileManager.setupMileage(), ProfileManager.setupContract(), ProfileManager.getPassportPhoto()],
  ];
  expect(new Set(await Promise.all(loads))).toEqual(new Set([undefined]));
  // The one load that rejects, because nothing else can be shown or saved without the member's
  // number.
  await expect(ProfileManager.getProfile()).rejects.toThrow();
});
