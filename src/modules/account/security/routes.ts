/**
 * Names the security routes; "as const" keeps each as a literal type.
 */
export const Security = {
  SecurityMain: 'SecurityMainScreen',
  SecurityPincode: 'SecurityPincodeScreen',
  Security2FA: 'Security2FAScreen',
  Setup2FAEmail: 'Setup2FAEmailScreen',
  Setup2FAMobile: 'Setup2FAMobileScreen',
  SetupAuthenticator: 'SetupAuthenticatorScreen',
} as const;
