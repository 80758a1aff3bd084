/*
 * Handles sign-out, deletion of the account, changes of password and the linking of social
 * accounts. The three password routes differ in field names and reply shape but share
 * `setPassword`, which holds the rules. Linking and unlinking together see to it that a social
 * account signs in to one member and that a member without a password keeps at least one linked
 * account.
 */
import type { FastifyRequest } from 'fastify';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { memberCall, Sent, signInOn } from './memberCalls.ts';
import { signedIn } from './signedIn.ts';

/** What a member does with the account itself: its password, its linked sign-ins, leaving it. */
export const account: Service = (app, world) => {
  const { members, socialAccounts } = world;

  memberCall(app, '/auth/signout', (_sent, request) => {
    signedIn(world, request);
    members.signOut(request.headers.authorization);
    return {};
  });
  memberCall(app, '/account/delete', (_sent, request) => {
    members.remove(signedIn(world, request));
    return {};
  });

  /** Ends every sign-in, and gives the caller a new one. `current` is empty for a first password. */
  function setPassword(request: FastifyRequest, current: string, password: string) {
    const member = signedIn(world, request);
    // A member without a password counts as having an empty one. The create route passes an empty
    // text, so it works for a first password and is refused once there is one.
    if (current !== (member.password ?? '')) throw new Refusal('PASSWORD', 'That is not the current password');
    if (password === current) throw new Refusal('PASSWORD', 'The new password is the old one');
    members.setPassword(member, password);
    // The new sign-in has to come after the change, or it would end along with the old ones.
    return signInOn(world, member);
  }
  const repeated = (sent: Sent) => sent.newPassword('new_password', 're_new_password');

  memberCall(app, '/account/password/email/change', (sent, request) => ({
    auth_token: setPassword(request, sent.text('cur_password'), repeated(sent)),
  }));
  memberCall(app, '/account/password/mobile/change', (sent, request) =>
    setPassword(request, sent.text('current_password'), sent.strongPassword('new_password')),
  );
  memberCall(app, '/account/password/create', (sent, request) => ({
    auth_token: setPassword(request, '', repeated(sent)),
  }));

  app.post('/cms-customer/api/oauth/cms/auth/oauth/link', async (request) => {
    const member = signedIn(world, request);
    const sent = new Sent(request.body);
    const channel = sent.text('channel');
    const other = socialAccounts.take(channel, sent.text('access_token'));
    const owner = members.bySocial(channel, other);
    // Linking an account that the caller already holds passes; only another member's is refused.
    if (owner && owner !== member) throw new Refusal('IN_USE', 'This account signs in to somebody else');
    members.link(member, channel, other);
    return answer({});
  });
  memberCall(app, '/account/thirdparty/unlink', (sent, request) => {
    const member = signedIn(world, request);
    const channel = sent.text('source');
    if (!member.socials.includes(channel)) throw new Refusal('SOCIAL', 'No such account is linked');
    // With no password and one linked account, unlinking is refused. With two linked accounts, or
    // a password, it goes ahead.
    if (!member.password && member.socials.length === 1) throw new Refusal('SOCIAL', 'It is the last way to sign in');
    members.unlink(member, channel);
    return {};
  });
};
