/*
 * Runs the insurance form against the sandbox services, from the entries of a passenger to the
 * record that the insurer holds. Before each test a new reservation is made, the add-on step loads
 * and the adult's form is completed, so a test changes only what it is about. Faults pushed to
 * `world` make a path fail or answer slowly. `traveller` is the sandbox's own object, so its
 * `insured` shows what was stored. After a purchase `load` has to run again, as it swaps `form`
 * for the one of the newly listed step.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { APIManager } from '@/core/network/APIManager';
import { rootStore } from '@/core/rootStore';
import { loadFormLists } from '@/modules/checkout/managers/loadFormLists';
import { savedContact, savedPassenger } from '../../../../../../sandbox/flight/flightPassengers.ts';
import { findOffers, seatsLeft } from '../../../../../../sandbox/flight/offers.ts';
import { makeReservation, type Traveller } from '../../../../../../sandbox/flight/reservations.ts';
import { inDays } from '../../../../../../test/searchFlights';
import { startServices } from '../../../../../../test/services';
import { wrongBody } from '../../../../../../test/wrongBody';
import { FlightAlertManager } from '../../../managers/FlightAlertManager';
import type { AddonUIStore } from '../../stores/AddonUIStore';
import type { UpdateInsuredParams } from '../api/UpdateInsuredAPIRequest';
import { AddressManager } from '../managers/AddressManager';
import { InsuranceManager } from '../managers/InsuranceManager';
import { InsuredDetailItemUIStore } from './InsuredDetailItemUIStore';

const { world } = await startServices();
await AppMenuConfigManager.fetch();
/**
 * The last digit is a check digit. The first twelve, weighted 13 down to 2, add up to 146; 146
 * modulo 11 is 3, and 11 - 3 gives 8.
 */
const CITIZEN = '1101700230708';
const UPDATE = '/insured/update';

let addons: AddonUIStore;
let reservationId: string;
let traveller: Traveller;
let form: InsuredDetailItemUIStore;
const insurance = () => addons.addonItemUIStore.INSURANCE!;

/** The step loads, as it does each time it opens. */
async function load() {
  // Listing the add-ons builds new forms, so `form` has to be looked up again. Its entries are
  // complete only after `arrival`.
  await addons.getListAddon(reservationId);
  form = insurance().insuredDetail.get(traveller.uuid)!;
  expect(await form.lookup.arrival()).toBe(true);
}
/** The lists write "Father/Mother" and "Suriyawong (Surawong)". */
async function complete() {
  const { address } = form;
  // The blanks here, in the names and in the address line must be gone from what the insurer
  // receives, but stay in the form: a later test expects them there.
  form.enterPassportOrCitizen(` ${CITIZEN} `);
  const relationship = InsuranceManager.getRelationshipFromCode('PARENT');
  form.enterBeneficiary({ selectedTitleIndex: 1, firstname: ' SOMSRI', lastname: 'SUKSAN ', relationship });
  address.setLine(' 99-1 ถนนสีลม ');
  // Each pick has to be awaited, because it loads the list in which the next place is found. The
  // last one brings the postal code.
  await address.pickProvince(address.provinceList.find(({ provinceName }) => provinceName === 'Bangkok'));
  await address.pickDistrict(address.districtList.find(({ amphurName }) => amphurName === 'Bang Rak'));
  await address.pickSubDistrict(
    address.subDistrictList.find(({ districtName }) => districtName.startsWith('Suriyawong')),
  );
}
async function buy() {
  // Saving the form only picks the plan. The `onSubmit` of the insurance store buys it.
  await form.submit();
  insurance().consentUseAndCollectionPersonalInfo = true;
  await insurance().onSubmit();
}
/**
 * The values come in the order line, province, district, sub-district, postal code.
 */
const places = () => Object.values(form.addressFieldMetadata).map(({ value }) => value);

