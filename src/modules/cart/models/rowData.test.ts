/*
 * Checks the list row of an activities item, with its prices as plain numbers.
 */
import { expect, it } from 'vitest';
import { ActivitiesCartItem } from './ActivitiesCartItem';
import { rowData } from './rowData';

const totalPaxAmount = { sellingDashPrice: 500, sellingNotLoginPrice: 450, sellingLoginPrice: 400 };
const item = (startDate: string) => new ActivitiesCartItem({ totalPaxAmount, detail: { startDate } });

// The guest's `dash` is 0 although the item has a former price of 500, as `rowData` gives that to
// members only.
it.each([
  ['2027-01-15', false, 'en', { date: '15 Jan 2027', selling: 450, dash: 0 }],
  ['2027-01-15', true, 'th', { date: expect.stringMatching(/^15 .* 2570$/), selling: 400, dash: 500 }],
  ['open ticket', false, 'en', { date: 'open ticket' }],
])('writes the row of %s (member: %s, %s)', (day, isMember, locale, expected) => {
  expect(rowData(item(day), isMember, locale)).toMatchObject(expected);
});
