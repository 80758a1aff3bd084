/*
 * Holds what is typed into the form that opens an account by e-mail, and derives from it how each
 * field looks and whether the form may be sent. Sending it requests a code, and askForCode then
 * opens the code screen with verifyOTP and resendVerify of this store as its callbacks. The typed
 * values have to stay here until the code is checked, because verifyOTP sends them again together
 * with it.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { isNewPassword, judge, judgeNewPassword, judgeRepeatedPassword } from './fieldModes';
import { askForCode, finishSignup } from './finishSignup';

export class SignupEmailUIStore {
  username = '';
  password = '';
  confirmPassword = '';
  hidePassword = true;
  hideConfirmPassword = true;

  constructor(readonly rootStore: RootStore) {
    // verifyOTP and resendVerify leave the store as plain functions in signupWithEmail; without
    // autoBind they would lose `this` on the code screen.
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  clearStoreSignup(): void {
    this.username = '';
    this.password = '';
    this.confirmPassword = '';
    this.hidePassword = true;
    this.hideConfirmPassword = true;
  }

  get checkUsername() {
    return judge(this.username, RegularExpression.ValidateEmailFormat(this.username));
  }
  get checkPassword() {
    return judgeNewPassword(this.password);
  }
  get checkConfirmPassword() {
    return judgeRepeatedPassword(this.password, this.confirmPassword);
  }
  get disableSignup(): boolean {
    const isAddress = RegularExpression.ValidateEmailFormat(this.username, false);
    return !isAddress || !isNewPassword(this.password, this.confirmPassword);
  }

  async signupWithEmail(): Promise<void> {
    // Copied before the wait, so that the masked address below is the one the code was requested
    // for, even if the field changes meanwhile.
    const { username, password, confirmPassword } = this;
    const answer = await whileBusy(() => MemberAccountManager.signupWithEmail(username, password, confirmPassword));
    const { verifyOTP: verify, resendVerify: resend } = this;
    askForCode(
      answer,
      { verify, resend, sendTo: TextFormatUtil.FormatSensorEmail(username) },
      'alert.signup.email.error',
    );
  }
  verifyOTP(code: string, otpToken: string): Promise<boolean> {
    const { username, password, confirmPassword } = this;
    return finishSignup(
      () => MemberAccountManager.verifyByEmailOTP(otpToken, code, password, confirmPassword, username),
      'alert.signin.email.error',
    );
  }
  resendVerify(otpToken: string): Promise<string | null> {
    return whileBusy(() => MemberAccountManager.resendEmailVerify(otpToken));
  }
}
