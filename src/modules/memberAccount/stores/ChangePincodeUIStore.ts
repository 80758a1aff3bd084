/*
 * Walks through the states CURRENT, NEW and RENEW, keeping the entry, the remembered codes and the
 * count of misses. changePincodeMetadata gives the screen its text, mode and submit handler for
 * the present state; the handler checks the code and either counts a miss or moves the state and
 * pushes the next screen. The steps share this one store, so closing a screen has to be matched by
 * stepBack, or state and screen would disagree.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { whileBusy } from '@/core/state/whileBusy';
import { Security } from '@/modules/account/security/routes';
import {
  authPincode,
  MISSES,
  modeAfter,
  type PincodeState,
  type PincodeStep,
  type StepNavigation,
} from './pincodeSteps';

const { ChangePincode } = MainStack;
const screen = (key: string) => ({ screen: ChangePincode, params: { key } });

/** What each step asks, and what it says after a miss. */
const texts: Readonly<Record<PincodeState, readonly [string, string]>> = {
  CURRENT: ['pincode.text.current.pin.code.put', 'pincode.text.error'],
  NEW: ['pincode.text.new.pin.code.put', 'pincode.text.new.pin.code.error.same.as.current'],
  RENEW: ['pincode.text.new.pin.code.again', 'pincode.text.error'],
};

/** Changes the pincode: the one in use, the new one and the new one again, each on a screen of its own. */
export class ChangePincodeUIStore {
  value = '';
  currentValue = '';
  firstValue = '';
  countFail = 0;
  state: PincodeState = 'CURRENT';

  constructor(readonly rootStore: RootStore) {
    // autoBind is needed because the submit handlers are handed out as bare functions and still
    // use this. rootStore is left out of what MobX observes.
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  resetStore(): void {
    this.value = '';
    this.currentValue = '';
    this.firstValue = '';
    this.countFail = 0;
    this.state = 'CURRENT';
  }
  /** The screen on top has closed: the one below asks for what came before. */
  stepBack(): void {
    // From RENEW only the first entry of the new pincode is dropped, and the proved currentValue
    // stays. From NEW or CURRENT everything goes, so the pincode in use must be proved again.
    if (this.state === 'RENEW') this.askNew();
    else this.resetStore();
  }

  get checkMode() {
    return modeAfter(this.countFail);
  }
  /**
   * One miss is enough to swap the question for the complaint; the question returns when countFail
   * is 0 again.
   */
  get changePincodeMetadata(): PincodeStep {
    const [question, complaint] = texts[this.state];
    const onSubmit = { CURRENT: this.prove, NEW: this.choose, RENEW: this.repeat }[this.state];
    return { message: t(this.countFail > 0 ? complaint : question), mode: this.checkMode, onSubmit };
  }

  private async prove(navigation: StepNavigation, code: string): Promise<void> {
    // Marks the entry that the answer belongs to. If value has been emptied during the wait, it no
    // longer equals code, and the late answer is dropped.
    this.value = code;
    const isRight = await this.authPincode();
    if (this.value !== code) return; // the screen has closed
    if (!isRight) {
      this.countFail += 1; // said at once, while the dots are still there
      return;
    }
    // choose compares the new code with this, and changePincode sends it along; askNew leaves it
    // in place.
    this.currentValue = code;
    this.askNew();
    navigation.push(ChangePincode, screen('NewPinCodeScreen'));
  }

  private choose(navigation: StepNavigation, code: string): void {
    // With 135790 in use, 135790 as the new pincode is a miss; 246810 is kept as firstValue for
    // the repeat.
    if (code === this.currentValue) {
      this.miss(navigation);
      return;
    }
    this.countFail = 0;
    this.value = '';
    this.firstValue = code;
    this.state = 'RENEW';
    navigation.push(ChangePincode, screen('NewPinCodeAgainScreen'));
  }

  private async repeat(navigation: StepNavigation, code: string): Promise<void> {
    this.value = code;
    if (code !== this.firstValue) return this.miss(navigation);
    if (await this.changePincode(code)) return this.finish();
    // State and firstValue stay after a refusal, so the same code can be tried again. The refusal
    // adds to the count that miss compares with MISSES.
    this.countFail += 1;
    this.value = '';
  }

  /** Asks again, after too many misses for another new pincode. */
  private miss(navigation: StepNavigation): void {
    this.value = '';
    // While the count is below MISSES the member stays on the step. Once it has reached that, the
    // next miss drops firstValue and asks for another new pincode.
    if (this.countFail < MISSES) {
      this.countFail += 1;
      return;
    }
    this.askNew();
    navigation.navigate(ChangePincode, screen('NewPinCodeAgainScreen'));
  }
  private askNew(): void {
    this.value = '';
    this.firstValue = '';
    this.countFail = 0;
    this.state = 'NEW';
  }

  private finish(): void {
    const { AlertStore } = this.rootStore;
    const onPress = () => {
      AlertStore.close();
      DeeplinkManager.navigation.navigate(Security.SecurityPincode);
      // Needed besides the navigation because currentValue has to go as well, and of the two ways
      // to clear, only resetStore empties it.
      this.resetStore();
    };
    AlertStore.show({
      header: t('alert.pincode.change.success.header'),
      title: t('alert.pincode.change.success.title'),
      actions: [{ text: t('alert.profile.button.close'), onPress }],
    });
  }

  authPincode(): Promise<boolean> {
    return authPincode(this);
  }
  changePincode(code: string): Promise<boolean> {
    return whileBusy(() => AuthManager.changePincode(this.currentValue, code));
  }
}
