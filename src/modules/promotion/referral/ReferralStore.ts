/*
 * Takes referral and campaign codes and either sends them at once or writes them to the phone,
 * where ReferrerManager finds them later under the same two keys.
 */
import type { RootStore } from '@/app/RootStore';
import { StorageManager } from '@/core/device/StorageManager';
import { sendReferralLink } from './ReferrerManager';

/**
 * ReferrerManager reads back only r.
 */
function keep(key: 'referral' | 'campaign_code', code: string): void {
  const record = JSON.stringify({ isHasBeenCalled: false, r: code });
  // An empty code leaves an earlier one in place. A failed write is swallowed, as no caller waits
  // for it.
  if (code) StorageManager.default.setData([[key, record]]).catch(() => {});
}

export class ReferralStore {
  constructor(readonly rootStore: RootStore) {}

  link(code: string, campaignCode = ''): Promise<boolean> {
    return sendReferralLink(code, campaignCode);
  }

  /** Both keep a code until a member signs in. */
  setReferrerCodeFromLink(code: string): void {
    keep('referral', code);
  }
  setCampaignCodeFromLink(code: string): void {
    keep('campaign_code', code);
  }
}
