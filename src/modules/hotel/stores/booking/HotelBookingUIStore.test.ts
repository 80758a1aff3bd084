/*
 * Drives the booking store through whole reservations against a test service. A test usually takes
 * a store from confirm, changes its discounts, waits with settled for the new price, and then
 * compares the store with what the reservation saved. Failures are queued in world.faults by path,
 * or fetch is replaced for a single call. The sums rest on one stay that costs a guest 3200 and a
 * member 3000.
 */
import { when } from 'mobx';
import { expect, it, vi } from 'vitest';
import { APIResponse } from '@/core/network/APIResponse';
import { rootStore } from '@/core/rootStore';
import { hotelServices, savePerson } from '../../../../../test/hotelStay';
import { HotelAPIManager } from '../../api/HotelAPIManager';
import { priceLines, sumOf } from '../../models/booking/detailsTotalAmount';
import type { ModelRoomBooking } from '../../models/booking/ModelRoomBooking';
import type { HotelBookingUIStore } from './HotelBookingUIStore';

/**
 * Awaited at the top level, so the service is ready before the first test is registered.
 */
const { world, signIn, reserve, confirm } = await hotelServices();

/**
 * Coupons are handed to the store as a list; this makes one with a single coupon in use.
 */
const coupon = (code: string, discount: number) => [{ code, discount, using: true, availableWithKudora: true }];
/**
 * Takes 300 off, so a member's 3000 becomes 2700.
 */
const POINTS = { id: 2, discount: 300, pointToUse: 300 };
/**
 * Resolves at once if submission is already enabled, so it has to follow a change that disables it
 * in the same step, as a new coupon does.
 */
const settled = (store: HotelBookingUIStore) => when(() => !store.disabledSubmit);
/**
 * The amounts come in the order shown to the guest: member price, points, coupon.
 */
const rows = (store: HotelBookingUIStore) => store.detailsTotalAmount.discounts.map(({ amount }) => amount);
const alert = () => rootStore().AlertStore;

// The points bring 3000 down to 2700 while the coupon box still gets 3000, the price before
// points. The coupon of 500 then leaves 2200.
it('books once at the price that its rows add up to, with coupons judged before all discounts', async () => {
  const member = signIn();
  const { store, reservation } = await confirm();
  store.onKudoraChange(POINTS);
  await settled(store);
  expect([store.totalPriceSubDiscout, store.discounts.couponBox.price]).toEqual([2700, 3000]);

  store.discounts.onCouponChange(coupon('HELLO500', 500));
  // The points are chosen again after the coupon, once hasKudoraPoint holds, and the rows must
  // then contain both discounts.
  await when(() => store.discounts.hasKudoraPoint);
  store.onKudoraChange(POINTS);
  await settled(store);
  const { afterDiscount = 0, taxes } = priceLines(store.detailsTotalAmount);
  expect(rows(store)).toEqual([200, 300, 500]);
  // The total and the rows are worked out separately: the price after discounts plus the taxes has
  // to give the same 2200.
  expect([store.totalPriceSubDiscout, afterDiscount + sumOf(taxes)]).toEqual([2200, 2200]);

  const handOver = vi.fn(() => store.submit(handOver)); // pressed again while the payment opens
  // Two presses in the same tick and a third from inside handOver must still lead to one payment.
  await Promise.all([store.submit(handOver), store.submit(handOver)]);
  const booked = expect.objectContaining({ bookingHeader: expect.objectContaining({ sellingPrice: 2200 }) });
  const details = expect.objectContaining({ price: expect.objectContaining({ totalPrice: 2200 }) });
  expect(handOver).toHaveBeenCalledExactlyOnceWith(reservation.saved?.payment.reference, booked, details);
  expect([reservation.saved?.payment.amount, member.points.balance]).toEqual([2200, 950]);
});

it('is paid for as it was shown when the booking that was made cannot be read', async () => {
  const { store, reservation } = await confirm();
  store.discounts.onCouponChange(coupon('HELLO500', 500));
  await settled(store);
  // Queued after confirm, because opening a booking reads the same path. The save still succeeds
  // and the reading after it fails, so the payment gets the booking on screen, at 3200 - 500 =
  // 2700.
  world.faults.push({ path: 'getPrebooking', kind: 'cut' });
  const handOver = vi.fn();
  await store.submit(handOver);
  const [shown, details] = [store.dataPreBooking, store.detailsTotalAmount];
  expect(handOver.mock.calls).toEqual([[reservation.saved?.payment.reference, shown, details]]);
  expect([details.price.totalPrice, reservation.saved?.payment.amount, rows(store)]).toEqual([2700, 2700, [500]]);
});

