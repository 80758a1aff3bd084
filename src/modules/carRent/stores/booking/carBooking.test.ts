/*
 * Drives the booking stores against a simulated service, from the chosen car to the payment or the
 * counter. Most weight lies on replies that get lost, prices that differ from the agreed ones and
 * orders that are sent twice. `confirm` brings the stores to the confirmation and `pay` presses a
 * way to pay, so a test can interfere between the two. The later tests cover the discounts, the
 * limit on add-ons and the two people of a booking.
 */
import { expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { emptyPhoneNumber } from '@/core/lookups/phoneNumbers';
import { pause } from '@/core/state/pause';
import { Family } from '@/modules/account/models/Family';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { carRental, holdBack } from '../../../../../test/rentCar';
import { CarAPIManager } from '../../api/CarAPIManager';
import type { CarPayment } from '../../models/booking/CarPayment';

const { world, cars, select, signIn, navigation } = await carRental();

/**
 * Stands for contact and driver alike; tests spread it and change single fields to make a
 * different person.
 */
const mali = {
  title: 'MS',
  selectedTitleIndex: 2,
  firstName: 'MALI',
  familyName: 'SUKSAN',
  email: 'mali@example.com',
  mobileNumber: { value: '0891112222', phoneCode: { ...emptyPhoneNumber().phoneCode, code: '66' } },
};

/** Goes up to the confirmation, with a waiver of 450 and two seats at 200. */
async function confirm() {
  // The order counts. `setState` reads the selected car and puts back unchosen add-ons, so the
  // quantities follow it, and `init` comes last because the discounts are opened for the amount
  // with add-ons. These come to 450 + 2 × 200 = 850, which makes 3330 + 850 = 4180 for a guest and
  // 3150 + 850 = 4000 for a member.
  await select();
  const { CarContactUIStore, CarAddOnUIStore, CarComfirmUIStore } = cars();
  CarContactUIStore.contactUser = { contactor: mali, diver: mali };
  CarAddOnUIStore.setState();
  CarAddOnUIStore.setQuantity('coverages', 0, 1);
  CarAddOnUIStore.setQuantity('equipments', 1, 2);
  await CarComfirmUIStore.init();
  return CarComfirmUIStore;
}

/**
 * Presses the option and plays the part of the screen that describes the payment. Undefined means
 * that no payment was handed over, as is normal for the counter and after a failure.
 */
async function pay(type: 'PAY_NOW' | 'PAY_LATER'): Promise<CarPayment | undefined> {
  let handed: CarPayment | undefined;
  await cars()
    .CarComfirmtionStore.paymentTypeData(type)
    .onPress?.((payment) => {
      handed = payment;
      return { payment_ref: payment.paymentRef, totalAmount: payment.pricedCar.total };
    });
  return handed;
}

/**
 * Takes the second points option, which is worth 300. `confirm` must be over, as `init` clears any
 * choice.
 */
const choosePoints = ({ discounts }: Awaited<ReturnType<typeof confirm>>) =>
  discounts.onKudoraChange(discounts.kudoraData.data[1]!);

it('paying now charges what was shown, for the dates that were searched, and spends the points', async () => {
  const member = signIn();
  choosePoints(await confirm());
  // 3150 for the car, 850 for add-ons and 300 off make 3700; the full price is 3930 + 850 = 4780.
  expect(cars().CarComfirmtionStore.paymentTypeData('PAY_NOW')).toMatchObject({ price: 3700, fullprice: 4780 });
  // This does what the screens do that the reset closes and opens.
  let isRetrieved = false;
  // Empties the stores in the middle of `open`. The expectations after it hold only because the
  // payment was put together before the reset.
  navigation.reset.mockImplementationOnce(() => {
    isRetrieved = Boolean(cars().CarViewBookingStore.carBooking); // nobody waits over an empty search form
    cars().CarContactUIStore.clearContactUser();
    cars().CarAddOnUIStore.clearState();
    void cars().CarMainUIStore.initMainUI();
  });
  const payment = await pay('PAY_NOW');
  expect(isRetrieved).toBe(true);
  expect(payment).toMatchObject({
    contact: mali,
    carData: { start: '05 March 2099 10:00' },
    pricedCar: { total: 3700 },
  });
  // The service must ask for the same amount that the card showed.
  expect(world.paymentOrders.find(payment!.paymentRef)?.amount).toBe(3700);
  expect(cars().CarViewBookingStore.carBooking).toMatchObject({
    pricedCar: { price: 3150, addOns: [{ amount: 450 }, { amount: 200, quantity: 2 }], discounts: [{ amount: 300 }] },
    payment: { priceNormal: 4780 },
  });
  expect(member.points.balance).toBe(300);
});

it('paying at the counter reserves once, what stood at the confirmation, and sends no discount', async () => {
  signIn();
  const store = await confirm();
  choosePoints(store);
  const sent = vi.spyOn(CarAPIManager, 'carConfirmBooking');
  // Not awaited: the add-ons are cleared while the reservation is under way, and the two further
  // presses arrive before it is done. The due amount stays 3600 + 850 = 4450, and one call goes
  // out.
  const first = pay('PAY_LATER');
  cars().CarAddOnUIStore.clearState();
  await Promise.all([first, pay('PAY_LATER'), pay('PAY_NOW')]);
  expect(sent.mock.calls).toMatchObject([[{ paymentKey: 'PAY_LATER', kudoraId: -1, couponCode: '' }]]);
  expect(navigation.navigate).toHaveBeenLastCalledWith('CarPaymented', expect.objectContaining({ amountDue: 4450 }));
  expect(cars().CarViewBookingStore.carBooking?.payment.price).toBe(4450);
  // The choice of points outlives a reservation at the counter, which did not use it.
  expect(store.kudoraPoint.discount).toBe(300);
});

it.each([
  ['heard', () => {}],
  ['lost', () => loseAnswer('/reservation')],
])('asks before a payment whose booked price is not the agreed one, its answer %s', async (_, interfere) => {
  signIn();
  const { discounts } = await confirm();
  // The member agreed to 3150 + 850 = 4000, but the booking is made at 3330 + 850 = 4180.
  AuthManager.token = ''; // the service has forgotten the member, and asks for the guest's price
  interfere();
  const paying = pay('PAY_NOW');
  const { AlertStore, AccountProfileStore } = RootStore.default;
  // A discount check that stays open until the test rejects it. It must not disturb the question
  // about the price, which is why `open` clears the discounts first.
  const coupon = Promise.withResolvers<never>();
  vi.spyOn(AccountProfileStore.CouponStore, 'getDiscount').mockReturnValue(coupon.promise);
  discounts.discountStrategy.setCoupon([{ code: 'DRIVE200', discount: 200, using: true, availableWithKudora: false }]);
  discounts.setOrder({ totalAmount: 4180 });
  await expect.poll(() => AlertStore.visible).toBe(true);
  coupon.reject(new Error('Not for this price')); // nobody's concern any more
  await pause(0);
  expect(cars().CarViewBookingStore.carBooking?.pricedCar.total).toBe(4180);
  // The question about the amount is still the one on show, and the loading state has ended, so it
  // can be answered.
  expect([AlertStore.header, RootStore.default.AppStore.loading]).toEqual([
    'alert.checkout.amount.changed.header',
    false,
  ]);
  // Only after this answer does `pay` resolve, with the booked price in place of the agreed one.
  AlertStore.actions?.[0]?.onPress();
  expect((await paying)?.pricedCar).toMatchObject({ total: 4180, price: 3330 });
  expect(navigation.navigate).toHaveBeenLastCalledWith('PaymentStack', expect.anything());
});

it('tells of a price at the counter that is not the agreed one', async () => {
  await confirm();
  const { CarSelectedUIStore: selection } = cars();
  const { payAtCounter, ...counter } = selection.counterSelected!;
  // Lowers only the price that the app shows: 3500 + 850 = 4350 is agreed to, while the service
  // books 4450.
  selection.counterSelected = { ...counter, payAtCounter: Object.assign(payAtCounter, { price: 3500 }) };
  await pay('PAY_LATER');
  expect(navigation.navigate).toHaveBeenLastCalledWith('CarPaymented', expect.objectContaining({ amountDue: 4450 }));
  expect(RootStore.default.AlertStore.header).toBe('alert.checkout.amount.changed.header');
});

it('a reply without a booking is a failure, after which the car can still be reserved', async () => {
  await confirm();
  // Replaces a single response, so the reservation never reaches the simulated service and no
  // look-up can find it. The second press goes through, which shows that a failure frees the guard
  // in `reserve`.
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ data: { paymentRef: 'X' } }));
  expect(await pay('PAY_NOW')).toBeUndefined();
  expect(RootStore.default.AlertStore.visible).toBe(true);
  expect(navigation.reset).not.toHaveBeenCalled();
  expect((await pay('PAY_NOW'))?.pricedCar.total).toBe(4180);
});

