/*
 * Checks that dates keep the clock of the place that wrote them while the phone's zone, stubbed
 * through TZ, is another one.
 */
import { add } from 'date-fns/add';
import { format } from 'date-fns/format';
import { startOfDay } from 'date-fns/startOfDay';
import { expect, test, vi } from 'vitest';
import { OffsetDate } from './OffsetDate';
import { readPlaceDate } from './readPlaceDate';
import { readPlaceDay } from './readPlaceDay';

const read = (text: string) => OffsetDate.from(text, new Date(text));

test.each([
  ['2025-03-05T01:30:00+09:00', '01:30 +09:00'],
  ['2025-03-05T23:30:00-03:30', '23:30 -03:30'],
  ['2025-03-05T01:30:00Z', '01:30 +00:00'],
  ['2025-03-05T01:30:00', '01:30 +07:00'],
])('the clock of %s', (text, time) => {
  // Set before `read` runs, because a text without an offset is parsed in the phone's zone: 01:30
  // then stands at +07:00.
  vi.stubEnv('TZ', 'Asia/Bangkok');
  expect(format(read(text), 'HH:mm xxx')).toBe(time);
});

test('calendar work stays on the clock of the place', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  const landing = read('2025-03-05T01:30:00+09:00');
  // Midnight of 5 March at +09:00 is 15:00 UTC on the 4th; the phone's own midnight would be 08:00
  // UTC.
  expect(startOfDay(landing).toISOString()).toBe('2025-03-04T15:00:00.000Z');
  expect(format(add(landing, { months: 1, days: 4 }), 'yyyy-MM-dd EEE HH:mm')).toBe('2025-04-09 Wed 01:30');
});

test.each([
  ['2027-01-05T10:00:00+07:00', '5 10:00'],
  ['2027-01-05T10:00:00-10:00', '5 10:00'],
  ['2027-01-05T03:00:00+00:00', '4 22:00'],
  ['2027-01-05T03:00:00.000Z', '4 22:00'],
  ['2027-01-05T10:00:00', '5 10:00'],
  ['2027-01-05', '5 00:00'],
])('in New York, a time at a place that is written as %s reads %s', (text, read) => {
  // New York is at -05:00 in January, so 03:00 UTC reads 22:00 on the 4th, while a text with
  // another offset keeps its written hours.
  vi.stubEnv('TZ', 'America/New_York');
  expect(format(readPlaceDate(text) ?? 0, 'd HH:mm')).toBe(read);
});

test.each([
  ['2027-01-05T00:00:00.000Z', '5 00:00'],
  ['2027-01-05T00:00:00+00:00', '5 00:00'],
  ['2027-01-05T00:00:00+07:00', '5 00:00'],
  ['2027-01-05', '5 00:00'],
  ['2027-01-05T05:00:00Z', '5 00:00'],
  ['2027-01-05T03:00:00Z', '4 22:00'],
])('in New York, a day at a place that is written as %s reads %s', (text, read) => {
  // A written midnight keeps its day whatever its offset. 05:00 UTC also reads 00:00, being
  // midnight in New York, but 03:00 UTC is no midnight and falls on the 4th.
  vi.stubEnv('TZ', 'America/New_York');
  expect(format(readPlaceDay(text) ?? 0, 'd HH:mm')).toBe(read);
});