it('sends each room its own requests, and a link that the contact can open', async () => {
  const { store, reservation } = await confirm(2);
  const wish = { type: 'room', value: 'Quiet room' };
  // Opening the sheet selects the room that setRequest writes to. The second room is chosen, so
  // the first must be saved with an empty list.
  store.onOpemSpecialRequestsModal(store.dataPreBooking.rooms[1]!.bookingId);
  store.setRequest([wish]);
  // A surname with a space shows that the link encodes it, as NA%20AYUTTHAYA.
  await savePerson(store.contactUIStore, 'NA AYUTTHAYA');
  await store.submit();
  expect(reservation.saved).toMatchObject({
    contact: { lastName: 'NA AYUTTHAYA', countryCalling: '66', countryCode: 'TH' },
    guests: [
      { lastName: 'JAIDEE', requestNote: [] },
      { lastName: 'JAIDEE', requestNote: [wish] },
    ],
    myBooking: {
      time: { start: `${reservation.stay.checkIn}T00:00:00.000Z` },
      deeplinkUrl: `${world.origin}/hotel/retrieve?orderIdRef=${reservation.number}&contactLastName=NA%20AYUTTHAYA`,
    },
  });
});

it('takes only the newest price, waits for it, and goes back to the last choice when none comes', async () => {
  const { store } = await confirm();
  world.faults.push({ path: 'GetCalculatorPrice', kind: 'slow', ms: 80, times: 1 });
  store.discounts.onCouponChange(coupon('STAY400', 400));
  // Submission is disabled in the same step as the change, before any answer, so the old price
  // cannot be booked.
  expect(store.disabledSubmit).toBe(true);
  // Waits until the first request has used up the slow fault; otherwise the second coupon's
  // request might take it.
  await expect.poll(() => world.faults[0]?.times, { interval: 5 }).toBe(0);
  store.discounts.onCouponChange(coupon('HELLO500', 500));
  await settled(store);
  // 150 ms outlasts the delay of 80, so the late answer for STAY400 has come by now. The total
  // must stay at 3200 - 500 = 2700 and not turn into 2800.
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(store.totalPriceSubDiscout).toBe(2700);

  // The request for a price without a coupon fails, so the store returns to HELLO500 and its row
  // together, not to the price alone.
  world.faults.push({ path: 'GetCalculatorPrice', kind: 'cut' });
  store.discounts.onCouponChange(undefined);
  await settled(store);
  expect([store.discounts.couponCode, rows(store), store.totalPriceSubDiscout]).toEqual(['HELLO500', [500], 2700]);
});

// One lost answer is made good by another attempt, and the member pays 3000 - 500 = 2500. When all
// are lost the coupon goes, the price is 3000 and an alert says so.
it.each([
  ['keeps', 1],
  ['tells a guest who signs in of the loss of', Number.POSITIVE_INFINITY],
])('%s a coupon when %d answers about its price are lost', async (_, times) => {
  const { store } = await confirm();
  store.discounts.onCouponChange(coupon('HELLO500', 500));
  await settled(store);
  signIn();
  // Queued after the guest's price has settled, so that it strikes the pricing that follows the
  // sign-in.
  world.faults.push({ path: 'GetCalculatorPrice', kind: 'cut', times });
  await store.initialize(reserve());
  await settled(store);
  const isKept = times === 1;
  expect([store.discounts.couponCode, store.totalPriceSubDiscout]).toEqual(isKept ? ['HELLO500', 2500] : ['', 3000]);
  expect(alert().visible).toBe(!isKept);
});

it('gives points back with their options when the price beside a coupon does not come', async () => {
  signIn();
  const { store } = await confirm();
  store.onKudoraChange(POINTS);
  await settled(store);
  // Kept in a variable because its times is counted down as requests fail. Reaching 0 shows that
  // both answers about the options were lost.
  const options = { path: '/discount/calculate', kind: 'cut', times: 2 } as const;
  world.faults.push({ path: 'GetCalculatorPrice', kind: 'cut' }, options);
  store.discounts.onCouponChange(coupon('STAY400', 400));
  await settled(store);
  await expect.poll(() => options.times).toBe(0);
  // Leaves time for whatever the second loss sets off, so that a late change would show in the
  // checks below.
  await new Promise((resolve) => setTimeout(resolve, 50));
  // The points and their options are back as before the coupon: 3000 - 300 = 2700. The guest is
  // told of the price alone, with no sticky message beside the alert.
  expect([rows(store), store.totalPriceSubDiscout, store.discounts.hasKudoraPoint]).toEqual([[200, 300], 2700, true]);
  expect([alert().title, rootStore().StickyStore.visible]).toEqual(['discount.price.failed', false]);
});

