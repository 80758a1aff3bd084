/*
 * Checks how the forms judge their fields, without any service: a ProfileUIStore is built on a
 * bare root, fields are assigned, and its getters are compared with the expected states. "normal"
 * stands for nothing to say, "pass" for accepted and "error" for refused. The save buttons are
 * tested along with them, as they follow from these states. Rows that depend on the calendar are
 * worked out from today, so they do not age.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { format } from 'date-fns/format';
import { expect, test } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { CountryPhoneCode } from '@/core/lookups/CountryPhoneCodeManager';
import { Address } from '../../models/Address';
import { Gender } from '../../models/Gender';
import { PassportIssuedCountry } from '../../models/PassportIssuedCountry';
import { PersonalMileage } from '../../models/PersonalMileage';
import { PersonalPassport } from '../../models/PersonalPassport';
import { ProfileNationality } from '../../models/ProfileNationality';
import { TitleName } from '../../models/TitleName';
import { ProfileUIStore } from './ProfileUIStore';

/**
 * An `_id` of null makes an entry that is not stored yet.
 */
const miles = (_id: number | null, mileage_number: string) =>
  new PersonalMileage({ _id, mileage_airline_id: 1, mileage_airline_name: 'Miles', mileage_number });
/**
 * Holds just the path that `stored` reads, with two entries of the same programme. A save would
 * find no store here.
 */
const root = { ProfileStore: { profileInfo: { personal: { mileage: [miles(1, '123'), miles(2, '456')] } } } };

/** A form with some of its fields filled in. */
function formWith(fields: object): ProfileUIStore {
  // Assigned after construction, so the values go through the observable fields and the getters
  // see them.
  return Object.assign(new ProfileUIStore(root as unknown as RootStore), fields);
}
const person = (fields: object) => {
  // Changes the record in place: fields that are not named keep their defaults.
  const form = formWith({});
  Object.assign(form.personalInformaion, fields);
  return form;
};
const passport = (fields: object) => person({ passport: Object.assign(new PersonalPassport(), fields) });
/**
 * The form in which the valid dates below are written, such as "1990-05-12".
 */
const day = (date: Date) => format(date, 'yyyy-MM-dd');
const today = new Date();

test.each([
  ['', 'normal'],
  ['ANNA MARIA', 'pass'],
  ['anna', 'pass'],
  ['ANNÉ', 'error'],
  ['มะลิ', 'error'],
  ['ANNA2', 'error'],
])('the name "%s" is %s', (name, state) => {
  // The first name of the person and the last name of the passport follow the same rule: plain
  // letters in either case, with blanks between words. Accents, Thai letters and digits are
  // refused.
  expect(person({ firstnameEn: name }).checkFirstName).toBe(state);
  expect(passport({ lastnameEn: name }).checkPassportLastName).toBe(state);
});

// Today is too late and yesterday is fine. The oldest row lies three days beyond 120 years, clear
// of the exact limit. The 30th of February has the right form but is no real day.
test.each([
  ['', 'normal'],
  [day(today), 'error'],
  [day(addDays(today, -1)), 'pass'],
  [day(addYears(addDays(today, -3), -120)), 'error'],
  ['1990-02-30', 'error'],
  ['31/02/1990', 'error'], // the text as it was typed, and not accepted
  ['20', 'error'],
])('the birth date "%s" is %s', (birthdate, state) => {
  expect(person({ birthdate }).checkBirthdate).toBe(state);
  expect(passport({ birthdate }).checkPassportBirthDate).toBe(state);
});

// Ending yesterday is "expired"; ending today or four days short of three months is "less". The
// reason is worked out even when the state is "pass": five years ahead gives "invalid", a text
// that matters only next to an error.
test.each([
  [day(addDays(today, -1)), 'error', 'is.expired'],
  [day(today), 'error', 'less'],
  [day(addDays(addMonths(today, 3), -4)), 'error', 'less'],
  [day(addYears(today, 5)), 'pass', 'invalid'],
  [day(addYears(today, 150)), 'error', 'invalid'],
  ['soon', 'error', 'invalid'],
  ['21', 'error', 'invalid'], // the text as it was typed, and not the year 2100
])('a passport that ends on %s: %s, "%s"', (expire_date, state, reason) => {
  const form = passport({ expire_date });
  expect(form.checkPassportExpired).toBe(state);
  expect(form.renderErrorPassportExpired).toBe(`account.profile.error.passport.expired.${reason}`);
});

