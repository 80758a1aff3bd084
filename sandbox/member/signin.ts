/*
 * Signs members in by e-mail address or mobile number with a password, or by the token of an
 * account at a provider. All ways end in `signInOn`. A provider's account that is not linked yet
 * leads to a new member, unless its e-mail address is already in use.
 */
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { memberCall, Sent, signInOn } from './memberCalls.ts';
import type { Member } from './members.ts';
import { newEmail, newPerson } from './person.ts';

/** Signing in with a password, and with an account at another. */
export const signin: Service = (app, world) => {
  const { members, socialAccounts } = world;

  function enter(member: Member | undefined, password: string) {
    // An account without a password, such as one made below, is refused here too, with the same
    // words as a wrong name.
    if (!member?.password || member.password !== password) throw new Refusal('SIGNIN', 'Wrong name or password');
    return signInOn(world, member);
  }
  memberCall(app, '/auth/email', (sent) => enter(members.byEmail(sent.text('username')), sent.text('password')));
  memberCall(app, '/auth/personal/mobile', (sent) => enter(members.owner(sent.mobile()), sent.text('password')));

  app.post('/cms-customer/api/oauth/cms/auth/oauth', async ({ body }) => {
    const sent = new Sent(body);
    const channel = sent.text('channel');
    const email = socialAccounts.take(channel, sent.text('access_token'));
    const known = members.bySocial(channel, email);
    // This has to come before the look at the address: a linked member usually has that address
    // too and would be refused.
    if (known) return answer(signInOn(world, known));
    // Only the member can say that this account is theirs too.
    if (members.byEmail(email)) throw new Refusal('SOCIAL', 'Sign in with your password and link this account first');
    const [firstname, lastname] = [sent.text('firstname'), sent.text('lastname')];
    const person = newPerson({ firstname, lastname, firstname_en: firstname, lastname_en: lastname });
    const member = members.add({ emails: [newEmail(email)], person });
    members.link(member, channel, email);
    return answer(signInOn(world, member));
  });
};
