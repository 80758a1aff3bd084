/*
 * Manages the e-mail addresses and mobile numbers of a member through the same set of routes for
 * both kinds. Adding and editing take two calls: the first sends a code to the new contact and
 * returns a token, the second brings token and pin back and changes the list. The contact waits
 * with the code in between, and its `replaces` tells an edit from an addition. Choosing the
 * default and deleting need no code.
 */
import type { FastifyRequest } from 'fastify';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { Contact } from './contacts.ts';
import { memberCall, type Sent } from './memberCalls.ts';
import type { Member } from './members.ts';
import type { Email, Phone } from './person.ts';
import { signedIn } from './signedIn.ts';

type Entry = Email | Phone;

const entryOf = ({ account }: Contact): Entry => ('emails' in account ? account.emails[0] : account.phones[0]);

/** A member's e-mail addresses and mobile numbers. A list changes only once the code to the new entry comes back. */
export const contactLists: Service = (app, world) => {
  const { codes, members } = world;

  function mustBeFree(contact: Contact): Contact {
    if (members.owner(contact)) throw new Refusal('IN_USE', 'It belongs to an account already');
    return contact;
  }

  for (const kind of ['email', 'mobile'] as const) {
    const listOf = (member: Member): Entry[] => (kind === 'email' ? member.emails : member.phones);
    // The purpose ties a code to one kind and one member, so nobody else can use it. Adding and
    // editing share it, which is why the verify routes look at `replaces` themselves.
    const purposeOf = (member: Member) => `${kind} of ${member.id}`;
    const call = (path: string, take: (member: Member, sent: Sent) => unknown) =>
      memberCall(
        app,
        `/personal/profile/${kind}/${path}`,
        (sent, request: FastifyRequest) => take(signedIn(world, request), sent) ?? {},
      );

    // Looks only in the caller's own list, so the id of another member's entry counts as unknown.
    function own(member: Member, id?: string): Entry {
      const entry = listOf(member).find(({ _id }) => _id === id);
      if (!entry) throw new Refusal('UNKNOWN', 'The account has no such entry');
      return entry;
    }
    const sendCode = (member: Member, sent: Sent, replaces?: string) => ({
      otp_token: codes.send(purposeOf(member), { ...mustBeFree(sent[kind]()), replaces }),
    });
    // The contact is checked again here, because another account may have taken it since the code
    // was sent.
    const checkCode = (member: Member, sent: Sent) =>
      mustBeFree(codes.check(purposeOf(member), sent.text('otp_token'), sent.text('pin')));
    const resend = (member: Member, sent: Sent) => ({
      otp_token: codes.resend(purposeOf(member), sent.text('otp_token')),
    });

    call('add', (member, sent) => sendCode(member, sent));
    call('edit', (member, sent) => sendCode(member, sent, own(member, sent.text('id'))._id));
    call('edit/resend', resend);
    if (kind === 'mobile') call('add/resend', resend);

    call('add/verify', (member, sent) => {
      const contact = checkCode(member, sent);
      // Without this, a code sent for an edit would add a second entry and leave the old one in
      // place.
      if (contact.replaces) throw new Refusal('CODE_TOKEN', 'The code is for a change', 401);
      // The caller's sign-in goes on: there was no password that somebody else could have known.
      if (kind === 'email' && !member.password) members.keepPassword(member, sent.newPassword());
      // Spent only after the checks above, so a refused call, such as one with a bad new password,
      // leaves the code usable.
      codes.spend(sent.text('otp_token'));
      const list = listOf(member);
      // The first entry of an empty list becomes the default; later ones do not.
      list.push({ ...entryOf(contact), isprimary: list.length === 0 });
    });
    call('edit/verify', (member, sent) => {
      const contact = checkCode(member, sent);
      // A code from an addition has no `replaces`, so no entry is found and the call is refused.
      const entry = own(member, contact.replaces);
      if (kind === 'mobile' && sent.text('id') !== entry._id)
        throw new Refusal('CODE_TOKEN', 'The code is for another number', 401);
      codes.spend(sent.text('otp_token'));
      // The entry is changed in place. Its id and default flag are put back last, over those of
      // the new contact, so an edited default stays the default under the same id.
      Object.assign(entry, entryOf(contact), { _id: entry._id, isprimary: entry.isprimary });
    });

    call('make/default', (member, sent) => {
      const chosen = own(member, sent.text('id'));
      if (!chosen.isverify) throw new Refusal('UNVERIFIED', 'Only a verified entry can be the default');
      // The loop sets the flag on one entry and clears it on the others, so the list ends with a
      // single default.
      for (const entry of listOf(member)) entry.isprimary = entry === chosen;
    });
    call('delete', (member, sent) => {
      const entry = own(member, sent.text('id'));
      // To remove the default, a member must first make another entry the default.
      if (entry.isprimary) throw new Refusal('DEFAULT', 'The default cannot be removed');
      const list = listOf(member);
      list.splice(list.indexOf(entry), 1);
    });
  }
};
