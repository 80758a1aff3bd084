import { expect, test } from 'vitest';
import { TourRemarks } from './TourRemarks';

test.each([
  [['<p>a</p><p><b>b</b></p>', '<p>c&nbsp;</p>', '<p>Note</p>'], ['a', 'b', 'c&nbsp;'], 'Note'],
  [['no paragraph', 'Note'], [], 'Note'],
  [[], [], ''],
])('the payment entries %j are rows and a remark', (entries, payment, paymentRemark) => {
  expect(new TourRemarks({ payment: entries.map((detail) => ({ detail })) })).toMatchObject({ payment, paymentRemark });
});