// A Thai adult and an infant fly abroad; the adult's form is complete.
beforeEach(async () => {
  // `world` is shared by the tests, so faults that one left behind are dropped before the next.
  world.faults.length = 0;
  const offers = findOffers({ from: 'BKK', to: 'NRT', day: inDays(30), cabin: 'ECONOMY' });
  const held = makeReservation([offers.find((offer) => seatsLeft(offer) !== 0)!.key], ['adult', 'infant']);
  const name = { title: 3, firstName: 'MALI', lastName: 'SUKSAN', birthDate: '1990-05-12' };
  traveller = held.travellers[0]!;
  traveller.details = savedPassenger(world, { ...name, nationalityId: 1, passport: { number: 'AA1234567' } });
  const phone = { phoneCountryCodeId: 1, phoneNumber: '0891112222' };
  held.contact = savedContact(world, { firstname: 'MALI', lastname: 'SUKSAN', email: 'mali@example.com', ...phone });
  // The sandbox has to know the reservation before the cart fetches it below.
  world.flights.reservations.set(held.id, held);
  reservationId = held.id;
  const root = RootStore.create();
  FlightAlertManager.init();
  addons = root.FlightRootStore.AddonUIStore;
  // A form reads the passenger titles and the reservation's contact while it is built, so both
  // lookups have to finish before `load`.
  await Promise.all([loadFormLists(root), addons.CartStore.fetchReservation(held.id)]);
  await load();
  await complete();
});

describe('saving', () => {
  it('tells the insurer, trimmed and with short codes, and picks the plan without buying it', async () => {
    form.enterInsured({ email: 'mali@example.com ' });
    // A second save of the same form succeeds too, and must not add a second pick.
    expect([await form.submit(), await form.submit()]).toEqual([true, true]);
    // The contact's 0891112222 goes out as 089-111-2222 with calling code 66, and title index 1 of
    // the beneficiary as "Mrs". Places are reduced to id and code, where an id may be a number or
    // text.
    expect(traveller.insured).toEqual({
      ssrKey: traveller.insuranceKey,
      insured: {
        type: 'adult',
        title: 'Ms',
        firstName: 'MALI',
        lastName: 'SUKSAN',
        birthDate: '1990-05-12',
        nationCountry: { code: 'TH' },
        passport: { number: 'AA1234567', expiryDate: '' },
        nationalIDCard: { number: CITIZEN, expiryDate: '' },
        phoneNumber: { countryCode: '66', number: '089-111-2222' },
        email: 'mali@example.com',
      },
      beneficiary: { title: 'Mrs', firstName: 'SOMSRI', lastName: 'SUKSAN', relationship: 'PARENT' },
      address: {
        address: '99-1 ถนนสีลม',
        province: { id: 1, code: '10' },
        district: { id: '102', code: '02' },
        subDistrict: { id: 1005, code: '02' },
        postalCode: '10500',
      },
    });
    // The first amount counts the pick, the second only what is bought: 449 against 0.
    expect([insurance().totalAmount, insurance().totalAmountWithoutClone]).toEqual([449, 0]);
  });

  // Each case spoils one entry of a complete form, so the refusal can only come from that entry.
  // The first number differs from the right one in its check digit alone, 9 for 8.
  it.each<[string, () => unknown]>([
    ['a wrong check digit', () => form.enterPassportOrCitizen('1101700230709')],
    ['no citizen number', () => form.enterPassportOrCitizen('')],
    ['no title', () => form.enterInsured({ selectedTitleIndex: -1 })],
    ['half an e-mail address', () => form.enterInsured({ email: 'mali@example' })],
    ['no phone number', () => form.enterPhone({ value: '' })],
    ['no calling code', () => form.enterPhone({ phoneCode: undefined })],
    ['a beneficiary without a title', () => form.enterBeneficiary({ selectedTitleIndex: -1 })],
    ['a name of blanks', () => form.enterBeneficiary({ lastname: '  ' })],
    ['an address of blanks', () => form.address.setLine('  ')],
    ['a slash in the address', () => form.address.setLine('99/1')],
    ['no sub-district', () => form.address.pickSubDistrict()],
  ])('sends nothing with %s', async (_name, spoil) => {
    // Picking a sub-district is asynchronous, so the change is awaited before the form is
    // submitted.
    await spoil();
    expect([await form.submit(), traveller.insured]).toEqual([false, undefined]);
  });

  it('that is refused tells so and picks nothing, and can be tried again', async () => {
    world.faults.push({ path: UPDATE, kind: 'refused', times: 1 });
    // The array is evaluated from left to right, so `loading` and the quantity are read after the
    // save has ended. The fault holds for one request, which lets the next save through.
    expect([await form.submit(), form.loading, insurance().quantityWithClone]).toEqual([false, false, 0]);
    expect(rootStore().AlertStore.visible).toBe(true);
    expect([await form.submit(), insurance().quantityWithClone]).toEqual([true, 1]);
  });

  it('picks nothing once the screens have closed', async () => {
    // The save is not awaited yet, so `leave` comes while the request is still out.
    const saving = form.submit();
    form.leave();
    expect([await saving, insurance().quantityWithClone]).toEqual([false, 0]);
  });
});

