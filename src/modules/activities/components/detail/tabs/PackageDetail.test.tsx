/*
 * Checks which cancellation terms and which deadline PackageDetail prints, with and without a
 * booked package, in another time zone and in Thai. The expected texts hold label keys in place of
 * translated words.
 */
import { render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { loadLocaleCase } from '@/core/locale/localeCase';
import { ActivityPackage } from '../../../models/ActivityPackage';
import { PackageDetail } from './PackageDetail';

/**
 * The package has a single operation date, 2031-05-01, with one policy on it. The tests pass that
 * same day, since the policy is looked up by day.
 */
const booked = (type: string, cancelBefore = '2031-04-30T10:00:00Z') =>
  new ActivityPackage({
    operationDates: [
      {
        date: '2031-05-01',
        operationDetails: [{ resourceData: { cancellationPolicies: [{ type, cancelBefore }] } }],
      },
    ],
  });
const DEADLINE = 'activities.detail.cancellation.before.text 30 April 2031 10:00';

// The last column tells whether the deadline is expected. The non-refundable package has a
// cancelBefore as well, so it is the type that keeps the deadline off. The sold-out case has no
// item and gets its terms from usualType.
test.each([
  ['a free deadline', booked('FREE.CANCELLATION'), 'activity.free.cancellation.desc', true],
  ['a deadline on conditions', booked('CANCEL.CONDITION'), 'activity.cancel.conditional.desc', true],
  ['no refund', booked('NON.REFUNDABLE'), 'activity.non.refundable.desc', false],
  ['a package that is sold out by now', undefined, 'activity.free.cancellation.desc', false],
])('what was booked shows its own terms: %s', (_name, item, terms, hasDeadline) => {
  render(<PackageDetail item={item} day="2031-05-01" usualType="FREE.CANCELLATION" />);
  screen.getByText(terms);
  expect(!!screen.queryByText(DEADLINE)).toBe(hasDeadline);
});

// 10:00 at +07:00 is 03:00 in UTC and 23:00 on 29 April in New York, so a conversion to either
// clock would miss the expected text.
test('on a phone in New York the deadline is on the clock of the place', () => {
  vi.stubEnv('TZ', 'America/New_York');
  const item = booked('FREE.CANCELLATION', '2031-04-30T10:00:00+07:00');
  render(<PackageDetail item={item} day="2031-05-01" usualType="" />);
  screen.getByText(DEADLINE);
});

// The Buddhist era is 543 years ahead, so 2031 is written as 2574.
test('in Thai the deadline is in the year of the Buddhist era, as on the card beside it', async () => {
  await loadLocaleCase('th');
  vi.spyOn(LocaleManager, 'locale', 'get').mockReturnValue('th');
  render(<PackageDetail item={booked('FREE.CANCELLATION')} day="2031-05-01" usualType="" />);
  screen.getByText('activities.detail.cancellation.before.text 30 เมษายน 2574 10:00');
});
