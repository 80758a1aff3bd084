/*
 * Keeps the six digits on the member object and serves the calls that check, add, change, remove
 * and recover them. Each call finds its member by the token first. A change or removal goes
 * through `prove` with the old digits, while recovery replaces that proof by a code sent to the
 * member's main e-mail address, or to the main phone if there is none. Writing is left to
 * `setPincode`.
 */
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { emailContact, mobileContact } from './contacts.ts';
import { memberCall } from './memberCalls.ts';
import type { Member } from './members.ts';
import { signedIn } from './signedIn.ts';

const purpose = 'pincode';

function setPincode(member: Member, pincode?: string) {
  // Without a pincode this is a removal, so undefined skips the check. It throws before anything
  // is written: '11111' leaves the old pincode and its date as they were.
  if (pincode !== undefined && !/^\d{6}$/.test(pincode)) throw new Refusal('PINCODE', 'A pincode has six digits');
  member.pincode = pincode;
  member.pincode_changed_at = new Date().toISOString();
  return { pincode_token: crypto.randomUUID() };
}

function prove(member: Member, pincode: string) {
  // A member without a pincode is refused whatever was sent, so nothing can match a missing one.
  if (!member.pincode || member.pincode !== pincode) throw new Refusal('PINCODE', 'Wrong pincode');
  return { pincode_token: crypto.randomUUID() };
}

/** Where a member's codes go. */
function contactOf({ emails, phones }: Member) {
  const email = emails.find(({ isprimary }) => isprimary);
  if (email) return emailContact(email.address);
  const phone = phones.find(({ isprimary }) => isprimary);
  return mobileContact(phone?.ccode ?? '', phone?.number ?? '');
}

/** The six digits that a signed-in member is asked for. */
export const pincodes: Service = (app, world) => {
  const { codes } = world;

  memberCall(app, '/auth/pincode', (sent, request) => prove(signedIn(world, request), sent.text('pincode')));
  memberCall(app, '/account/pincode/add', (sent, request) => {
    const member = signedIn(world, request);
    // Else whoever holds the phone could put their own in its place.
    if (member.pincode) throw new Refusal('PINCODE', 'There is a pincode already');
    return setPincode(member, sent.text('pincode'));
  });
  memberCall(app, '/account/pincode/change', (sent, request) => {
    const member = signedIn(world, request);
    prove(member, sent.text('old_pincode'));
    return setPincode(member, sent.text('new_pincode'));
  });
  memberCall(app, '/account/pincode/remove', (sent, request) => {
    const member = signedIn(world, request);
    prove(member, sent.text('pincode'));
    return setPincode(member);
  });

  memberCall(app, '/account/recovery/pincode/request', (_sent, request) => {
    const contact = contactOf(signedIn(world, request));
    const verify_type = 'emails' in contact.account ? 'EMAIL' : 'MOBILE';
    return { to: contact.to, verify_type, otp_token: codes.send(purpose, contact) };
  });
  memberCall(app, '/account/recovery/pincode/verify', (sent, request) => {
    const member = signedIn(world, request);
    const token = sent.text('otp_token');
    const contact = codes.check(purpose, token, sent.text('otp_pin'));
    // The code may be right and still belong to another account, so its owner must be the very
    // member object that is signed in. The token is spent after this test, which leaves it usable
    // for its owner when somebody else tries it.
    if (world.members.owner(contact) !== member) throw new Refusal('CODE_TOKEN', 'The code is of somebody else', 401);
    codes.spend(token);
    setPincode(member);
    return {};
  });
};
