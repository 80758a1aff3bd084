/*
 * Follows codes from a link to the service: ReferralStore writes them to storage, and
 * ReferrerManager reads them, sends them and removes them once they are taken. Only the network
 * call is replaced, by a spy on APIManager.fetch.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { storage } from '@/platform/storage/storage';
import { ReferralStore } from './ReferralStore';
import { ReferrerManager } from './ReferrerManager';

/**
 * An empty root store is enough, because the setters used here do not read it.
 */
const links = new ReferralStore({} as RootStore);
const answer = (status: number) =>
  vi.spyOn(APIManager, 'fetch').mockImplementation(async () => new APIResponse({ status }, true));

// Codes left by one test would otherwise be sent by the next.
beforeEach(async () => storage.remove(await storage.keys()));

test('codes from links wait on the phone until the service takes them', async () => {
  links.setReferrerCodeFromLink('MALI');
  links.setCampaignCodeFromLink('SUMMER');
  // An empty code must not overwrite MALI.
  links.setReferrerCodeFromLink('');
  const refuses = answer(400);
  await ReferrerManager.initializeLinkFromNewRegister();
  expect(refuses.mock.lastCall?.[0].makeBody()).toEqual({ code: 'MALI', campaign_code: 'SUMMER' });
  // Both keys survive the refusal, so the next call can send them again.
  expect(await storage.keys()).toHaveLength(2);
  answer(200);
  await ReferrerManager.initializeLinkFromNewRegister();
  expect(await storage.keys()).toEqual([]);
});

test('nothing is sent without a code, or for one that cannot be read', async () => {
  const asked = answer(200);
  await ReferrerManager.initializeLinkFromNewRegister();
  // JSON.parse throws on this text, and the function must swallow that before anything is sent.
  await storage.set([['referral', 'not JSON']]);
  await ReferrerManager.initializeLinkFromNewRegister();
  expect(await ReferrerManager.link()).toBe(false);
  expect(asked).not.toHaveBeenCalled();
  // A rejected call has to come back as false, not as an exception.
  asked.mockRejectedValue(new APIResponse('down'));
  expect(await ReferrerManager.link('MALI')).toBe(false);
});
