/*
 * Holds the form that opens an account by mobile number, with the state of its fields derived from
 * the number and the two passwords. Sending it requests a code, and askForCode passes verifyOTP
 * and resendVerify on to the code screen. The number and the passwords must not be cleared before
 * the code is checked, since verifyOTP reads them from here once more.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { emptyPhoneNumber, isPhoneNumber, nationalPhone } from '@/core/lookups/phoneNumbers';
import { whileBusy } from '@/core/state/whileBusy';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { isNewPassword, judge, judgeNewPassword, judgeRepeatedPassword } from './fieldModes';
import { askForCode, finishSignup } from './finishSignup';

export class SignupMobileUIStore {
  mobileNumber: Readonly<PhoneNumberValue> = defaultPhoneNumber;
  password = '';
  confirmPassword = '';
  hidePassword = true;
  hideConfirmPassword = true;

  constructor(readonly rootStore: RootStore) {
    // observableRef tracks only the replacement of the whole number object: a change made inside
    // it would not update the getters. autoBind keeps `this` for the two methods that the code
    // screen calls detached.
    makeAutoObservable(this, { rootStore: false, mobileNumber: observableRef }, { autoBind: true });
  }

  clearStoreSignup(): void {
    this.mobileNumber = emptyPhoneNumber();
    this.password = '';
    this.confirmPassword = '';
    this.hidePassword = true;
    this.hideConfirmPassword = true;
  }

  get checkUsername() {
    return judge(this.mobileNumber.value, isPhoneNumber(this.mobileNumber));
  }
  get checkPassword() {
    return judgeNewPassword(this.password);
  }
  get checkConfirmPassword() {
    return judgeRepeatedPassword(this.password, this.confirmPassword);
  }
  get disableSignup(): boolean {
    return !isPhoneNumber(this.mobileNumber) || !isNewPassword(this.password, this.confirmPassword);
  }
  get phoneNational(): string {
    return nationalPhone(this.mobileNumber);
  }

  async signupWithMobile(): Promise<void> {
    const { phoneCode, value } = this.mobileNumber;
    // Brackets, white space and hyphens are dropped, so "(081) 555-1001" is sent as "0815551001".
    // A leading zero is kept, and the country code travels as an argument of its own.
    const number = value.replace(/[()\s-]/g, '');
    const answer = await whileBusy(() =>
      MemberAccountManager.signupWithMobile(phoneCode.code ?? '', number, this.password, this.confirmPassword),
    );
    const { verifyOTP: verify, resendVerify: resend, phoneNational } = this;
    const sendTo = TextFormatUtil.FormatSensorPhone(phoneNational);
    askForCode(answer, { verify, resend, sendTo }, 'alert.signup.mobile.error');
  }
  verifyOTP(code: string, otpToken: string): Promise<boolean> {
    // Here the whole number object goes along, country included and with the separators as typed,
    // not the stripped digits of signupWithMobile.
    const { mobileNumber, password, confirmPassword } = this;
    return finishSignup(
      () => MemberAccountManager.verifyByOTP(otpToken, code, password, confirmPassword, mobileNumber),
      'alert.signin.mobile.error',
    );
  }
  resendVerify(otpToken: string): Promise<string | null> {
    return whileBusy(() => MemberAccountManager.resendVerifyOTP(otpToken));
  }
}
