/*
 * Starts the recovery of a password by phone number, in the same two steps as by e-mail: a code is
 * requested, then exchanged for a token that goes on to chooseNewPassword with the number. The
 * number stays in the store between the steps because a resend reads it again.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { emptyPhoneNumber, isPhoneNumber, nationalPhone } from '@/core/lookups/phoneNumbers';
import { MainStack } from '@/core/navigation/MainStack';
import { whileBusy } from '@/core/state/whileBusy';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { askForRecoveryCode, chooseNewPassword } from './recoverPassword';

export class ForgotMobileUIStore {
  mobileNumber: Readonly<PhoneNumberValue> = defaultPhoneNumber;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, mobileNumber: observableRef }, { autoBind: true });
  }

  clearStoreForgot(): void {
    this.mobileNumber = emptyPhoneNumber();
  }

  get disableRequest(): boolean {
    return !isPhoneNumber(this.mobileNumber);
  }
  get phoneNational(): string {
    return nationalPhone(this.mobileNumber);
  }

  async requestReset(): Promise<void> {
    const { verifyOTP: verify, resendVerify: resend, phoneNational } = this;
    // The first request goes through resend too, so both send the same thing. The masked national
    // number is only for display; the request itself takes the calling code and the value apart.
    askForRecoveryCode(await resend(), { verify, resend, sendTo: TextFormatUtil.FormatSensorPhone(phoneNational) });
  }
  resendVerify(): Promise<string | null> {
    const { phoneCode, value } = this.mobileNumber;
    return whileBusy(() => MemberAccountManager.requestResetForgotMobile(phoneCode.code ?? '', value));
  }
  async verifyOTP(code: string, otpToken: string): Promise<boolean> {
    // Kept from before the wait, so clearing the form meanwhile does not change which number is
    // passed on.
    const { mobileNumber } = this;
    const token = await whileBusy(() => MemberAccountManager.verifyByOTPForgotMobile(otpToken, code));
    return chooseNewPassword(MainStack.CreateNewPasswordMobile, { mobileNumber }, token);
  }
}
