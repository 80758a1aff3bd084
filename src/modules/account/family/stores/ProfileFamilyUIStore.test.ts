/*
 * Drives the family member's forms from filling in to the message shown, against test services in
 * which faults can be planted. One table of forms feeds two runs: each form is saved and must show
 * in the family, then is refused and must leave the family untouched. Single tests follow for
 * adding, lost answers, removal and namesakes. The tests share one world, so the order inside each
 * matters: select a member, fill the form, plant the fault, then submit.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { startServices } from '../../../../../test/services';
import { signedIn } from '../../../../../test/signedIn';
import { GenderManager } from '../../lookups/GenderManager';
import { TitleNameManager } from '../../lookups/TitleNameManager';
import { Address } from '../../models/Address';
import { copyRecord } from '../../models/copyRecord';
import { PersonalInformation } from '../../models/PersonalInformation';
import { PersonalMileage } from '../../models/PersonalMileage';
import { PersonalPassport } from '../../models/PersonalPassport';
import type { ProfileFamilyUIStore } from './ProfileFamilyUIStore';

/**
 * Awaited at the top of the module, so the services run and the lookups are filled before any
 * test; person() needs a title from them.
 */
const { world } = await startServices();
await Promise.all([TitleNameManager.fetch(), GenderManager.fetch(), CountryPhoneCodeManager.fetch()]);

let app: Awaited<ReturnType<typeof signedIn>>;
let form: ProfileFamilyUIStore;
/**
 * A function, not a constant: each call reads the first member from the list as it then is, also
 * after a save.
 */
const suda = () => app.held.profileFamily[0]!;

// A fault that no request used up would hit the next test, so the list is emptied in place before
// signing in anew. The first member is selected by default; tests that add somebody must clear
// that.
beforeEach(async () => {
  world.faults.length = 0;
  app = await signedIn(world);
  app.held.selectFamilyId = suda().id ?? undefined;
  form = app.root.AccountProfileStore.ProfileFamilyUIStore;
});

/**
 * Known values are spread last and can replace the default title. The nationality is set
 * afterwards on the finished record.
 */
const person = (known: Partial<PersonalInformation>) => {
  const info = new PersonalInformation({ title: TitleNameManager.getTitleNameFromId(1), ...known });
  info.nationality.id = 1;
  return info;
};
/**
 * Names its state by id alone, while the saved address is expected to say Krabi. Forms get a copy,
 * since this record is shared by the tests.
 */
const krabi = new Address({
  addressno: '9',
  road: 'Beach Road',
  zipcode: '81000',
  IDnumber: '55',
  country: { _id: 'TH' },
  state: { _id: 8 },
  district: { _id: 118 },
  subdistrict: { _id: 1041 },
});
const miles = new PersonalMileage({ mileage_airline_id: '2', mileage_airline_name: 'Miles', mileage_number: '777' });

/** Each form of a family member, filled in as its screen does it, and what the family shows after it was saved. */
const forms = [
  {
    save: 'updatePersonalInformation',
    // The spaces around the first name are deliberate: the family must show it without them.
    fill: () => {
      form.personalInformaion = person({ firstnameEn: ' SUDARAT ', lastnameEn: 'JAIDEE', birthdate: '1991-11-04' });
    },
    saved: { firstnameEn: 'SUDARAT', birthdate: '1991-11-04', title: { _id: 1 }, covidVaccine: 'No' },
  },
  {
    save: 'updateVaccineFamily',
    fill: () => Object.assign(form.personalInformaion, { covidVaccine: 'Yes' }),
    saved: { covidVaccine: 'Yes' },
  },
  {
    save: 'updateContract',
    // Only the email is typed here. The phone number expected below has to come from the steps
    // before it.
    fill: () => {
      form.clearStorePhone();
      form.setStoreContact();
      form.email = 'suda@example.com';
    },
    saved: { contact: { phone: { number: '0823456789' }, email: 'suda@example.com' } },
  },
  {
    save: 'updateCurrentAddress',
    fill: () => {
      form.currentAddress = copyRecord(krabi);
    },
    refused: '/thai/add',
    saved: { address: { type: 'THAI', road: 'Beach Road', state: { nameEn: 'Krabi' } } },
  },
  {
    save: 'updateTaxInvoiceAddress',
    // The invoice address is not filled directly. Switching the tab after the current address is
    // set must bring over the road and the IDnumber 55.
    fill: () => {
      form.currentAddress = copyRecord(krabi);
      form.onClickButtonTab(true);
    },
    refused: '/thai/add',
    saved: { taxInvoiceAddress: { type: 'THAI', road: 'Beach Road', IDnumber: '55' } },
  },
  {
    save: 'addMileageFamily',
    fill: () => {
      form.mileage = copyRecord(miles);
    },
    saved: { mileage: [{ mileage_number: '87654321' }, { mileage_number: '777' }] },
  },
  {
    save: 'updateMileageFamily',
    // The id has to be set first, as getMileageById is read on the next line to find the entry
    // whose number becomes 778.
    fill: () => {
      form.selectedMileageID = suda().mileage[0]!.id;
      form.mileage = Object.assign(form.getMileageById, { mileage_number: '778' });
    },
    saved: { mileage: [{ mileage_number: '778' }] },
  },
  {
    save: 'deleteMileageFamily',
    // The deletion takes nothing but the id from this copy.
    fill: () => {
      form.mileage = copyRecord(suda().mileage[0]!);
    },
    saved: { mileage: [] },
  },
  {
    save: 'createPersonalPassport',
    // Starts from the stored passport and changes its number only, so the title, gender and
    // country expected below must survive the save.
    fill: () => {
      form.personalInformaion.passport = Object.assign(new PersonalPassport(suda().passport), { no: 'BB1' });
    },
    saved: { passport: { no: 'BB1', title_id: 2, gender_id: 2, issued_country: { id: 'TH' } } },
  },
  { save: 'deleteFamilyPassport', fill: () => {}, saved: { passport: { id: undefined, no: '' } } },
] as const;

