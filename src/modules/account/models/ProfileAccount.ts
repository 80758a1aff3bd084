/*
 * Turns one reply of the service into a read-only record of the account. The constructor reads it
 * all at once through `Fields`, and a reply that lacks things gives a record with gaps, not an
 * error. Nothing here is observable, so a screen sees a changed account only in a newly built
 * record.
 */
import { Fields } from '@/core/network/Fields';
import { ContactEmail } from './ContactEmail';
import { ContactPhone } from './ContactPhone';
import { type Id, readId } from './readId';
import { Tier } from './Tier';

/** The account of a member, as it was registered. */
export class ProfileAccount {
  readonly customerId: Id | undefined;
  readonly username: string | undefined;
  /** The number that screens show and that names uploaded photos. */
  readonly memberid: Id | undefined;
  readonly codename: string | undefined;
  readonly registerType: string | undefined;
  readonly isactivate: boolean;
  readonly activateDate: string | undefined;
  readonly createDate: string | undefined;
  readonly registerMobile: ContactPhone | undefined;
  readonly registerEmail: ContactEmail | undefined;
  readonly tier: Tier;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // Both come as lists, of which the first entry alone is used. An empty list leaves the contact
    // undefined, not an empty `ContactPhone` or `ContactEmail`.
    const [phone] = fields.list('phone');
    const [email] = fields.list('email');
    this.customerId = readId(fields, 'customer_id');
    this.username = fields.optionalText('username');
    this.memberid = readId(fields, 'memberid');
    this.codename = fields.optionalText('codename');
    this.registerType = fields.optionalText('register_type');
    // Goes by truthiness, so that 1 and true both give true, 0 and null both false.
    this.isactivate = Boolean(fields.value('isactivate'));
    this.activateDate = fields.optionalText('activate_date');
    this.createDate = fields.optionalText('create_date');
    this.registerMobile = phone ? new ContactPhone(phone) : undefined;
    this.registerEmail = email ? new ContactEmail(email) : undefined;
    this.tier = new Tier(fields.value('tier'));
  }
}
