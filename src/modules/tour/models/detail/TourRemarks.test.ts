/*
 * Checks how `TourRemarks` turns the operator's HTML entries into plain rows.
 */
import { expect, test } from 'vitest';
import { TourRemarks } from './TourRemarks';

test('a line break or a new paragraph parts the words of a row', () => {
  const include = [{ detail: '<p>Meals<br />as listed</p><p>Guide</p>' }];
  expect(new TourRemarks({ include }).include).toEqual(['Meals as listed Guide']);
});

// The last entry is the remark, and the others are joined and cut at each `</p>`. So "no
// paragraph", which closes none, gives no row.
test.each([
  [['<p>a</p><p><b>b</b></p>', '<p>c&nbsp;</p>', '<p>Note</p>'], ['a', 'b', 'c&nbsp;'], 'Note'],
  [['no paragraph', 'Note'], [], 'Note'],
  [[], [], ''],
])('the payment entries %j are rows and a remark', (entries, payment, paymentRemark) => {
  expect(new TourRemarks({ payment: entries.map((detail) => ({ detail })) })).toMatchObject({ payment, paymentRemark });
});