// The upper limit is included: 350 passes and 351 does not.
test.each([
  ['', 'normal'],
  ['0', 'pass'],
  ['350', 'pass'],
  ['351', 'error'],
  ['-1', 'error'],
  ['tall', 'pass'],
])('the height "%s" is %s', (height, state) => {
  expect(passport({ height }).checkPassportHeight).toBe(state);
});

test('a passport can be saved once it is complete', () => {
  const complete = {
    title: new TitleName({ _id: 1 }),
    gender: new Gender({ _id: 1 }),
    firstnameEn: 'CHAI',
    birthdate: '1990-05-12',
    nationality: new ProfileNationality({ id: 1 }),
    issued_country: new PassportIssuedCountry({ _id: 'TH' }),
    height: '170',
    placeofBirth: 'KRABI',
    IDnumber: '1',
    no: 'AA1',
    issued_date: '2024-02-10',
  };
  // Neither a last name nor an end date is among these fields, and the passport can be saved all
  // the same.
  expect(passport(complete).disablePassportSave).toBe(false);
  // Puts the default of a blank passport into one field at a time; each gap alone must block the
  // save. The field name is part of the comparison, so that a failure tells which one it was. The
  // cast to 'no' only satisfies the types.
  for (const field of Object.keys(complete))
    expect([
      field,
      passport({ ...complete, [field]: new PersonalPassport()[field as 'no'] }).disablePassportSave,
    ]).toEqual([field, true]);
  // Here the fields are filled but refused: a hyphen in the number, and dates that are not written
  // as yyyy-MM-dd.
  for (const refused of [{ no: 'AA-1' }, { birthdate: '12/05/2533' }, { issued_date: '10/02/2567' }])
    expect([refused, passport({ ...complete, ...refused }).disablePassportSave]).toEqual([refused, true]);
  expect(passport({ ...complete, expire_date: '31/02/2575' }).disablePassportSave).toBe(true);
  expect(passport({ ...complete, expire_date: '2020-01-01' }).disablePassportSave).toBe(true);
  // With `noExpired` set, the end date is no longer judged: the same date blocked the save one
  // line above.
  expect(passport({ ...complete, expire_date: '2020-01-01', noExpired: true }).disablePassportSave).toBe(false);
});

// A number without a programme is an error, however good it is. The programme with id 0 counts as
// chosen, because only null means none. The ids 1 and "1" are the same programme when doubles are
// looked for.
test.each([
  [{}, '', 'normal'],
  [{ mileage_number: '789' }, '789', 'pass'],
  [{ mileage_number: '78-9' }, '78-9', 'error'],
  [{ mileage_number: '789', mileage_airline_id: null }, 'without a programme', 'error'],
  [{ mileage_number: '789', mileage_airline_id: 0 }, 'of the first programme', 'pass'],
  [{ mileage_number: '123' }, 'one that is there', 'error'],
  [{ mileage_number: '123', mileage_airline_id: '1' }, 'one that is there, from another list', 'error'],
])('the mileage number %s (%s) is %s', (fields, _name, state) => {
  // `isEdit` is off, so both stored entries count as possible doubles. The rows start from
  // programme 1 and change only what they name.
  const form = formWith({ mileage: Object.assign(miles(null, ''), fields) });
  expect([form.checkMileageNumber, form.disableMileageSave]).toEqual([state, state !== 'pass']);
});

test('a mileage entry that is changed is no double of itself, but may be one of another', () => {
  // In edit mode the entry with the same id is left out. For entry 1 only "456" remains to compare
  // with, so "123" passes and "456" is a double.
  expect(formWith({ isEdit: true, mileage: miles(1, '123') }).checkMileageNumber).toBe('pass');
  expect(formWith({ isEdit: true, mileage: miles(1, '456') }).checkMileageNumber).toBe('error');
});

/**
 * A Thai address names its places by id, a foreign one by free text; the rows below start from one
 * complete example of each.
 */
const thai = { country: { _id: 'TH' }, state: { _id: 8 }, district: { _id: 118 }, subdistrict: { _id: 1041 } };
const home = { ...thai, addressno: '9/1', road: 'ถนนใหญ่', zipcode: '81000' };
const abroad = {
  country: { _id: 'GB' },
  name: 'Flat 4',
  address1: '12 High Street',
  address2: 'Camden',
  city: 'London',
  zipcode: 'NW1',
};

