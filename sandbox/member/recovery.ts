import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { memberCall, signInOn } from './memberCalls.ts';
import type { Member } from './members.ts';

const TIME_TO_CHOOSE = 15 * 60_000;

/** A new password for whoever shows by a code that the e-mail address or mobile number of the account is theirs. */
export const recovery: Service = (app, world) => {
  const { codes, members } = world;
  const confirmed = new Map<string, { readonly member: Member; readonly until: number }>();

  for (const kind of ['email', 'mobile'] as const) {
    const [purpose, path] = [`password by ${kind}`, `/account/recovery/${kind}`];

    memberCall(app, `${path}/request`, (sent) => {
      const contact = sent[kind]();
      if (!members.owner(contact)) throw new Refusal('UNKNOWN', 'There is no such account');
      return { otp_token: codes.send(purpose, contact) };
    });
    memberCall(app, `${path}/verify`, (sent) => {
      const token = sent.text('otp_token');
      const member = members.owner(codes.check(purpose, token, sent.text('pin')));
      if (!member) throw new Refusal('UNKNOWN', 'There is no such account');
      codes.spend(token);
      const otp_confirmed_token = crypto.randomUUID();
      confirmed.set(otp_confirmed_token, { member, until: Date.now() + TIME_TO_CHOOSE });
      return { otp_confirmed_token };
    });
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
