/*
 * Keeps the state of the e-mail screens and leads their actions through dialogs, requests and the
 * code screen. `EmailAccountStore` sends the requests, and `ContactFlow` drops a second press,
 * shows the busy overlay and returns to the list after a right code. Adding and changing share the
 * form fields, so these have to be emptied between uses, but not before the last step that reads
 * them. The selected address is kept apart from the form and from the open sheet.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { MainStack } from '@/core/navigation/MainStack';
import { onMemberChange } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { isNewPassword, judge } from '@/modules/memberAccount/stores/fieldModes';
import type { Email } from '../../models/Email';
import { hasPassword } from '../../models/signinWays';
import { askFirst, tell } from '../../stores/dialogs';
import { ContactFlow } from './ContactFlow';

const { HINT, ERROR } = InputTextModeEnum;
/** Asked before an address becomes the default, and before one is changed. */
const CONFIRMATION = ['alert.email.make.default.header', 'alert.email.make.default.title'] as const;

/** The screens of the e-mail addresses. */
export class EmailAccountUIStore {
  /** The sheet of a listed address is open. */
  modalVisible = false;
  /** The address whose sheet was opened last. */
  selectEmail?: Email = undefined;
  /**
   * The text of whichever form is open, for a new address or a changed one.
   */
  email = '';
  /** A member without a password chooses one with the address. */
  password = '';
  confirmPassword = '';
  hidePassword = true;
  hideConfirmPassword = true;
  /** The account had a password of its own when the list opened. */
  isLocal = false;
  /**
   * One flow serves adding, changing, removing and making default, so while one of these requests
   * runs, another is dropped. Checking and resending a code don't take that turn.
   */
  private readonly flow = new ContactFlow(MainStack.EmailAccountScreen);

  constructor(readonly rootStore: RootStore) {
    // `autoBind` lets screens and flows pass methods such as `closeSheet` or `verifyOTP` on as
    // plain callbacks. `selectEmail` is observed by reference, so the entry stays the very object
    // that the list holds.
    makeAutoObservable<this, 'flow'>(
      this,
      { rootStore: false, flow: false, selectEmail: observableRef },
      { autoBind: true },
    );
    onMemberChange(rootStore, this.forget);
  }

  private get store() {
    return this.rootStore.AccountProfileStore.EmailAccountStore;
  }

  get errorEmail(): boolean {
    return !RegularExpression.ValidateEmailFormat(this.email);
  }
  get errorPassword(): boolean {
    return !RegularExpression.ValidatePasswordWithSpecialChar(this.password);
  }
  /**
   * An empty repetition isn't marked as an error, so the field stays calm until something is
   * typed. `disableAddEmail` still holds the button back.
   */
  get errorConfirmPassword(): boolean {
    return Boolean(this.confirmPassword) && this.confirmPassword !== this.password;
  }
  get checkEmail(): InputTextMode {
    return judge(this.email, !this.errorEmail);
  }
  get checkPassword(): InputTextMode {
    return this.errorPassword ? ERROR : HINT;
  }
  get checkConfirmPassword(): InputTextMode {
    return this.errorConfirmPassword ? ERROR : HINT;
  }
  get disableAddEmailOnly(): boolean {
    return !this.email || this.errorEmail;
  }
  get disableAddEmail(): boolean {
    return this.disableAddEmailOnly || !isNewPassword(this.password, this.confirmPassword);
  }
  get disableEdit(): boolean {
    return this.disableAddEmailOnly || this.email === this.selectEmail?.address;
  }

  /**
   * A snapshot, not a computed value: it has to be called again whenever the profile may have
   * gained a password.
   */
  init(): void {
    this.isLocal = hasPassword(this.rootStore.ProfileStore.profileInfo);
  }
  openSheet(email: Email): void {
    this.selectEmail = email;
    this.modalVisible = true;
  }
  /**
   * Leaves `selectEmail` in place, because the edit screen and the confirmed actions read it after
   * the sheet has closed.
   */
  closeSheet(): void {
    this.modalVisible = false;
  }
  setEmail(email: string): void {
    this.email = email;
  }
  clearStoreAddEmail(): void {
    this.email = '';
    this.password = '';
    this.confirmPassword = '';
    this.hidePassword = true;
    this.hideConfirmPassword = true;
  }
  /**
   * Unlike `clearStoreAddEmail`, also drops the selection and the sheet, so that nothing of one
   * member shows for the next.
   */
  private forget(): void {
    this.clearStoreAddEmail();
    this.modalVisible = false;
    this.selectEmail = undefined;
  }

