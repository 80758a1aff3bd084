/*
 * Holds the form in which a member who has forgotten the password of an e-mail account picks a new
 * one. The address and the reset token arrive first; the getters then judge both password fields
 * from the current text, and submitting sends the four values together. The outcome goes to
 * finishNewPassword, along with what prepares the sign-in form.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { whileBusy } from '@/core/state/whileBusy';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { isNewPassword, judgeNewPassword, judgeRepeatedPassword } from './fieldModes';
import { finishNewPassword } from './recoverPassword';

export class CreateNewPasswordEmailUIStore {
  email = '';
  password = '';
  confirmPassword = '';
  hidePassword = true;
  hideConfirmPassword = true;
  /** Shows that the code was right. */
  tokenReset = '';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  handleDataFromDeeplink(email: string, token: string): void {
    this.email = email;
    this.tokenReset = token;
  }
  clearStoreNewPassword(): void {
    this.email = '';
    this.password = '';
    this.confirmPassword = '';
    this.hidePassword = true;
    this.hideConfirmPassword = true;
    this.tokenReset = '';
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
    // Taken before the wait, so that the address given to the sign-in form is the submitted one
    // even if the store is cleared meanwhile.
    const { email, password, confirmPassword, tokenReset } = this;
    const isChanged = await whileBusy(() =>
      MemberAccountManager.createNewPasswordEmail(password, confirmPassword, tokenReset, email),
    );
    const { SigninEmailUIStore, SigninUIStore } = this.rootStore.MemberAccountRootStore;
    finishNewPassword(isChanged, {
      retry: 'alert.new.email.password.button.to.forgot.password',
      beforeSignin() {
        // A plain assignment to username would be lost, because the form's next clearStore empties
        // an address that was not brought this way.
        SigninEmailUIStore.bringUsername(email);
        SigninUIStore.currentIndexTab = 1;
      },
    });
  }
}
