/*
 * Runs four loaders through the same course: two replies without the table must make the load
 * fail, then a proper reply must fill what the loader holds.
 */
import { expect, test } from 'vitest';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { PaymentManager } from '@/modules/payment/managers/PaymentManager';
import { startServices } from '../../../test/services';
import { wrongBody } from '../../../test/wrongBody';
import { AppMenuConfigManager } from '../config/AppMenuConfigManager';
import { NationalityManager } from '../lookups/NationalityManager';

await startServices();

test.each([
  ['/titles/all', () => PassengerManager.init(), () => PassengerManager.passengerTitles.adult.length],
  ['/nationalities', () => NationalityManager.init(), () => NationalityManager.nationality.length],
  ['/app-menus', () => AppMenuConfigManager.fetch(), () => AppMenuConfigManager.get('tab.bar.home').visible],
  [
    '/api/payment',
    () => PaymentManager.default.fetchPaymentChannelSupoort(),
    () => PaymentManager.default.paymentChannelSupport.CREDIT_CARD.cardTypes.length,
  ],
])('a reply of %s without its table fails, and is not remembered', async (path, load, held) => {
  // The first body is a page of text and no record at all; the second looks successful but lacks
  // the list.
  for (const body of ['<h1>Sign in to the Wi-Fi</h1>', { status: 200, data: {} }]) {
    const end = wrongBody(path, body);
    await expect(load()).rejects.toMatchObject({ success: false });
    end();
  }
  // The same loader must ask again here. Had a failed reply been kept as an empty table, the held
  // length would be 0.
  await load();
  expect(held()).toBeTruthy();
});