// fill runs inside the test because form is assigned in beforeEach, after the table has been
// built.
test.each(forms)('$save: what is saved shows in the family', async ({ save, fill, saved }) => {
  fill();
  expect(await app.submit(form, save)).toMatch(/SUCCESS/i);
  // Listed fields alone are compared, but arrays must agree in length: an empty mileage list
  // really means none left, and an added entry must stand after the old one.
  expect(suda()).toMatchObject(saved);
  // The passport form leaves by reset, others by pop. The sum proves that the screen is left once,
  // whichever way is taken.
  expect(app.navigation.pop.mock.calls.length + app.navigation.reset.mock.calls.length).toBe(1);
});

test.each(forms)('$save: a refusal is told, and leaves the family as it was', async ({ save, fill, ...rest }) => {
  fill();
  // Kept as text, so that a change made inside the same objects would still show in the
  // comparison.
  const before = JSON.stringify(app.held.profileFamily);
  // The two address forms name the request to refuse; for the rest the fault is put on the general
  // path.
  world.faults.push({ path: 'refused' in rest ? rest.refused : '/CMS', kind: 'refused', times: 1 });
  expect(await app.submit(form, save)).toMatch(/FAIL|ERROR/i);
  expect(JSON.stringify(app.held.profileFamily)).toBe(before);
});

test('a new member is added, also without a birth date, and is no double of itself while the form closes', async () => {
  app.held.selectFamilyId = undefined;
  form.personalInformaion = person({ firstnameEn: 'MANEE', lastnameEn: 'JAIDEE' });
  expect(form.disableProfileSave).toBe(false);
  expect(await app.submit(form, 'updatePersonalInformation')).toBe('FAMILY.ADD.MEMBER.SUCCESS');
  expect(app.held.profileFamily.at(-1)).toMatchObject({ firstnameEn: 'MANEE', birthdate: undefined });
  // The reloaded list now holds MANEE under an id of her own while nobody is selected, so she
  // counts as a duplicate. The name still passes because the state is Saved.
  expect([form.isDuplicateMember, form.checkFirstNameNewMember]).toEqual([true, 'pass']);
  // Polled, since the state returns to Editing by a timer of 300 ms.
  await expect.poll(() => form.checkFirstNameNewMember).toBe('error');
});

test('what is added or removed counts though the answer is lost', async () => {
  form.mileage = copyRecord(miles);
  loseAnswer('/family/mileage/add');
  expect(await app.submit(form, 'addMileageFamily')).toBe('mileage.add.success.title');
  loseAnswer('/family/delete');
  expect(await app.submit(form, 'removeMember')).toBe('FAMILY.REMOVE.REMOVE.MEMBER.SUCCESS');

  // The removal above has left nobody selected, so this form adds. The four members become three
  // and then four again, with MANEE last.
  form.personalInformaion = person({ firstnameEn: 'MANEE', lastnameEn: 'JAIDEE' });
  loseAnswer('/family/add');
  expect(await app.submit(form, 'updatePersonalInformation')).toBe('FAMILY.ADD.MEMBER.SUCCESS');
  expect(app.held.profileFamily.map(({ firstnameEn }) => firstnameEn)).toEqual(['PHUPHA', 'FASAI', 'BOONMEE', 'MANEE']);
});

