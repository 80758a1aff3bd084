import { expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { PaymentResponseCodeManager } from '@/modules/payment/managers/PaymentResponseCodeManager';
import { startServices } from '../../../../test/services';
import { changeLanguage } from './changeLanguage';

await startServices();

test('what was read in the old language follows into the new one', async () => {
  const root = RootStore.create();
  await Promise.all([ConfigurationManager.fetch(), LanguageManager.fetch()]);
  await LocaleManager.init(root);
  await PaymentResponseCodeManager.init();
  const form = root.FlightRootStore.FlightSearchUIStore;
  form.init();
  const texts = () => [form.to, form.from].map((place) => place?.city.name).concat(refusal());
  const refusal = () => PaymentResponseCodeManager.get('05')?.description;
  const english = texts();

  await changeLanguage('th');
  await vi.waitFor(() => expect(refusal()).toMatch(/^[ก-๛]/));
  expect(texts().every((text) => /^[ก-๛]/.test(text ?? ''))).toBe(true);

  await changeLanguage('en');
  await vi.waitFor(() => expect(texts()).toEqual(english));
});