describe('the form of a step that opens again', () => {
  it('shows what the insurer holds of a bought plan, with the lists of its address', async () => {
    // This address differs from the contact's, so finding it after the reload proves that it came
    // from the insurer's record.
    form.enterInsured({ email: 'policy@example.com' });
    await buy();
    await load();
    expect(form.insured).toMatchObject({ citizenNumber: CITIZEN, email: 'policy@example.com' });
    expect(form.beneficiary).toMatchObject({ selectedTitleIndex: 1, relationship: { code: 'PARENT' } });
    expect(places()).toEqual(['99-1 ถนนสีลม', 'Bangkok', 'Bang Rak', 'Suriyawong (Surawong)', '10500']);
    // The lists are needed as well as the chosen names, or the customer could not change a
    // district without picking the province again.
    expect([form.address.districtList.length, form.address.subDistrictList.length]).toEqual([4, 3]);
    expect(form.isAllValid).toBe(true);
  });

  it('insures the traveller as the traveller form has them by now', async () => {
    await buy();
    // The stored record loses its nationality while the traveller gets a new name and birth date.
    // The form has to take all three from the traveller, and the save has to write them back.
    Object.assign((traveller.insured as UpdateInsuredParams).insured, { nationCountry: null });
    traveller.details = { ...traveller.details, firstname: 'MALEE', birthDate: '1991-05-12' };
    await load();
    expect(await form.submit()).toBe(true);
    expect(traveller.insured).toMatchObject({
      insured: { firstName: 'MALEE', birthDate: '1991-05-12', nationCountry: { code: 'TH' } },
    });
  });

  it.each<[string, () => unknown]>([
    ['is empty', () => Object.assign(traveller, { insured: {} })],
    ['cannot be read', () => world.faults.push({ path: '/insured', kind: 'refused', times: 1 })],
  ])('starts from the passenger when the record %s', async (_name, spoil) => {
    // The order matters: the plan is bought with a good record, which is spoiled only before it is
    // read again. `load` still expects the lookup to arrive, so neither case may count as a failed
    // lookup.
    await buy();
    spoil();
    await load();
    expect([form.insured.firstname, form.insured.email, form.beneficiary.firstname]).toEqual([
      'MALI',
      'mali@example.com',
      '',
    ]);
  });

  it('is for the own first offer; only the test mode has one for a passenger without', async () => {
    const plans = () => [...insurance().insuredDetail.values()].map(({ ssr }) => ssr.structure.key);
    // The infant has no plan of its own and so gets no form, until the test mode supplies the
    // sample.
    expect(plans()).toEqual([traveller.insuranceKey]);
    vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => (key === 'addon.ui.test.mode' ? '1' : undefined));
    await load();
    expect(plans()).toEqual([traveller.insuranceKey, 'sample-cover']);
  });
});

