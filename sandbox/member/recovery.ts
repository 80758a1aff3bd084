import type { FastifyRequest } from 'fastify';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { type Contact, emailContact, mobileContact } from './contacts.ts';
import { memberCall, type Sent, signInOn } from './memberCalls.ts';
import type { Member } from './members.ts';
import { signedIn } from './signedIn.ts';

const TIME_TO_CHOOSE = 15 * 60_000;

/** A code goes to the verified entry that the id names, never to an address that the call brings along. */
function ownContact({ emails, phones }: Member, type: string, id: string): Contact {
  const entry = (type === 'email' ? emails : phones).find(({ _id, isverify }) => _id === id && isverify);
  if (!entry) throw new Refusal('UNKNOWN', 'The account has no such entry');
  return 'address' in entry ? emailContact(entry.address) : mobileContact(entry.ccode, entry.number);
}

/** A new password for whoever shows by a code that the e-mail address or mobile number of the account is theirs. */
export const recovery: Service = (app, world) => {
  const { codes, members } = world;
  const confirmed = new Map<string, { readonly member: Member; readonly until: number }>();

  /** Gives the token with which a new password can be chosen. */
  function verify(purpose: string, sent: Sent) {
    const token = sent.text('otp_token');
    const member = members.owner(codes.check(purpose, token, sent.text('pin')));
    if (!member) throw new Refusal('UNKNOWN', 'There is no such account');
    codes.spend(token);
    const otp_confirmed_token = crypto.randomUUID();
    confirmed.set(otp_confirmed_token, { member, until: Date.now() + TIME_TO_CHOOSE });
    return { otp_confirmed_token };
  }

  // These codes are for members who are signed in.
  const ownPurpose = (request: FastifyRequest) => `password of ${signedIn(world, request).id}`;
  memberCall(app, '/account/recovery/request', (sent, request) => {
    const contact = ownContact(signedIn(world, request), sent.text('type'), sent.record('data').text('id'));
    return { otp_token: codes.send(ownPurpose(request), contact) };
  });
  memberCall(app, '/account/recovery/request/resend', (sent, request) => ({
    otp_token: codes.resend(ownPurpose(request), sent.text('otp_token')),
  }));
  memberCall(app, '/account/recovery/request/verify', (sent, request) => verify(ownPurpose(request), sent));

  for (const kind of ['email', 'mobile'] as const) {
    const [purpose, path] = [`password by ${kind}`, `/account/recovery/${kind}`];

    memberCall(app, `${path}/request`, (sent) => {
      const contact = sent[kind]();
      if (!members.owner(contact)) throw new Refusal('UNKNOWN', 'There is no such account');
      return { otp_token: codes.send(purpose, contact) };
    });
    memberCall(app, `${path}/verify`, (sent) => verify(purpose, sent));
    memberCall(app, `${path}/confirm`, (sent, { headers }) => {
      const token = sent.text('otp_confirmed_token');
      const found = confirmed.get(token);
      if (!found || Date.now() > found.until) throw new Refusal('CODE_TOKEN', 'Ask for a new code', 401);
      const password = sent.newPassword();
      const isSignedIn = members.byToken(headers.authorization);
      confirmed.delete(token);
      members.setPassword(found.member, password);
      return isSignedIn ? signInOn(world, found.member) : {};
    });
  }
};