it('a reservation whose answer was lost leads on as booked', async () => {
  for (const type of ['PAY_LATER', 'PAY_NOW'] as const) {
    await confirm();
    // The service books the car, but its answer is dropped. `paymentCar` then has to find the
    // booking by order and surname, and carry on without an alert.
    loseAnswer();
    const paid = await pay(type);
    const { bookingId } = cars().CarPaymentedUIStore.comfirmData!;
    expect(bookingId).toBe(cars().CarSelectedUIStore.dataSelected?.bookingId);
    if (paid) expect(world.paymentOrders.find(paid.paymentRef)?.amount).toBe(4180);
    else expect(navigation.navigate).toHaveBeenLastCalledWith('CarPaymented', expect.anything());
    expect(RootStore.default.AlertStore.visible).toBe(false);
  }
});

const name = (contactor: Partial<typeof mali>, diver: Partial<typeof mali> = {}) => {
  // Sets the saved people directly, past the forms, so a driver does not follow a corrected
  // contact here.
  cars().CarContactUIStore.contactUser = { contactor: { ...mali, ...contactor }, diver: { ...mali, ...diver } };
};

/** The car is reserved, but the connection goes, and is away for the question after it too. */
async function payUnheard(type: 'PAY_NOW' | 'PAY_LATER') {
  loseAnswer('/reservation');
  // Fails the first look-up only. With the reservation's answer lost as well, the app has to
  // report a failure although the booking exists.
  vi.spyOn(CarAPIManager, 'CarRetrieve').mockRejectedValueOnce(new TypeError('The connection was lost'));
  await pay(type);
  expect(RootStore.default.AlertStore.visible).toBe(true);
  RootStore.default.AlertStore.close();
}