describe('a traveller who is saved anew after the plan was bought', () => {
  // Saves through the traveller form of the booking, not through the insurance form. The passenger
  // is read from the cart on each call, so a second save starts from what the first one left
  // there. `change` is assigned last and can override the passport entries.
  const save = (change: object) => {
    const { PassengerDetailItemUIStore: passenger } = addons.flightRootStore.BookingInformationStore;
    passenger.init(addons.CartStore.reservation!.passengers[0]!, 0, 'inter');
    const passportIssuingCountry = PhoneCodeCountryManager.countries[0];
    Object.assign(passenger, { passportExpiryDate: '2040-01-01', passportIssuingCountry, ...change });
    return passenger.submit();
  };
  const holds = () => traveller.insured as UpdateInsuredParams;

  it('is insured so, with what the insurance form alone asked for', async () => {
    await buy();
    const { insured, ...rest } = holds();
    expect(await save({ firstname: 'MALEE', passportNumber: 'AA7654321' })).toBe(true);
    // The expiry date typed in the traveller form, 2040-01-01, does not reach the insurer; the
    // number does.
    const passport = { number: 'AA7654321', expiryDate: '' };
    expect(traveller.insured).toEqual({ ...rest, insured: { ...insured, firstName: 'MALEE', passport } });
  });

  it('is insured without the identity card of somebody else', async () => {
    await buy();
    // Both the first name and the birth date differ, which makes this another person. With only
    // the name changed, as in the test above, the card number stays.
    expect(await save({ firstname: 'DAO', birthDate: '1985-01-02' })).toBe(true);
    expect(holds().insured).toMatchObject({
      firstName: 'DAO',
      birthDate: '1985-01-02',
      nationalIDCard: { number: '' },
    });
  });

  // The two paths are the reading of the insurer's record and its update, so the save is tried
  // with a failure at either step.
  it.each(['/insured?', UPDATE])(
    'is not saved when the insurer does not answer at %s, and can be saved again',
    async (path) => {
      await buy();
      world.faults.push({ path, kind: 'refused', times: 1 });
      // The insurer still has the old name, although the airline has already taken the new one.
      expect([await save({ firstname: 'MALEE' }), holds().insured.firstName]).toEqual([false, 'MALI']);
      expect(rootStore().AlertStore.visible).toBe(true);
      expect(addons.CartStore.reservation?.passengers[0]?.firstname).toBe('MALEE'); // the airline has it
      const ignoreNoMore = wrongBody('/passenger/');
      // This save fails before the airline's answer can be used. It must not make the form forget
      // that the insurer still waits for MALEE.
      expect(await save({ firstname: 'DAO' })).toBe(false);
      ignoreNoMore();
      // The name equals what the cart already holds, yet the insurer has to be told now.
      expect([await save({ firstname: 'MALEE' }), holds().insured.firstName]).toEqual([true, 'MALEE']);
    },
  );

  // `followPeople` puts new forms in the place of the old ones, so `form` has to be fetched again
  // before anything is read from it.
  const listAnew = async () => {
    await addons.followPeople();
    form = insurance().insuredDetail.get(traveller.uuid)!;
    await form.lookup.arrival();
  };

  it.each([
    ['finds', { firstname: 'MALEE' }, ` ${CITIZEN} `],
    ['finds, but for the identity card of somebody else,', { firstname: 'DAO', birthDate: '1985-01-02' }, ''],
  ])('%s what was typed for a plan that is not bought yet', async (_name, change, citizenNumber) => {
    // Read before the save, because the address has to survive the change of forms.
    const typed = places();
    await save(change);
    await listAnew();
    // The number is handed over as typed, with its blanks. In the second case it is dropped, while
    // the address and the beneficiary stay.
    expect(form.insured).toMatchObject({ firstname: change.firstname, citizenNumber });
    expect([places(), form.beneficiary.firstname]).toEqual([typed, ' SOMSRI']);
  });

  it('has provinces to choose from, also if their first lookup was refused', async () => {
    // With no provinces kept, the next form has to ask the service and meets the fault. The form
    // that follows takes over the address of this failed one and must still offer the whole list.
    AddressManager.clearProvinces();
    world.faults.push({ path: '/thailand-provinces', kind: 'refused', times: 1 });
    await addons.getListAddon(reservationId);
    expect(await insurance().insuredDetail.get(traveller.uuid)!.lookup.arrival()).toBe(false);
    await save({ firstname: 'MALEE' });
    await listAnew();
    expect(form.address.provinceList.length).toBeGreaterThan(70);
  });

  it('needs no insurer without a plan', async () => {
    // This fault would make the save fail if it asked the insurer at all, so success shows that
    // nothing is sent without a bought plan.
    world.faults.push({ path: '/insured', kind: 'refused' });
    expect(await save({ firstname: 'MALEE' })).toBe(true);
  });
});

