/*
 * Feeds small raw records through `ModelBooking` and checks what is derived from them: the state
 * of a stay, its rooms and guests, the header's amounts, the price lines and the requests to save.
 * Where days matter the zone and the clock are fixed, and `afterEach` releases both so that no
 * later test inherits them.
 */
import { afterEach, expect, it, vi } from 'vitest';
import type { SavedContact } from '@/modules/checkout/stores/ContactDraft';
import { ModelBookingPreferences } from '../rooms/ModelBookingPreferences';
import { detailsTotalAmount, priceLines } from './detailsTotalAmount';
import { ModelBooking } from './ModelBooking';
import { myBookingRecord } from './saveRecords';
import { draftOf, requestsOf } from './specialRequests';

const read = (data: object) => new ModelBooking({ data });
/**
 * '2030-05-06' gives '2030-05-08'. For '' or 'soon' the date is invalid and `toJSON` returns null,
 * so the result is undefined; `toISOString` would throw.
 */
const twoDaysAfter = (day: string) => new Date(Date.parse(day) + 2 * 86_400_000).toJSON()?.slice(0, 10);
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

// A paid stay from 5 May is two days away and Upcoming, one from 6 May is three days away and
// still Completed. The stay from 1 May ends today and counts as Upcoming; that from 30 April ended
// yesterday and is Passed. A day that cannot be read leaves the plain confirmed state, and an
// unknown status gives no state at all.
it.each([
  ['CONFIRMED', 'PAID', '2030-05-06', 'Completed', 'Confirm', true],
  ['CONFIRMED', 'PAID', '2030-05-05', 'Upcoming', 'Upcoming', true],
  ['CONFIRMED', 'PAID', '2030-05-03', 'Upcoming', 'Upcoming', true],
  ['CONFIRMED', 'PAID', '2030-05-01', 'Upcoming', 'Upcoming', true],
  ['CONFIRMED', 'PAID', '2030-05-06T00:00:00.000Z', 'Completed', 'Confirm', true],
  ['CONFIRMED', 'PAID', '2030-04-30', 'Passed', 'Passed', true],
  ['CONFIRMED', 'PAID', 'soon', 'Completed', 'Confirm', true],
  ['WAITING_CONFIRMED', 'CANCEL', '', 'Canceled', 'Canceled', false],
  ['WAITING_CONFIRM', 'PENDING', '', 'Completed', 'WaitingforVoucher', true],
  ['CANCELLED', 'FAILED', '', 'Canceled', 'Canceled', false],
  ['PENDING', undefined, '', undefined, undefined, undefined],
])(
  'west of Greenwich on 3 May, %s and %s for two nights from %s is %s',
  (status, paymentStatus, checkIn, statusApp, statusAppDetail, isPAID) => {
    // Midnight UTC on 6 May is still 17:00 on 5 May here, so a day read as an instant would come
    // out as Upcoming.
    vi.stubEnv('TZ', 'America/Los_Angeles');
    // This date is built in local time, so the zone has to be set first.
    vi.useFakeTimers({ now: new Date(2030, 4, 3, 12) });
    const { bookingHeader } = read({
      bookingHeader: { status, paymentStatus },
      hotelBookingDetail: [{ bookingDateOfStay: [{ checkIn, checkOut: twoDaysAfter(checkIn) }] }],
    });
    expect(bookingHeader).toMatchObject({ statusApp, statusAppDetail, isPAID });
  },
);

// Midnight with an offset is taken as the bare day and not moved to 17:00 UTC on the day before.
// Any other hour is a real instant: 14:00 at +07:00 is 07:00 UTC.
it.each([
  ['2030-05-06', '2030-05-06T00:00:00.000Z'],
  ['2030-05-06T00:00:00+07:00', '2030-05-06T00:00:00.000Z'],
  ['2030-05-06T14:00:00+07:00', '2030-05-06T07:00:00.000Z'],
])('tells the list of bookings that a stay from %s begins at %s', (checkIn, start) => {
  const booking = read({ hotelBookingDetail: [{ bookingDateOfStay: [{ checkIn }] }] });
  expect(myBookingRecord(booking, { familyName: 'Jaidee' } as SavedContact).time).toEqual({ start, end: '' });
});

