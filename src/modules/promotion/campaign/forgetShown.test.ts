/*
 * Checks that each kind of mark is cleared by its own configuration setting and by no other.
 */
import { expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { StorageManager } from '@/core/device/StorageManager';
import { AdsPopupManager } from '../ads/AdsPopupManager';
import { CampaignManager } from './CampaignManager';

// Each row names the one setting that is on and the keys that must survive.
test.each([
  ['clear.storage.campaign', ['ADS_POPUP7']],
  ['clear.storage.ads.popup', ['CAMPAIGN_CODE_-_A']],
  ['another', ['ADS_POPUP7', 'CAMPAIGN_CODE_-_A']],
])('with the setting %s, the phone still remembers %j', async (setting, kept) => {
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => (key === setting ? '1' : '0'));
  await CampaignManager.saveCampaignToStorage('A');
  await AdsPopupManager.saveAdsPopupToStorage('7');
  await Promise.all([CampaignManager.clearStorage(), AdsPopupManager.clearStorage()]);
  // Sorted, so that the order in which storage lists its keys does not matter.
  expect([...(await StorageManager.default.getAllKey())].sort()).toEqual(kept);
});
