/** Whoever lets people sign in elsewhere with an account of theirs. */
export interface Provider {
  readonly authorizationEndpoint: string;
  /** The address where a provider that gives phones a code changes it for the token. */
  readonly tokenEndpoint?: string;
  readonly clientId: string;
  readonly scopes: readonly string[];
  /** What else its page is told in its address. */
  readonly extraParams?: Readonly<Record<string, string>>;
  /** Where the page leads back to on a phone, if not to the address that is made of the app's id. */
  readonly redirectUri?: string;
}