it('keeps the coupon and the requests of a guest who signs in, at the price for members', async () => {
  const { store } = await confirm();
  const wishes = [{ type: 'room', value: 'Quiet room' }];
  store.onOpemSpecialRequestsModal(store.dataPreBooking.rooms[0]!.bookingId);
  store.setRequest(wishes);
  store.discounts.onCouponChange(coupon('HELLO500', 500));
  await settled(store);
  expect(store.totalPriceSubDiscout).toBe(2700);
  signIn();
  await store.initialize(reserve());
  await settled(store);
  expect([store.discounts.couponCode, store.totalPriceSubDiscout]).toEqual(['HELLO500', 2500]);
  // The bookingId is read from the newly loaded booking, so this also proves that the requests are
  // found again after the reload.
  expect(store.requestBooking(store.dataPreBooking.rooms[0]!.bookingId)).toEqual(wishes);
});

it('never asks for less than 1, and still tells the coupon box the whole price', async () => {
  const { store } = await confirm();
  // The next fetch alone gets this answer, so it is set up right before the coupon that asks for a
  // price. 3200 - 3205 gives -5, which the store raises to 1.
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ data: { sellingPrice: -5 } }));
  store.discounts.discountStrategy.setCoupon(coupon('BIG', 3205));
  await settled(store);
  expect([store.totalPriceSubDiscout, store.discounts.couponBox.price]).toEqual([1, 3200]);
});

// Dropping the coupon leaves 3000 - 300 = 2700; dropping the points leaves 3000 - 400 = 2600.
it.each([
  ['coupon', 'check_coupon_error', 2700, [200, 300]],
  ['kudora', 'check_kudora_error', 2600, [200, 400]],
])('works the price out again when the alert drops the %s', async (kind, code, total, left) => {
  const member = signIn();
  const { store, reservation } = await confirm();
  // In the coupon case STAY400 claims 450, which the service turns down at submission with
  // check_coupon_error.
  store.discounts.onCouponChange(coupon('STAY400', kind === 'coupon' ? 450 : 400));
  await when(() => store.discounts.hasKudoraPoint);
  store.onKudoraChange(POINTS);
  await settled(store);
  // Emptied after the price has settled, so the points pass when they are chosen and fail at
  // submission.
  if (kind === 'kudora') member.points.balance = 0;
  await store.submit();
  expect(alert().header).toBe(`alert.hotel.confirm.booking.${code}.header`);
  expect(alert().actions?.map(({ text }) => text)).toEqual([`alert.hotel.error.${kind}`, 'alert.hotel.error.close']);

  // The alert's first button drops the discount. The second submission must then save the new
  // total, not the one that was refused.
  await alert().actions?.[0]?.onPress();
  await settled(store);
  await store.submit();
  expect([store.totalPriceSubDiscout, reservation.saved?.payment.amount, rows(store)]).toEqual([total, total, left]);
});

/**
 * The service names the reason in error.message, and the alert's text key uses that code in lower
 * case.
 */
const refusal = (message: string) => Response.json({ error: { message } }, { status: 400 });
/**
 * The last button tells the outcomes apart: one closes the alert, the other offers a new search.
 */
const [STAY, LEAVE] = ['alert.hotel.error.close', 'alert.hotel.button.search'];

// The first four replies carry no usable verdict and share one text. A refusal with its own text
// uses it, and another code falls back to the general one. The last case is a refusal by its inner
// status, although HTTP reports 200.
it.each([
  ['no reply', () => Promise.reject(new TypeError('Failed to fetch')), 'payment.navigate', STAY],
  ['a Wi-Fi login page', async () => new Response('<html>'), 'payment.navigate', STAY],
  ['a breakdown', async () => Response.json({ message: 'Bad gateway' }, { status: 502 }), 'payment.navigate', STAY],
  ['no reference', async () => Response.json({ status: '200', data: {} }), 'payment.navigate', STAY],
  ['an expiry', async () => refusal('BOOKING_EXPIRED'), 'confirm.booking.booking_expired', LEAVE],
  ['another code', async () => refusal('use_coupon_error'), 'confirm.booking', LEAVE],
  [
    'a refusal in the envelope',
    async () => Response.json({ status: 400, data: { error: { message: 'NOTSAVE' } } }),
    'confirm.booking.notsave',
    STAY,
  ],
])('keeps what was entered after %s', async (_name, reply, texts, lastButton) => {
  const { store } = await confirm();
  const handOver = vi.fn();
  // Replaces the first request of submit alone. Afterwards nothing may have been handed to
  // payment, and submission must be possible again.
  vi.spyOn(globalThis, 'fetch').mockImplementationOnce(reply);
  await store.submit(handOver);
  expect([alert().header, alert().actions?.at(-1)?.text]).toEqual([`alert.hotel.${texts}.header`, lastButton]);
  expect(handOver).not.toHaveBeenCalled();
  expect(store.disabledSubmit).toBe(false);
});