it.each([
  ['refused', () => world.faults.push({ path: '/thailand-provinces', kind: 'refused', times: 1 })],
  ['answered by somebody else', () => vi.spyOn(APIManager, 'fetch').mockResolvedValueOnce({ data: '<html>' } as never)],
])('the form is filled later when a lookup was %s', async (_name, spoil) => {
  // With the provinces cleared the new form has to fetch them. Its relationships are loaded and
  // its plan is not bought, so the province lookup is the one that meets the spoiled answer.
  AddressManager.clearProvinces();
  const { addonUIStore, passenger, ssr } = form;
  spoil();
  // The constructor starts the lookup, so the fault has to be in place by now. The first `arrival`
  // reports that failed lookup, and the second one tries again.
  const late = new InsuredDetailItemUIStore(addonUIStore, addonUIStore.reservation!, passenger, ssr);
  expect([await late.lookup.arrival(), late.isReady]).toEqual([false, false]);
  expect([await late.lookup.arrival(), late.isReady]).toEqual([true, true]);
  expect(late.address.provinceList.length).toBeGreaterThan(70);
});

describe('the address', () => {
  it('is emptied below a pick, also of the same place', async () => {
    // The same province is picked again, and still the three values below it are emptied.
    await form.address.pickProvince(form.address.province);
    expect(places().slice(1)).toEqual(['Bangkok', '', '', '']);
    const { district, subDistrict } = form.addressFieldMetadata;
    // The district can be chosen at once. The sub-district stays disabled until a district is
    // picked.
    expect([district.disabled, subDistrict.disabled, form.address.subDistrictList]).toEqual([false, true, []]);
  });

  it('takes no late answer to an earlier pick', async () => {
    const { address } = form;
    world.faults.push({ path: '/thailand-zip-codes', kind: 'slow', ms: 80, times: 1 });
    world.faults.push({ path: '/thailand-amphurs', kind: 'slow', ms: 80, times: 1 });
    // Neither pick is awaited here, so both answers are out when Phuket is picked. Each fault
    // slows one request, which leaves the lookup for Phuket fast: its districts arrive first, and
    // the answers for Bangkok come some 80 ms later and must be ignored.
    const late = [address.pickSubDistrict(address.subDistrict), address.pickProvince(address.province)];
    await address.pickProvince(address.provinceList.find(({ provinceName }) => provinceName === 'Phuket'));
    await Promise.all(late);
    expect(address.districtList.map(({ amphurName }) => amphurName)).toEqual(['Kathu', 'Mueang Phuket', 'Thalang']);
    expect(address.postalCode).toBe('');
  });

  it('stays without a postal code after a failed lookup, until the next pick', async () => {
    const { address } = form;
    world.faults.push({ path: '/thailand-zip-codes', kind: 'refused', times: 1 });
    await address.pickSubDistrict(address.subDistrict);
    expect(address.postalCode).toBe('');
    // Picking the same sub-district once more is enough to repeat the lookup.
    await address.pickSubDistrict(address.subDistrict);
    expect(address.postalCode).toBe('10500');
  });
});
