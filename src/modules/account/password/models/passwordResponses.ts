/*
 * Reads the new token from two shapes of reply, and gives both the same form for the caller.
 */
import { Fields } from '@/core/network/Fields';

/** The sign-in that goes with a new password: the old one has ended. */
class AuthToken {
  readonly authToken: string;
  readonly memberid: string;
  readonly username: string;

  constructor(fields: Fields) {
    this.authToken = fields.text('auth_token');
    this.memberid = fields.text('memberid');
    this.username = fields.text('username');
  }
}

export class ChangePasswordResponse {
  readonly authToken: AuthToken;
  constructor(reply?: unknown) {
    // The token is nested under its own name: `{ auth_token: { auth_token: 'a' } }` gives 'a' as
    // `authToken.authToken`.
    this.authToken = new AuthToken(new Fields(reply).record('auth_token'));
  }
}

export class ChangeMobilePasswordResponse {
  readonly authToken: AuthToken;
  constructor(reply?: unknown) {
    this.authToken = new AuthToken(new Fields(reply));
  }
}
