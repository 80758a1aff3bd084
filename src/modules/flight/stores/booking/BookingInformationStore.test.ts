/*
 * Drives the traveller step of a booking through the stores, against the services that
 * startServices sets up. Offers are searched once for two destinations, and the tests open
 * reservations from them with open(). Small helpers then fill the contact form or a passenger
 * form, and the tests check what was sent, what the step holds and what an alert says. The service
 * world is shared by all tests, so the hook before each one resets what they change and makes a
 * new root store.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { NationalityManager } from '@/core/lookups/NationalityManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Navigation } from '@/core/navigation/Navigation';
import { TitleNameManager } from '@/modules/account/lookups/TitleNameManager';
import { Family } from '@/modules/account/models/Family';
import { CountryCodeManager } from '@/modules/checkout/managers/CountryCodeManager';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { hasSeats, searchFlights } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { wrongBody } from '../../../../../test/wrongBody';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import { ReservationManager } from '../../managers/ReservationManager';
import { Passenger } from '../../models/booking/Passenger';
import type { Reservation } from '../../models/booking/Reservation';
import type { SearchResult } from '../../models/results/SearchResult';
import type { BookingInformationStore } from './BookingInformationStore';

/**
 * Awaited at module level, so the services are up before a hook or a test runs.
 */
const { world } = await startServices();
/**
 * CNX is the trip at home and NRT the one abroad, which decides whether a passport is needed. The
 * record is empty until beforeAll has filled it.
 */
const offers = {} as Record<'CNX' | 'NRT', SearchResult>;
// Searching once is enough, as an offer can be quoted again by each test. The last result of the
// search is read, and its first offer with seats is taken.
beforeAll(async () => {
  world.flights.usualStream.ms = 20;
  for (const to of ['CNX', 'NRT'] as const)
    offers[to] = (await searchFlights({ to })).at(-1)?.readOffers().find(hasSeats) as SearchResult;
});

/**
 * Both are replaced before each test, so a helper has to read them when it is called and must not
 * keep them.
 */
let root: RootStore;
let step: BookingInformationStore;
// Setting the length to 0 empties the same array that the service world holds. The travellers kept
// from an earlier booking are forgotten too, since they would fill the forms of the next test.
beforeEach(async () => {
  world.faults.length = 0;
  world.flights.sellsExtras = false;
  AuthManager.token = '';
  root = RootStore.create();
  FlightAlertManager.init();
  step = root.FlightRootStore.BookingInformationStore;
  await ReservationManager.forgetTravellers();
});

/** Quotes an offer and opens the traveller step. */
async function open(to: keyof typeof offers = 'CNX', adults = 2, children = 0): Promise<Reservation> {
  // The cart is told who travels before the offer is added, because the quote is made for those
  // travellers. The step then opens with the id of the reservation that the cart received.
  const { CartStore } = root.FlightRootStore;
  CartStore.init(adults, children, 0, 'THB');
  await CartStore.addItemsToCart([offers[to]]);
  await step.init(CartStore.reservation?.id ?? '');
  return CartStore.reservation as Reservation;
}
/**
 * The spy has no replacement, so requests still go out. Its list of calls is live and is filtered
 * only when the returned function runs: call this before the submit and the result after it.
 */
const calls = (path: string) => {
  const sent = vi.spyOn(globalThis, 'fetch').mock.calls;
  return () =>
    sent.filter(([url]) => String(url).includes(path)).map(([, options]) => JSON.parse(String(options?.body)));
};

/**
 * The first name and the address end in a blank, so the tests can tell typed text from cleaned
 * text.
 */
const typed = { firstname: 'SOMCHAI ', lastname: 'JAIDEE', email: 'somchai@example.com ' };
function typeContact(values: object = {}) {
  // Later values win: { firstname: 'BOONMEE' } replaces the name while JAIDEE and the address
  // stay. The number goes through its own setter, because phoneNumber is an object and not plain
  // text.
  const { ContactInformationStore: contact } = step;
  Object.assign(contact, { selectedTitleIndex: 0, ...typed, ...values });
  contact.setPhoneNumber('0812345678');
  return contact;
}
/**
 * The step has one passenger form, and init loads the passenger at the index into it. Opening
 * another passenger therefore changes the form that an earlier call returned.
 */
