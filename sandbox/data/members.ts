/**
 * Keeps members in memory and finds one by bearer token; a missing or empty token finds nobody.
 */
export interface Member {
  readonly id: string;
  token: string;
  pincode?: string;
}

/** The members of the authentication service. */
export class Members {
  readonly list: Member[] = [];

  byToken(authorization: string | undefined): Member | undefined {
    const token = authorization?.replace(/^Bearer /, '');
    return token ? this.list.find((member) => member.token === token) : undefined;
  }
}
