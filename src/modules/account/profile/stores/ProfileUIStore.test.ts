/*
 * Runs the saves of ProfileUIStore end to end: a form is filled in, submitted through the
 * simulated service, and compared with what the profile then holds. The table `forms` feeds two
 * tests, one where the service accepts and one where it refuses. The single tests after it cover
 * what a table cannot: lost answers, a sign-out during a save, a second press, and how stored
 * values are judged. The simulated world is shared by the tests, so `beforeEach` clears its faults
 * and signs in again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { VISIBILITY_PHONE } from '@/core/constants';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { startServices } from '../../../../../test/services';
import { signedIn } from '../../../../../test/signedIn';
import { GenderManager } from '../../lookups/GenderManager';
import { TitleNameManager } from '../../lookups/TitleNameManager';
import { Address } from '../../models/Address';
import { copyRecord } from '../../models/copyRecord';
import { PersonalMileage } from '../../models/PersonalMileage';
import { PersonalPassport } from '../../models/PersonalPassport';
import type { ProfileUIStore } from './ProfileUIStore';

const { world } = await startServices();
// The lookups are loaded before the first test because the forms read them without waiting, as
// `getTitleNameFromId` does below.
await Promise.all([TitleNameManager.fetch(), GenderManager.fetch(), CountryPhoneCodeManager.fetch()]);

let app: Awaited<ReturnType<typeof signedIn>>;
let form: ProfileUIStore;
/**
 * A function, so that each use reads the profile as the store holds it at that moment, also after
 * a save.
 */
const personal = () => app.held.profileInfo!.personal;

beforeEach(async () => {
  // Emptied in place, since the world holds this very array. A fault left over from one test would
  // hit the requests of the next.
  world.faults.length = 0;
  app = await signedIn(world);
  form = app.root.AccountProfileStore.ProfileUIStore;
});

/**
 * `setStoreContact` fills in the two emergency numbers from a timer. The timer awaited here is set
 * later and so fires after it: only then is the form complete.
 */
const openContact = async () => {
  form.clearStorePhone();
  form.setStoreContact();
  await new Promise((next) => setTimeout(next));
};
/**
 * The country is given by its id alone; the name "Japan" expected after a save therefore does not
 * come from the form.
 */
const tokyo = new Address({
  name: 'Flat 4',
  address1: '2 Ginza',
  address2: 'Chuo',
  city: 'Tokyo',
  zipcode: '104',
  country: { _id: 'JP' },
});
const miles = (mileage_number: string) =>
  new PersonalMileage({
    mileage_airline_id: '2',
    mileage_airline_code: 'Z2',
    mileage_airline_name: 'Miles',
    mileage_number,
  });

