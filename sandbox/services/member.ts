/*
 * Keeps a member's pincode: calls to check, add, change and remove it, next to a few small ones.
 * Each pincode call first finds the signed-in member, then throws a `Refusal` if its check fails,
 * and only then writes through `setPincode`, so a refused call leaves the record as it was.
 */
import type { Member } from '../data/members.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from './index.ts';
import { signedIn } from './signedIn.ts';

type Body = Record<string, string | undefined>;

/**
 * Undefined stands for no pincode. The time is stamped on removal too.
 */
function setPincode(member: Member, pincode: string | undefined): void {
  member.pincode = pincode;
  member.pincode_changed_at = new Date().toISOString();
}

/** The member-authentication service. */
export const member: Service = (app, world) => {
  // Makes a new random token for each answer.
  const pincodeToken = () => answer({ pincode_token: crypto.randomUUID() });

  app.post<{ Body: Body }>('/CMS/auth/pincode', async (request) => {
    const member = signedIn(world, request);
    // The first test matters: with no pincode set and none sent, undefined would equal undefined
    // and pass.
    if (!member.pincode || member.pincode !== request.body.pincode) throw new Refusal('PINCODE', 'Wrong pincode');
    return pincodeToken();
  });
  app.post<{ Body: Body }>('/CMS/account/pincode/add', async (request) => {
    const member = signedIn(world, request);
    // A pincode stays text, so "012345" keeps its zero. A missing one is tested as an empty text
    // and refused.
    if (!/^\d{6}$/.test(request.body.pincode ?? '')) throw new Refusal('PINCODE', 'A pincode has six digits');
    setPincode(member, request.body.pincode);
    return pincodeToken();
  });
  app.post<{ Body: Body }>('/CMS/account/pincode/change', async (request) => {
    const member = signedIn(world, request);
    if (member.pincode !== request.body.old_pincode) throw new Refusal('PINCODE', 'Wrong pincode');
    setPincode(member, request.body.new_pincode);
    return pincodeToken();
  });
  app.post<{ Body: Body }>('/CMS/account/pincode/remove', async (request) => {
    const member = signedIn(world, request);
    if (member.pincode !== request.body.pincode) throw new Refusal('PINCODE', 'Wrong pincode');
    setPincode(member, undefined);
    return answer({});
  });

  app.get('/CMS/api/version', async () => answer({ version: '4.12.0', deploy_date: '2026-01-15T03:00:00.000Z' }));

  app.post<{ Body: Body }>('/CMS/referral/link', async (request) => {
    signedIn(world, request);
    return answer({});
  });
};
