/*
 * Checks the status of a booking, the strip derived from it and the instalment plan behind it. The
 * clock is faked in each test that depends on today.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { TourBookingRecord } from '../booking/TourBookingRecord';
import { dateDiffFn, stripStatus, tourBookingStatus } from './tourBookingStatus';

// Without this the faked time would leak into the next test.
afterEach(() => vi.useRealTimers());

/** A trip from 10 to 14 March; `periods` has a letter for each instalment. */
const booking = (booking_status: string, periods = '') =>
  new TourBookingRecord({
    booking_status,
    programtour_data: { departure: '2031-03-10', arrived: '2031-03-14' },
    payment: {
      period_info: [...periods].map((paid_status, n) => ({ period: n + 1, paid_status, duedate: `2031-02-0${n + 1}` })),
    },
  });

// With 7 days ahead, a trip that leaves on the 10th turns upcoming on the 3rd (10 - 3 = 7) and
// passes once the 14th is over. In "TF" the open instalment was due in February, yet only the mark
// "O" cancels a booking.
test.each([
  ['WAITING', '', '01T09:00', 'Pending'],
  ['confirm', '', '01T09:00', 'PendingResponsed'],
  ['WAITING', 'TF', '01T09:00', 'PendingResponsed'],
  ['CANCEL', 'TT', '01T09:00', 'Canceled'],
  ['COMPLETE', 'TO', '01T09:00', 'Canceled'],
  ['COMPLETE', 'TT', '02T23:59', 'Completed'],
  ['COMPLETE', 'TT', '03T00:01', 'Upcoming'],
  ['COMPLETE', 'TT', '14T23:59', 'Upcoming'],
  ['COMPLETE', 'TT', '15T00:01', 'Passed'],
])('%s with instalments "%s" on %s is %s', (state, periods, now, status) => {
  vi.setSystemTime(`2031-03-${now}`);
  expect(tourBookingStatus(booking(state, periods), 7)).toBe(status);
});

test.each([
  ['10', 'Upcoming'],
  ['11', 'Ontrip'],
])('on the %sth the strip over the booking says %s', (day, strip) => {
  vi.setSystemTime(`2031-03-${day}T09:00`);
  expect(stripStatus('Upcoming', booking('COMPLETE'))).toBe(strip);
});

// Only 15 hours are left until the 10th begins, but calendar days are counted, so the result is 1
// and not 0.
test('on the morning before it leaves, a trip is tomorrow', () => {
  vi.setSystemTime('2031-03-09T09:00');
  expect(dateDiffFn(booking('COMPLETE').showcase.periodStart)).toBe(1);
});

// The third instalment is due on 3 February and stays payable until that day ends. In "TFF"
// another one is open after the next, so paying that does not end the plan.
test('a plan knows what comes next, and which payment ends it', () => {
  vi.setSystemTime('2031-02-03T23:59');
  const plan = booking('CONFIRM', 'TTF').installment;
  expect([plan.lastInstallment?.periodNo, plan.bookingExpired, plan.isExpired]).toEqual([2, '2031-02-03', false]);
  vi.setSystemTime('2031-02-04T00:01');
  expect(plan.isExpired).toBe(true);
  expect(plan.isLastOpen(plan.focusPay!)).toBe(true);
  const longer = booking('CONFIRM', 'TFF').installment;
  expect(longer.isLastOpen(longer.focusPay!)).toBe(false);
});

// A total of 0 is a real value and must not give way to `prices_total`. The unreadable number
// loses just one leading zero: "0012" becomes "012".
test('a record bears a total of 0 and a phone number that cannot be read', () => {
  const { total, party } = new TourBookingRecord({
    final_price_total: 0,
    prices_total: 900,
    booking_data: { contact_phone: '0012' },
  });
  expect([total, party.contractPhoneNumbers, party.taxInvoice]).toEqual([0, '012', undefined]);
});
