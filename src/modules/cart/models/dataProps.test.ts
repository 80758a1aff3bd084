/*
 * Checks the list row of an activities item for a guest, for a member and for an unreadable date.
 */
import { expect, it } from 'vitest';
import { ActivitiesCartItem } from './ActivitiesCartItem';
import { dataProps } from './dataProps';

const totalPaxAmount = { sellingDashPrice: 1500, sellingNotLoginPrice: 1450, sellingLoginPrice: 1400 };
const item = (startDate: string) => new ActivitiesCartItem({ totalPaxAmount, detail: { startDate } });

// The Thai date is expected in the Buddhist calendar, 543 years ahead: 2027 becomes 2570. The last
// row names no prices, so `toMatchObject` accepts whatever they are.
it.each([
  ['2027-01-15', false, 'en', '15 Jan 2027', { priceStr: { selling: 'THB1,450' }, hasDashPrice: false }],
  [
    '2027-01-15',
    true,
    'th',
    /^15 .* 2570$/,
    { priceStr: { selling: 'THB1,400', dash: 'THB1,500' }, hasDashPrice: true },
  ],
  ['open ticket', false, 'en', 'open ticket', {}],
])('writes the row of %s (member: %s, %s)', (day, isMember, locale, date, prices) => {
  const row = dataProps(item(day), isMember, locale);
  expect(row).toMatchObject(prices);
  expect(row.date.startStr).toMatch(date);
});
