import {
  FACEBOOK_CLIENT_ID,
  GOOGLE_ANDROID_CLIENT_ID,
  GOOGLE_DEV_CLIENT_ID,
  GOOGLE_IOS_CLIENT_ID,
  GOOGLE_WEB_CLIENT_ID,
} from '@/core/constants';
import { DeviceManager } from '@/core/device/DeviceManager';
import { settings } from '@/core/settings';
import { askApple } from '@/platform/signin/appleSignin';
import { askForToken } from '@/platform/signin/authorize';
import type { Provider } from '@/platform/signin/authorize.types';
import type { OAuthOptions } from '../api/signinRequests';

/** Else the sandbox's pages stand in for those of the providers. */
const isReal = process.env.EXPO_PUBLIC_REAL_SIGNIN_PAGES === '1';
const sandboxPage = (channel: string) => `${settings.hosts.member}/signin-pages/${channel}`;

export const lineSigninPage = `${isReal ? 'https://access.line.me' : settings.hosts.member}/oauth2/v2.1/authorize`;

const googleClients: Record<string, string> = {
  ios: GOOGLE_IOS_CLIENT_ID,
  android: GOOGLE_ANDROID_CLIENT_ID,
  web: GOOGLE_WEB_CLIENT_ID,
};

const providers = {
  google: (): Provider => ({
    authorizationEndpoint: isReal ? 'https://accounts.google.com/o/oauth2/v2/auth' : sandboxPage('google'),
    tokenEndpoint: isReal ? 'https://oauth2.googleapis.com/token' : undefined,
    clientId: googleClients[DeviceManager.getPlatform()] ?? GOOGLE_DEV_CLIENT_ID,
    scopes: ['openid', 'profile', 'email'],
    // On a shared phone the browser would sign the next member in as the last one, unasked.
    extraParams: { prompt: 'select_account' },
  }),
  facebook: (): Provider => ({
    authorizationEndpoint: isReal ? 'https://www.facebook.com/v6.0/dialog/oauth' : sandboxPage('facebook'),
    clientId: FACEBOOK_CLIENT_ID,
    scopes: ['public_profile', 'email'],
    redirectUri: `fb${FACEBOOK_CLIENT_ID}://authorize`,
  }),
};

/** Asks for accounts of others. What comes back goes to the member service, which knows whose it is. */
export const SocialSignin = {
  /** The access token, or nothing when the member changes their mind. In a browser call it straight from a press. */
  askToken: (channel: keyof typeof providers): Promise<string | undefined> => askForToken(providers[channel]()),

  /** Fails when the member closes the sheet. */
  async askApple(): Promise<OAuthOptions> {
    if (!isReal)
      return {
        accessToken: await askForToken({ authorizationEndpoint: sandboxPage('apple'), clientId: 'app', scopes: [] }),
      };
    const { authorizationCode, fullName } = await askApple();
    return {
      accessToken: authorizationCode ?? '',
      firstName: fullName?.givenName ?? '',
      lastName: fullName?.familyName ?? '',
    };
  },
};
