/*
 * Checks the status and day count that a booking gets from its payment, its tickets and its flight
 * times. A helper builds real bookings from hour offsets around noon, and the clock is frozen at
 * that noon, so the table doesn't depend on when it runs. Two further tests cover a missing day
 * limit and a phone in another time zone.
 */
import { expect, test, vi } from 'vitest';
import { bookingStanding } from './bookingStanding';
import { FlightBooking } from './FlightBooking';

const HOUR = 3_600_000;
/**
 * Noon leaves room on both sides: 3 hours either way stay on the same day, while 13 hours lead to
 * 01:00 tomorrow.
 */
const noon = new Date().setHours(12, 0, 0, 0);
const flight = (hours: number) => ({
  journeys: [{ segments: [{ flightDetail: { departureDatetime: new Date(noon + hours * HOUR).toISOString() } }] }],
});

/** Flights leave so many hours from today's noon. */
function booking(hours: readonly number[], rest: object = {}, reservation: object = {}) {
  const journeys = hours.map((hour, n) => ({ bookingKey: String(n), flight: flight(hour) }));
  // Overrides come last, so a case can replace any default, even the journeys made from the hours.
  const held = { reserved: true, paid: true, journeys, ...reservation };
  return new FlightBooking({ key: 'WF1', bookingStatus: 'ticketed', reservation: held, ...rest });
}
const paid = { bookingStatus: 'paid' };

// Columns: name, booking, expected status, expected days. The limit is 3 days for all rows, so 72
// hours is the last offset that still counts as near and 96 falls outside.
test.each([
  ['nothing found', undefined, undefined, -1],
  ['not booked', booking([240], {}, { reserved: false }), undefined, -1],
  ['waits for its payment', booking([240], {}, { paid: false }), 'Pending', -1],
  ['not paid in time', booking([-240], { isExpired: true }, { paid: false }), 'Canceled', -1],
  ['in 3 days', booking([72]), 'Upcoming', 3],
  ['in 4 days', booking([96]), 'Completed', -1],
  ['in 3 days, without tickets', booking([72], paid), 'Completed', -1],
  ['tomorrow', booking([13]), 'Upcoming', 1],
  ['later today', booking([3]), 'Upcoming', 0],
  ['earlier today', booking([-3]), 'Completed', 0],
  ['yesterday', booking([-24]), 'Passed', -1],
  ['between there and back', booking([-48, 48]), 'Ontrip', -1],
  ['between there and back on one day', booking([-3, 3]), 'Ontrip', 0],
  ['back earlier today', booking([-48, -3]), 'Completed', -1],
  ['back yesterday', booking([-48, -24]), 'Passed', -1],
])('%s', (_name, held, status, diffInDay) => {
  // Only `Date` is faked; real timers keep running.
  vi.useFakeTimers({ toFake: ['Date'], now: noon });
  expect(bookingStanding(held, 3)).toEqual({ status, diffInDay });
});

test('without a number of days nothing is upcoming', () => {
  // Every comparison with NaN is false, so tomorrow's ticketed flight isn't near and falls through
  // to the last status.
  expect(bookingStanding(booking([24]), Number.NaN).status).toBe('Completed');
});

test('the days to a flight are those of its airport, wherever the phone is', () => {
  vi.stubEnv('TZ', 'America/New_York');
  const at = (departureDatetime: string) => [{ segments: [{ flightDetail: { departureDatetime } }] }];
  const journeys = [{ bookingKey: '0', flight: { journeys: at('2027-01-02T10:00:00+07:00') } }];
  const held = booking([], {}, { journeys });
  const daysAt = (now: string) => {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(now) });
    return bookingStanding(held, 3).diffInDay;
  };
  // The flight leaves on 2 January at 10:00 airport time. The two moments are 23:00 on 1 January
  // and 01:00 on 2 January there, hence 1 and 0. In New York the departure and both moments fall
  // on 1 January, so the phone's clock would give 0 twice.
  expect([daysAt('2027-01-01T11:00:00-05:00'), daysAt('2027-01-01T13:00:00-05:00')]).toEqual([1, 0]);
});