// The country decides which fields count. An odd `address2` is ignored in Thailand, where the
// state is "normal", but blocks the save abroad. "8100" is too short for a Thai post code, and
// abroad a blank in the code is refused. A missing field stays "normal" and still disables the
// save.
test.each([
  ['complete', home, { checkCurrentRoad: 'pass', checkCurRoad: 'normal', checkCurAddressNo: 'normal' }, false],
  ['with an odd house number', { ...home, addressno: '#' }, { checkCurAddressNo: 'error' }, true],
  ['without a road', { ...home, road: '' }, { checkCurrentRoad: 'normal' }, true],
  ['without a sub-district', { ...home, subdistrict: null }, { checkCurrentSubDistrict: 'normal' }, true],
  ['with a post code of four digits', { ...home, zipcode: '8100' }, { checkCurPostCode: 'error' }, true],
  ['with an odd foreign line', { ...home, address2: '#' }, { checkCurDistrict: 'normal' }, false],
  ['abroad', abroad, { checkCurrentState: 'normal', checkCurDistrict: 'pass' }, false],
  ['abroad, with an odd last line', { ...abroad, address2: '#' }, { checkCurDistrict: 'error' }, true],
  ['abroad, with a blank in its post code', { ...abroad, zipcode: 'NW1 8QS' }, { checkCurPostCode: 'error' }, true],
  ['without a country', {}, { checkCurrentCountry: 'normal' }, true],
])('an address %s', (_name, address, states, disableCurSave) => {
  // A row lists only the states it is about; the others are not compared.
  expect(formWith({ currentAddress: new Address(address) })).toMatchObject({ ...states, disableCurSave });
});

test('a tax-invoice address in Thailand needs a tax number', () => {
  const isDisabled = (address: object) => formWith({ taxInvoiceAddress: new Address(address) }).disableTaxSave;
  // Without a number and with "1-1" the save is disabled, with "11" it is open. The foreign
  // address needs none.
  expect([home, { ...home, IDnumber: '1-1' }, { ...home, IDnumber: '11' }, abroad].map(isDisabled)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('the tax-invoice address follows the current one when asked to, and is emptied again', () => {
  const form = formWith({ currentAddress: new Address(home) });
  expect(form.isSameAddress).toBe(false);
  form.onClickButtonTab(true);
  // Equal in content but not the same object, so that editing one address leaves the other alone.
  expect([form.isSameAddress, form.taxInvoiceAddress === form.currentAddress]).toEqual([true, false]);
  form.taxInvoiceAddress.address1 = 'x';
  expect(form.isSameAddress).toBe(false);
  // A real change of tab, from true to false, and so the address is emptied; a tap on the tab
  // already selected would leave it.
  form.onClickButtonTab(false);
  expect(form.taxInvoiceAddress).toEqual(new Address());
});

const inThailand = new CountryPhoneCode({ code: '66', country: { code: 'TH' } });
test.each([
  ['', 'normal', false],
  ['081 234 5678', 'pass', false],
  ['0512345678', 'error', true],
  ['12', 'error', true],
])('the phone number "%s" is %s', (value, state, disableContactSave) => {
  // The contact was never opened from the store, so there is no stored row to excuse an error. The
  // other phone fields and the e-mail keep their defaults, which leaves the save to this number
  // alone.
  const form = formWith({ homeNumberEmergency: { phoneCode: inThailand, value } });
  expect(form).toMatchObject({ checkHomeNumberEmergency: state, disableContactSave });
});

test('the own data can be saved without a birth date, but not with a wrong one', () => {
  const known = { firstnameEn: 'CHAI', title: new TitleName({ _id: 1 }), nationality: { id: 1 } };
  const isDisabled = (fields: object) => person({ ...known, ...fields }).disableProfileSave;
  // Each entry spoils one thing: an unknown nationality, no first name, a digit in the middle
  // name. The middle name may be missing, but not wrong.
  const wrong = [{ nationality: { id: -1 } }, { firstnameEn: '' }, { midnameEn: '2' }];
  const dates = [{ birthdate: day(today) }, { birthdate: '31/02/1990' }];
  expect([{}, ...wrong, ...dates].map(isDisabled)).toEqual([false, true, true, true, true, true]);
});

test('a title tells a child from a grown-up', () => {
  // Only the English name of the title varies, the id stays 1: the type follows from the name.
  const typeOf = (name_en: string) => person({ title: new TitleName({ _id: 1, name_en }) }).getTypePersonal();
  expect(['Mr.', 'Ms.', 'Master', 'Miss', ''].map(typeOf)).toEqual(['adult', 'adult', 'child', 'child', undefined]);
});