// Each row changes one thing after a booking that nobody heard of: the driver, the contact's
// e-mail address, the surname or the extras. The second attempt then no longer matches what was
// booked.
it.each<['PAY_NOW' | 'PAY_LATER', string, () => unknown]>([
  ['PAY_NOW', 'another driver', () => name({}, { firstName: 'SUDA' })],
  ['PAY_LATER', 'another e-mail address', () => name({ email: 'suda@example.com' })],
  [
    'PAY_NOW',
    'a surname that is corrected twice',
    async () => {
      name({ familyName: 'SUKSANT' });
      // The booking stands under SUKSAN. This try adds SUKSANT to the surnames and the next one
      // SUKSON, so it is found only if the first surname is still remembered.
      await payUnheard('PAY_NOW');
      name({ familyName: 'SUKSON' });
    },
  ],
  ['PAY_LATER', 'fewer extras', () => cars().CarAddOnUIStore.setQuantity('equipments', 1, 1)],
])('%s: a car that was booked unheard, and is sent again with %s, is shown as booked', async (type, _, correct) => {
  await confirm();
  await payUnheard(type);
  await correct();
  expect(await pay(type)).toBeUndefined();
  const { bookingId } = cars().CarSelectedUIStore.dataSelected!;
  const page = { name: 'CarStack', state: { routes: [{ name: 'CarViewBooking', params: { bookingId } }] } };
  // Exactly one reset, to the page of the booking: had a payment opened, there would be a reset to
  // the search form as well.
  expect(navigation.reset.mock.calls).toEqual([[1, [{ name: 'Home' }, page]]]);
  expect(navigation.navigate).not.toHaveBeenCalledWith('CarPaymented', expect.anything());
  // The e-mail address is that of the first reservation, not the corrected one.
  expect(cars().CarViewBookingStore).toMatchObject({
    isNotFound: false,
    carBooking: { contact: { email: mali.email } },
  });
  expect(RootStore.default.AlertStore.visible).toBe(false);
});

it('finds a car that was booked unheard though the look-up by an earlier surname fails', async () => {
  await confirm();
  name({ familyName: 'SUKSANT' });
  // Cuts the look-up by SUKSANT in both attempts. In the second, `findMade` must pass over that
  // failure and go on to SUKSAN, under which the car was booked.
  const lookUps = { path: 'lastName=SUKSANT', kind: 'cut', times: 2 } as const;
  world.faults.push({ path: '/reservation', kind: 'cut', times: 1 }, lookUps);
  expect(await pay('PAY_NOW')).toBeUndefined();
  RootStore.default.AlertStore.close();
  name({});
  loseAnswer('/reservation');
  expect((await pay('PAY_NOW'))?.pricedCar.total).toBe(4180);
});

it('shows a car that was booked unheard when the other way to pay is chosen', async () => {
  await confirm();
  await payUnheard('PAY_LATER');
  // A different way to pay also counts as a different booking, so no second payment is opened for
  // a car that is due at the counter.
  expect(await pay('PAY_NOW')).toBeUndefined();
  expect(navigation.reset).toHaveBeenCalledOnce();
  expect(cars().CarViewBookingStore.bookingStatus).toBe('Completed');
});

