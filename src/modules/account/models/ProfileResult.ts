import { makeAutoObservable, observableRef } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { Personal } from './Personal';
import { type Id, readId } from './readId';

/** The signed-in member's profile. */
export class ProfileResult {
  customerId: Id | undefined;
  /** The number that the services know the caller by. */
  memberId: string;
  username: string | undefined;
  personal: Personal;
  /** How the member may sign in: "local" for a password of the account's own, "google" ... */
  registerSource: readonly string[];
  isPincodeEnabled: boolean;
  lastPasswordUpdateDate: string;
  lastPincodeUpdateDate: string;
  /** The code that others can join with. */
  referral_code: string;
  /** Newest last. */
  campaign_code: readonly string[];
  createdAt: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const linked = fields.list('third_party_link').map((link) => new Fields(link).text('source'));
    this.customerId = readId(fields, 'customer_id');
    this.memberId = fields.text('memberid');
    this.username = fields.optionalText('username');
    this.personal = new Personal(fields.value('personal'));
    this.registerSource = [...fields.list('register_source').map(String), ...linked];
    this.isPincodeEnabled = Boolean(fields.value('is_pincode_enabled'));
    this.lastPasswordUpdateDate = fields.text('last_password_update_date');
    this.lastPincodeUpdateDate = fields.text('last_pincpde_update_date'); // spelt so by the service
    this.referral_code = fields.text('referral_code');
    this.campaign_code = fields.list('campaign_code').map(String);
    this.createdAt = fields.optionalText('created_at');
    makeAutoObservable(this, { registerSource: observableRef, campaign_code: observableRef });
  }
}