/** Each form, filled in as its screen does it, and what the profile shows after it was saved. */
const forms = [
  {
    save: 'updatePersonalInformation',
    // The spaces around the names are there on purpose: the saved names are expected without them.
    fill: () => {
      const { titleId, midnameEn, birthdate } = personal();
      Object.assign(form.personalInformaion, { midnameEn, birthdate, firstnameEn: ' CHAI ', lastnameEn: 'DEE ' });
      form.personalInformaion.title = TitleNameManager.getTitleNameFromId(titleId);
      form.personalInformaion.nationality.id = 2;
    },
    saved: { firstnameEn: 'CHAI', lastnameEn: 'DEE', titleId: 1, birthdate: '1990-05-12', nationality: { id: 2 } },
  },
  {
    save: 'updateAccountName',
    fill: () => Object.assign(form.personalInformaion, { firstnameEn: ' CHAI ', lastnameEn: 'DEE' }),
    saved: { firstnameEn: 'CHAI', lastnameEn: 'DEE' },
  },
  {
    save: 'updateVaccinePersonal',
    fill: () => Object.assign(form.personalInformaion, { covidVaccine: 'No' }),
    saved: { covidVaccine: 'No' },
  },
  {
    save: 'updateContract',
    // The form has to be opened before it is typed into, as opening overwrites its fields. The
    // number loses its brackets, blank and hyphen on the way: "(089) 876-5432" is saved as
    // "0898765432". The emergency numbers are not touched and must come back as they were.
    fill: async () => {
      await openContact();
      form.mobileNumber.value = '(089) 876-5432';
      form.email = 'chai@example.com';
    },
    saved: {
      contact: {
        phone: { ccode: '66', number: '0898765432', type: 'default' },
        emergencyHomeNumber: { cnumber: '+662-123-4567' },
        emergencyMobileNumber: { cnumber: '+6682-345-6789' },
        email: 'chai@example.com',
      },
    },
  },
  {
    save: 'updateCurrentAddress',
    // Edits a copy. With the held address changed directly, the expected road would show in the
    // profile without any save.
    fill: () => {
      form.currentAddress = copyRecord(personal().address);
      form.currentAddress.road = 'Charoen Krung';
    },
    saved: { address: { type: 'THAI', addressno: '99/1', road: 'Charoen Krung' } },
  },
  {
    save: 'updateTaxInvoiceAddress',
    fill: () => {
      form.taxInvoiceAddress = copyRecord(tokyo);
    },
    saved: { taxinvoiceaddress: { type: 'ETC', city: 'Tokyo', address1: '2 Ginza', country: { nameEn: 'Japan' } } },
  },
  {
    save: 'addMileagePersonal',
    fill: () => {
      form.mileage = miles('777');
    },
    saved: { mileage: [{ mileage_number: '12345678' }, { mileage_number: '777' }] },
  },
  {
    save: 'updateMileagePersonal',
    // The id comes first, because `getMileageById` looks the entry up by it and gives an empty one
    // when nothing matches. It returns a copy, so the new number reaches the profile only through
    // the save.
    fill: () => {
      form.selectedMileageID = personal().mileage[0]!.id;
      form.mileage = form.getMileageById;
      form.mileage.mileage_number = '778';
    },
    saved: { mileage: [{ mileage_number: '778' }] },
  },
  {
    save: 'deleteMileagePersonal',
    fill: () => {
      form.mileage = copyRecord(personal().mileage[0]!);
    },
    saved: { mileage: [] },
  },
  {
    save: 'createPersonalPassport',
    // The flag makes the save an update, with PUT. The fields that are not typed here, such as the
    // height, are expected to survive it.
    fill: () => {
      form.isPassportEdit = true;
      form.personalInformaion.passport = new PersonalPassport(personal().passport);
      form.personalInformaion.passport.no = 'BB7654321';
    },
    saved: {
      passport: {
        no: 'BB7654321',
        title_id: 1,
        gender_id: 1,
        height: '170',
        nationality: { code: 'TH' },
        issuedBy: 'MINISTRY OF FOREIGN AFFAIRS',
      },
    },
  },
  { save: 'deletePersonalPassport', fill: () => {}, saved: { passport: undefined } },
] as const;

// The answer of `submit` is the key of the message that was shown. Some keys are in capitals and
// some are not, hence the `i` in the pattern.
test.each(forms)('$save: what is saved shows in the profile', async ({ save, fill, saved }) => {
  await fill();
  expect(await app.submit(form, save)).toMatch(/SUCCESS/i);
  expect(personal()).toMatchObject(saved);
  // Passport saves leave by `reset`, so both ways out are added up: the form must be left exactly
  // once.
  expect(app.navigation.pop.mock.calls.length + app.navigation.reset.mock.calls.length).toBe(1);
});

test.each(forms)('$save: a refusal is told, and leaves the profile as it was', async ({ save, fill }) => {
  await fill();
  // Taken after the fill, so that only the save can make a difference, and as text, so that a
  // later change of the same object cannot alter it.
  const before = JSON.stringify(personal());
  world.faults.push({ path: '/CMS', kind: 'refused', times: 1 });
  expect(await app.submit(form, save)).toMatch(/FAIL|ERROR/i);
  expect(JSON.stringify(personal())).toBe(before);
  // A refused save leaves the form as well, once.
  expect(app.navigation.pop.mock.calls.length + app.navigation.reset.mock.calls.length).toBe(1);
});

// The form is not in edit mode, as the CREATE in the key shows, so the passport is sent with POST.
// The reset leaves Passport as the only route, and going back cannot lead to the form again.
test('a member without a passport adds one, and comes back to it', async () => {
  app.member.person.passport = null;
  form.personalInformaion.passport = Object.assign(new PersonalPassport(personal().passport), { no: 'CC1' });
  expect(await app.submit(form, 'createPersonalPassport')).toBe('PROFILE.PASSPORT.CREATE.SUCCESS');
  expect(personal().passport?.no).toBe('CC1');
  expect(app.navigation.reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'Passport' }] });
});

