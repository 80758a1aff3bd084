/** The providers whose accounts can sign in. */
export const OAuthChannelEnum = {
  GOOGLE: 'google',
  FACEBOOK: 'facebook',
  LINE: 'line',
  APPLE: 'apple',
  WECHAT: 'wechat',
  BINANCE: 'binance',
} as const;
export type OAuthChannel = (typeof OAuthChannelEnum)[keyof typeof OAuthChannelEnum];
