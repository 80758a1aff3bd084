/*
 * Checks the status and the days to pick-up that `carStanding` derives from a booking, going
 * through `CarBookingRecord` so that the reading of dates and amounts is covered too. The table
 * uses a fixed present and a limit of seven days; the later tests cover a missing limit, another
 * time zone and unusual input.
 */
import { expect, it, vi } from 'vitest';
import { CarBookingRecord } from './CarBookingRecord';
import { carStanding } from './carStanding';

/**
 * 10 March, as months count from 0. So late in the evening, ten hours ahead is already the next
 * calendar day.
 */
const now = new Date(2027, 2, 10, 23, 0, 0);
const unpaid = { payment: { type: 'PAY_NOW', status: 'PENDING' } };
/**
 * Paid at the counter, so a pending payment does not count as unpaid and the dates decide.
 */
const from = (start: string, end = '04-30T10:00:00') => ({
  pickupDateIso: `2027-${start}`,
  dropoffDateIso: `2027-${end}`,
  payment: { type: 'PAY_LATER', status: 'PENDING' },
});

// Rows sit on both sides of each limit: 17 March is 7 calendar days away and upcoming, 18 March is
// 8 and not.
it.each([
  ['cancelled, whatever else', { ...from('03-12T10:00:00'), bookingStatus: 'PNR_Cancel' }, 'Canceled', -1],
  ['unpaid in time', { ...unpaid, bookingExpiredDate: '2027-03-10T23:00:01' }, 'Pending', -1],
  ['unpaid without a deadline', unpaid, 'Pending', -1],
  ['unpaid at its deadline', { ...unpaid, bookingExpiredDate: '2027-03-10T23:00:00' }, 'Canceled', -1],
  ['later today', from('03-10T23:30:00'), 'Upcoming', 0],
  ['tomorrow morning, in ten hours', from('03-11T09:00:00'), 'Upcoming', 1],
  ['on the last upcoming day', from('03-17T23:59:00'), 'Upcoming', 7],
  ['a day beyond', from('03-18T00:00:00'), 'Completed', -1],
  ['picked up earlier today', from('03-10T08:00:00'), 'Ontrip', -1],
  ['due back this second', from('03-08T08:00:00', '03-10T23:00:00'), 'Ontrip', -1],
  ['due back a second ago', from('03-08T08:00:00', '03-10T22:59:59'), 'Passed', -1],
])('a booking that is %s', (_name, reply, status, diffInDay) => {
  expect(carStanding(new CarBookingRecord(reply, 'en'), 7, now)).toEqual({ status, diffInDay });
});

// The same pick-up is upcoming in the table, where the limit is 7.
it('is never upcoming without the number of days', () => {
  expect(carStanding(new CarBookingRecord(from('03-10T23:30:00'), 'en'), undefined, now).status).toBe('Completed');
});

it('keeps the hours and the day of the counter on a phone in New York', () => {
  vi.stubEnv('TZ', 'America/New_York');
  const record = new CarBookingRecord(from('01-05T10:00:00+07:00', '01-08T10:00:00+07:00'), 'en');
  expect([record.carData.start, record.carData.end]).toEqual(['05 January 2027 10:00', '08 January 2027 10:00']);
  const days = (now: string) => carStanding(record, 7, new Date(now)).diffInDay;
  // Two minutes apart in New York, but 23:59 on 4 January and 00:01 on 5 January at the counter.
  // Counted on the phone's calendar, both would give 0.
  expect([days('2027-01-04T11:59:00-05:00'), days('2027-01-04T12:01:00-05:00')]).toEqual([1, 0]);
});

it('reads universal time, grouped amounts, and a date that is none', () => {
  const reply = { pickupDateIso: '2027-03-10T08:00:00+00:00', dropoffDateIso: 'soon', amount: '1,500.50' };
  const { start, carData, payment } = new CarBookingRecord({ ...reply, sellingPriceSaved: '1,000' }, 'en');
  expect(start?.toISOString()).toBe('2027-03-10T08:00:00.000Z');
  expect(carData.end).toBe('');
  expect(payment.priceNormal).toBe(2500.5);
});
