import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { type Campaign, CampaignManager } from '../campaign/CampaignManager';
import { getJoinedCampaignCode, getReferralData, getReferralsCount } from './referralRequests';

/** Who invited the member, and the member's own code. */
export class Referral {
  /** Empty for a member whom nobody invited. */
  readonly referral_from_id: string;
  readonly referrer_code: string;
  readonly referral_code: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.referral_from_id = fields.text('referral_from_id');
    this.referrer_code = fields.text('referrer_code');
    this.referral_code = fields.text('referral_code');
  }
}

export interface ReferralData {
  readonly referral: Referral;
  /** The friends who came by the member's code. */
  readonly referralsCount: number;
  readonly campaignData?: Campaign;
}

/** What is new of the member's referrals. Fails when any of its three calls does. */
export async function fetchReferral(): Promise<Partial<ReferralData>> {
  const requests = [new getReferralsCount(), new getJoinedCampaignCode(), new getReferralData()];
  const replies = await Promise.all(requests.map((request) => APIManager.fetch(request)));
  const [count, joined, own] = replies.map(({ success, data }) => (success ? new Fields(data) : undefined));
  const campaignData = CampaignManager.get(joined?.text('data') || 'DEFAULT');
  return {
    ...(count && { referralsCount: count.number('data.total') }),
    ...(own?.has('data') && { referral: new Referral(own.value('data')) }),
    ...(campaignData && { campaignData }),
  };
}
