import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { isUnanswered } from '@/core/network/APIResponse';
import { ask, askToken, load } from '@/core/network/memberCalls';
import { MemberQuestions } from '@/core/state/Questions';
import { passwordSignin } from '@/modules/memberAccount/api/signinRequests';
import { Signin } from '@/modules/memberAccount/models/Signin';
import { GetProfileAPIRequest } from '../../api/profileRequests';
import { ProfileResult } from '../../models/ProfileResult';
import { defaultMobile } from '../../models/signinWays';
import * as requests from '../api/passwordRequests';
import type { Destination } from '../models/Choice';
import { ChangeMobilePasswordResponse, ChangePasswordResponse } from '../models/passwordResponses';

/** Where the sign-in's own recovery would send its code. */
type Recovery =
  | { readonly success: false }
  | { readonly success: true; readonly type: 'email'; readonly data: string }
  | { readonly success: true; readonly type: 'phone'; readonly data: string; readonly ccode: string };

/** Changes, first passwords and resets. A refusal and a failed call look alike. */
export class ChangePasswordStore {
  private readonly questions = new MemberQuestions();
  /** No answer came to the last change. */
  private mayBeChanged = false;

  constructor(readonly rootStore: RootStore) {}

  async changePassword(change: requests.PasswordChange): Promise<boolean> {
    const counts = this.questions.ask();
    const token = (await this.tryLostChange(change)) ?? (await this.sendChange(change));
    if (token === undefined) return false;
    this.mayBeChanged = false;
    if (counts()) void this.goOnWith(token);
    return true;
  }

  /** Gives the new token, which a reply may lack, or nothing where the password was not changed. */
  private async sendChange(change: requests.PasswordChange): Promise<string | undefined> {
    const [Request, Reply] = this.rootStore.ProfileStore.profileInfo?.personal.email?.address
      ? [requests.ChangePasswordAPIRequest, ChangePasswordResponse]
      : [requests.ChangeMobilePasswordAPIRequest, ChangeMobilePasswordResponse];
    try {
      const reply = await ask(new Request(change));
      return reply.success ? new Reply(reply.data).authToken.authToken : undefined;
    } catch (failure) {
      this.mayBeChanged = isUnanswered(failure);
      return this.tryLostChange(change);
    }
  }
  /** A change whose answer was lost has ended this sign-in. Whether it was made shows when the new password signs in. */
  private async tryLostChange({ newPassword }: requests.PasswordChange): Promise<string | undefined> {
    if (!this.mayBeChanged) return undefined;
    const { profileInfo } = this.rootStore.ProfileStore;
    const { ccode = '', number = '' } = defaultMobile(profileInfo) ?? {};
    const mobile = { phoneCode: { code: ccode.replace('+', '') }, value: number };
    const username = profileInfo?.personal.email?.address || mobile;
    const { authToken } = new Signin(await load(passwordSignin(username, newPassword)));
    return authToken || undefined;
  }

  async createPassword(password: requests.NewPassword): Promise<boolean> {
    const counts = this.questions.ask();
    const { authToken } = new ChangePasswordResponse(await load(new requests.CreatePasswordAPIRequest(password)));
    if (!authToken.authToken) return false;
    if (counts()) await this.goOnWith(authToken.authToken);
    return true;
  }

  /** The same member goes on under the new token; without one, under the one that is held. */
  private async goOnWith(token: string): Promise<void> {
    const { AuthStore, ProfileStore } = this.rootStore;
    if (token) {
      AuthManager.token = token;
      AuthStore.keep(token);
    }
    await ProfileStore.setupPersonal().catch(() => {});
  }

  ResetPassword(destination: Destination): Promise<string | null> {
    return askToken(new requests.ResetPasswordOTPRequest(destination));
  }
  resendVerify(otpToken: string): Promise<string | null> {
    return askToken(new requests.ResendResetPasswordOTPRequest(otpToken));
  }
  verifyOTP(otpToken: string, code: string): Promise<string | null> {
    return askToken(new requests.VerifyResetPasswordAPIRequest(otpToken, code), 'otp_confirmed_token');
  }

  async forgotPassword(): Promise<Recovery> {
    const profile = new ProfileResult(await this.ResetPasswordChoice());
    const address = profile.personal.email?.address;
    if (address) return { success: true, type: 'email', data: address };
    const mobile = defaultMobile(profile);
    if (!mobile) return { success: false };
    const data = TextFormatUtil.phoneFormatNational(mobile.cnumber).replaceAll(' ', '-');
    return { success: true, type: 'phone', data, ccode: mobile.ccode.replace('+', '') };
  }

  /** The profile as the service writes it. */
  ResetPasswordChoice(): Promise<unknown> {
    return load(new GetProfileAPIRequest());
  }
}
