/*
 * Runs the tour booking stores against simulated services and checks what gets booked, at what
 * price and how often. Each test starts with new stores, while the simulated world lives on
 * through the file, so bookings are counted against a number taken beforehand. The helpers follow
 * the user's path: choose a departure, fill the cart, save the contact, open the confirmation and
 * reserve. Many cases lose the server's answer after a booking was made, and then check whether
 * the next try finds that booking or makes another.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { PhoneCodeCountryManager } from '@/core/lookups/PhoneCodeCountryManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { session } from '@/core/session';
import { Family } from '@/modules/account/models/Family';
import { isRight } from '@/modules/checkout/models/formField';
import { airlineRecord } from '../../../../../sandbox/tour/tourRecords.ts';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { startServices } from '../../../../../test/services';
import { TourAPIServices } from '../../api/TourAPIServices';
import { TourPackage } from '../../models/detail/TourPackage';
import type { TourRootStore } from '../TourRootStore';

// The pause resolves at once here, so no test has to wait for a sheet to close. Vitest lifts this
// call above the imports, which is why it works for modules imported earlier in the text.
vi.mock('@/modules/checkout/managers/sheetPause', () => ({ sheetPause: async () => {} }));

const { world } = await startServices();
const [TOKYO, SINGAPORE] = [1001, 1051];
/**
 * Has Thai names as well as passport names, so a test can tell which of them the form picks.
 */
const somchai = new Family({
  firstname: 'สมชาย',
  lastname: 'ใจดี',
  firstname_en: 'SOMCHAI',
  lastname_en: 'JAIDEE',
  birthdate: '1990-05-12',
  nationality: { code: 'TH' },
  passport: { no: 'AA1234567' },
});
/**
 * Gives a list with one coupon, since the coupon calls take lists.
 */
const coupon = (code: string, discount: number) => [{ code, discount, using: true, availableWithKudora: true }];

let tour: TourRootStore;
// The lists are loaded once through a root store that is then thrown away; the new stores of each
// test still find them in the shared managers.
beforeAll(() => RootStore.create().TourRootStore.TourBookingStore.fetchMasterData());
beforeEach(() => {
  // The session is shared by the whole module, so a token from an earlier test would otherwise
  // sign in the next one.
  tour = RootStore.create().TourRootStore;
  session.token = '';
});
afterEach(() => vi.restoreAllMocks());

/** Opens a departure with a discount. */
async function choose(id: number) {
  const { data } = await TourAPIServices().getDetail(id);
  // Takes the first departure that has seats and a discounted price. Without one the test breaks
  // here rather than at some later check.
  const period = data!.periods.find(({ isFull, dcUpdatePrice }) => !isFull && dcUpdatePrice)!;
  tour.TourDetail.choose(data!, period.periodID);
  tour.TourCart.init(period);
}

/**
 * Fills in a valid contact but does not save it; callers that need a saved one call submit. init
 * comes first because it sets the Thai calling code that the number needs.
 */
async function typeContact() {
  const contact = tour.TourBookingStore.contractInformation;
  await contact.init();
  contact.selectTitle(0);
  contact.onFirstNameChange('สมชาย');
  contact.onLastNameChange('JAIDEE');
  contact.onNumbersChange('0812345678');
  contact.onEmailChange('demo@example.com');
  return contact;
}

/**
 * Types a complete invoice without asking for it or saving it, so tests can tell an invoice that
 * is typed from one that is wanted.
 */
function typeInvoice() {
  const store = tour.TourConfirmationStore;
  store.onLegalPersonNumbersChange('0105561234567');
  store.onLegalPersonNameChange('Jaidee Trading');
  store.onTaxAddressChange('12 Silom Road');
}

