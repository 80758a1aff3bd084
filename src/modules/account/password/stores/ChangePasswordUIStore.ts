/*
 * Holds what is typed into the password forms, derives from it how the fields look and whether the
 * buttons work, and passes confirmed requests on to `ChangePasswordStore`. Changing and creating a
 * password both ask a question first and send after the yes. Recovery runs from `initChoice` and
 * `onSelect` through `onForgotPasswordRequest` to the code screen, whose answer comes back to
 * `verifyOTP` and leads on to the form for the new password. These requests share `sending`, while
 * the delayed steps between closing and opening dialogs go through `questions`, so that `close`
 * can call them off.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { AuthManager } from '@/core/auth/AuthManager';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { OneAtATime } from '@/core/state/OneAtATime';
import { onMemberChange } from '@/core/state/onMemberChange';
import { MemberQuestions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { Auth } from '@/modules/memberAccount/routes';
import { isNewPassword, judgeNewPassword } from '@/modules/memberAccount/stores/fieldModes';
import { chooseNewPassword } from '@/modules/memberAccount/stores/recoverPassword';
import { defaultEmail, defaultMobile, hasPassword } from '../../models/signinWays';
import { codeScreen } from '../../stores/codeScreen';
import { askFirst, tell } from '../../stores/dialogs';
import type { Choice, Destination } from '../models/Choice';
import { ChangePassword } from '../routes';

const { NORMAL, PASS, ERROR } = InputTextModeEnum;
/** What closes needs this long before the next thing may open. */
const DIALOG_CLOSES = 300;
const SHEET_CLOSES = 1000;

/**
 * The blanks of the national format become hyphens before the phone number is masked, which gives
 * a text such as ***-***-5678.
 */
const masked = ({ type, record }: Destination): string =>
  type === 'email'
    ? TextFormatUtil.FormatSensorEmail(record.address)
    : TextFormatUtil.FormatSensorPhone(TextFormatUtil.phoneFormatNational(record.cnumber).replaceAll(' ', '-'));

/**
 * A leading plus is dropped, so "+66" becomes "66"; the other parts of the phone code stay those
 * of the default number.
 */
const phoneValue = (value: string, ccode: string): PhoneNumberValue => ({
  phoneCode: { ...defaultPhoneNumber.phoneCode, code: ccode.replace('+', '') },
  value,
});

/** The password forms, and the way from a forgotten password to a new one. */
export class ChangePasswordUIStore {
  currentPassword = '';
  password = '';
  confirmPassword = '';
  hideCurrentPassword = true;
  hidePassword = true;
  hideConfirmPassword = true;
  visibleModalResetPasswordChoice = false;
  choice: Choice = {};
  private readonly sending = new OneAtATime();
  private readonly questions = new MemberQuestions();

  constructor(readonly rootStore: RootStore) {
    // The two helpers are private, so they have to be named as type arguments before they can be
    // left out here. `choice` is tracked by reference: replace it whole, as `initChoice` and
    // `close` do, because a write inside it would go unnoticed. `autoBind` lets methods such as
    // `resendVerify` be handed over as plain callbacks.
    makeAutoObservable<this, 'sending' | 'questions'>(
      this,
      { rootStore: false, sending: false, questions: false, choice: observableRef },
      { autoBind: true },
    );
    // This has to follow `makeAutoObservable`, which binds `close` to the store; taken earlier,
    // the method would lose its `this`.
    onMemberChange(rootStore, this.close);
  }

  private get store() {
    return this.rootStore.AccountProfileStore.ChangePasswordStore;
  }
  /** The account has a password of its own. */
  get isLocal(): boolean {
    return hasPassword(this.rootStore.ProfileStore.profileInfo);
  }

  /**
   * This mode is for display. `disableChangePassword` does not read it, and of the current
   * password it asks just that it is not empty and differs from the new one.
   */
  get checkCurrentPassword(): InputTextMode {
    return judgeNewPassword(this.currentPassword);
  }
  get checkPassword(): InputTextMode {
    if (!this.password) return NORMAL;
    return this.errorPassword ? ERROR : PASS;
  }
  get checkConfirmPassword(): InputTextMode {
    if (!this.confirmPassword) return NORMAL;
    return this.errorConfirmPassword ? ERROR : PASS;
  }
  /**
   * Reusing the current password is an error even if it meets the rules: "Island4Two" to
   * "Island4Two" gives true. An empty field gives false, so a form nobody has touched shows no
   * error.
   */
  get errorPassword(): boolean {
    const { password, currentPassword } = this;
    if (!password) return false;
    return password === currentPassword || !RegularExpression.ValidatePasswordWithSpecialChar(password);
  }
  /**
   * An empty confirmation is no error here, yet the button stays off, because
   * `disableCreatePassword` compares the pair by itself.
   */
  get errorConfirmPassword(): boolean {
    return Boolean(this.confirmPassword) && this.confirmPassword !== this.password;
  }
  /** The current password may be older than the rules. */
  get disableChangePassword(): boolean {
    return !this.currentPassword || this.errorPassword || this.disableCreatePassword;
  }
  get disableCreatePassword(): boolean {
    return !isNewPassword(this.password, this.confirmPassword);
  }

  /**
   * Clears the new pair alone. `createPassword` uses it after its request, and
   * `clearStoreChangePassword` builds on it to reset the rest.
   */
  init(): void {
    this.password = '';
    this.confirmPassword = '';
  }
  clearStoreChangePassword(): void {
    this.init();
    this.currentPassword = '';
    this.hideCurrentPassword = true;
    this.hidePassword = true;
    this.hideConfirmPassword = true;
  }
  initChoice(): void {
    const { profileInfo } = this.rootStore.ProfileStore;
    this.choice = { mobile: defaultMobile(profileInfo), email: defaultEmail(profileInfo) };
  }
  /** Nothing that was typed stays, and no code that was about to be asked for is sent. */
  close(): void {
    this.clearStoreChangePassword();
    this.choice = {};
    this.visibleModalResetPasswordChoice = false;
    // Timers started by `after` still run out, but they ask first whether they count, and after
    // this they no longer act.
    this.questions.drop();
  }
  showChoice(isShown: boolean): void {
    this.visibleModalResetPasswordChoice = isShown;
  }

