import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { STORAGE_BIOMETRIC } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { whileBusy } from '@/core/state/whileBusy';
import { PincodeManager } from '../managers/PincodeManager';
import { authPincode, modeAfter } from './pincodeSteps';

/** What the member wanted to do. Gets the pincode, no text after a fingerprint or face, "success" after a recovery. */
type Guarded = (answer: string) => unknown;

/** The parameters of the screen that tell what the check is for. */
export type PincodeCheck = {
  readonly callFunction?: Guarded;
  /** The check stands before the whole app. */
  readonly isAuthenFlow?: boolean;
  /** The check stands at the end of a sign-in: this runs when the member leaves it without having passed. */
  readonly onLeave?: () => void;
};

/** Checks the pincode before something that only the member may do, and turns a forgotten one off. */
export class ConfirmPincodeUIStore {
  value = '';
  countFail = 0;
  isAuthenFlow = false;
  callBackFunction?: Guarded;
  private onLeave?: () => void;
  private isSendingCode = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable<this, 'onLeave' | 'isSendingCode'>(
      this,
      { rootStore: false, callBackFunction: false, onLeave: false, isSendingCode: false },
      { autoBind: true },
    );
  }

  resetStore(): void {
    this.value = '';
    this.countFail = 0;
  }

  open({ callFunction, isAuthenFlow = false, onLeave }: PincodeCheck = {}): void {
    this.resetStore();
    this.callBackFunction = callFunction;
    this.isAuthenFlow = isAuthenFlow;
    this.onLeave = onLeave;
    // The member is signed in already: a link would open the app past the check.
    if (onLeave) DeeplinkManager.setLockDeeplink();
  }
  /** The member is confirmed, and may leave the check. Gives what it stood before, once. */
  pass(): Guarded | undefined {
    const guarded = this.callBackFunction;
    this.callBackFunction = undefined;
    if (this.onLeave) DeeplinkManager.unlockDeeplink();
    this.onLeave = undefined;
    return guarded;
  }
  close(): void {
    const { onLeave } = this;
    this.pass();
    onLeave?.();
    this.isAuthenFlow = false;
    this.resetStore();
  }

  get checkMode() {
    return modeAfter(this.countFail);
  }
  get renderText(): string {
    return t(this.countFail > 0 ? 'pincode.text.error' : 'pincode.text.put');
  }

  authPincode(): Promise<boolean> {
    return authPincode(this);
  }

  /** Sends the member a code. Only the newest code counts, so a second press does not ask for another. */
  async forgotPincode(): Promise<void> {
    if (this.isSendingCode) return;
    this.isSendingCode = true;
    const { data: sendTo, otpToken } = await PincodeManager.forgotPincode();
    this.isSendingCode = false;
    if (!AuthManager.token || !otpToken) return;
    const { verifyOTP: verify, resendVerify: resend } = this;
    DeeplinkManager.navigation.navigate(MainStack.ConfirmOTP, { verify, resend, sendTo, otpToken });
  }
  resendVerify(): Promise<string | null> {
    return whileBusy(() => PincodeManager.resendVerify());
  }
  async verifyOTP(code: string, otpToken: string): Promise<boolean> {
    const isOff = await whileBusy(async () => {
      const isRight = await PincodeManager.verifyOTP(otpToken, code);
      if (!isRight || !AuthManager.token) return false;
      await this.turnOff().catch(() => {}); // the pincode is off, whatever the phone could keep
      return true;
    });
    if (isOff) this.tellOff();
    return isOff;
  }

  /** Biometrics go with the pincode that they stand in for. */
  private async turnOff(): Promise<void> {
    const { SecurityMainUIStore: settings } = this.rootStore.AccountProfileStore;
    AuthManager.enablePincode = false;
    settings.pincodeActive = false;
    settings.biometricActive = false;
    await Promise.all([AuthManager.clearActivity(settings), AuthManager.removeActivity(STORAGE_BIOMETRIC)]);
  }

  private tellOff(): void {
    const { AlertStore } = this.rootStore;
    const [texts, button] = this.isAuthenFlow
      ? ['alert.pincode.disable.success', 'alert.profile.button.close']
      : ['alert.forgot.pincode', 'alert.forgot.pincode.next'];
    const onPress = () => {
      AlertStore.close();
      this.leaveRecovery();
    };
    AlertStore.show({
      header: t(`${texts}.header`),
      title: t(`${texts}.title`),
      actions: [{ text: t(button), onPress }],
    });
  }

  /** A recovery lets the member into the app. Anything else that was guarded has to be asked for again. */
  private leaveRecovery(): void {
    const { isAuthenFlow, onLeave } = this;
    const guarded = this.pass();
    if (!isAuthenFlow) closeRecovery();
    if (isAuthenFlow || onLeave) guarded?.('success');
  }
}

/** Closes the code and the screen that it was asked for from, unless the member has gone back meanwhile. */
function closeRecovery(): void {
  const { navigation } = DeeplinkManager;
  const route = navigation.getCurrentRoute()?.name;
  if (route === MainStack.ConfirmOTP) navigation.pop(2);
  else if (route === MainStack.ConfirmPincode) navigation.pop();
}
