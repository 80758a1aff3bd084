import { AuthManager } from '@/core/auth/AuthManager';
import { TextUtil } from '@/core/locale/TextUtil';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { APIResponse, isUnanswered } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { ask, askToken, load } from '@/core/network/memberCalls';
import { Response } from '@/core/network/Response';
import { rootStore } from '@/core/rootStore';
import { ReferrerManager } from '@/modules/promotion/referral/ReferrerManager';
import type { OAuthChannel } from '../api/OAuthChannelEnum';
import * as recovery from '../api/recoveryRequests';
import * as signin from '../api/signinRequests';
import * as signup from '../api/signupRequests';
import { Signin } from '../models/Signin';
import { SignupResponse } from '../models/SignupResponse';
import { enterAccount } from './enterAccount';

/** `accountUpdated`: the member already has a first name. */
export type SigninResult = { readonly success: true; readonly accountUpdated: boolean } | { readonly success: false };

type Token = Promise<string | null>;
type Account = Parameters<typeof signin.passwordSignin>;

const linkReferral = () => ReferrerManager.initializeLinkFromNewRegister();

/** Sends a sign-in. Once it is accepted the member is signed in on this phone, with profile and security flags. */
async function enter(request: APIRequest, beforeProfile?: () => Promise<void>): Promise<SigninResult> {
  try {
    const { authToken } = new Signin(await load(request));
    if (!authToken || !(await enterAccount(authToken, beforeProfile))) return { success: false };
    await AuthManager.initSecurity();
    return { success: true, accountUpdated: Boolean(rootStore().ProfileStore.profileInfo?.personal.firstname) };
  } catch {
    return { success: false };
  }
}

async function register(request: APIRequest): Promise<SignupResponse> {
  try {
    return new SignupResponse(new Response((await APIManager.fetch(request)).data));
  } catch (failure) {
    return SignupResponse.refused(failure instanceof APIResponse ? failure.data : undefined);
  }
}

/** What the service says, a refusal too. Nothing without an answer. */
const hear = (request: APIRequest): Promise<Response | undefined> =>
  ask(request).catch((failure) => (isUnanswered(failure) ? undefined : new Response()));

/** The usernames whose new password went without an answer: it may have been taken, and another try looks first. */
const unanswered = new Set<string>();

/**
 * The whole answer, if it is a success. It may be lost after the service has taken the password: a sign-in then shows
 * that it has, and brings the same token.
 */
async function verify(request: APIRequest, ...account: Account): Promise<Response | undefined> {
  const username = JSON.stringify(account[0]);
  const lookUp = () => hear(signin.passwordSignin(...account));
  const earlier = unanswered.has(username) ? await lookUp() : new Response();
  if (!earlier) return undefined;
  let reply = earlier.success ? earlier : await hear(request);
  if (!reply) {
    unanswered.add(username);
    reply = await lookUp();
  }
  if (!reply?.success) return undefined;
  unanswered.delete(username);
  return reply;
}

async function changePassword(request: APIRequest, ...account: Account): Promise<boolean> {
  const reply = await verify(request, ...account);
  if (!reply) return false;
  const token = new Fields(reply.data).text('auth_token');
  if (AuthManager.token && token) await replaceToken(token);
  return true;
}

/**
 * The code may have been of another account than the one signed in: then everything of the member is loaded anew. Only a
 * profile can tell.
 */
async function replaceToken(token: string): Promise<void> {
  const { AuthStore, ProfileStore } = rootStore();
  const memberId = ProfileStore.profileInfo?.memberId;
  AuthManager.token = token;
  AuthStore.keep(token);
  await ProfileStore.setupPersonal().catch(() => ProfileStore.setupProfile());
  if (ProfileStore.profileInfo?.memberId === memberId) return;
  AuthStore.noteMemberChange();
  await ProfileStore.setupProfile();
  await AuthManager.initSecurity();
}

/**
 * Signs members in and up and gives them new passwords. A refusal and a failed call look alike: `success` false, a
 * missing token, `false`.
 */
class MemberAccount {
  /** What the screen that asked for a sign-in does after it. */
  private callback?: () => unknown;