describe('the contact', () => {
  // Each row edits a saved contact, and the last column says whether it may still be used. Outer
  // blanks are trimmed away and a wrong LINE id is tolerated, but a blank inside the name, a plus
  // in the number or an empty email spoils the contact.
  test.each([
    ['onFirstNameChange', 'ANNA MARIA', false],
    ['onFirstNameChange', 'ANNA ', true],
    ['onEmailChange', ' demo@example.com ', true],
    ['onNumbersChange', '+66812345678', false],
    ['onEmailChange', '', false],
    ['onLineIDChange', 'not an id', true],
  ] as const)('that is saved and then gets %s "%s" still counts: %s', async (change, text, counts) => {
    const contact = await typeContact();
    await contact.submit();
    // Sets the status back to editing, so that only isFulfilled keeps clearField from dropping the
    // contact. The surviving last name proves that it did.
    await contact.init();
    contact[change](text);
    contact.clearField();
    expect([contact.lastName, tour.TourBookingStore.hasContractInfo]).toEqual(['JAIDEE', counts]);
  });

  test('keeps a foreign calling code when it is looked at again', async () => {
    const contact = await typeContact();
    contact.onPhoneCodeChange(CountryPhoneCodeManager.getCountryPhoneCodeFromCode('44'));
    contact.onNumbersChange('07400123456');
    await contact.submit();
    // A second init must not put the Thai code back. The expected text holds the number as typed,
    // with its zero, and only a dash added.
    await contact.init();
    expect(tour.TourBookingStore.fullPhoneNumberWithoutSymbol).toBe('(+44) 07400-123456');
  });

  test('that the profile is slow to save is not lost by a look at it', async () => {
    vi.spyOn(tour.rootStore.AccountProfileStore.FamilyStore, 'addToFamilyMember').mockResolvedValue(true);
    const contact = await typeContact();
    contact.toggleAddToFamily();
    // Not awaited on purpose: init and clearField have to run while the status is saved and
    // isFulfilled is still false.
    const saving = contact.submit();
    await contact.init();
    contact.clearField();
    await saving;
    expect(tour.TourBookingStore.hasContractInfo).toBe(true);
  });

  test('is reached by the number that a member joined with', async () => {
    const contact = await typeContact();
    // The member's number carries its country code, and the form shows it in national style:
    // +447400123456 becomes 07400123456 beside code 44.
    contact.onSelectFamilyMember(new Family({ phone: { ccode: '44', cnumber: '+447400123456' } }));
    expect(contact.phoneNumber).toMatchObject({ value: '07400123456', phoneCode: { code: '44' } });
  });

  test('is dropped when it was never saved, or when the booking is left while the profile saves it', async () => {
    (await typeContact()).clearField();
    expect(tour.TourBookingStore.contractInformation.email).toBe('');
    vi.spyOn(tour.rootStore.AccountProfileStore.FamilyStore, 'addToFamilyMember').mockResolvedValue(true);
    const contact = await typeContact();
    contact.toggleAddToFamily();
    const saving = contact.submit();
    // clearAll drops the question that submit holds, so when the profile answers, submit returns
    // before it sets isFulfilled.
    tour.TourBookingStore.clearAll();
    await saving;
    expect(contact.isFulfilled).toBe(false);
  });
});

// Follows one traveller from the family list through the form into the profile and the
// reservation.
test('a traveller from the family has their passport names, and is sent trimmed and whole', async () => {
  const form = tour.TourBookingStore.travelerDetail;
  await form.init('1ATwin-1');
  form.onSelectFamilyMember(somchai);
  form.selectTitle(0);
  expect([form.entries.firstName, form.entries.passportNumbers, form.isAllValid]).toEqual([
    'SOMCHAI',
    'AA1234567',
    true,
  ]);
  // The extra blanks test the clean-up: the first word stays the first name, "NOI LEK" becomes the
  // middle name and the passport number is sent as "AA1".
  form.change({ firstName: ' SOMCHAI  NOI LEK ', passportNumbers: ' AA1 ', passportExpiryDate: '2039-08-09' });
  // The list writes "Côte d’Ivoire".
  form.change({ passportIssuingCountry: PhoneCodeCountryManager.countries.find(({ code }) => code === 'CI') });
  // The country name has an accent and a curly apostrophe, and the field must still accept it.
  expect(isRight(form.fieldMetadata.passportIssuingCountry)).toBe(true);
  form.toggleAddToFamily();
  const add = vi.spyOn(tour.rootStore.AccountProfileStore.FamilyStore, 'addToFamilyMember').mockResolvedValue(true);
  await form.submit();
  const passport = { no: 'AA1', expire_date: '2039-08-09', issued_country: { id: 'CI' } };
  expect(add.mock.calls).toMatchObject([[{ passport }]]);

  // Opens the same slot again and leaves it without saving. The reservation must keep the last
  // name that was saved, JAIDEE.
  await form.init('1ATwin-1');
  form.change({ lastName: 'LEFT UNSAVED' });
  form.forceClearField();
  expect(tour.TourReservationStore.paxList).toMatchObject([
    { type: 'Adult', firstName: 'SOMCHAI', middlename: 'NOI LEK', lastName: 'JAIDEE', passport: 'AA1' },
  ]);
});

// A thirteen-digit identity number must not end up as a passport number, whichever field it sits
// in and however it is split by dashes or blanks. In the last row the two numbers have changed
// places, and the form takes the one that is no identity number.
test.each([
  [{ IDnumber: '1100501234567' }, ''],
  [{ passport: { no: '1-1005-01234-56-7', IDnumber: '1 1005 01234 56 7' } }, ''],
  [{ passport: { no: '1100501234567' }, IDnumber: 'AA1234567' }, 'AA1234567'],
])('of the numbers %j the form takes "%s" for the passport: no identity card', (member, passport) => {
  const form = tour.TourBookingStore.travelerDetail;
  form.onSelectFamilyMember(new Family(member));
  expect(form.entries.passportNumbers).toBe(passport);
});

