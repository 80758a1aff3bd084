/*
 * Registers three calls for each kind of contact: one sends a code, one sends it again, and one
 * checks it and adds the member. The three share a purpose, such as "signup by email", so a code
 * belongs to one kind of contact. No member is added before the code has been checked, and that
 * last call also signs the new member in.
 */
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { Contact } from './contacts.ts';
import { memberCall, signInOn } from './memberCalls.ts';

const paths = {
  email: {
    register: '/register/personal/email/v2',
    resend: '/register/personal/email/resend/v2',
    verify: '/register/personal/email/verify/v2',
  },
  mobile: {
    register: '/register/personal/mobile',
    resend: '/register/personal/mobile/resend',
    verify: '/register/personal/mobile/verify',
  },
};

/** New accounts: each begins with a code that is sent to its e-mail address or mobile number. */
export const signup: Service = (app, world) => {
  const { codes, members } = world;
  const mustBeFree = (contact: Contact) => {
    if (members.owner(contact)) throw new Refusal('IN_USE', 'There is an account already');
  };

  for (const kind of ['email', 'mobile'] as const) {
    const purpose = `signup by ${kind}`;
    memberCall(app, paths[kind].register, (sent) => {
      const contact = sent[kind]();
      // The result is dropped: the password that the account gets is read again in the verify
      // call.
      sent.newPassword();
      mustBeFree(contact);
      codes.pause(purpose, contact);
      return { otp_token: codes.send(purpose, contact) };
    });
    memberCall(app, paths[kind].resend, (sent) => ({ otp_token: codes.resend(purpose, sent.text('otp_token')) }));
    memberCall(app, paths[kind].verify, (sent) => {
      const token = sent.text('otp_token');
      const contact = codes.check(purpose, token, sent.text('pin'));
      const password = sent.newPassword();
      // Asked again, because another signup may have taken the contact since the code was sent. It
      // comes before the spending, so a refusal here leaves the code unspent.
      mustBeFree(contact);
      codes.spend(token);
      return signInOn(world, members.add({ ...contact.account, password }));
    });
  }
};