it('says nothing more to a member who has just been signed out', async () => {
  signIn();
  const { store } = await confirm();
  // Signs the member out before it throws, so the store meets the NOTLOGIN failure when nobody is
  // signed in any more. It then stays silent but still enables submission.
  vi.spyOn(HotelAPIManager, 'saveContactInfo').mockImplementation(async () => {
    rootStore().AuthStore.setAuthenticated(false);
    throw new APIResponse({ error: { message: 'NOTLOGIN' } }, false, 401);
  });
  await store.submit();
  expect([alert().visible, store.disabledSubmit]).toEqual([false, false]);
});

it('spends points by any kind of id that the service gives their option', async () => {
  signIn();
  const { store, reservation } = await confirm();
  const options = store.discounts.kudoraData.data;
  // Makes sure that the options really mix numbers and strings as ids; without both kinds the test
  // would prove nothing. The last option takes 1000 off 3000.
  expect(new Set(options.map(({ id }) => typeof id))).toEqual(new Set(['number', 'string']));
  store.onKudoraChange(options.at(-1)!);
  await settled(store);
  await store.submit();
  expect(reservation.saved?.payment.amount).toBe(2000);
});

it('tells the service of points that were taken back', async () => {
  signIn();
  const { store, reservation } = await confirm();
  store.onKudoraChange(POINTS);
  // An id of -1 with zero amounts takes the points back. The saved discount list must still carry
  // a KUDORA entry with amount 0, not leave it out.
  store.onKudoraChange({ id: -1, discount: 0, pointToUse: 0 });
  await settled(store);
  // Without an implementation the spy lets requests through. It is set after the price has
  // settled, so that the first call it records is the one submit makes.
  const { calls } = vi.spyOn(globalThis, 'fetch').mock;
  await store.submit();
  expect(JSON.parse(String(calls[0]?.[1]?.body)).discount).toMatchObject([{ DiscountTypeCode: 'KUDORA', Amount: 0 }]);
  expect(reservation.saved?.payment.amount).toBe(3000);
});

it('leaves nothing to the next booking, not even a late answer', async () => {
  signIn();
  const { store } = await confirm();
  store.onKudoraChange(POINTS);
  store.showKudoraPoint(true);
  await settled(store);
  store.clear();
  expect(store).toMatchObject({ visibleKudoraPoint: false, totalPriceSubDiscout: 0, disabledSubmit: true });
  expect(store.discounts.kudoraData).toEqual({ balance: 0, data: [] });

  // clear comes while the booking is still loading, so the answer that arrives later has to be
  // dropped and the store stays empty.
  const late = store.initialize(reserve());
  store.clear();
  await late;
  expect([store.status, store.dataPreBooking.rooms]).toEqual(['empty', []]);
  // An unknown reservation is an answer, a cut connection is none. Both end in the error status,
  // and isUnanswered tells them apart.
  await store.initialize({ reservationId: 'unknown' });
  expect([store.status, store.isUnanswered]).toEqual(['error', false]);
  world.faults.push({ path: 'getPrebooking', kind: 'cut', times: 1 });
  await store.initialize(reserve());
  expect([store.status, store.isUnanswered]).toEqual(['error', true]);
});

it('keeps what a guest has entered at the sign-in, and leaves the next member nobody to book with', async () => {
  const { store } = await confirm();
  const [{ bookingId }] = store.dataPreBooking.rooms as [ModelRoomBooking];
  store.onOpemSpecialRequestsModal(bookingId);
  store.setRequest([{ type: 'room', value: 'Quiet room' }]);
  // The sign-in alone, without a reload, must leave the entered names and requests usable.
  signIn();
  expect([store.disabledSubmit, store.requestBooking(bookingId).length]).toEqual([false, 1]);
  // The departure empties both contact forms and the requests, which disables submission until
  // somebody is entered again.
  rootStore().AuthStore.noteDeparture();
  expect([store.disabledSubmit, store.requestBooking(bookingId).length]).toEqual([true, 0]);
  expect([store.contactUIStore.familyName, store.contactGuestsUIStore.familyName]).toEqual(['', '']);
});

it('promises a guest what a member would save', async () => {
  const { store } = await confirm();
  // The 200 is the gap between the guest's 3200 and the member's 3000, shown as inactive because
  // nobody is signed in.
  expect(store.paymentSummaryPromotionMetadata).toMatchObject({ type: 'inactive', value: '-200 THB' });
});
