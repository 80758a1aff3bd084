/*
 * Checks how campaigns are looked up, marked as shown and reloaded, against a sandbox content
 * service whose answers the tests can delay or refuse.
 */
import { expect, test } from 'vitest';
import { session } from '@/core/session';
import { tables } from '../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../test/services';
import { CampaignManager } from './CampaignManager';

const { world } = await startServices();
// The url repeats the requested language, so a test can tell whose answer was kept.
tables['app-campaigns'] = (_world, locale) => [{ url: 'no code' }, { campaign_code: 'SUMMER', url: locale }];

test('a campaign is presented once on a phone, and only by its code', async () => {
  await CampaignManager.fetch();
  for (const code of ['', undefined, 'summer', 'WINTER'])
    expect(await CampaignManager.checkCampaignCode(code)).toBeUndefined();
  expect(await CampaignManager.checkCampaignCode('SUMMER')).toMatchObject({ url: 'en', image: '' });
  await CampaignManager.saveCampaignToStorage('SUMMER');
  expect(await CampaignManager.checkCampaignCode('SUMMER')).toBeUndefined();
  // The mark affects only checkCampaignCode; a plain lookup still finds the campaign.
  expect(CampaignManager.get('SUMMER')).toBeDefined();
});

test('after a change of language the late answer of the old one is dropped', async () => {
  world.faults.push({ path: '/app-campaigns', kind: 'slow', ms: 100, times: 1 });
  session.locale = 'en';
  const old = CampaignManager.fetch();
  // Waits until the first call has used up the delay, so that the second one is answered at once.
  await expect.poll(() => world.faults[0]?.times, { interval: 5 }).toBe(0);
  session.locale = 'th';
  await CampaignManager.fetch();
  // Lets the late answer arrive before the check, or the test would prove nothing.
  await old;
  expect(CampaignManager.get('SUMMER')?.url).toBe('th');
});

test('the app goes on without campaigns when they cannot be loaded', async () => {
  world.faults.push({ path: '/app-campaigns', kind: 'refused', times: 1 });
  expect(await CampaignManager.fetch()).toBe('fail');
  // Campaigns loaded by earlier tests are gone too, because fetch empties the list before it asks.
  expect(CampaignManager.campaigns).toEqual([]);
});
