/*
 * Runs the app's stores against the test services and follows a set of visible texts through
 * changes of language. The texts are read in English, must all turn Thai, and must return to
 * exactly the same English. A last change is made to fail, to show that the user is told and the
 * texts stay put.
 */
import { expect, test } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { LanguageManager } from '@/core/locale/LanguageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import { DistanceUnitManager } from '@/core/lookups/DistanceUnitManager';
import { PaymentResponseCodeManager } from '@/modules/payment/managers/PaymentResponseCodeManager';
import { AdsPopupManager } from '@/modules/promotion/ads/AdsPopupManager';
import { tables } from '../../../../sandbox/content/tables.ts';
import { withPoints } from '../../../../test/loyalty';
import { startServices } from '../../../../test/services';
import { GenderManager } from '../lookups/GenderManager';
import { TitleNameManager } from '../lookups/TitleNameManager';
import { changeLanguage } from './changeLanguage';

const { world } = await startServices();
// One nationality with a name in both languages, so that a stale name can be told from a
// translated one.
tables['app-nationalities'] = () => [{ code: 'TH', name_th: 'ไทย', name_en: 'Thai' }];

test('what was read in the old language follows into the new one', async () => {
  const { root } = await withPoints(world);
  await Promise.all([ConfigurationManager.fetch(), LanguageManager.fetch(), DistanceUnitManager.fetch()]);
  await LocaleManager.init(root);
  const { KudoraRootStore: points } = root;
  await points.Redeem.spendCode('KUDORA500', { onStart() {}, onUsed() {} });
  await Promise.all([points.init(true), AppNationalityManager.fetch()]);
  await Promise.all([PaymentResponseCodeManager.init(), TitleNameManager.fetch(), GenderManager.fetch()]);
  await AdsPopupManager.fetch();
  const form = root.FlightRootStore.FlightSearchUIStore;
  form.init();
  // A function, so that each call reads the stores afresh. Optional steps give undefined for what
  // is missing, and 'no:' is a valid address without a query, so a missing picture gives undefined
  // instead of throwing.
  const texts = () => [
    ...[form.to, form.from].map((place) => place?.city.name),
    PaymentResponseCodeManager.get('05')?.description,
    DistanceUnitManager.distanceUnitMap.get('Km')?.name,
    ...[TitleNameManager.getTitleNameFromId(1).name, GenderManager.getGenderFromId(1).name],
    AppNationalityManager.getNationalityFromCode('TH')?.name,
    points.KudoraUI.expiredPointCondition,
    ...[points.transactionList[0]?.description, points.Redeem.myRedeemList[0]?.title],
    new URL(AdsPopupManager.adsPopupsMap.get('DealMain')?.image ?? 'no:').searchParams.get('title') ?? undefined,
  ];
  // Kept to compare with after the round trip and after the failed change.
  const english = texts();

  await changeLanguage('th');
  // Polled because `changeLanguage` resolves before the tables have been read again. The filter
  // keeps the texts that do not begin with a Thai character; a missing text becomes '' and is kept
  // too, so an empty result proves that each one is present and translated.
  await expect.poll(() => texts().filter((text) => !/^[ก-๛]/.test(text ?? ''))).toEqual([]);

  await changeLanguage('en');
  // Exact equality also catches a text that came back from another entry.
  await expect.poll(texts).toEqual(english);

  // Breaks the request for the labels, so that the new language cannot be loaded.
  world.faults.push({ path: '/app-labels', kind: 'cut' });
  await expect(changeLanguage('ja')).rejects.toBeDefined();
  // The message equals the one in the language still in use, and no table was read again.
  expect([root.StickyStore.message, texts()]).toEqual([t('setting.language.change.failed'), english]);
});
