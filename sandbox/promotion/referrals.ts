/*
 * Ties a member to the friend who invited them and to campaigns, and reports those ties. The link
 * call writes to the signed-in member's record, and the other member calls read the same records,
 * so the number of invited friends is counted from the list at each request instead of being
 * stored. Every check in the link call comes before its first write, so a refused call changes
 * nothing.
 */
import { campaignCodes } from '../content/campaigns.ts';
import type { Member } from '../member/members.ts';
import { signedIn } from '../member/signedIn.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';

interface Link {
  readonly code?: string;
  readonly campaign_code?: string;
}

/** Who invited whom, and to which campaign. */
export const referrals: Service = (app, world) => {
  // Only the typed code is trimmed and put in upper case, so " ab12 " finds a member whose stored
  // code is "AB12"; a stored code in lower case would never match.
  function referrerFor(member: Member, code: string): Member {
    const referrer = world.members.list.find(({ referral_code }) => referral_code === code.trim().toUpperCase());
    if (!referrer) throw new Refusal('REFERRAL', 'Nobody has this code', 404);
    // Compares the objects themselves, so it relies on `signedIn` giving out the very object that
    // is in the list.
    if (referrer === member) throw new Refusal('REFERRAL', 'This is your own code');
    if (member.referrer_code) throw new Refusal('REFERRAL', 'You have named a friend already', 409);
    return referrer;
  }

  app.post<{ Body: Link }>('/CMS/referral/link', async (request) => {
    const member = signedIn(world, request);
    const { code = '', campaign_code: campaign = '' } = request.body;
    if (!code && !campaign) throw new Refusal('REFERRAL', 'A code is needed');
    if (campaign && !campaignCodes.includes(campaign)) throw new Refusal('CAMPAIGN', 'No such campaign', 404);
    if (code) {
      const { id, referral_code } = referrerFor(member, code);
      member.referral_from_id = id;
      member.referrer_code = referral_code;
    }
    // A campaign joined again keeps its old place. The last entry is the one that the joined call
    // answers with.
    if (campaign && !member.campaign_code.includes(campaign)) member.campaign_code.push(campaign);
    return answer({});
  });

  app.post('/CMS/referral/success/total', async (request) => {
    const { id } = signedIn(world, request);
    return answer({ total: world.members.list.filter(({ referral_from_id }) => referral_from_id === id).length });
  });
  app.post('/CMS/referral/campaign/joined', async (request) =>
    answer(signedIn(world, request).campaign_code.at(-1) ?? ''),
  );
  app.get('/CMS/personal/profile/referrel', async (request) => {
    // A missing inviter's id and a missing or empty inviter's code both go out as null.
    const { referral_from_id = null, referrer_code, referral_code } = signedIn(world, request);
    return answer({ referral_from_id, referrer_code: referrer_code || null, referral_code });
  });

  /** Plays the attribution service: it turns a shared link into one of the app's own. */
  app.get<{ Querystring: { r?: string } }>('/invite', async ({ query }, reply) =>
    reply.redirect(`/referral?${new URLSearchParams({ param: query.r ?? '' })}`),
  );
};
