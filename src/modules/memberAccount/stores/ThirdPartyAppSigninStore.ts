/*
 * Signs a member in with an account held at another provider. Each provider yields an access
 * token, which handleSigninSuccess exchanges at the member service before finishSignin leads on or
 * shows the refusal. Apple answers within the call that asks it, while LINE is only opened here
 * and its answer arrives later through getLineAccessToken.
 */
import type { RootStore } from '@/app/RootStore';
import { ErrorReportManager } from '@/core/ErrorReportManager';
import { whileBusy } from '@/core/state/whileBusy';
import { type OAuthChannel, OAuthChannelEnum } from '../api/OAuthChannelEnum';
import type { OAuthOptions } from '../api/signinRequests';
import { LineSignin } from '../managers/LineSignin';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { SocialSignin } from '../managers/SocialSignin';
import { finishSignin } from './finishSignin';
import { linkReferral } from './linkReferral';

/** Signs in with accounts of others. */
export class ThirdPartyAppSigninStore {
  constructor(readonly rootStore: RootStore) {}

  /** Takes what a provider gave to the member service. */
  async handleSigninSuccess(channel: OAuthChannel, options: OAuthOptions): Promise<void> {
    const result = await whileBusy(() => MemberAccountManager.oAuth(channel, options));
    if (result.success) linkReferral();
    await finishSignin(result, 'alert.signin.third.party.error');
  }

  signinWithLine(): Promise<void> {
    return LineSignin.open('signin');
  }
  /** The answer comes as a link to the app, at any time and from anybody. */
  async getLineAccessToken(code: string, state?: string): Promise<void> {
    // The link is dropped without an alert while the app is loading or if its state is not
    // accepted. Loading is tested first, so accepts is not even called for a link that comes
    // during it.
    if (this.rootStore.AppStore.loading || !(await LineSignin.accepts('signin', state))) return;
    await this.handleSigninSuccess(OAuthChannelEnum.LINE, { accessToken: code });
  }

  async signinWithApple(): Promise<void> {
    try {
      const account = await SocialSignin.askApple();
      if (account.accessToken) void this.handleSigninSuccess(OAuthChannelEnum.APPLE, account);
    } catch (error) {
      void ErrorReportManager.capture(error);
    }
  }
}
