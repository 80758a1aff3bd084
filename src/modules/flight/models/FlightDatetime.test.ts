/*
 * Checks that the airport's own clock and day are shown in whatever zone the phone is, and that
 * missing or unreadable text gives empty or zero values.
 */
import { expect, it, vi } from 'vitest';
import { FlightDatetime } from './FlightDatetime';

it.each(['Asia/Bangkok', 'America/Los_Angeles', 'Pacific/Auckland'])(
  'shows the airport’s clock and day in %s',
  (zone) => {
    // The landing is at 08:30 on 4 March in Los Angeles, so converting to the phone's zone would
    // change even the day.
    vi.stubEnv('TZ', zone);
    const landing = '2026-03-05T01:30:00+09:00';
    expect(FlightDatetime.time(landing)).toBe('01:30');
    expect(FlightDatetime.hour(landing)).toBe(1);
    expect(FlightDatetime.day(landing)).toBe('2026-03-05');
    expect(FlightDatetime.date(landing)).toBe('5 Mar 2026');
    expect(FlightDatetime.shortDate(landing)).toBe('5 Mar 26');
    // Months count from 0 here, so 2 is March.
    expect(FlightDatetime.moment(landing)).toBe(Date.UTC(2026, 2, 4, 16, 30));
    expect(FlightDatetime.date('2026-03-05')).toBe('5 Mar 2026');
  },
);

it.each([undefined, '', 'soon'])('shows nothing for %j', (text) => {
  expect([FlightDatetime.time(text), FlightDatetime.day(text), FlightDatetime.date(text)]).toEqual(['', '', '']);
  expect([FlightDatetime.hour(text), FlightDatetime.moment(text)]).toEqual([0, 0]);
});
