import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ActivityPackage } from '../../../models/ActivityPackage';
import { PackageDetail } from './PackageDetail';

const booked = (type: string) =>
  new ActivityPackage({
    operationDates: [
      {
        date: '2031-05-01',
        operationDetails: [
          { resourceData: { cancellationPolicies: [{ type, cancelBefore: '2031-04-30T10:00:00Z' }] } },
        ],
      },
    ],
  });
const DEADLINE = 'activities.detail.cancellation.before.text 30 April 2031 10:00';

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
