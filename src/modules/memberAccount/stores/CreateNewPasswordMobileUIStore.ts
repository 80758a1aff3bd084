/*
 * Holds the form that sets a new password for an account known by its phone number. It keeps the
 * number and the reset token beside the two password fields, judges the fields through getters,
 * and sends everything in one request whose outcome goes to finishNewPassword.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { whileBusy } from '@/core/state/whileBusy';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { isNewPassword, judgeNewPassword, judgeRepeatedPassword } from './fieldModes';
import { finishNewPassword } from './recoverPassword';

export class CreateNewPasswordMobileUIStore {
  mobileNumber: Readonly<PhoneNumberValue> = defaultPhoneNumber;
  password = '';
  confirmPassword = '';
  hidePassword = true;
  hideConfirmPassword = true;
  /** Shows that the code was right. */
  tokenReset = '';

  constructor(readonly rootStore: RootStore) {
    // Only the reference to the number is observed: a change has to assign a new object, since
    // editing one in place would not update phoneInternational.
    makeAutoObservable(this, { rootStore: false, mobileNumber: observableRef });
  }

  clearStoreNewPassword(): void {
    this.mobileNumber = defaultPhoneNumber;
    this.password = '';
    this.confirmPassword = '';
    this.hidePassword = true;
    this.hideConfirmPassword = true;
    this.tokenReset = '';
  }

  /** "+6681-234-5678". */
  get phoneInternational(): string {
    const { phoneCode, value } = this.mobileNumber;
    // A calling code of 66 with the value 812345678 is formatted from "+66812345678". If either
    // part is missing the result is empty, so a lone plus sign is not shown.
    return phoneCode.code && value ? TextFormatUtil.cnumberFormat(`+${phoneCode.code}${value}`) : '';
  }
  get checkPassword() {
    return judgeNewPassword(this.password);
  }
  get checkConfirmPassword() {
    return judgeRepeatedPassword(this.password, this.confirmPassword);
  }
  get disableCreateNewPassword(): boolean {
    return !isNewPassword(this.password, this.confirmPassword);
  }

  async createNewPassword(): Promise<void> {
    const { mobileNumber, password, confirmPassword, tokenReset } = this;
    const isChanged = await whileBusy(() =>
      MemberAccountManager.createNewPasswordMobile(tokenReset, password, confirmPassword, mobileNumber),
    );
    finishNewPassword(isChanged, { retry: 'alert.button.back' });
  }
}
