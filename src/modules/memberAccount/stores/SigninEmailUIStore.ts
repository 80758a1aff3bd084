/*
 * Holds the e-mail sign-in form: its two fields, the judgement of them, and the height that the
 * form needs with its messages. Signing in sends the fields and leaves the result to finishSignin.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { Validator } from '@/core/validation/Validator';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { isPassword, judgePassword } from './fieldModes';
import { finishSignin } from './finishSignin';

/**
 * The height added for one line of error text.
 */
const MESSAGE_LINE = 22;

export class SigninEmailUIStore {
  username = '';
  password = '';
  hidePassword = true;
  readonly tabEmailHeight = 600;
  /** The address was not typed here, and so outlives the clearing of the form that is about to open. */
  private isBrought = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'isBrought'>(this, { rootStore: false, isBrought: false });
  }

  /** Fills in the address for the next opening of the form. */
  bringUsername(email: string): void {
    this.username = email;
    this.isBrought = true;
  }
  clearStore(): void {
    // The mark is used up here: the first clearing after bringUsername keeps the address, the
    // second empties it.
    if (!this.isBrought) this.username = '';
    this.isBrought = false;
    this.password = '';
    this.hidePassword = true;
  }

  get errorUsername(): boolean {
    return !RegularExpression.ValidateEmailFormat(this.username);
  }
  get checkUsername() {
    return this.errorUsername ? InputTextModeEnum.ERROR : InputTextModeEnum.HINT;
  }
  get checkPassword() {
    return judgePassword(this.password);
  }
  get renderErrorPassword(): string {
    // An empty password gives an empty text without asking the validator.
    return this.password && Validator.default.keyRenderPassword(this.password);
  }
  get disableSignin(): boolean {
    // The empty address is tested apart, because errorUsername does not count it as an error.
    return !this.username || this.errorUsername || !isPassword(this.password);
  }
  get calculateHeight(): number {
    const isWeak = !RegularExpression.ValidatePasswordWithSpecialChar(this.password);
    return this.tabEmailHeight + MESSAGE_LINE * (Number(this.errorUsername) + Number(isWeak));
  }

  async signinWithEmail(): Promise<void> {
    const result = await whileBusy(() => MemberAccountManager.signinWithEmail(this.username, this.password));
    await finishSignin(result, 'alert.signin.email.error');
  }
}
