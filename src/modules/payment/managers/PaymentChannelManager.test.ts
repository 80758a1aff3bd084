/*
 * Checks the logo lookup before and after the card types have loaded, against a service that
 * refuses the first request.
 */
import { expect, test } from 'vitest';
import { startServices } from '../../../../test/services';
import { PaymentChannelManager } from './PaymentChannelManager';

const { world } = await startServices();

test('finds the logo of the card that paid, once the catalogue is there', async () => {
  world.faults.push({ path: '/payment-credit-cards', kind: 'refused', times: 1 });
  await expect(PaymentChannelManager.fetchCreaditCard()).rejects.toBeDefined();
  // `toEqual` overlooks an `iconType` that is undefined, which is what the lookup gives without a
  // catalogue.
  expect(PaymentChannelManager.getIconTypePayment('CREDIT_CARD', 'VISA')).toEqual({ type: 'CREDIT_CARD' });
  await PaymentChannelManager.fetchCreaditCard();
  // "VISA" is lowercased before it is compared with the keys.
  const { iconType } = PaymentChannelManager.getIconTypePayment('CREDIT_CARD', 'VISA');
  expect(iconType).toEqual({ ext: '.svg', url: expect.stringContaining('/pictures/card/48x32/visa.svg') });
  expect(PaymentChannelManager.getIconTypePayment('THAIQR').iconType).toBeUndefined();
});
