/*
 * Lets a member join one promotion by its code and tells how long it runs. Both routes share
 * `ends`, which maps a member to the end of the promotion and lives in memory only.
 */
import { signedIn } from '../member/signedIn.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';

const CODE = 'FIRSTTRIP';
/**
 * 20 hours.
 */
const SECONDS = 72_000;
const endFromNow = () => new Date(Date.now() + SECONDS * 1000);

/** The promotion for new members. The sample members have joined it already. */
export const customerPromotions: Service = (app, world) => {
  // The keys are the member objects themselves, not their ids, so a lookup needs the very same
  // object.
  const ends = new Map(world.members.list.map((member) => [member, endFromNow()]));

  // An old token is refused, in words that no other service has.
  app.get('/CMS/promotion', async ({ headers }, reply) => {
    const member = world.members.byToken(headers.authorization);
    if (!member) return reply.code(401).send({ error: 'Token expired' });
    const end = ends.get(member);
    if (!end) return answer([]);
    // Once the time is over the entry stays and is sent as inactive, while `ttl` remains the full
    // length. For the same reason nobody can join twice.
    const active = end.getTime() > Date.now();
    return answer([{ id: 1, code: CODE, active, customerId: member.id, ttl: SECONDS, expiredAt: end.toISOString() }]);
  });

  app.post<{ Body: { code?: unknown } }>('/CMS/promotion', async (request) => {
    const member = signedIn(world, request);
    if (String(request.body.code).trim().toUpperCase() !== CODE) throw new Refusal('PROMOTION', 'No such code', 404);
    if (ends.has(member)) throw new Refusal('PROMOTION', 'You have joined already', 409);
    ends.set(member, endFromNow());
    return answer({});
  });
};