  onChangePassword(navigation: { pop(): void }): void {
    const change = async () => {
      // The fields are read once the member has agreed and the request starts, not when the button
      // is pressed.
      const { currentPassword, password: newPassword, confirmPassword } = this;
      const isChanged = await whileBusy(() =>
        this.store.changePassword({ currentPassword, newPassword, confirmPassword }),
      );
      // Without a token there is no signed-in member left to tell, so neither the success nor the
      // error dialog opens.
      if (AuthManager.token) this.alertChangePassword(isChanged, navigation);
    };
    askFirst(['alert.change.password.request.header', 'alert.change.password.request.title'], () =>
      this.sending.run(change),
    );
  }

  alertChangePassword(isChanged: boolean, navigation: { pop(): void }): void {
    if (isChanged) {
      const texts = ['alert.change.password.success.header', 'alert.change.password.success.title'] as const;
      tell(texts, 'alert.profile.button.close', () => navigation.pop());
      return;
    }
    const { AlertStore } = this.rootStore;
    // The alert has to be gone before the sheet opens, hence the wait of 300 ms between the two.
    const recover = () => {
      AlertStore.close();
      this.after(DIALOG_CLOSES, () => this.showChoice(true));
    };
    AlertStore.show({
      header: t('alert.change.password.error.header'),
      title: t('alert.change.password.error.title'),
      actions: [
        { text: t('alert.change.password.button.forgot'), onPress: recover },
        { text: t('alert.change.password.button.try.again'), onPress: AlertStore.close },
      ],
    });
  }

  createPassword(): void {
    const create = async () => {
      const { password: newPassword, confirmPassword } = this;
      const success = await whileBusy(() => this.store.createPassword({ newPassword, confirmPassword }));
      // The pair was copied above, so it can be emptied whatever the outcome. Success and failure
      // both lead to the same screen and differ in the message shown there.
      this.init();
      DeeplinkManager.navigation.navigate(MainStack.InitialChangePasswordScreen, {
        screen: ChangePassword.InitialChangePasswordScreen,
      });
      const message = t(success ? 'alert.reset.password.success.title' : 'alert.reset.password.error.title');
      this.rootStore.StickyStore.show({ message, success });
    };
    askFirst(['Create Password', 'Do you want to create password ?'], () => this.sending.run(create));
  }

  /**
   * The sheet gets a second to close before the code is requested. If `close` runs within that
   * second, the request is not made.
   */
  onSelect(destination: Destination): void {
    this.showChoice(false);
    this.after(SHEET_CLOSES, () => this.onForgotPasswordRequest(destination));
  }

  async onForgotPasswordRequest(destination: Destination): Promise<void> {
    await this.sending.run(async () => {
      const otpToken = await whileBusy(() => this.store.ResetPassword(destination));
      if (!otpToken) return tell(['alert.reset.password.error.header', 'alert.reset.password.error.title']);
      codeScreen.open(otpToken, {
        sendTo: masked(destination),
        // The code screen passes in the token it holds now. The `otpToken` from above would be out
        // of date after a resend, which gives a new one.
        verify: (code, token) => this.verifyOTP(code, token, destination),
        resend: this.resendVerify,
      });
    });
  }

  /**
   * The result is what `chooseNewPassword` makes of the token, so a code that was not accepted
   * comes back to the code screen as false. The type of the destination decides which screen
   * follows and whether it gets the address or the phone number.
   */
  async verifyOTP(code: string, otpToken: string, { type, record }: Destination): Promise<boolean> {
    const token = await whileBusy(() => this.store.verifyOTP(otpToken, code));
    if (type === 'email') return chooseNewPassword(MainStack.CreateNewPasswordEmail, { email: record.address }, token);
    const mobileNumber = phoneValue(record.number, record.ccode);
    return chooseNewPassword(MainStack.CreateNewPasswordMobile, { mobileNumber }, token);
  }
  resendVerify(otpToken: string): Promise<string | null> {
    return whileBusy(() => this.store.resendVerify(otpToken));
  }

  /** Hands the recovery over to the screens of the sign-in. */
  async forgotPassword(): Promise<void> {
    const { AppStore, MemberAccountRootStore } = this.rootStore;
    const { ForgotEmailUIStore, ForgotMobileUIStore } = MemberAccountRootStore;
    await AppStore.show();
    const recovery = await this.store.forgotPassword();
    // By phone the overlay stays up during the wait, so this branch returns before the `hide`
    // below. By email, or when the recovery failed, it is hidden here.
    if (recovery.success && recovery.type === 'phone') {
      ForgotMobileUIStore.mobileNumber = phoneValue(recovery.data, recovery.ccode);
      setTimeout(ForgotMobileUIStore.requestReset, DIALOG_CLOSES); // it ends the overlay
      return;
    }
    await AppStore.hide();
    if (!recovery.success) return;
    const email = recovery.data;
    ForgotEmailUIStore.email = email;
    DeeplinkManager.navigation.navigate(MainStack.AuthStack, { screen: Auth.ForgotEmail, params: { email } });
  }

  private after(delay: number, act: () => unknown): void {
    // The check is taken when the wait begins and called when it ends, so it notices a `close` in
    // between.
    const counts = this.questions.ask();
    setTimeout(() => counts() && act(), delay);
  }
}
