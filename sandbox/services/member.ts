import type { FastifyRequest } from 'fastify';
import type { Member } from '../data/members.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from './index.ts';

type Body = Record<string, string | undefined>;

/** The member-authentication service. */
export const member: Service = (app, world) => {
  const signedIn = (request: FastifyRequest): Member => {
    const found = world.members.byToken(request.headers.authorization);
    if (!found) throw new Refusal('UNAUTHORIZED', 'Please sign in again', 401);
    return found;
  };
  const pincodeToken = () => answer({ pincode_token: crypto.randomUUID() });

  app.post<{ Body: Body }>('/CMS/auth/pincode', async (request) => {
    const member = signedIn(request);
    if (!member.pincode || member.pincode !== request.body.pincode) throw new Refusal('PINCODE', 'Wrong pincode');
    return pincodeToken();
  });
  app.post<{ Body: Body }>('/CMS/account/pincode/add', async (request) => {
    const member = signedIn(request);
    if (!/^\d{6}$/.test(request.body.pincode ?? '')) throw new Refusal('PINCODE', 'A pincode has six digits');
    member.pincode = request.body.pincode;
    return pincodeToken();
  });
  app.post<{ Body: Body }>('/CMS/account/pincode/change', async (request) => {
    const member = signedIn(request);
    if (member.pincode !== request.body.old_pincode) throw new Refusal('PINCODE', 'Wrong pincode');
    member.pincode = request.body.new_pincode;
    return pincodeToken();
  });
  app.post<{ Body: Body }>('/CMS/account/pincode/remove', async (request) => {
    const member = signedIn(request);
    if (member.pincode !== request.body.pincode) throw new Refusal('PINCODE', 'Wrong pincode');
    member.pincode = undefined;
    return answer({});
  });
};
