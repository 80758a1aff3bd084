import type { Contact } from './contacts.ts';
import { type Email, newPerson, type Person, type Phone, type Picture } from './person.ts';
import { sampleMembers } from './sampleMembers.ts';

/** Someone of the family: a saved traveller. */
export interface FamilyMember extends Person {
  readonly _id: string;
  phone: Phone | null;
}

export interface Member {
  /** The member's number, by which the app calls itself "customer_id". */
  readonly id: string;
  readonly customer_id: string;

  /** Each verified one signs in with the password. */
  emails: Email[];
  phones: Phone[];
  password?: string;
  /** Social accounts that sign in: "google", "facebook", "line", "apple". */
  socials: string[];
  /** Six digits, while it is switched on. */
  pincode?: string;
  created_at: string;
  password_changed_at: string;
  pincode_changed_at: string;

  person: Person;
  /** Every photo that was uploaded, newest last. */
  images: Picture[];
  family: FamilyMember[];

  tier: 'Member' | 'Silver' | 'Gold' | 'Platinum';
  points: { balance: number; max_transfer: number };
  referral_code: string;
  /** The code that brought this member. */
  referrer_code: string;
  /** The number of the member whose code that is. */
  referral_from_id?: string;
  /** Newest last. */
  campaign_code: string[];
}

/** People write the first zero of a number or leave it out. */
const digits = (number: string) => number.replace(/\D/g, '').replace(/^0+/, '');

const tokenIn = (authorization = '') => authorization.replace(/^Bearer /, '');

/** The members of the authentication service. */
export class Members {
  readonly list: Member[] = [];
  private lastNumber = 600_000;

  /** The members by their accounts at others: "google:nicha@example.com". */
  private readonly linked = new Map<string, Member>();
  /** The members by the tokens of their phones. */
  private readonly tokens = new Map<string, Member>();

  constructor() {
    for (const sample of sampleMembers()) {
      const member = this.add(sample);
      for (const channel of member.socials) this.linked.set(`${channel}:${member.emails[0]?.address}`, member);
    }
  }

  /** A new account: without a name yet, unless it is known. */
  add(known: Partial<Member> = {}): Member {
    const number = ++this.lastNumber;
    const now = new Date().toISOString();
    const member: Member = {
      id: String(number),
      customer_id: `C${number}`,
      emails: [],
      phones: [],
      socials: [],
      created_at: now,
      password_changed_at: known.password ? now : '',
      pincode_changed_at: known.pincode ? now : '',
      person: newPerson(),
      images: [],
      family: [],
      tier: 'Member',
      points: { balance: 0, max_transfer: 0 },
      referral_code: `WND${number}`,
      referrer_code: '',
      campaign_code: [],
      ...known,
    };
    this.list.push(member);
    return member;
  }

  /** Frees the member's addresses, numbers and linked accounts. Bookings keep the number. */
  remove(member: Member): void {
    for (const channel of member.socials) this.unlink(member, channel);
    this.signOutEverywhere(member);
    this.list.splice(this.list.indexOf(member), 1);
  }

  /** Gives a phone a token of its own. */
  signIn(member: Member): string {
    const token = crypto.randomUUID();
    this.tokens.set(token, member);
    return token;
  }
  signOut(authorization: string | undefined): void {
    this.tokens.delete(tokenIn(authorization));
  }
  signOutEverywhere(member: Member): void {
    for (const [token, owner] of this.tokens) if (owner === member) this.tokens.delete(token);
  }

  /** The new password ends the sign-in on every phone. */
  setPassword(member: Member, password: string): void {
    this.keepPassword(member, password);
    this.signOutEverywhere(member);
  }
  keepPassword(member: Member, password: string): void {
    member.password = password;
    member.password_changed_at = new Date().toISOString();
  }

  /** Only a verified address or number is the member's. */
  byEmail(address: string): Member | undefined {
    const wanted = address.toLowerCase();
    return this.list.find(({ emails }) =>
      emails.some((email) => email.isverify && email.address.toLowerCase() === wanted),
    );
  }
  byPhone(code: string, number: string): Member | undefined {
    return this.list.find(({ phones }) =>
      phones.some((phone) => phone.isverify && phone.ccode === code && digits(phone.number) === digits(number)),
    );
  }

  owner({ account }: Contact): Member | undefined {
    if ('emails' in account) return this.byEmail(account.emails[0].address);
    return this.byPhone(account.phones[0].ccode, account.phones[0].number);
  }

  /** Each account at another is linked to one member, and each member to one account there. */
  bySocial(channel: string, account: string): Member | undefined {
    return this.linked.get(`${channel}:${account}`);
  }
  link(member: Member, channel: string, account: string): void {
    this.unlink(member, channel);
    this.linked.set(`${channel}:${account}`, member);
    member.socials.push(channel);
  }
  unlink(member: Member, channel: string): void {
    for (const [key, owner] of this.linked)
      if (owner === member && key.startsWith(`${channel}:`)) this.linked.delete(key);
    member.socials = member.socials.filter((other) => other !== channel);
  }

  byToken(authorization: string | undefined): Member | undefined {
    return this.tokens.get(tokenIn(authorization));
  }
}
