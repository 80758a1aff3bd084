export interface AppleAccount {
  readonly authorizationCode: string | null;
  /** Given at the first sign-in only. */
  readonly fullName: { readonly givenName: string | null; readonly familyName: string | null } | null;
}

/** The phone's own sheet, on Apple's phones. Fails when the member closes it. */
export async function askApple(): Promise<AppleAccount> {
  const { AppleAuthenticationScope, signInAsync } = await import('expo-apple-authentication');
  return signInAsync({ requestedScopes: [AppleAuthenticationScope.FULL_NAME, AppleAuthenticationScope.EMAIL] });
}
