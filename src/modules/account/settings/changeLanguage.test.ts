import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { DistanceUnitManager } from '@/core/lookups/DistanceUnitManager';
import { PaymentResponseCodeManager } from '@/modules/payment/managers/PaymentResponseCodeManager';
import { AdsPopupManager } from '@/modules/promotion/ads/AdsPopupManager';
import { startServices } from '../../../../test/services';
import { GenderManager } from '../lookups/GenderManager';
import { TitleNameManager } from '../lookups/TitleNameManager';
import { changeLanguage } from './changeLanguage';

await startServices();

test('what was read in the old language follows into the new one', async () => {
  const root = RootStore.create();
  await Promise.all([ConfigurationManager.fetch(), LanguageManager.fetch(), DistanceUnitManager.fetch()]);
  await LocaleManager.init(root);
  await Promise.all([PaymentResponseCodeManager.init(), TitleNameManager.fetch(), GenderManager.fetch()]);
  await AdsPopupManager.fetch();
  const form = root.FlightRootStore.FlightSearchUIStore;
  form.init();
  const texts = () => [
    ...[form.to, form.from].map((place) => place?.city.name),
    PaymentResponseCodeManager.get('05')?.description,
    DistanceUnitManager.distanceUnitMap.get('Km')?.name,
    ...[TitleNameManager.getTitleNameFromId(1).name, GenderManager.getGenderFromId(1).name],
    new URL(AdsPopupManager.adsPopupsMap.get('DealMain')?.image ?? 'no:').searchParams.get('title') ?? undefined,
  ];
  const english = texts();

  await changeLanguage('th');
  await expect.poll(() => texts().filter((text) => !/^[ก-๛]/.test(text ?? ''))).toEqual([]);

  await changeLanguage('en');
  await expect.poll(texts).toEqual(english);
});