function openPassenger(index: number) {
  const { PassengerDetailItemUIStore: form } = step;
  const { passengers, flightPlan } = step.reservation as Reservation;
  form.init(passengers[index]!, index, flightPlan);
  return form;
}
/**
 * Object.assign returns its target, so the caller gets the live form and can submit it directly.
 * Opening comes first, since init would overwrite what was typed.
 */
const typePassenger = (index: number, firstname: string, values: object = {}) =>
  Object.assign(openPassenger(index), {
    selectedTitleIndex: 0,
    firstname,
    lastname: 'JAIDEE',
    birthDate: '1990-05-12',
    ...values,
  });

describe('the step', () => {
  it('goes on once everybody is saved, over the extras if there are any', async () => {
    const navigate = vi.fn();
    DeeplinkManager.navigation = { navigate } as unknown as Navigation;
    await open();
    expect(step).toMatchObject({ loading: false, isAllSaved: false, isDomestic: true });
    // Nothing is saved yet, so this must lead nowhere. It is checked at the end, where the list of
    // navigations holds only the two later ones.
    await step.submit();
    expect(await typeContact().submit()).toBe(true);
    expect(await typePassenger(0, 'SOMCHAI').submit()).toBe(true);
    // One of two passengers is saved, which is not enough to go on.
    expect(step.UIStore.submitButtonProps.disabled).toBe(true);
    expect(await typePassenger(1, 'SUDA').submit()).toBe(true);
    expect(step.UIStore.submitButtonProps.disabled).toBe(false);
    expect(step.reservation?.passengers.map(({ fullname }) => fullname)).toEqual([
      'MR SOMCHAI JAIDEE',
      'MR SUDA JAIDEE',
    ]);
    await step.submit();
    // The change is made at the service, so the reservation has to be fetched again before the
    // step can know of the extras. The same submit then goes to the add-ons and no longer to the
    // confirmation.
    world.flights.sellsExtras = true;
    await root.FlightRootStore.CartStore.refetchReservation();
    await step.submit();
    expect(navigate.mock.calls).toEqual([['ReservationConfirm'], ['AddonStack']]);
  });

  // The rows may name `booked`, which is declared further down, because their functions run only
  // when a test runs, after the whole block has been read.
  it.each([
    ['the reservation has expired', ({ id }: Reservation) => void world.flights.reservations.delete(id)],
    ['the reservation is booked already', ({ id }: Reservation) => void world.flights.reservations.set(id, booked(id))],
  ])('sends back to the search when %s', async (_name, spoil) => {
    const reservation = await open();
    // Only the service's record changes. The app still holds the good reservation until init asks
    // again.
    spoil(reservation);
    await step.init(reservation.id);
    expect(step).toMatchObject({ reservation: undefined, loading: false, isAllSaved: false });
    expect(root.AlertStore.header).toBe('alert.flight.reservation.error.message.default.header');
  });
  it('can be opened again when there was no answer', async () => {
    const { id } = await open();
    // One request is cut, so the first init fails and the retry from the alert gets through.
    world.faults.push({ path: '/reservation/', kind: 'cut', times: 1 });
    await step.init(id);
    const { reservation } = step;
    expect(reservation?.id).toBe(id);
    await root.AlertStore.actions?.[0]?.onPress();
    // Compares objects, not ids: the id stays the same, and only a new object shows that the
    // reservation was read again.
    await expect.poll(() => step.reservation).not.toBe(reservation);
    expect(step).toMatchObject({ loading: false, reservation: { id } });
  });
  // Makes a copy with a booking in it; the service's record changes only when a test stores the
  // copy.
  const booked = (id: string) => ({ ...world.flights.reservations.get(id)!, booking: { payment: {} } as never });

  it.each([
    ['is refused', () => void world.faults.push({ path: '/reservation/', kind: 'refused' })],
    ['is booked already', (id: string) => void world.flights.reservations.set(id, booked(id))],
  ])('tells nothing to somebody who has left it, when the reservation %s', async (_name, spoil) => {
    const { id } = await open();
    spoil(id);
    // The real method is taken before the spy replaces it; otherwise the replacement would call
    // itself without end.
    const { fetch } = ReservationManager;
    vi.spyOn(ReservationManager, 'fetch').mockImplementation((asked) => {
      // The request is started first and the step is left before the answer arrives, which is the
      // moment under test.
      const reply = fetch.call(ReservationManager, asked);
      step.leave();
      return reply;
    });
    await step.init(id);
    expect(root.AlertStore.visible).toBe(false);
    // The failed answer neither shows an alert nor takes away the reservation that was held.
    expect(step.reservation?.id).toBe(id);
  });
});