// Guests are matched to lines by position, so the second guest's note lands on the second line,
// although `guestInfo` lists only the first guest. The text '3' counts as a number: 3 + 1 = 4
// rooms. `isGroup` is false because the last line has a single room. The phone number is laid out
// only where a calling code comes with it.
it('gives each line the requests of its own guest, and a voucher only once it is confirmed', () => {
  const requestNote = [{ type: 'room', value: 'Quiet room' }];
  const guestInfo = [{ countryCalling: '66', phoneNumber: '0812345678' }, { requestNote }];
  const booking = read({
    contactInfo: { phoneNumber: '812345678', guestInfo },
    bookingDetail: [
      { numberOfRooms: '3', status: 'CONFIRMED', uRLBookingDetail: 'https://a.example', note: 'Deposit' },
      { numberOfRooms: 1, status: 'CANCELED', uRLBookingDetail: 'https://b.example' },
    ],
  });
  expect(booking).toMatchObject({
    totalRoom: 4,
    isGroup: false,
    notePolicy: [{ title: '', description: 'Deposit' }],
    contactInfo: { phoneText: '812345678' },
    guestInfo: [{ phoneText: '(+66) 081-234-5678' }],
    rooms: [
      { isVoucher: true, requestBookings: [] },
      { isVoucher: false, requestBookings: requestNote },
    ],
  });
});

it.each([
  [{ receivedTotalAmount: [500, 100] }, { receivedTotalAmount: 500 }],
  [{ sellingPriceMarkup: 12.5, sellingPrice: 10 }, { strikethroughPriceDisplay: 12 }],
  [{ sellingPriceMarkup: 10.5, sellingPrice: 10 }, { strikethroughPriceDisplay: 0 }],
  [{ expiredSecond: 1e20 }, { expired: '' }],
])('reads the header %j', (bookingHeader, expected) => {
  expect(read({ bookingHeader }).bookingHeader).toMatchObject(expected);
});

it('lists the member’s discount first and unknown ones last, and sums them only before taxes', () => {
  // Each amount is its place in this list, so the member's discount is 3 and the unknown one 0,
  // which does not show up among the offers.
  const discounts = ['OTHER', 'COUPON', 'KUDORA', 'MEMBER'].map((discountTypeCode, amount) => ({
    discountTypeCode,
    amount,
  }));
  const room = { sellingPriceMarkup: 110, totalTaxesAndFeesIncluded: 10 };
  const lines = (bookingDetail: object[], isBare = false) => {
    const { offers, afterDiscount } = priceLines(
      detailsTotalAmount(read({ bookingHeader: { discounts }, bookingDetail }), { isBare }),
    );
    return [offers.map(({ amount }) => amount), afterDiscount];
  };
  // 110 less 10 of tax is 100, and the discounts of 3 + 2 + 1 leave 94.
  expect(lines([{ ...room, taxesAndFeesIncluded: [{ amount: 10 }] }])).toEqual([[3, 2, 1], 94]);
  // Bare and without tax lines, the offers stay in the order given and there is no sum.
  expect(lines([room], true)).toEqual([[1, 2, 3], undefined]);
});

// 'pets' is saved but not among the preferences, and 'bed' is emptied, so both vanish. 'room'
// moves ahead of 'message' because it is a choice, and the leading space of ' Hi' is kept.
it('saves the choices before the texts, without what was emptied or is not offered', () => {
  const preferences = Object.entries({ message: 'text', room: 'choice', bed: 'choice' }).map(
    ([key, type]) => new ModelBookingPreferences({ key, type }),
  );
  const saved = Object.entries({ message: ' Hi', bed: 'King', pets: 'Cat' }).map(([type, value]) => ({ type, value }));
  const draft = new Map(draftOf(preferences, saved)).set('bed', '').set('room', 'Quiet');
  expect(requestsOf(preferences, draft)).toEqual([
    { type: 'room', value: 'Quiet' },
    { type: 'message', value: ' Hi' },
  ]);
});
