/*
 * Checks how a booking record is read and how the booking stands at a given moment.
 * `bookingStanding` takes the moment as an argument, so its tests pass a fixed `now`, while the
 * cancellation test sets the system clock.
 */
import { expect, it, vi } from 'vitest';
import { ActivityBooking } from './ActivityBooking';
import { bookingStanding } from './bookingStanding';

/**
 * Months count from 0, so this is 10 May 2030, 15:00 local time.
 */
const now = new Date(2030, 4, 10, 15);
const hourAgo = new Date(2030, 4, 10, 14).toISOString();
const inAnHour = new Date(2030, 4, 10, 16).toISOString();
/**
 * `day` needs two digits to give an ISO date.
 */
const on = (day: number) => ({ bookingStatus: 'CONFIRMED', startDate: `2030-05-${day}`, endDate: `2030-05-${day}` });

// A refusal outweighs a payment, and a payment outweighs a payment deadline that has passed. With
// a limit of 3 days, a visit on the 13th is still upcoming (13 - 10 = 3), but one on the 14th is
// not.
it.each([
  [{ bookingStatus: 'VENDOR_REFUSED', paymentStatus: 'PAID' }, 'Canceled', 'canceled'],
  [{ bookingStatus: 'EXPIRED', paymentExpired: inAnHour }, 'Canceled', 'expired'],
  [{ bookingStatus: 'PRECONFIRMED', paymentExpired: hourAgo }, 'Canceled', 'expired'],
  [{ bookingStatus: 'PRECONFIRMED', paymentExpired: inAnHour }, 'Pending', 'waitingForPayment'],
  [{}, 'Pending', 'waitingForPayment'],
  [{ bookingStatus: 'PRECONFIRMED', paymentStatus: 'PAID', paymentExpired: hourAgo }, 'Pending', 'waitingForVoucher'],
  [{ ...on(10), endDate: hourAgo }, 'Passed', 'paid'],
  [{ ...on(10), startDate: '2030-05-09', endDate: '2030-05-09' }, 'Passed', 'paid'],
  [on(10), 'Upcoming', 'paid'],
  [on(13), 'Upcoming', 'paid'],
  [on(14), 'Completed', 'paid'],
])('%j stands as %s, %s', (record, status, payment) => {
  expect(bookingStanding(new ActivityBooking(record), 3, now)).toMatchObject({ status, payment });
});

it('counts the days to the visit by the calendar, and calls nothing upcoming without the setting', () => {
  // The 11th begins just 9 hours after `now`, yet it counts as 1 day.
  expect(bookingStanding(new ActivityBooking(on(11)), undefined, now)).toMatchObject({
    status: 'Completed',
    daysLeft: 1,
  });
});

it('lists the packages of all sources, with prices that add up under a coupon and points', () => {
  const pack = (packageName: string) => ({
    packageName,
    images: [
      { imageType: 'image/webp', urls: [{ imageSize: 'LARGE', resource: 'webp' }] },
      { imageType: 'image/png', urls: [{ imageSize: 'SMALL', resource: 'png' }] },
    ],
    paxes: [
      {
        title: 'Mr.',
        name: 'A',
        surname: 'B',
        paxAmount: { sellingDashPrice: 500, sellingPrice: 400, discounted: 100 },
      },
    ],
  });
  const sources = [[pack('a'), pack('b')], [pack('c')]];
  // Three packages with one visitor each give 3 x 500 = 1500 and 3 x 100 = 300 off; 1500 - 300 -
  // 150 - 50 = 1000, the final price.
  const { packages, prices } = new ActivityBooking({
    finalPrice: 1000,
    couponDiscounted: 150,
    kudoraDiscounted: 50,
    reservationBookingSources: sources.map((each) => ({ reservationBookingSourceActivityPackages: each })),
  });
  expect(packages.map(({ packageName }) => packageName)).toEqual(['a', 'b', 'c']);
  expect(packages[0]).toMatchObject({ thumbnail: 'png', visitors: [{ fullName: 'Mr. A B' }] });
  expect(prices).toMatchObject({
    totalBase: 1500,
    WNDdiscount: 300,
    coupon: { discount: 150 },
    kudora: { discount: 50 },
    total: 1000,
  });
});

// Deadlines count as local hours despite the Z: at 15:00, one at 15:01 still holds and one at
// 14:59 has passed. Without a deadline the type stays.
it.each([
  ['FREE.CANCELLATION', '2030-05-10T15:01:00Z', 'FREE.CANCELLATION'],
  ['FREE.CANCELLATION', '2030-05-10T14:59:00Z', ''],
  ['CANCEL.CONDITION', '2030-05-09T23:59:00Z', ''],
  ['FREE.CANCELLATION', undefined, 'FREE.CANCELLATION'],
])('promises %s only until %s', (type, cancelBefore, promised) => {
  vi.useFakeTimers({ now });
  const packages = [{ cancellationPolicies: { type, cancelBefore } }];
  const booking = new ActivityBooking({
    reservationBookingSources: [{ reservationBookingSourceActivityPackages: packages }],
  });
  expect(booking.packages[0]?.cancellationType).toBe(promised);
});

it.each([undefined, {}, '<html>'])('takes %j for no booking', (reply) => {
  expect(ActivityBooking.from(reply)).toBeUndefined();
});
