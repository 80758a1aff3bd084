/*
 * Runs the referral calls against the sandbox services, with a fresh inviter and friend for each
 * test. The first tests call the request functions directly and then read the result back, while
 * the lost answer test goes through the form store and its confirmation. The services' state is
 * shared by the whole file, so faults are emptied before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { session } from '@/core/session';
import type { Member } from '../../../../sandbox/member/members.ts';
import { loseAnswer } from '../../../../test/loseAnswer';
import { withPoints } from '../../../../test/loyalty';
import { startServices } from '../../../../test/services';
import { CampaignManager } from '../campaign/CampaignManager';
import { fetchReferral } from './fetchReferral';
import { sendReferralLink } from './ReferrerManager';

const { world } = await startServices();
let inviter: Member;
let friend: Member;

beforeEach(async () => {
  world.faults.length = 0;
  inviter = world.members.add();
  friend = world.members.add();
  session.token = world.members.signIn(friend);
  // fetchReferral only looks campaigns up in CampaignManager, so they have to be loaded
  // beforehand.
  await CampaignManager.fetch();
});

test('a friend names one inviter, who counts them', async () => {
  expect(await sendReferralLink(inviter.referral_code, 'WELCOME')).toBe(true);
  // The friend has an inviter by now, so a second code is refused, and the next check finds the
  // first one still there.
  expect(await sendReferralLink('WND600001')).toBe(false);
  expect(await fetchReferral()).toMatchObject({
    referral: { referral_from_id: inviter.id, referrer_code: inviter.referral_code },
    campaignData: { campaignCode: 'WELCOME' },
  });
  // The same calls now answer for the inviter. DEFAULT is also what fetchReferral uses when no
  // joined campaign is named.
  session.token = world.members.signIn(inviter);
  expect(await fetchReferral()).toMatchObject({ referralsCount: 1, campaignData: { campaignCode: 'DEFAULT' } });
});

test.each([
  ['no code', () => sendReferralLink('')],
  ['an unknown code', () => sendReferralLink('NOBODY', 'WELCOME')],
  ['an own code', () => sendReferralLink(friend.referral_code)],
  ['an unknown campaign', () => sendReferralLink(inviter.referral_code, 'NONE')],
])('%s is refused and changes nothing', async (_, link) => {
  expect(await link()).toBe(false);
  // A valid code with an unknown campaign must not be half applied, so both fields are checked.
  expect(friend).toMatchObject({ referrer_code: '', campaign_code: [] });
});

// The second case also cuts the profile call once, which takes away the form's other way to learn
// that the link holds.
test.each([
  ['at once', undefined],
  ['at the next try, if the line stays down', '/profile/get'],
])("a friend's code whose answer was lost is told as linked: %s", async (_, down) => {
  const { root, member, agree, toast } = await withPoints(world);
  const form = root.AccountProfileStore.ReferralUIStore;
  const link = () => {
    form.link();
    return agree();
  };
  // The leading space and lower case differ from the code in the profile, so the match depends on
  // isSameCode trimming and ignoring case.
  form.setCode(` ${inviter.referral_code.toLowerCase()}`);
  loseAnswer('/referral/link');
  if (down) world.faults.push({ path: down, kind: 'cut', times: 1 });
  await link();
  // The service has stored the inviter in both cases. The message reports success only if the
  // profile could be read.
  expect([member.referrer_code, toast.success]).toEqual([inviter.referral_code, !down]);
  // The service refuses this repeat, but the profile now loads and names the same code, so it
  // counts as success.
  await link();
  expect(toast.success).toBe(true);
  // A different code is refused too and does not match the profile, so this time the failure is
  // shown.
  form.setCode(friend.referral_code);
  await link();
  expect(toast.success).toBe(false);
});

test('one call that fails throws away all three', async () => {
  world.faults.push({ path: '/referral/campaign/joined', kind: 'refused' });
  await expect(fetchReferral()).rejects.toMatchObject({ success: false });
});