describe('the contact', () => {
  // The phone has a column of its own because it is set after the other values, over the number
  // that typeContact has entered.
  it.each([
    ['all is there', {}, '0812345678', true],
    ['no title', { selectedTitleIndex: -1 }, '0812345678', false],
    ['a Thai name', { firstname: 'สมชาย' }, '0812345678', false],
    ['a blank for a name', { lastname: ' ' }, '0812345678', false],
    ['an address without a domain', { email: 'somchai@' }, '0812345678', false],
    ['an international number', {}, '+66812345678', false],
    ['a number that Thailand does not have', {}, '12345', false],
    ['no number', {}, '', false],
  ])('%s', async (_name, values, phone, isValid) => {
    await open();
    const contact = typeContact(values);
    contact.setPhoneNumber(phone);
    expect(contact.isAllValid).toBe(isValid);
    const sent = calls('/contactInfo');
    expect(await contact.submit()).toBe(isValid);
    // An invalid form must stop before the network: submit answers false and no request goes to
    // /contactInfo.
    expect(sent()).toHaveLength(isValid ? 1 : 0);
  });

  it('is sent once, without the blanks that keyboards add', async () => {
    await open();
    const contact = typeContact();
    const sent = calls('/contactInfo');
    // Both submits start in the same turn. The second finds the first still running and answers
    // false, so a double press sends one request.
    expect(await Promise.all([contact.submit(), contact.submit()])).toEqual([true, false]);
    // The title chosen at index 0 is sent as id 1, so position and id must not be mixed up. The
    // country of the phone goes out as a number.
    expect(sent()).toEqual([
      {
        firstname: 'SOMCHAI',
        lastname: 'JAIDEE',
        email: 'somchai@example.com',
        phoneNumber: '0812345678',
        passengerTitleId: 1,
        phoneCountryCodeId: Number(CountryCodeManager.thailand?.id),
      },
    ]);
    expect(step.reservation?.contactInfo?.fullname).toBe('MR SOMCHAI JAIDEE');
    // The form takes over the cleaned name as well: 'SOMCHAI ' was typed and 'SOMCHAI' is left.
    expect(contact).toMatchObject({ firstname: 'SOMCHAI', stage: 'saved', loading: false });
  });

  it('a refusal takes nothing away: the traveller can go back and try again', async () => {
    await open();
    const contact = typeContact();
    // Only one request is cut, so the second submit at the end can succeed with the same values.
    world.faults.push({ path: '/contactInfo', kind: 'cut', times: 1 });
    expect(await contact.submit()).toBe(false);
    await root.AlertStore.actions?.[0]?.onPress();
    expect(root.AlertStore.visible).toBe(false);
    // Compared with what was typed, blanks included: a failed save does not even tidy the fields.
    expect(contact).toMatchObject(typed);
    expect(await contact.submit()).toBe(true);
  });

  it.each([
    ['the save', '/contactInfo'],
    ['the save and the reading back', '/reservation/'],
  ])('a wrong body for %s saves nothing, and form and cart keep what they hold', async (_name, path) => {
    const { id } = await open();
    // A first save puts SOMCHAI in the reservation. BOONMEE is then typed over it, so a form that
    // fell back to the saved values would be noticed.
    await typeContact().submit();
    const contact = typeContact({ firstname: 'BOONMEE' });
    wrongBody(path);
    expect(await contact.submit()).toBe(false);
    // Fetching again under the same fault must not empty the cart: the reservation keeps its id
    // and the form keeps BOONMEE.
    await root.FlightRootStore.CartStore.refetchReservation();
    expect([contact.firstname, step.reservation?.id, root.AlertStore.visible]).toEqual(['BOONMEE', id, true]);
    wrongBody('/passenger/');
    expect(await typePassenger(0, 'SOMCHAI').submit()).toBe(false);
  });

  it('is saved as the service writes it, also when it is saved again, but not with an address that was not taken', async () => {
    await open();
    // The service writes 0812345678 as 081-234-5678, and this difference must not count as a
    // failed save. The second round does the same with a number that is already stored in the
    // service's form.
    for (const _time of ['first', 'again']) {
      expect(await typeContact().submit()).toBe(true);
      expect(step.reservation?.contactInfo?.phoneNumber).toBe('081-234-5678');
    }
    wrongBody('/contactInfo');
    // The address differs from the saved one by a single dot. In a phone number such marks may be
    // ignored, but here they make another address, so the save must not pass as done.
    expect(await typeContact({ email: 'som.chai@example.com' }).submit()).toBe(false);
  });

  // The second row has no path because the address to disturb contains the reservation's id, which
  // is known only inside the test.
  it.each([
    ['answered', '/contactInfo'],
    ['read back', ''],
  ])('whose save was not %s can be saved when the step has opened again, and no other address', async (_name, path) => {
    const { id } = await open();
    const contact = typeContact();
    // Not the number that typeContact enters, so finding it later proves that the service had
    // taken this save.
    contact.setPhoneNumber('0823456789');
    loseAnswer(path || `/reservation/${id}`);
    expect(await contact.submit()).toBe(false);
    // Opening again reads what the service holds, and the form shows the number in the service's
    // spelling although the submit had answered false.
    await step.init(id);
    expect(contact.phoneNumber.value).toBe('082-345-6789');
    // wrongBody returns a function that ends the fault, which is called before the last submit.
    const ignoreNoMore = wrongBody('/contactInfo');
    expect(await typeContact({ email: 'som.chai@example.com' }).submit()).toBe(false);
    ignoreNoMore();
    typeContact().setPhoneNumber('0823456789'); // the field hands back its digits
    expect(await contact.submit()).toBe(true);
  });

  it('a late answer takes nothing away either', async () => {
    const { CartStore } = root.FlightRootStore;
    await open();
    await typeContact().submit();
    const contact = typeContact({ firstname: 'BOONMEE' });
    // A newer reservation arrives while the form has unsaved text; it still carries SOMCHAI and
    // must not replace BOONMEE.
    await CartStore.refetchReservation();
    expect(contact.firstname).toBe('BOONMEE');
  });

  it('is warned of a domain that is often misspelt', async () => {
    await open();
    // The setting is a list separated by commas, here with an empty entry in the middle that must
    // not match every address.
    vi.spyOn(ConfigurationManager, 'get').mockReturnValue('gmial,,hotmial');
    // GMIAL.com matches 'gmial' whatever the case. The warning does not make the form invalid, so
    // the traveller may still go on.
    expect(typeContact({ email: 'a@GMIAL.com' })).toMatchObject({ shouldWarningEmail: true, isAllValid: true });
    // Only the part after the @ counts: here the misspelt word is in the name and the domain is
    // mail.com.
    expect(typeContact({ email: 'gmial@mail.com' }).shouldWarningEmail).toBe(false);
  });
});

