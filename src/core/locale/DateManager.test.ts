/*
 * Checks the wording of dates in English and Thai, including the Buddhist year, stays, missing and
 * invalid dates, and durations. One table runs the simple forms through both languages; the
 * special cases follow one by one.
 */
import { expect, test, vi } from 'vitest';
import { DateManager } from './DateManager';

const afternoon = new Date(2025, 2, 5, 14, 30);
const day = (year: number, month: number, date: number) => new Date(year, month - 1, date);

// In Thai, three of the forms count the year in the Buddhist era, 2025 + 543 = 2568, or 68 when
// shortened. The others keep 2025.
test.each([
  ['dayFormat', 'Wed', 'พ.'],
  ['monthFormat', 'Mar', 'มี.ค.'],
  ['getShortMonth', 'Mar', 'มี.ค.'],
  ['monthLongFormat', 'March', 'มีนาคม'],
  ['getFullMonth', 'March', 'มีนาคม'],
  ['getTimeFormat', '14:30', '14:30'],
  ['yearFormat', '2025', '2025'],
  ['fullDateFormat', '5 Mar 2025', '5 มี.ค. 2568'],
  ['fullDateLongFormat', '5 March 2025', '5 มีนาคม 2568'],
  ['fullDateShortYearFormat', '5 Mar 25', '5 มี.ค. 68'],
  ['fullDateWithTimeFormat', '05 March 2025 14:30', '05 มีนาคม 2025 14:30'],
  ['fullDateShortTimeFormat', '05/03/2025T14:30', '05/03/2025T14:30'],
  ['fullDateSeperateDashedFormat', '05-03-2025', '05-03-2025'],
  ['fullDatePickerFormat', '5 Mar 2025', '5 มี.ค. 2025'],
] as const)('%s', (form, english, thai) => {
  expect(DateManager[form](afternoon, 'en')).toBe(english);
  expect(DateManager[form](afternoon, 'th')).toBe(thai);
  expect(DateManager[form](undefined, 'en')).toBe('');
});

test('29 February keeps its day in the Buddhist year', () => {
  // 2567 is no leap year, so a date moved there as a whole would read 28 February.
  expect(DateManager.fullDateFormat(day(2024, 2, 29), 'th')).toBe('29 ก.พ. 2567');
});

test('a short year has no leading zero', () => {
  // The short year is a remainder, 2005 % 100 = 5, and not two digits of text.
  expect(DateManager.fullDateShortYearFormat(day(2005, 3, 5), 'en')).toBe('5 Mar 5');
});

// "constructor" is a name that plain objects inherit, so a bare lookup by code would find
// something that is no locale. "TH" shows that case matters.
test.each(['fr', 'TH', 'constructor', undefined])('the code %s reads as English', (code) => {
  expect(DateManager.fullDateFormat(afternoon, code)).toBe('5 Mar 2025');
  expect(DateManager.isThaiLocale({ localeStr: code })).toBe(false);
});

// The third row has March twice, but in different years, so both dates are written in full. An end
// without a start gives no text.
test.each([
  [day(2025, 3, 5), day(2025, 3, 8), '5-8 Mar 2025'],
  [day(2025, 3, 28), day(2025, 4, 2), '28 Mar 2025 - 2 Apr 2025'],
  [day(2024, 3, 5), day(2025, 3, 8), '5 Mar 2024 - 8 Mar 2025'],
  [day(2025, 3, 5), undefined, '5 Mar 2025'],
  [undefined, day(2025, 3, 8), ''],
])('a stay from %s to %s', (start, end, text) => {
  expect(DateManager.fullDateFormatInclude(start, end, 'en')).toBe(text);
});

test('a text without a time is that day west of Greenwich too', () => {
  // JavaScript itself reads a bare day as midnight UTC, which is still 4 March in Los Angeles.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  expect(DateManager.fullDateFormat('2025-03-05', 'en')).toBe('5 Mar 2025');
});

test('an invalid date is refused', () => {
  expect(() => DateManager.format('soon', 'dd/MM/yyyy')).toThrow(RangeError);
});

test('durations and distances are worded in the language asked for', () => {
  // 5,400,000 ms are 90 minutes.
  const duration = DateManager.intervalToDuration({ start: 0, end: 5_400_000 });
  expect(DateManager.formatDuration(duration, 'en')).toBe('1 hour 30 minutes');
  expect(DateManager.formatDuration(duration, 'th')).toBe('1 ชั่วโมง 30 นาที');
  // The first date is told relative to the second, hence "in" and not "ago".
  expect(DateManager.formatDistance(day(2025, 3, 8), day(2025, 3, 5), 'en', { addSuffix: true })).toBe('in 3 days');
  expect(DateManager.formatDistanceStrict(day(2025, 3, 8), day(2025, 3, 5), 'en', { unit: 'hour' })).toBe('72 hours');
});
