/*
 * Checks how `Datetime` reads texts, dates and numbers and writes them back, with the phone set to
 * Bangkok time and English before each test. Cases about zones compare a time kept as written with
 * the same moment on the phone's clock. Others cover missing and unreadable values, reading by
 * pattern, differences between dates and countdowns.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { session } from '../session';
import { Datetime } from './Datetime';

/**
 * Both steps are needed: formats use the language that `init` copied from the session, not the
 * session itself.
 */
const speak = (language: string) => {
  session.locale = language;
  return Datetime.init();
};

beforeEach(async () => {
  // Bangkok is seven hours ahead of UTC all year, and the expected UTC texts below rest on that.
  vi.stubEnv('TZ', 'Asia/Bangkok');
  await speak('en');
});

test('formats follow the language of the app once init has run', async () => {
  session.locale = 'th';
  // The session already says Thai, but `init` has not run again, so the text is still English.
  expect(Datetime.formatToDDMMMYYYYString('2025-03-05')).toBe('5 Mar 2025');
  await Datetime.init();
  expect(Datetime.formatToDDMMMYYYYString('2025-03-05')).toBe('5 มี.ค. 2025');
});

test('a time in Tokyo stays as written, or moves to the phone', () => {
  // 01:30 at +09:00 is 16:30 UTC on 4 March, which is 23:30 on 4 March in Bangkok. The day
  // therefore depends on whether the zone is kept.
  const landing = '2025-03-05T01:30:00+09:00';
  expect(Datetime.formatToHHMM(landing)).toBe('01:30');
  expect(Datetime.getHHmm(landing)).toBe('01:30');
  expect(Datetime.formatToH(landing)).toBe('1');
  expect(Datetime.formatToDDMMMYYYYString(landing)).toBe('4 Mar 2025');
  expect(Datetime.formatToDDMMMYYString(landing)).toBe('4 Mar 25');
  expect(Datetime.formatToYYYYMMDDString(landing)).toBe('2025-03-04');
  expect(Datetime.format(landing, 'DD/MM/YYYY HH:mm')).toBe('04/03/2025 23:30');
  expect(Datetime.createDatetime(landing)?.getDate()).toBe(5);
  expect(Datetime.createDatetime(landing, false)?.getDate()).toBe(4);
});

// Texts without an offset are taken as the phone's time, while those in UTC move from 07:30 to
// 14:30. 31 February is refused instead of rolling over into March.
test.each([
  ['2025-03-05T14:30:00', '2025-03-05 14:30'],
  ['2025-03-05 14:30', '2025-03-05 14:30'],
  ['2025-03-05', '2025-03-05 00:00'],
  ['2025-03-05T07:30:00.000Z', '2025-03-05 14:30'],
  ['2025-03-05T07:30:00+0000', '2025-03-05 14:30'],
  [new Date(1741159800000), '2025-03-05 14:30'],
  [1741159800000, '2025-03-05 14:30'],
  ['2025-02-31T10:00:00Z', ''],
  ['soon', ''],
  ['', ''],
])('%s reads as %s', (value, text) => {
  expect(Datetime.format(value, 'YYYY-MM-DD HH:mm')).toBe(text);
  if (!text) expect(Datetime.createDatetime(value)).toBeUndefined();
});

test('a date alone is that day west of Greenwich too', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  expect(Datetime.formatToYYYYMMDDString('2025-03-05')).toBe('2025-03-05');
  // A bare day must not shift on its way through UTC, or this would give 4 March.
  expect(Datetime.isoToStringFormat('2025-03-05')).toBe('5/3/2025');
});

test('no value is the current moment, an unreadable one is none', () => {
  vi.useFakeTimers({ now: new Date(2025, 2, 5) });
  // Zero and the empty text count as missing here, whereas `format` turns an empty text into no
  // text and falls back to the current moment for null and undefined.
  for (const missing of [undefined, null, '', 0]) expect(Datetime.newDate(missing)).toEqual(new Date(2025, 2, 5));
  expect(Datetime.format(undefined, 'DD/MM/YYYY')).toBe('05/03/2025');
  expect(Datetime.newDate('soon')).toBeUndefined();
});

