/*
 * Runs the form checks against a frozen clock in a time zone west of Greenwich. Two tables list
 * texts that pass and fail, and one block feeds them to the checks together with the empty text.
 * The checks that take days and dates, and the month that runs over, have tests of their own.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { DateChecks } from './DateChecks';

const checks = new DateChecks();
const now = (text: string) => vi.useFakeTimers({ now: new Date(text) });

beforeEach(() => {
  // Must come before the clock is set: that text has no offset, so it is read in the zone then in
  // force.
  vi.stubEnv('TZ', 'America/Los_Angeles');
  now('2025-03-05T14:30:00');
});

/**
 * Keying both tables by this type makes the compiler ask for examples when a typed check is added.
 */
type TypedCheck = Exclude<keyof DateChecks, `${string}V2` | 'checkDateFormatAndLessNow'>;

const passing: Record<TypedCheck, string[]> = {
  checkValid: ['01/03/2025', '1/3/2025', '1-3-2025', '29/02/2024'],
  checkDateFormatAndLessThanEqualNow: ['05/03/2025', '06/03/1905'],
  checkDatePassportExpired: ['05/06/2025'],
  checkDatePassportInvalid: ['05/03/2025', '04/03/2125'],
  validateAdult: ['05/03/2013'],
  validateChild: ['06/03/2013', '05/03/2025'],
  validateChildAndInfant: ['07/03/2013', '05/03/2025'],
};
/**
 * With the clock at 5 March 14:30, the passport limit is 5 June 14:30. 04/06/2025 ends at 5 June
 * 00:00, which is too early.
 */
const failing: Record<TypedCheck, string[]> = {
  checkValid: ['31/02/2025', '29/02/2025', '01/03/20', 'soon'],
  checkDateFormatAndLessThanEqualNow: ['06/03/2025', '05/03/1905', '1/3/2025', '31/02/2025'],
  checkDatePassportExpired: ['04/06/2025', '5/6/2025'],
  checkDatePassportInvalid: ['04/03/2025', '05/03/2125', '5/3/2025'],
  validateAdult: ['06/03/2013', '5/3/2013'],
  validateChild: ['05/03/2013', '06/03/2025', '6/3/2013'],
  validateChildAndInfant: ['06/03/2013', '06/03/2025', '7/3/2013'],
};

describe.each(Object.keys(passing) as TypedCheck[])('%s', (check) => {
  test.each(passing[check])('passes %s', (text) => expect(checks[check](text)).toBe(true));
  test.each(failing[check])('fails %s', (text) => expect(checks[check](text)).toBe(false));
  test('passes an empty text unless one is asked for', () => {
    expect([checks[check](), checks[check](''), checks[check]('', false)]).toEqual([true, true, false]);
  });
});

test.each([
  ['checkDateFormatAndLessNow', '2025-03-04', '2025-03-05'],
  ['checkDatePassportExpiredV2', '2025-06-05', '2025-06-04'],
  ['checkDatePassportInvalidV2', '2025-03-05', '2025-03-04'],
] as const)('%s takes days and dates', (check, good, bad) => {
  expect(checks[check](good)).toBe(true);
  // 23:00 in Los Angeles is already the next day in UTC, so the day has to be taken in local time.
  expect(checks[check](new Date(`${good}T23:00:00`))).toBe(true);
  for (const value of [bad, new Date(`${bad}T23:00:00`), 'soon', '', undefined])
    expect(checks[check](value)).toBe(false);
});

test('three months from 30 November end on 2 March', () => {
  now('2025-11-30T12:00:00');
  expect(checks.checkDatePassportExpired('01/03/2026')).toBe(false);
  expect(checks.checkDatePassportExpired('02/03/2026')).toBe(true);
});
