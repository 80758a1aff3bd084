/*
 * Loads the response codes in one language, lets a reload in another fail, then repeats it, and
 * checks which texts the lookup gives after each step.
 */
import { expect, test } from 'vitest';
import { session } from '@/core/session';
import { tables } from '../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../test/services';
import { PaymentResponseCodeManager } from './PaymentResponseCodeManager';

const { world } = await startServices();

test('the texts follow the language, and stay when a load fails', async () => {
  // Each description is the locale that was asked for, so a text tells which load it came from.
  // The numeric 51 is found under the text "51".
  tables['payment-response-codes'] = (_world, locale) => [{ SRC: 51, description: locale }, { SRC: '05' }];
  expect(await PaymentResponseCodeManager.init()).toBe('success');
  expect(PaymentResponseCodeManager.get('05')).toEqual({ SRC: '05', description: '', internal_description: '' });
  session.locale = 'th';
  world.faults.push({ path: '/web/api/payment-response-codes', kind: 'refused', times: 1 });
  expect(await PaymentResponseCodeManager.init()).toBe('error');
  // The refused load left the English entries untouched.
  expect(PaymentResponseCodeManager.get('51')?.description).toBe('en');
  await PaymentResponseCodeManager.init();
  expect(PaymentResponseCodeManager.get('51')?.description).toBe('th');
  expect(PaymentResponseCodeManager.has('99')).toBe(false);
});