// Midnight in Bangkok is 17:00 UTC on the day before. In the second row the pattern covers the day
// alone, so the time and the Z after it have no effect. YYYY does not accept a year of two digits.
test.each([
  ['05/03/2025', 'DD/MM/YYYY', '2025-03-04T17:00:00.000Z'],
  ['2025-03-05T23:00:00Z', 'YYYY-MM-DD', '2025-03-04T17:00:00.000Z'],
  ['05/03/2025 14:30', 'DD/MM/YYYY HH:mm', '2025-03-05T07:30:00.000Z'],
  ['31/02/2025', 'DD/MM/YYYY', undefined],
  ['05/03/25', 'DD/MM/YYYY', undefined],
])('%s read as %s', (text, pattern, moment) => {
  expect(Datetime.newDate(text, pattern)?.toISOString()).toBe(moment);
});

test('a text read by a pattern may be in UTC', () => {
  const date = Datetime.createDatetimeFromCustomFormat('2025-03-05', 'YYYY-MM-DD', true);
  expect(date.toISOString()).toBe('2025-03-05T00:00:00.000Z');
  // Unlike `newDate`, this one hands back an invalid date instead of undefined, so callers have to
  // test the result.
  expect(Datetime.createDatetimeFromCustomFormat('', 'YYYY-MM-DD').getTime()).toBeNaN();
});

test('typed dates and ISO texts turn into each other', () => {
  expect(Datetime.stringFormatToISO('05/03/2025')).toBe('2025-03-04T17:00:00.000Z');
  // Typed dates need two digits for day and month.
  expect(Datetime.stringFormatToISO('5/3/2025')).toBe('');
  expect(Datetime.isoToStringFormat('2025-03-05T00:00:00Z')).toBe('5/3/2025');
  // An unreadable text leaves the two separators without numbers.
  expect(Datetime.isoToStringFormat('soon')).toBe('//');
});

test('the time of a payment has the year that people count', async () => {
  const paid = new Date(2025, 2, 5, 14, 30);
  // The double space comes from the end of the `DDMMM` pattern, to which the year is appended.
  expect(Datetime.toDDMMMYYYYLocaltime(paid)).toBe('5 Mar  2025 14:30');
  expect(Datetime.toDDMMMYYYYLocaltime(paid, false)).toBe('5 Mar  2025');
  expect(Datetime.toDDMMMYYYYLocaltime('')).toBe('');
  await speak('th');
  expect(Datetime.toDDMMMYYYYLocaltime(paid)).toBe('5 มี.ค.  2568 14:30');
});

// 89.5 minutes are cut to 89. Minus 0.9 seconds would be cut to -0, which `toBe` tells apart from
// 0. Twenty minutes across midnight make one of the "days", while 36 hours make 1.5 of the unit
// "day".
test.each([
  ['2025-03-05T10:00:00', '2025-03-05T08:30:30', undefined, false, 89],
  ['2025-03-05T10:00:00', '2025-03-05T10:00:00.900', 'seconds', false, 0],
  ['2025-03-05T10:00:00', '2025-03-05T08:30:00', 'hours', true, 1.5],
  ['2025-03-06T00:10:00', '2025-03-05T23:50:00', 'days', false, 1],
  ['2025-03-06T12:00:00', '2025-03-05T00:00:00', 'day', true, 1.5],
  ['soon', '2025-03-05', 'days', false, undefined],
] as const)('%s minus %s in %s', (a, b, unit, precise, difference) => {
  expect(Datetime.diff(a, b, unit, precise)).toBe(difference);
});

test('days are counted right when the clocks change', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  // The clocks go forward on 9 March, so these midnights are 47 hours apart; dividing by 24 hours
  // and cutting would give 1.
  expect(Datetime.diff('2025-03-10', '2025-03-08', 'days')).toBe(2);
});

test('the earliest moment', () => {
  const [march, april] = [new Date(2025, 2, 5), new Date(2025, 3, 5)];
  expect(Datetime.min([april, march])).toEqual(march);
});

// 90,061 is 86,400 + 3,661 seconds: one day and 01:01:01. The group for days may grow beyond two
// digits.
test.each([
  [59, '00:00:59'],
  [3725, '01:02:05'],
  [90_061, '01:01:01:01'],
  [8_640_000, '100:00:00:00'],
])('a countdown of %i seconds', (seconds, text) => {
  expect(Datetime.stopwatchFormat(seconds)).toBe(text);
});
