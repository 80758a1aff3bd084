/*
 * Starts the recovery of a password by e-mail. A request asks for a code and hands the answer,
 * with the callbacks for checking and resending, to askForRecoveryCode; a checked code yields the
 * token that chooseNewPassword receives with the address.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { MainStack } from '@/core/navigation/MainStack';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { askForRecoveryCode, chooseNewPassword } from './recoverPassword';

export class ForgotEmailUIStore {
  email = '';
  /** The forms tell the member to look into the mailbox. */
  showTextAlert = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  clearStoreEmail(): void {
    this.email = '';
    this.showTextAlert = false;
  }

  get checkEmail() {
    // An empty field passes this check, so an untouched form shows no error.
    return RegularExpression.ValidateEmailFormat(this.email) ? InputTextModeEnum.HINT : InputTextModeEnum.ERROR;
  }
  get disableRequest(): boolean {
    return !RegularExpression.ValidateEmailFormat(this.email, false);
  }

  async requestReset(): Promise<void> {
    // These methods are handed over without their store; autoBind is what keeps "this" intact when
    // they are called later.
    const { verifyOTP: verify, resendVerify: resend, email } = this;
    askForRecoveryCode(await resend(), { verify, resend, sendTo: TextFormatUtil.FormatSensorEmail(email) });
  }
  resendVerify(): Promise<string | null> {
    // The address is read at the moment of the call, so it must stay in the store for as long as a
    // resend is possible.
    return whileBusy(() => MemberAccountManager.requestResetForgotEmail(this.email));
  }
  async verifyOTP(code: string, otpToken: string): Promise<boolean> {
    const { email } = this;
    const token = await whileBusy(() => MemberAccountManager.verifyByOTPForgotEmail(otpToken, code));
    return chooseNewPassword(MainStack.CreateNewPasswordEmail, { email }, token);
  }
}
