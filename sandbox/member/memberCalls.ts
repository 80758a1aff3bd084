import type { FastifyInstance, FastifyRequest } from 'fastify';
import { answer, Refusal } from '../reply.ts';
import type { World } from '../world.ts';
import { type Contact, emailContact, mobileContact } from './contacts.ts';
import type { Member } from './members.ts';

/** The fields of a call: texts, and empty where one is missing or something else. */
export class Sent {
  private readonly body: Record<string, unknown>;
  constructor(body: unknown) {
    this.body = typeof body === 'object' && body ? (body as Record<string, unknown>) : {};
  }

  text(name: string): string {
    const value = this.body[name];
    return typeof value === 'string' ? value : '';
  }
  email(): Contact {
    return emailContact(this.text('email'));
  }
  mobile(): Contact {
    const phone = this.record('phone');
    return mobileContact(phone.text('country_code'), phone.text('number'));
  }
  record(name: string): Sent {
    return new Sent(this.body[name]);
  }
  strongPassword(name: string): string {
    const password = this.text(name);
    const isStrong = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)\S{8,100}$/.test(password);
    if (!isStrong) throw new Refusal('PASSWORD', 'The password is too weak');
    return password;
  }
  /** A new password, sent with its repetition. */
  newPassword(name = 'password', repetition = 're_password'): string {
    const password = this.strongPassword(name);
    if (this.text(repetition) !== password) throw new Refusal('PASSWORD', 'The passwords differ');
    return password;
  }
}

/** Answers a call of the member-authentication service. */
export const memberCall = (
  app: FastifyInstance,
  path: string,
  take: (sent: Sent, request: FastifyRequest) => unknown,
) => app.post(`/CMS${path}`, async (request) => answer(take(new Sent(request.body), request)));

/** The default address, or else the default number. */
export const usernameOf = ({ emails, phones }: Member): string =>
  emails.find(({ isprimary }) => isprimary)?.address ?? phones.find(({ isprimary }) => isprimary)?.number ?? '';

/** What a phone gets on which a member signs in. */
export const signInOn = ({ members }: World, member: Member) => ({
  auth_token: members.signIn(member),
  memberid: member.id,
  username: usernameOf(member),
});