test('nobody is added twice where the answer is lost and the connection stays away', async () => {
  // Clears the selection before each try, so that every call is a request to add, and returns the
  // message told.
  const add = (birthdate: string, firstnameEn = 'MANEE ') => {
    app.held.selectFamily(undefined);
    form.personalInformaion = person({ firstnameEn, lastnameEn: 'JAIDEE', birthdate });
    return app.submit(form, 'updatePersonalInformation');
  };
  loseAnswer('/family/add');
  world.faults.push({ path: '/family/get', kind: 'cut', times: 2 });
  // The awaits run one after the other. Both tries must fail, as the list cannot be read to find
  // out whether the first one arrived.
  expect([await add('2001-02-03'), await add('2001-02-03')]).toEqual(Array(2).fill('FAMILY.ADD.MEMBER.FAIL'));
  expect(await add('2001-02-04')).toBe('FAMILY.ADD.MEMBER.SUCCESS'); // corrected meanwhile
  expect(await add('2001-02-05', 'MANA')).toBe('FAMILY.ADD.MEMBER.SUCCESS');
  // Skips the four members there from the start. One MANEE with the corrected date must remain,
  // not one for each try; MANA is somebody else and is added.
  const added = app.held.profileFamily.slice(4).map(({ firstnameEn, birthdate }) => [firstnameEn, birthdate]);
  expect(added).toEqual([
    ['MANEE', '2001-02-04'],
    ['MANA', '2001-02-05'],
  ]);
});

test('a refusal is told though somebody of the same names is there', async () => {
  app.held.selectFamily(undefined);
  form.personalInformaion = person({ firstnameEn: 'SUDA', lastnameEn: 'JAIDEE' });
  // A plain refusal must not be taken for a lost answer merely because a SUDA JAIDEE is already in
  // the list.
  world.faults.push({ path: '/family/add', kind: 'refused', times: 1 });
  expect(await app.submit(form, 'updatePersonalInformation')).toBe('FAMILY.ADD.MEMBER.FAIL');
});

test('an unreadable birth date is not saved as none', async () => {
  // Month 13 does not exist. As a member may lack a birth date, the bad one could otherwise slip
  // through as missing and wipe the stored date.
  form.personalInformaion = person({ firstnameEn: 'SUDA', lastnameEn: 'JAIDEE', birthdate: '1991-13-04' });
  expect(await app.submit(form, 'updatePersonalInformation')).toBe('FAMILY.ADD.MEMBER.FAIL');
  expect(suda().birthdate).toBe('1991-11-03');
});

test('a member who is removed is gone, with the screen; one who is not stays selected', async () => {
  // The deletion leaves through this navigation and not the one handed to the form, which must
  // stay unused to the end.
  const pop = vi.spyOn(DeeplinkManager.navigation, 'pop');
  const { id } = suda();
  world.faults.push({ path: '/family/delete', kind: 'refused', times: 1 });
  expect(await app.submit(form, 'removeMember')).toBe('FAMILY.REMOVE.REMOVE.MEMBER.FAIL');
  expect([app.held.selectFamilyId, app.held.getNumberFamily, pop.mock.calls.length]).toEqual([id, 4, 0]);

  world.faults.push({ path: '/family/get', kind: 'refused', times: 1 }); // also where the list cannot be read anew
  expect(await app.submit(form, 'removeMember')).toBe('FAMILY.REMOVE.REMOVE.MEMBER.SUCCESS');
  expect([app.held.selectFamilyId, app.held.getNumberFamily, pop.mock.calls.length]).toEqual([undefined, 3, 1]);
  expect(app.navigation.pop).not.toHaveBeenCalled();
});

test('without a selected member nothing is sent', async () => {
  app.held.selectFamilyId = undefined;
  expect(await app.submit(form, 'deleteFamilyPassport')).toBe('FAMILY.PASSPORT.DELETE.FAIL');
});

// The names are judged as a pair, so a namesake marks the last name too. Phupha differs from
// PHUPHA in case and is no duplicate.
test('another member of the same names stands in the way of a change, the edited one does not', () => {
  form.personalInformaion = person({ firstnameEn: 'SUDA', lastnameEn: 'JAIDEE' });
  expect([form.isDuplicateMember, form.disableProfileSave]).toEqual([false, false]);
  form.personalInformaion.firstnameEn = 'PHUPHA';
  expect([form.isDuplicateMember, form.disableProfileSave, form.checkLastNameNewMember]).toEqual([true, true, 'error']);
  form.personalInformaion.firstnameEn = 'Phupha';
  expect(form.isDuplicateMember).toBe(false);
});

test('a new birth date leaves the names in Thai alone', async () => {
  form.fillPersonal(suda());
  form.personalInformaion.birthdate = '1991-01-02';
  // Called directly to pass isUpdate. The save waits for the answer, so the last button of the
  // alert, the confirming one, is pressed by hand.
  await form.updatePersonalInformation(app.alert, app.navigation, true);
  await app.alert.actions?.at(-1)?.onPress();
  expect(suda()).toMatchObject({ birthdate: '1991-01-02', firstname: 'สุดา', lastname: 'ใจดี' });
});