it("shows nobody else's booking to the next member", async () => {
  await confirm();
  await payUnheard('PAY_NOW');
  // The departure empties the remembered surnames and the saved people. The order stays the same,
  // so with SUKSAN still remembered the next member would be led to that booking; now the attempt
  // ends in an alert and no reset.
  RootStore.default.AuthStore.noteDeparture();
  name({ familyName: 'JAIDEE' });
  await pay('PAY_NOW');
  expect([navigation.reset.mock.calls, RootStore.default.AlertStore.visible]).toEqual([[], true]);
});

it('offers no points of an earlier order', async () => {
  signIn();
  const store = await confirm();
  choosePoints(store);
  // Keeps the list of points from arriving until `release`, to look at the store while `init` is
  // still waiting. The total is already back at 4000, without the 300 of the earlier choice.
  const release = holdBack(KudoraManager, 'getKudoraPointList');
  const opening = store.init();
  expect(store).toMatchObject({ totalPrice: 4000, discounts: { hasKudoraPoint: false } });
  release();
  await opening;
  expect(store.discounts.hasKudoraPoint).toBe(true);
});

it('counts all units towards the limit, and keeps the currency of the counter', async () => {
  const store = await confirm();
  const { CarAddOnUIStore: addOns, CarSelectedUIStore: selection } = cars();
  // One waiver and two seats are 3 units; the second coverage makes 4, where the limit begins.
  // Counting chosen items instead would give 2 and then 3.
  expect(addOns.maxAddons).toBe(false);
  addOns.setQuantity('coverages', 1, 1);
  expect(addOns.maxAddons).toBe(true);
  selection.counterSelected = { ...selection.counterSelected!, counterCurrencyCode: 'USD' };
  expect(store.pricedCar.currency).toBe('USD');
});

it('the driver starts as the contact, until something differs', async () => {
  const { CarContactUIStore: people } = cars();
  const { contactor, diver } = people.drafts;
  people.init('diver');
  // Without a saved contact there is nobody to copy, so the box starts unticked.
  expect(people.isSameAsContact).toBe(false);
  contactor.fill(mali);
  await people.submit('contactor');
  people.init('diver');
  people.untickIfChanged();
  // The form is filled from the contact, yet the step cannot go on: the driver counts only once
  // submitted.
  expect([people.isSameAsContact, diver.email, people.disableContinue]).toEqual([true, mali.email, true]);
  diver.email = 'other@example.com';
  people.untickIfChanged();
  // A changed address unticks the box and leaves the other fields as they were.
  expect([people.isSameAsContact, diver.firstName]).toEqual([false, 'MALI']);
  await people.submit('diver');
  people.init('diver');
  // Opened again, the form shows the saved driver, who differs from the contact and so leaves the
  // box unticked.
  expect([people.isSameAsContact, diver.email, people.disableContinue]).toEqual([false, 'other@example.com', false]);
});

it('the driver who is the contact follows a correction, and nobody else', async () => {
  const { CarContactUIStore: people } = cars();
  const save = async (type: 'contactor' | 'diver', person: Partial<typeof mali>) => {
    people.drafts[type].fill({ ...mali, ...person });
    await people.submit(type);
    return people.getContact('diver')?.familyName;
  };
  await save('contactor', { familyName: 'SUKSAM' });
  await save('diver', { familyName: 'SUKSAM' });
  // Contact and driver were the same person, so SUKSAM becomes SUKSAN for both.
  expect(await save('contactor', mali)).toBe('SUKSAN');
  // Somebody else takes over as contact, which is no correction, and the driver stays.
  expect(await save('contactor', { firstName: 'DAO', familyName: 'DEE', email: 'dao@example.com' })).toBe('SUKSAN');
  // DEE to DEEN changes a contact who is not the driver, so again the driver stays.
  expect(await save('contactor', { firstName: 'DAO', familyName: 'DEEN' })).toBe('SUKSAN');
});

it('forgets the people when the member leaves, and not when a guest signs in', async () => {
  const { CarContactUIStore: people } = cars();
  people.drafts.contactor.fill(mali);
  await people.submit('contactor');
  signIn();
  expect(people.getContact('contactor')?.firstName).toBe('MALI');
  // Empties the saved person as well as the form; signing in a moment earlier touched neither.
  RootStore.default.AuthStore.noteDeparture();
  expect([people.getContact('contactor'), people.drafts.contactor.firstName]).toEqual([null, '']);
});

it('takes a person of the profile with the names that the form accepts', () => {
  const { diver } = cars().CarContactUIStore.drafts;
  // The profile has each name in Thai and in Latin letters, and the draft must take the Latin
  // ones.
  const names = { firstname: 'มะลิ', firstname_en: 'MALI', lastname: 'สุขสันต์', lastname_en: 'SUKSAN' };
  diver.onSelectFamilyMember(new Family(names));
  expect([diver.firstName, diver.familyName]).toEqual(['MALI', 'SUKSAN']);
});
