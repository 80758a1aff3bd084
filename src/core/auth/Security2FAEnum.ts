/**
 * Names the second-factor kinds, as values and as a union type.
 */
export const Security2FAEnum = {
  EMAIL: 'email',
  MOBILE: 'mobile',
  AUTHENTICATOR: 'authenticator',
} as const;
export type Security2FAEnum = (typeof Security2FAEnum)[keyof typeof Security2FAEnum];
