/*
 * Checks the helpers behind a date that is typed or picked: the slashes of the mask, the reason
 * given for a refused text, the edges of a range and the day a picker opens on. The bounds are
 * built with `dateBounds`, so its shifting of both ends is tested along with the functions that
 * use them.
 */
import { expect, test } from 'vitest';
import { dateBounds, isWithin, maskDate, openingDate, refusalOf, validDate } from './dateEntry';

test.each([
  ['5', '5'],
  ['0501', '05/01'],
  ['05/0', '05/0'],
  ['05012024', '05/01/2024'],
  ['05a/01/20249', '05/01/2024'],
  ['', ''],
])('"%s" is masked as "%s"', (typed, shown) => {
  expect(maskDate(typed)).toBe(shown);
});

// 2533 less 543 is 1990, within the bounds, so the year is named as the mistake. For 31/02/1990
// the last day of that month serves as the example; that of 2990 is out of bounds, so today, cut
// back to the maximum, takes its place.
test.each([
  ['12/05/2533', { year: 1990 }],
  ['29/02/2531', { year: 1988 }], // a leap year as 1988 only
  ['31/02/1990', { example: '28/02/1990' }],
  ['31/02/2990', { example: '31/12/2019' }],
  ['31/02', { example: '31/12/2019' }],
  ['12/05/2031', undefined],
])('what is wrong with %s', (typed, values) => {
  expect(refusalOf(typed, dateBounds('1900-01-01', '2019-12-31T12:00'))?.[1]).toEqual(values);
});

/**
 * A maximum loses one millisecond, so this one ends on 29 February and refuses 1 March. Day 0 of
 * March is that 29 February.
 */
const midnight = '2024-03-01T00:00:00';
const morning = '2024-03-01T10:00:00';
test.each([
  ['the day of the minimum', morning, undefined, 1, true],
  ['the day before the minimum', morning, undefined, 0, false],
  ['the day of the maximum', undefined, morning, 1, true],
  ['the day after the maximum', undefined, morning, 2, false],
  ['the day that a maximum begins', undefined, midnight, 1, false],
  ['the day before such a maximum', undefined, midnight, 0, true],
  ['any day without bounds', undefined, undefined, 1, true],
])('%s', (_what, minDate, maxDate, dayOfMarch, accepted) => {
  expect(isWithin(new Date(2024, 2, dayOfMarch), dateBounds(minDate, maxDate))).toBe(accepted);
});

test.each([
  ['the date of the field', '2024-02-10', '2024-01-01', '2024-03-01T10:00', '2024-02-10'],
  ['the last day, without a date', undefined, '2024-01-01', '2024-03-01T10:00', '2024-03-01'],
  ['the first day, when today is too early', undefined, '2999-05-04', undefined, '2999-05-04'],
  ['the last day, when the date is later', '2024-05-05', undefined, '2024-03-01T10:00', '2024-03-01'],
])('a picker opens on %s', (_what, date, minDate, maxDate, expected) => {
  const opened = openingDate(validDate(date), dateBounds(minDate, maxDate));
  // Compared by day, since a maximum of 10:00 comes back as 09:59:59.999.
  expect(opened.toDateString()).toBe(validDate(expected)?.toDateString());
});

test("a grown-up's birth date is looked for some thirty years back, a child's at the end of its range", () => {
  // Taken from the clock, as the usual age is counted back from today.
  const year = new Date().getFullYear();
  const yearOpened = (first: number, last: number) =>
    openingDate(undefined, dateBounds(`${first}-01-01`, `${last}-06-01`), true).getFullYear();
  expect([yearOpened(year - 120, year - 1), yearOpened(year - 12, year - 2)]).toEqual([year - 30, year - 2]);
});