describe('a passenger', () => {
  it('needs a passport abroad only', async () => {
    await open('CNX', 1);
    // A passport number is entered although this trip needs none; the request below must carry it
    // as empty.
    const atHome = typePassenger(0, 'SOMCHAI', { passportNumber: 'AA1' });
    expect(atHome.isAllValid).toBe(true);
    const sent = calls('/passenger/');
    await atHome.submit();
    // Index 0 is sent as title 1. What was not chosen goes out as null, and the passport is
    // present but empty.
    expect(sent()[0]?.passengerProfile).toMatchObject({
      title: 1,
      firstName: 'SOMCHAI',
      birthDate: '1990-05-12',
      nationalityId: null,
      mileageProgramId: null,
      passport: { number: '', expiryDate: '', issuingCountryId: null },
    });

    await open('NRT', 1);
    const abroad = typePassenger(0, 'SOMCHAI', { passportNumber: 'AA1 ', passportExpiryDate: '2040-01-01' });
    // The number and the expiry date alone are not enough abroad: the issuing country and the
    // nationality are still open.
    expect(abroad.isAllValid).toBe(false);
    // The list writes "Côte d’Ivoire".
    abroad.onCountrySelect(PhoneCodeCountryManager.countries.find(({ code }) => code === 'CI'));
    // Country and nationality come from two different lists, and both are found by the code CI and
    // not by a name, whose spelling may differ.
    abroad.onNationalitySelect(NationalityManager.nationality.find(({ code }) => code === 'CI'));
    expect([abroad.isAllValid, abroad.validatePassportIssueCountry]).toEqual([true, true]);
    await abroad.submit();
    // The number was typed as 'AA1 ' and is saved without the blank.
    expect(step.reservation?.passengers[0]).toMatchObject({
      nationality: { code: 'CI' },
      passport: { number: 'AA1', expiryDate: '2040-01-01', issuingCountry: { code: 'CI' } },
    });
  });

  it('has a name of more than blanks', async () => {
    await open();
    expect(typePassenger(0, 'SOMCHAI', { lastname: ' ' }).isAllValid).toBe(false);
  });

  it('has not the name of another one, however it is written', async () => {
    await open();
    await typePassenger(0, 'SOMCHAI').submit();
    // 'Somchai ' and the saved 'SOMCHAI' count as the same first name, since neither case nor
    // blanks make a difference. The lastname is JAIDEE for both.
    const second = typePassenger(1, 'Somchai ');
    expect(second).toMatchObject({ isAllValid: false, validFullname: false });
    expect(second.fieldMetadata.firstname.errorMessage).toContain('duplicate');
    // Passenger 0 opened again is not compared with itself, or nobody could save a second time.
    expect(typePassenger(0, 'SOMCHAI').isAllValid).toBe(true);
  });

  it('is born in time for the last flight', async () => {
    const { lastFlyDate = '' } = await open('CNX', 1, 1);
    // The first ten characters are the date alone. JavaScript reads such text as midnight UTC, as
    // it does with the birth dates below, so the difference holds no time zone.
    const flight = new Date(lastFlyDate.slice(0, 10));
    // The divisor is a year of 365.25 days in milliseconds.
    const years = (date: string) => (Number(flight) - Date.parse(date)) / 31_557_600_000;
    const [adult, child] = [0, 1].map((index) => openPassenger(index).birthDateRange) as [
      { max: string },
      { min: string; max: string },
    ];
    // The latest birth date of an adult lies twelve years before the last flight. A single day is
    // about 0.003 of a year, so adding 0.01 keeps 11.997 from being rounded down to 11.
    expect(Math.floor(years(adult.max) + 0.01)).toBe(12);
    // A child may be born between twelve and two years before that flight; rounding hides the odd
    // day at either end.
    expect([years(child.min), years(child.max)].map(Math.round)).toEqual([12, 2]);
  });

  async function signIn() {
    const member = world.members.byEmail('demo@example.com')!;
    // The titles and phone codes are loaded before the profile, and the token is in place before
    // setupProfile runs.
    await Promise.all([TitleNameManager.fetch(), CountryPhoneCodeManager.fetch()]);
    await AuthManager.init(root);
    AuthManager.token = world.members.signIn(member);
    root.AuthStore.setAuthenticated(true, AuthManager.token);
    await root.ProfileStore.setupProfile();
  }

  it('offers to be one of the profile, with the names of the passport, and is saved there', async () => {
    await signIn();
    await open('NRT', 2, 1);

    const second = openPassenger(1);
    // Passenger 1 is an adult and is offered the adults of the family. The child at index 2 is
    // offered PHUPHA first.
    expect(second.familyMemberList.map(({ firstnameEn }) => firstnameEn)).toEqual(['SOMCHAI', 'SUDA']);
    second.onSelectFamilyMember(second.familyMemberList[1]!, 1);
    expect(second).toMatchObject({
      isAllValid: true,
      selectedTitleIndex: 1,
      firstname: 'SUDA',
      lastname: 'JAIDEE',
      birthDate: '1991-11-03',
      nationality: { code: 'TH' },
      passportNumber: 'AA7654321',
      passportIssuingCountry: { code: 'TH' },
      useMileageProgram: false,
    });
    // Kept aside for the third passenger: `second` is the shared form, and opening passenger 2
    // will change its values.
    const { nationality, passportIssuingCountry } = second;
    second.onSelectMileage(second.mileageList[0]!);
    expect(second).toMatchObject({ useMileageProgram: true, mileage: '87654321', selectedIndexMileage: 0 });
    expect(await second.submit()).toBe(true);
    expect(openPassenger(1)).toMatchObject({ stage: 'saved', selectedTitleIndex: 1, useMileageProgram: true });
    // Turning the programme off clears its number and its choice too, so neither stays behind
    // unseen.
    second.useMileageProgram = false;
    expect(second).toMatchObject({ mileage: '', mileageProgram: undefined });

    expect(openPassenger(2).familyMemberList[0]?.firstnameEn).toBe('PHUPHA');
    // Counted from the current year, so the traveller is always about six and stays within the two
    // to twelve years of a child. In 2030 the date would be 2024-01-01.
    const young = { selectedTitleIndex: 0, birthDate: `${new Date().getFullYear() - 6}-01-01`, addToFamily: true };
    const third = typePassenger(2, 'MANA', young);
    third.onNationalitySelect(nationality);
    third.onCountrySelect(passportIssuingCountry);
    Object.assign(third, { passportNumber: 'AB1', passportExpiryDate: '2040-01-01' });
    // The number ends in a blank, which must be gone when the profile shows '55'.
    Object.assign(third, { mileageProgram: PassengerManager.mileagePrograms[0], mileage: '55 ' });
    expect(await third.submit()).toBe(true);
    expect(root.ProfileStore.profileFamily.at(-1)).toMatchObject({
      firstnameEn: 'MANA',
      title: { _id: 4 },
      nationality: { code: 'TH' },
      passport: { no: 'AB1', issued_country: { id: 'TH' } },
      mileage: [{ mileage_airline_id: 1, mileage_number: '55' }],
    });

    // The name and the address are there at once, but the phone number follows later. The contact
    // is therefore invalid at first, and the test polls until it is complete.
    const { ContactInformationStore: contact } = step;
    contact.onSelectFamilyMember(contact.familyMemberList[0]!, 0);
    expect(contact).toMatchObject({ firstname: 'SOMCHAI', email: 'demo@example.com', isAllValid: false });
    await expect.poll(() => contact.isAllValid).toBe(true);
    expect(contact.phoneNumber).toMatchObject({ value: '0812345678', phoneCode: { code: '66' } });
    // Somebody who joined with a number, and named no other.
    contact.onSelectFamilyMember(new Family({ phone: { ccode: '44', cnumber: '+447400123456' } }), 0);
    // The number is stored with its country code. The form splits it: +44 becomes the phone code,
    // and 7400123456 gets the leading 0 used inside the country.
    await expect.poll(() => contact.phoneNumber).toMatchObject({ value: '07400123456', phoneCode: { code: '44' } });
  });

  it('is not given the passport of somebody who was chosen first, in a form that shows none', async () => {
    await signIn();
    await open('CNX');
    const form = openPassenger(0);
    // The chosen member brings a passport that this domestic form does not show. The name is then
    // changed, so the new family member MALEE must be saved without the other person's number and
    // date.
    form.onSelectFamilyMember(form.familyMemberList[1]!, 1);
    Object.assign(form, { firstname: 'MALEE', addToFamily: true });
    expect(await form.submit()).toBe(true);
    const malee = root.ProfileStore.profileFamily.at(-1);
    expect(malee).toMatchObject({ firstnameEn: 'MALEE', IDnumber: '', passport: { no: '', expire_date: null } });
  });

  it.each([
    ['CNX', '1100000000002'],
    ['NRT', ''],
  ] as const)("to %s begins with an identity card's number as '%s'", async (to, begun) => {
    const no = '1100000000002';
    await open(to);
    const form = openPassenger(0);
    // The number may stand in the passport or in IDnumber, and both must lead to the same start:
    // kept for the trip to CNX, left empty for NRT, where a passport is asked for.
    for (const member of [new Family({ passport: { no } }), new Family({ IDnumber: no })]) {
      form.onSelectFamilyMember(member, 0);
      expect(form.passportNumber).toBe(begun);
    }
    form.onSelectFamilyMember(new Family({ IDnumber: 'AA7654321' }), 0); // of a passport that was deleted
    // Holds for both trips: a passport number left in IDnumber is not taken over, even where an
    // identity card's number would be.
    expect(form.passportNumber).toBe('');
    // An earlier booking, that was not completed, has left one.
    form.init(new Passenger({ firstname: 'MANA', passport: { number: no } }), 0, step.reservation!.flightPlan);
    // The same rule applies to a number that comes with the passenger and not from the family.
    expect(form.passportNumber).toBe(begun);
  });
});