  signinWithEmail(username: string, password: string): Promise<SigninResult> {
    return enter(new signin.SigninEmailAPIRequest(username, password), linkReferral);
  }
  signinWithMobile(phoneCode: string, number: string, password: string): Promise<SigninResult> {
    return enter(new signin.SigninMoblieAPIRequest(phoneCode, number, password), linkReferral);
  }
  /** Whoever calls it links the referral. */
  oAuth(channel: OAuthChannel, options: signin.OAuthOptions): Promise<SigninResult> {
    return enter(new signin.ThirdPartySignInAPIRequest(channel, options));
  }

  signupWithEmail(email: string, password: string, repeated: string): Promise<SignupResponse> {
    return register(new signup.SignupEmailAPIRequest(email, password, repeated));
  }
  resendEmailVerify(otpToken: string): Token {
    return askToken(new signup.ResendEmailVerifyAPIRequest(otpToken));
  }
  verifyByEmailOTP(otpToken: string, pin: string, password: string, repeated: string, username: signin.Username) {
    const request = new signup.SignupEmailVerifyAPIRequest(otpToken, pin, password, repeated);
    return verify(request, username, password);
  }
  signupWithMobile(phoneCode: string, number: string, password: string, repeated: string): Promise<SignupResponse> {
    return register(new signup.SignupMobileAPIReuest(phoneCode, number, password, repeated));
  }
  resendVerifyOTP(otpToken: string): Token {
    return askToken(new signup.ResendMobileVerifyAPIReuest(otpToken));
  }
  verifyByOTP(otpToken: string, pin: string, password: string, repeated: string, username: signin.Username) {
    const request = new signup.SignupMobileVerifyAPIRequest(otpToken, pin, password, repeated);
    return verify(request, username, password);
  }

  /** Gives a new account its name, and a picture if there is one. The picture does not decide the answer. */
  async updateAccount(firstName?: string, lastName?: string, picture?: string): Promise<boolean> {
    const { ProfileStore } = rootStore();
    try {
      const isNamed = await ProfileStore.updateAccountName(
        TextUtil.removeSpace(firstName),
        TextUtil.removeSpace(lastName),
      );
      if (picture) await ProfileStore.updateImageProfile(picture).catch(() => false);
      return isNamed;
    } catch {
      return false;
    }
  }

  /** Called again, it sends another code. */
  requestResetForgotEmail(email: string): Token {
    return askToken(new recovery.RequestResetAPIRequest(email));
  }
  verifyByOTPForgotEmail(otpToken: string, pin: string): Token {
    return askToken(new recovery.VerifyEmailResetAPIRequest(otpToken, pin), 'otp_confirmed_token');
  }
  createNewPasswordEmail(password: string, repeated: string, confirmedToken: string, username: signin.Username) {
    const request = new recovery.CreateNewEmailPasswordAPIRequest(confirmedToken, password, repeated);
    return changePassword(request, username, password);
  }
  requestResetForgotMobile(phoneCode: string, number: string): Token {
    return askToken(new recovery.RequestMobileResetAPIRequest(phoneCode, number));
  }
  resendVerifyOTPForgotMobile(phoneCode: string, number: string): Token {
    return this.requestResetForgotMobile(phoneCode, number);
  }
  verifyByOTPForgotMobile(otpToken: string, pin: string): Token {
    return askToken(new recovery.VerifyMobileResetAPIRequest(otpToken, pin), 'otp_confirmed_token');
  }
  createNewPasswordMobile(confirmedToken: string, password: string, repeated: string, username: signin.Username) {
    const request = new recovery.CreateNewMobilePasswordAPIRequest(confirmedToken, password, repeated);
    return changePassword(request, username, password);
  }

  setCallBack(callback: () => unknown): void {
    this.callback = callback;
  }
  hasCallBack(): boolean {
    return Boolean(this.callback);
  }
  /** Runs it once. */
  useCallBack(): void {
    const { callback } = this;
    this.callback = undefined;
    callback?.();
  }
}

export const MemberAccountManager = new MemberAccount();