  /**
   * Sends only the address. The form isn't emptied when the code screen opens, because `verifyOTP`
   * still needs the password from it.
   */
  addEmail(): Promise<void> {
    const { email } = this;
    return this.flow.askForCode({
      send: () => this.store.addEmail({ email }),
      sendTo: TextFormatUtil.FormatSensorEmail(email),
      verify: this.verifyOTP,
      resend: this.resendVerify,
      onRefused: () =>
        tell(['alert.signup.email.error.header', 'alert.signup.email.error.title'], 'member.signup.button.close'),
    });
  }
  /** Only has the code sent, and closes the form of `navigation`. */
  addEmailOnly(navigation: { pop(): void }): Promise<void> {
    const { email } = this;
    // Takes its turn through `once` and not `askForCode`, since no code screen is to open. Without
    // a token the form stays open under the alert.
    return this.flow.once(async () => {
      if (!(await whileBusy(() => this.store.addEmail({ email })))) return this.alertAlreadyEmail();
      navigation.pop();
      this.clearStoreAddEmail();
    });
  }
  /**
   * The password is read before the first wait, so emptying the form meanwhile can't change it. It
   * is empty for a member who chose none here, and the profile is then not read again. A failure
   * of that read is swallowed: the code was right all the same.
   */
  verifyOTP(pin: string, otpToken: string): Promise<boolean> {
    const { password, confirmPassword } = this;
    return this.flow.verify(async () => {
      if (!(await this.store.verifyByEmailOTP(otpToken, pin, password, confirmPassword))) return false;
      // The account now has a password, which only the profile tells.
      if (password) await this.rootStore.ProfileStore.setupPersonal().then(this.init, () => {});
      return true;
    });
  }
  resendVerify(otpToken: string): Promise<string | null> {
    return whileBusy(() => this.store.resendVerifyOTP(otpToken));
  }

  /** `navigation` is that of the edit screen, which closes below the code screen. */
  editEmail(navigation: { pop(): void }): void {
    // Both are taken before the question is asked, so the request concerns what the member saw on
    // pressing the button.
    const { email, selectEmail } = this;
    askFirst(CONFIRMATION, () =>
      this.flow.askForCode({
        send: () => this.store.editEmail(selectEmail?.id, email),
        sendTo: TextFormatUtil.FormatSensorEmail(email),
        verify: this.verifyEditEmailOTP,
        resend: this.resendEditEmailVerify,
        // Runs after the code screen has opened. The form can be emptied here, unlike in
        // `addEmail`, because the check needs only the code and the token.
        onSent: () => {
          navigation.pop();
          this.clearStoreAddEmail();
        },
        onRefused: this.alertAlreadyEmail,
      }),
    );
  }
  /**
   * The code screen gives the code first and the store takes the token first, so the two change
   * places here.
   */
  verifyEditEmailOTP(pin: string, otpToken: string): Promise<boolean> {
    return this.flow.verify(() => this.store.verifyEditEmailOTP(otpToken, pin));
  }
  resendEditEmailVerify(otpToken: string): Promise<string | null> {
    return whileBusy(() => this.store.resendEditEmailVerify(otpToken));
  }

  /**
   * The id is read when the member agrees, not when the question appears.
   */
  makeDefault(): void {
    askFirst(CONFIRMATION, () => this.flow.change(() => this.store.makeDefault(this.selectEmail?.id)));
  }
  removeEmail(): void {
    askFirst(['alert.email.remove.header', 'alert.email.remove.title'], () =>
      this.flow.change(() => this.store.removeEmail(this.selectEmail?.id)),
    );
  }

  /**
   * Emptying the form is left to the dialog, which gets it as a callback.
   */
  alertAlreadyEmail(): void {
    tell(
      ['alert.email.already.used.header', 'alert.email.already.used.title'],
      'alert.email.already.used.button.try.again',
      this.clearStoreAddEmail,
    );
  }
}
