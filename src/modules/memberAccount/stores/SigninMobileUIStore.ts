/*
 * Holds the phone number sign-in form, the counterpart of the e-mail one: the fields are judged by
 * getters, the height follows the messages, and finishSignin deals with the result of the request.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { emptyPhoneNumber, isPhoneNumber } from '@/core/lookups/phoneNumbers';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { isPassword, judgePassword } from './fieldModes';
import { finishSignin } from './finishSignin';

const MESSAGE_LINE = 22;

export class SigninMobileUIStore {
  mobileNumber: Readonly<PhoneNumberValue> = defaultPhoneNumber;
  password = '';
  hidePassword = true;
  readonly tabMobileHeight = 600;

  constructor(readonly rootStore: RootStore) {
    // The number is observed by reference, so it must be replaced as a whole for the getters to
    // notice.
    makeAutoObservable(this, { rootStore: false, mobileNumber: observableRef });
  }

  clearStore(): void {
    this.mobileNumber = emptyPhoneNumber();
    this.password = '';
    this.hidePassword = true;
  }

  get errorUsername(): boolean {
    // A number not yet typed is no error, which keeps a fresh form free of messages. It still
    // cannot be sent, since disableSignin asks isPhoneNumber directly.
    return Boolean(this.mobileNumber.value) && !isPhoneNumber(this.mobileNumber);
  }
  get checkUsername() {
    return this.errorUsername ? InputTextModeEnum.ERROR : InputTextModeEnum.HINT;
  }
  get checkPassword() {
    return judgePassword(this.password);
  }
  get disableSignin(): boolean {
    return !isPhoneNumber(this.mobileNumber) || !isPassword(this.password);
  }
  get calculateHeight(): number {
    const isWeak = !RegularExpression.ValidatePasswordWithSpecialChar(this.password);
    // The two flags count as 0 or 1, so the height is 600, 622 or 644.
    return this.tabMobileHeight + MESSAGE_LINE * (Number(this.errorUsername) + Number(isWeak));
  }

  async signinWithMobile(): Promise<void> {
    const { phoneCode, value } = this.mobileNumber;
    const result = await whileBusy(() =>
      MemberAccountManager.signinWithMobile(phoneCode.code ?? '', value, this.password),
    );
    await finishSignin(result, 'alert.signin.mobile.error');
  }
}