test('who does not agree stays at the form, and nothing is sent', async () => {
  form.mileage = copyRecord(personal().mileage[0]!);
  // This resolves while the question is still open; the save depends on the button that is pressed
  // afterwards.
  await form.deleteMileagePersonal(app.alert, app.navigation);
  expect(app.alert).toMatchObject({ visible: true, buttonRow: true, icon: 'Delete_32px' });
  // The first action is the one that declines: the alert closes, no screen is left, and the
  // service still has its one entry.
  await app.alert.actions?.[0]?.onPress();
  expect([app.alert.visible, app.navigation.pop.mock.calls, app.member.person.mileage.length]).toEqual([false, [], 1]);
});

test('who is signed out while an address is saved is told nothing', async () => {
  form.currentAddress = copyRecord(tokyo);
  // Signs out in the middle of the save and then reports a failure. That failure would normally be
  // told, but this save is marked `forMemberOnly`.
  vi.spyOn(app.root.AccountProfileStore.ProfileStore, 'updateCurrentAddress').mockImplementation(async () => {
    AuthManager.clear();
    return false;
  });
  expect(await app.submit(form, 'updateCurrentAddress')).toBe('');
  expect(app.navigation.pop).not.toHaveBeenCalled();
});

// Moving from a Thai to a foreign address takes two requests, a delete and an add. Each loses its
// answer in turn, and the move must still end as a success.
test.each(['/address/delete', '/address/etc/add'])(
  'an address moves abroad though the answer of %s is lost',
  async (path) => {
    form.currentAddress = copyRecord(tokyo);
    loseAnswer(path);
    expect(await app.submit(form, 'updateCurrentAddress')).toBe('PROFILE.UPDATE.CURRENT.ADDRESS.SUCCESS');
    expect(app.member.person.address).toMatchObject({ type: 'ETC', city: 'Tokyo' });
  },
);

test('an address that moves abroad takes the place of the old one, which stays when the new one is refused', async () => {
  form.currentAddress = copyRecord(tokyo);
  // Only the first attempt to add is refused. The Thai address must then be there with its road
  // and sub-district, and the second submit sends the same form again and gets through.
  world.faults.push({ path: '/address/etc/add', kind: 'refused', times: 1 });
  expect(await app.submit(form, 'updateCurrentAddress')).toBe('PROFILE.UPDATE.CURRENT.ADDRESS.FAIL');
  expect(app.member.person.address).toMatchObject({ type: 'THAI', road: 'Rama IV', subdistrict: { _id: 1001 } });
  await app.submit(form, 'updateCurrentAddress');
  expect(app.member.person.address).toMatchObject({ type: 'ETC', address1: '2 Ginza' });
});

test('a number that was added counts though the answer is lost', async () => {
  form.mileage = miles('777');
  loseAnswer('/mileage');
  expect(await app.submit(form, 'addMileagePersonal')).toBe('mileage.add.success.title');
  // The array has to match in length too, so a number that was added twice would fail here.
  expect(personal().mileage).toMatchObject([{ mileage_number: '12345678' }, { mileage_number: '777' }]);
});

test('an account name leaves the other names alone', async () => {
  app.member.person.midname_en = 'ANAN';
  // The name was changed at the service only, so the profile is loaded again before the form is
  // saved.
  await app.held.setupProfileInfo();
  Object.assign(form.personalInformaion, { firstnameEn: 'CHAI', lastnameEn: 'JAIDEE' });
  await app.submit(form, 'updateAccountName');
  const { firstname_en, firstname, midname_en, lastname } = app.member.person;
  // The first name in Thai follows the new English one, while the Thai last name stays.
  expect([firstname_en, firstname, midname_en, lastname]).toEqual(['CHAI', 'CHAI', 'ANAN', 'ใจดี']);
});

test('the contact form opens with the stored numbers; without a phone number there is none to hide', async () => {
  await AuthManager.setActivity(VISIBILITY_PHONE);
  // Without a `cnumber` there is nothing to format, so the form falls back on `number` and shows
  // "12".
  Object.assign(personal().contact.emergencyMobileNumber, { cnumber: '', number: '12' });
  await openContact();
  expect(form).toMatchObject({
    mobileNumber: { phoneCode: { code: '66' }, value: '081 234 5678' },
    homeNumberEmergency: { value: '02 123 4567' },
    mobileNumberEmergency: { value: '12' },
    email: 'demo@example.com',
  });
  // Saving an empty number must also switch off the setting that was turned on at the start of
  // this test.
  form.mobileNumber.value = '';
  await app.submit(form, 'updateContract');
  expect([personal().contact.phone.number, await AuthManager.checkActivity(VISIBILITY_PHONE)]).toEqual(['', false]);
});

