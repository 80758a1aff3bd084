/*
 * Defines the three calls that fetchReferral makes: two are POST, and the member's own referral
 * data is a GET.
 */
import { memberRequest, post } from '@/core/network/memberRequest';

export const referralPaths = {
  referalsCount: '/referral/success/total',
  joinedCampaignCode: '/referral/campaign/joined',
  referralData: '/personal/profile/referrel',
} as const;

/**
 * This is a class, so callers create it with new.
 */
export const getReferralsCount = post(referralPaths.referalsCount);
export const getJoinedCampaignCode = post(referralPaths.joinedCampaignCode);
export const getReferralData = memberRequest('GET', referralPaths.referralData);