describe('a reservation', () => {
  // Goes as far as an open confirmation: a departure, three cart entries, a saved contact and
  // init. No reservation is made yet.
  async function confirm(id = TOKYO, variant: 'HT' | 'NT' = 'HT') {
    await choose(id);
    for (const code of ['1ATwin', '1ASingle', '2A1Cbed'] as const) tour.TourCart.add(code, variant);
    await (await typeContact()).submit();
    await tour.TourConfirmationStore.init();
    return tour.TourConfirmationStore;
  }

  test('is made once, at the price of the press, even if the screen is left at once', async () => {
    const member = world.members.list[0]!;
    const before = member.points.balance;
    session.token = world.members.signIn(member);
    const store = await confirm();
    // The coupon goes first, because a change of coupons gives up the points. The price is 103,600
    // without discounts, so 103,600 - 500 - 1,000 = 102,100.
    store.discounts.onCouponChange(coupon('HELLO500', 500));
    store.discounts.onKudoraChange({ id: 'P1000', discount: 1000, pointToUse: 1000 });
    expect([store.totalAmount, store.orderRef]).toEqual([102_100, expect.stringMatching(/-4\|.*_\d+\|2-1-0-1-0$/)]);

    // The second press comes before the first is answered and must give undefined. The discounts
    // are cleared while the request runs, yet the booking keeps the total of the press, and the
    // points are taken once.
    const presses = [store.reserve(), store.reserve()];
    store.clearDiscount();
    expect((await Promise.all(presses)).map((booking) => booking?.total)).toEqual([102_100, undefined]);
    expect(before - member.points.balance).toBe(1000);
    const [booked] = [...world.tours.bookings.values()].slice(-1);
    expect(booked?.body.programtour_data?.airline).toEqual(airlineRecord(world, booked!.tour, 'en'));
  });

  test('whose answer got lost is made once, and tells when it lacks a discount that came later', async () => {
    const store = await confirm();
    const { AlertStore } = tour.rootStore;
    const before = world.tours.bookings.size;
    // The server makes the booking but its answer never arrives, so the store sees a failure while
    // the world has one booking more.
    loseAnswer('booking.php');
    expect(await store.reserve()).toBeUndefined();
    await store.init(); // back, and on again
    store.discounts.discountStrategy.setCoupon(coupon('HELLO500', 500));
    expect(store.totalAmount).toBe(103_100);
    // The retry finds the first booking, made without the coupon. Its total is 103,600 and not the
    // 103,100 on the screen, so the alert has to say so.
    expect((await store.reserve())?.total).toBe(103_600);
    expect(world.tours.bookings.size).toBe(before + 1);
    expect([AlertStore.title, AlertStore.actions?.length]).toEqual(['alert.checkout.amount.changed.title', 1]);

    AlertStore.close();
    // That order is settled now, so the next reservation is a new one. It includes the coupon, and
    // no alert appears because the totals agree.
    await store.init();
    await store.reserve();
    expect([world.tours.bookings.size, AlertStore.visible]).toEqual([before + 2, false]);
  });

  // Each row changes something that makes it a different order. The reference must then change, or
  // the lost booking would be taken for the new one.
  test.each([
    ['another cart', () => tour.TourCart.add('1ASingle', 'HT')],
    [
      'another tour, whose departure has the same number',
      () => tour.TourDetail.setDataRes(Object.assign(new TourPackage(), tour.TourDetail.data, { tourID: '1002' })),
    ],
    ['a corrected contact', () => tour.TourBookingStore.contractInformation.onEmailChange('right@example.com')],
    [
      'the next member, who types the same',
      async () => {
        tour.rootStore.AuthStore.clear();
        await (await typeContact()).submit();
      },
    ],
  ])('whose answer got lost does not become that of %s', async (_, change) => {
    const store = await confirm();
    loseAnswer('booking.php');
    await store.reserve();
    const { orderRef } = store;
    // Opening the contact and the confirmation again without an edit must keep the reference, as a
    // retry finds the lost booking by it.
    await tour.TourBookingStore.contractInformation.init(); // looked at again, and left as it was
    await store.init();
    expect(store.orderRef).toBe(orderRef);
    await change();
    await store.init();
    expect(store.orderRef).not.toBe(orderRef);
  });

  test('whose answer got lost is made anew only for an invoice that is wanted', async () => {
    const store = await confirm();
    const before = world.tours.bookings.size;
    // Loses one answer and returns how many bookings were made since the start of the test.
    const loseTry = async () => {
      loseAnswer('booking.php');
      expect(await store.reserve()).toBeUndefined();
      return world.tours.bookings.size - before;
    };
    expect(await loseTry()).toBe(1);
    // Typed details alone leave the order as it was, so the count stays at 1. Only the switch
    // below makes it a new order and raises the count to 2; the last try then finds that second
    // booking with its invoice.
    typeInvoice();
    expect(await loseTry()).toBe(1);
    store.toggleTaxInvoice();
    expect(await loseTry()).toBe(2);
    expect((await store.reserve())?.party.taxInvoice?.name).toBe('Jaidee Trading');
    expect(world.tours.bookings.size).toBe(before + 2);
  });

  // The lost booking has used up the coupon. If the invoice is kept, a second booking is made at
  // the full 103,600; if it is given up, the order is the first one again and is found at 103,100.
  test.each([
    ['is made anew without it', false, 103_600, 2],
    ['is found again without the invoice', true, 103_100, 1],
  ])('whose answer got lost, and which has spent the coupon, %s', async (_, isGivenUp, total, made) => {
    session.token = world.members.signIn(world.members.add());
    const store = await confirm();
    const before = world.tours.bookings.size;
    store.discounts.onCouponChange(coupon('HELLO500', 500));
    loseAnswer('booking.php');
    await store.reserve();
    typeInvoice();
    store.toggleTaxInvoice();
    // With the invoice this is a new order, and its coupon is already spent, so nothing is booked.
    // The store drops the discount and the total returns to 103,600.
    expect(await store.reserve()).toBeUndefined();
    // Polls because the alert may open only after reserve has returned.
    await expect.poll(() => tour.rootStore.AlertStore.header).toBe('alert.discount.lost.header');
    expect(store.totalAmount).toBe(103_600);

    if (isGivenUp) store.toggleTaxInvoice();
    expect((await store.reserve())?.total).toBe(total);
    expect(world.tours.bookings.size).toBe(before + made);
  });

  test('of a tour without an airline goes through', async () => {
    const store = await confirm(SINGAPORE, 'NT');
    // A tour without an airline sends null and an empty list, not a record with blank fields.
    expect(tour.TourReservationStore.programtour_data).toMatchObject({ airline: null, airline_code: [] });
    expect((await store.reserve())?.total).toBe(tour.TourCart.totalSellingAmount);
  });

  test('whose reply has no total says nothing of the price', async () => {
    const store = await confirm();
    // A reply with a booking number but no total is a success. There is nothing to compare, so no
    // price alert may appear.
    vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({ data: { booking_code: 'TR1' } }, true));
    expect((await store.reserve())?.bookingCode).toBe('TR1');
    expect(tour.rootStore.AlertStore.visible).toBe(false);
  });

  test('without a number has failed, and keeps everything', async () => {
    const store = await confirm();
    store.discounts.discountStrategy.setCoupon(coupon('HELLO500', 500));
    // A reply that arrives but has no booking number counts as a failure. The coupon stays, at
    // 103,100, and the button stays usable for another try.
    vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({ data: { error: 'No seats' } }, true));
    const toast = vi.spyOn(tour.rootStore.StickyStore, 'show');
    expect(await store.reserve()).toBeUndefined();
    expect(toast).toHaveBeenCalledWith({ message: 'tour.booking.error.message', success: false });
    expect([store.totalAmount, store.submitAllow]).toEqual([103_100, true]);
  });

  test('gives up its points when the coupons change', async () => {
    const store = await confirm();
    // The points are chosen before the coupon here, the reverse of the earlier test, and the new
    // coupon removes them.
    store.discounts.onKudoraChange({ id: 4, discount: 1000, pointToUse: 1000 });
    store.discounts.onCouponChange(coupon('TOUR5', 5180));
    expect(tour.TourReservationStore.discountItem).toEqual({ coupon_code: 'TOUR5', kudora_id: null });
  });

  test('takes a complete tax invoice as it stands, which the next booking knows nothing of', async () => {
    const store = await confirm();
    store.toggleTaxInvoice();
    typeInvoice();
    // One digit short, so the invoice is refused and blocks the reservation.
    store.onLegalPersonNumbersChange('010556123456');
    store.taxSubmit();
    expect(store.submitAllow).toBe(false);
    store.onLegalPersonNumbersChange('0105561234567');
    // The corrected invoice already allows the reservation although it has not been saved again;
    // taxSaved tells the two states apart.
    expect([store.submitAllow, store.taxSaved]).toEqual([true, false]);
    store.taxSubmit();
    expect(store.submitAllow).toBe(true);

    tour.TourBookingStore.clearAll();
    expect(tour.TourReservationStore.taxInvoice).toEqual({
      taxInvoiceNeeded: false,
      number: '',
      recipientName: '',
      address: '',
    });
    expect(store.taxSaved).toBe(false);
  });
});
