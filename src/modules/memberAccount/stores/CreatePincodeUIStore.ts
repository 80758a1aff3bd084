import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { STORAGE_BIOMETRIC } from '@/core/constants';
import { t } from '@/core/locale/Translations';
import { MainStack } from '@/core/navigation/MainStack';
import { whileBusy } from '@/core/state/whileBusy';
import {
  MISSES,
  modeAfter,
  type PincodeState,
  type PincodeStep,
  type StepNavigation,
  TextPincodeTypeEnum,
} from './pincodeSteps';

const again = 'NewPinCodeAgainScreen';

/** Sets a pincode: the new one on a first screen, the same on a second. */
export class CreatePincodeUIStore {
  value = '';
  firstValue = '';
  countFail = 0;
  state: PincodeState = 'CURRENT';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  /** Called when either screen closes: the first one asks from the beginning. */
  resetStore(): void {
    this.value = '';
    this.firstValue = '';
    this.countFail = 0;
    this.state = 'CURRENT';
  }

  get checkMode() {
    return modeAfter(this.countFail);
  }
  get createPincodeMetadata(): PincodeStep {
    if (this.state !== 'RENEW')
      return { message: t('pincode.text.new.pin.code.put'), mode: TextPincodeTypeEnum.normal, onSubmit: this.choose };
    const message = t(this.countFail > 0 ? 'pincode.text.error' : 'pincode.text.new.pin.code.again');
    return { message, mode: this.checkMode, onSubmit: this.repeat };
  }

  private choose(navigation: StepNavigation, code: string): void {
    this.countFail = 0;
    this.value = '';
    this.firstValue = code;
    this.state = 'RENEW';
    const { CreatePincode } = MainStack;
    navigation.push(CreatePincode, { screen: CreatePincode, params: { key: again }, key: again });
  }

  private async repeat(navigation: StepNavigation, code: string): Promise<void> {
    this.value = code;
    if (code !== this.firstValue) {
      this.value = '';
      if (this.countFail < MISSES) this.countFail += 1;
      else {
        this.state = 'NEW';
        this.countFail = 0;
        navigation.pop();
      }
      return;
    }
    const wasSecured = AuthManager.isActiveSecurity();
    if (await this.createPincode(code)) {
      await this.turnOn(!wasSecured).catch(() => {}); // the pincode is set, whatever the phone could keep
      // A member who went back meanwhile has closed the second screen.
      if (this.state === 'RENEW') navigation.pop(2);
      this.resetStore();
    } else {
      this.value = '';
      this.countFail += 1;
    }
  }

  createPincode(code: string): Promise<boolean> {
    return whileBusy(() => AuthManager.setPinCode(code));
  }

  /** A first means of security guards everything that can be guarded. */
  private async turnOn(isFirst: boolean): Promise<void> {
    const { SecurityMainUIStore: settings } = this.rootStore.AccountProfileStore;
    settings.pincodeActive = true;
    if (isFirst) await AuthManager.setAllActivity(settings);
    if (!settings.shouldBiometricActive) return;
    await AuthManager.setActivity(STORAGE_BIOMETRIC);
    settings.biometricActive = true;
    settings.shouldBiometricActive = false;
  }
}