test('what is stored may break the rules; what is typed may not', async () => {
  const { contact } = personal();
  Object.assign(contact, { email: 'สมชาย@example.com' });
  Object.assign(contact.emergencyMobileNumber, { cnumber: '', number: '12' });
  // Opening the form remembers the contact as stored, and a row equal to it is "normal" where it
  // would be an error. So "12" is let through, but "123" differs from what is stored and blocks
  // the save. An emptied number is fine again, and the new address passes by the rule itself.
  await openContact();
  expect(form).toMatchObject({ checkEmailContact: 'normal', checkPhoneNumberEmergency: 'normal' });
  expect(form.disableContactSave).toBe(false);
  form.mobileNumberEmergency.value = '123';
  expect([form.checkPhoneNumberEmergency, form.disableContactSave]).toEqual(['error', true]);
  form.mobileNumberEmergency.value = '';
  form.email = 'somchai+travel@example.com';
  expect([form.checkEmailContact, form.disableContactSave]).toEqual(['pass', false]);
});

test('a second press while a number is being added sends nothing', async () => {
  form.mileage = miles('555');
  const add = vi.spyOn(form.store, 'addMileagePersonal');
  // Both presses start before either is finished. Adding asks no question, so the first press goes
  // straight to the save, and the spy must see that one call alone.
  await Promise.all([1, 2].map(() => form.addMileagePersonal(app.alert, app.navigation)));
  expect([add.mock.calls.length, app.navigation.pop.mock.calls.length]).toEqual([1, 1]);
});

test.each([true, false])('a tap on the selected tab (same as current: %s) keeps what was typed', (same) => {
  form.currentAddress = copyRecord(tokyo);
  // The flag is set directly, without the tab handler, so nothing is copied yet. "Osaka" differs
  // from the current address and from an empty one: either refill would show.
  form.sameAsCurrent = same;
  form.taxInvoiceAddress.city = 'Osaka';
  form.onClickButtonTab(same);
  expect([form.sameAsCurrent, form.taxInvoiceAddress.city]).toEqual([same, 'Osaka']);
});

test("a passport's countries are kept by their ids, in both languages; an unknown one is refused", async () => {
  form.fillPassport(personal().passport);
  const { issued_country, nationality } = form.personalInformaion.passport;
  // The Thai name is not set here; after the save it is expected to match the new id.
  Object.assign(issued_country, { id: 'JP', nameEn: 'Japan' });
  await app.submit(form, 'createPersonalPassport');
  expect(personal().passport).toMatchObject({ issued_country: { nameTh: 'ญี่ปุ่น' }, nationality: { name: 'Thailand' } });
  // `nationality` was taken from the form before the first save and must still belong to it, or
  // the unknown id would not reach the second one.
  nationality.id = 9999;
  expect(await app.submit(form, 'createPersonalPassport')).toBe('PROFILE.PASSPORT.UPDATE.FAIL');
});

test('a name in Thai outlasts a save, until its English one changes', async () => {
  // Filled from the stored owner, so a name that is not typed over equals the stored one. Only the
  // last name changes, and only its Thai form is replaced.
  form.fillPersonal(app.root.AccountProfileStore.FamilyStore.ownerInformation!);
  Object.assign(form.personalInformaion, { birthdate: '1991-01-02', lastnameEn: 'DEE' });
  await app.submit(form, 'updatePersonalInformation');
  expect(app.member.person).toMatchObject({ birthdate: '1991-01-02', firstname: 'สมชาย', lastname: 'DEE' });
});

test('whoever went back during a save is told of it, and stays where they are', async () => {
  form.personalInformaion.covidVaccine = 'No';
  // The screen is no longer in front: the message still appears, but a `pop` would close whatever
  // screen is there now.
  app.navigation.isFocused.mockReturnValue(false);
  expect(await app.submit(form, 'updateVaccinePersonal')).toBe('update.vaccine.success.title');
  expect(app.navigation.pop).not.toHaveBeenCalled();
});
