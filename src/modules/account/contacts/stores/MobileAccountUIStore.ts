/*
 * Keeps the state of the mobile number screens and leads their actions through dialogs, requests
 * and the code screen. `MobileAccountStore` sends the requests, and `ContactFlow` drops a second
 * press and returns to the list after a right code. Adding and changing use the same form value
 * and the same `codeSteps`, and differ in the requests they send. The selected number has to stay
 * until a change is verified, as its id is sent with the code.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { type InputTextMode, InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { emptyPhoneNumber, isPhoneNumber, nationalPhone } from '@/core/lookups/phoneNumbers';
import { MainStack } from '@/core/navigation/MainStack';
import { onMemberChange } from '@/core/state/onMemberChange';
import { whileBusy } from '@/core/state/whileBusy';
import type { ContactPhone } from '../../models/ContactPhone';
import type { Id } from '../../models/readId';
import { askFirst, tell } from '../../stores/dialogs';
import { ContactFlow } from './ContactFlow';

/** The screens of the mobile numbers. */
export class MobileAccountUIStore {
  /** The sheet of a listed number is open. */
  modalVisible = false;
  /** The number whose sheet was opened last. */
  selectmobileNumber?: ContactPhone = undefined;
  /**
   * Observed by reference: replace the whole object to change it, as a write to one of its fields
   * would go unnoticed.
   */
  mobileNumber: Readonly<PhoneNumberValue> = defaultPhoneNumber;
  private readonly flow = new ContactFlow(MainStack.MobileAccountScreen);

  constructor(readonly rootStore: RootStore) {
    // Bound methods can be handed on without their object, as `codeSteps` and `editMobileRequest`
    // do.
    makeAutoObservable<this, 'flow'>(
      this,
      { rootStore: false, flow: false, selectmobileNumber: observableRef, mobileNumber: observableRef },
      { autoBind: true },
    );
    onMemberChange(rootStore, this.forget);
  }

  private get store() {
    return this.rootStore.AccountProfileStore.MobileAccountStore;
  }
  get selectedID(): Id | undefined {
    return this.selectmobileNumber?.id;
  }
  get disableAddMobileOnly(): boolean {
    return !this.mobileNumber.value || !isPhoneNumber(this.mobileNumber);
  }
  /**
   * An empty field is only a hint. The error shows once something is typed that isn't a phone
   * number, while the button is off in both cases.
   */
  get checkUsername(): InputTextMode {
    return this.mobileNumber.value && this.disableAddMobileOnly ? InputTextModeEnum.ERROR : InputTextModeEnum.HINT;
  }
  get phoneNational(): string {
    return nationalPhone(this.mobileNumber);
  }

  openSheet(number: ContactPhone): void {
    this.selectmobileNumber = number;
    this.modalVisible = true;
  }
  /**
   * Keeps the selection, which `fillSelected` and the confirmed actions still read.
   */
  closeSheet(): void {
    this.modalVisible = false;
  }
  clearStoreAddMobile(): void {
    this.mobileNumber = emptyPhoneNumber();
  }
  /**
   * A listed +66 is looked up as 66. If the code isn't known, or nothing is selected, the form
   * keeps the country it has.
   */
  fillSelected(): void {
    const { ccode = '', cnumber } = this.selectmobileNumber ?? {};
    const found = CountryPhoneCodeManager.getCountryPhoneCodeFromCode(ccode.replace('+', ''));
    this.mobileNumber = {
      phoneCode: found ?? this.mobileNumber.phoneCode,
      value: TextFormatUtil.phoneFormatNational(cnumber),
    };
  }
  private forget(): void {
    this.modalVisible = false;
    this.selectmobileNumber = undefined;
    this.mobileNumber = defaultPhoneNumber;
  }

  /** What adding and changing have in common. */
  private get codeSteps() {
    // Worked out when the request starts, while the form still has the number: 0891112233 is shown
    // as ***-***-2233. `onSent` then empties the form, so a later reading would have nothing to
    // mask.
    const sendTo = TextFormatUtil.FormatSensorPhone(this.phoneNational);
    return { sendTo, onSent: this.clearStoreAddMobile, onRefused: this.alertAlreadyMobile };
  }

  /**
   * `send` reads the form when the flow calls it, which is before `onSent` empties it. A press
   * that is dropped never reads it.
   */
  addMobileOnly(): Promise<void> {
    const send = () => this.store.addMobile(this.mobileNumber);
    return this.flow.askForCode({ ...this.codeSteps, send, verify: this.verifyOTP, resend: this.resendVerify });
  }
  /**
   * Turns the order round: the code screen gives the code first, the store wants the token first.
   */
  verifyOTP(code: string, otpToken: string): Promise<boolean> {
    return this.flow.verify(() => this.store.verifyByOTP(otpToken, code));
  }
  resendVerify(otpToken: string): Promise<string | null> {
    return whileBusy(() => this.store.resendVerifyOTP(otpToken));
  }

  editMobile(): void {
    askFirst(['alert.mobile.edit.header', 'alert.mobile.edit.title'], this.editMobileRequest);
  }
  /**
   * Runs after the member has agreed, and only then reads the number and the selected id.
   */
  editMobileRequest(): Promise<void> {
    const { editMobileVerify: verify, editMobileResend: resend } = this;
    const send = () => this.store.editMobile(this.selectedID, this.mobileNumber);
    return this.flow.askForCode({ ...this.codeSteps, send, verify, resend });
  }
  /**
   * The id is that of the number selected when the code is entered, not when it was requested, so
   * the selection mustn't change in between.
   */
  editMobileVerify(code: string, otpToken: string): Promise<boolean> {
    return this.flow.verify(() => this.store.editVerifyByOTP(otpToken, code, this.selectedID));
  }
  editMobileResend(otpToken: string): Promise<string | null> {
    return whileBusy(() => this.store.resendEditVerifyOTP(otpToken));
  }

  makeDefault(): void {
    askFirst(['alert.mobile.make.default.header', 'alert.mobile.make.default.title'], () =>
      this.flow.change(() => this.store.makeDefault(this.selectedID)),
    );
  }
  removeMobile(): void {
    askFirst(['alert.mobile.remove.header', 'alert.mobile.remove.title'], this.removeMobileRequest, {
      icon: 'Delete_32px',
      iconColor: ColorManager.error,
    });
  }
  /**
   * The outcome isn't reported: the list, read again after success and failure alike, shows
   * whether the number is gone.
   */
  removeMobileRequest(): Promise<void> {
    return this.flow.change(() => this.store.removeMobile(this.selectedID));
  }

  /**
   * Called when a request gives no token. The form is emptied through the callback, but the
   * selection stays, so a change can be tried again.
   */
  alertAlreadyMobile(): void {
    tell(
      ['alert.mobile.already.used.header', 'alert.mobile.already.used.title'],
      'alert.mobile.already.used.button.try.again',
      this.clearStoreAddMobile,
    );
  }
}