describe('the travellers of a booking that failed', () => {
  // Runs after the outer hook, which forgets all travellers, so what is stored here is still there
  // when the test begins. Two adults travel, but only the contact and the first of them are filled
  // in.
  beforeEach(async () => {
    await open();
    await typeContact().submit();
    await typePassenger(0, 'SOMCHAI').submit();
    await ReservationManager.saveReservationToStorage(step.reservation!);
  });
  it('fill the forms of the next one, which saves them as its own', async () => {
    const next = await open();
    expect(step.ContactInformationStore).toMatchObject({ firstname: 'SOMCHAI', stage: 'saved' });
    const form = openPassenger(0);
    // The name comes from the old booking and the uuid from the new one, so the save goes to the
    // new reservation's passenger.
    expect(form).toMatchObject({
      firstname: 'SOMCHAI',
      isAllValid: true,
      passenger: { uuid: next.passengers[0]?.uuid },
    });
    expect(await form.submit()).toBe(true);
    expect(step.reservation?.passengers[0]?.firstname).toBe('SOMCHAI');
    // The second adult was not filled in before, so there is nothing to bring back.
    expect(openPassenger(1).firstname).toBe('');
  });
  it('stay in the form that is open when the sign-in ends, and fill no other', async () => {
    const { AuthStore, FlightRootStore } = root;
    // The step is opened while signed in, then the sign-in ends and the reservation is fetched
    // again. The contact holds SOMCHAI, while a passenger form opened afterwards begins empty.
    AuthStore.setAuthenticated(true, 'token');
    const { id } = await open();
    AuthStore.setAuthenticated(false);
    await FlightRootStore.CartStore.fetchReservation(id);
    expect(step.ContactInformationStore.firstname).toBe('SOMCHAI');
    expect(openPassenger(0).firstname).toBe('');
  });
  it('are forgotten when others travel', async () => {
    // The stored travellers were two adults; with a child added they no longer fit, so they are
    // dropped from storage and fill neither form.
    await open('CNX', 2, 1);
    expect(ReservationManager.reservationStorage).toBeUndefined();
    expect(step.ContactInformationStore.firstname).toBe('');
    expect(openPassenger(0).firstname).toBe('');
  });
});
