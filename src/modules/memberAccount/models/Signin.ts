/*
 * Reads the texts of a sign-in reply through `Fields`; the account manager takes an empty
 * `authToken` for a failed sign-in.
 */
import { Fields } from '@/core/network/Fields';

/** A sign-in that the service accepted. */
export class Signin {
  readonly authToken: string;
  readonly memberid: string;
  readonly username: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.authToken = fields.text('auth_token');
    this.memberid = fields.text('memberid');
    this.username = fields.text('username');
  }
}
