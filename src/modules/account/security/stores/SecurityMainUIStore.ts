/*
 * Holds what the security settings show and carries out their switches. Locks, masks and second
 * factors are lists of rows copied from `AuthManager`, whose stored flags decide what is on; a
 * change goes to storage first and to the row afterwards. Switching on acts at once, while
 * switching off a lock, a mask, biometrics or the pincode goes through a question first.
 * Biometrics and the pincode are handed on to `securitySwitches`. A change of member puts the
 * switches back in memory.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import type { AlertIcon } from '@/app/stores/AlertStore';
import { AuthManager } from '@/core/auth/AuthManager';
import type { SecurityActivity, SecurityMethod, SecurityRow, SecurityVisibility } from '@/core/auth/securityRows';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { emptyPhoneNumber } from '@/core/lookups/phoneNumbers';
import { onMemberChange } from '@/core/state/onMemberChange';
import { securitySwitches } from '@/modules/memberAccount/stores/securitySwitches';
import { defaultEmail, defaultMobile } from '../../models/signinWays';
import { askFirst } from '../../stores/dialogs';

/**
 * Swallows a failure where the unchanged row already tells that nothing was switched.
 */
const ignore = () => {};

/** Copies of the rows, each on or off as the phone has stored it. */
const withFlags = <Row extends SecurityRow>(rows: readonly Row[], keyOf: (row: Row) => string): Promise<Row[]> =>
  Promise.all(rows.map(async (row) => ({ ...row, isActive: await AuthManager.checkActivity(keyOf(row)) })));

/** What the security settings show. A row changes only once its flag is stored. */
export class SecurityMainUIStore {
  pincodeActive = false;
  biometricActive = false;
  /** Biometrics are confirmed and wait for the pincode that is being created. */
  shouldBiometricActive = false;
  /** The phone can check a finger or a face. */
  compatible = false;
  /** The phone knows no finger and no face yet. */
  disableBiometric = false;
  /**
   * Empty until `getActivity` or `setAllActivity` has run, and replaced as a whole at each change.
   */
  activities: readonly SecurityActivity[] = [];
  visibilities: readonly SecurityVisibility[] = [];

  /**
   * Active and inactive methods together; the two getters below split it.
   */
  list2FAMethod: readonly SecurityMethod[] = [];
  /** The switch "Using 2FA". */
  visibleTurnOffModal = false;
  /** Another number for codes than the default one. */
  mobileNumber: Readonly<PhoneNumberValue> = defaultPhoneNumber;
  /**
   * Set together with `secretCode` and cleared together with it, as the two describe one secret.
   */
  qrCode = '';
  secretCode = '';
  /** Says that the secret was copied. */
  tooltip = false;

  constructor(readonly rootStore: RootStore) {
    // The lists and the number are tracked by reference, so a change is noticed only when a new
    // one is assigned; altering a row in place would not redraw anything. `autoBind` lets screens
    // and dialogs pass the methods around bare.
    makeAutoObservable(
      this,
      {
        rootStore: false,
        activities: observableRef,
        visibilities: observableRef,
        list2FAMethod: observableRef,
        mobileNumber: observableRef,
      },
      { autoBind: true },
    );
    // Has to follow `makeAutoObservable`, which binds `forget`; taken earlier, the bare method
    // would lose its `this`.
    onMemberChange(rootStore, this.forget);
  }

  /**
   * Resets what is shown and removes no stored flag. `compatible` and `disableBiometric` stay, as
   * they describe the phone and not the member.
   */
  resetStore(): void {
    this.biometricActive = false;
    this.shouldBiometricActive = false;
    this.pincodeActive = false;
  }
  /**
   * Works in memory only: the rows are drawn as off, while flags in storage are not touched.
   */
  private forget(): void {
    this.resetStore();
    this.setAllActivity(false);
    this.setAllVisibility(false);
    this.mobileNumber = defaultPhoneNumber;
    this.visibleTurnOffModal = false;
  }

  // Locks and masks

  async getActivity(): Promise<void> {
    // The flags are read side by side and the list is swapped once all are there. If one read
    // fails, the promise rejects and the former rows stay.
    this.activities = await withFlags(AuthManager.activityList, (row) => row.activity);
  }
  async getVisibility(): Promise<void> {
    this.visibilities = await withFlags(AuthManager.visibilityList, (row) => row.visibility);
  }
  /**
   * Builds the rows from the list of `AuthManager` and not from the current ones, so it works
   * before anything was loaded.
   */
  setAllActivity(isActive: boolean): void {
    this.activities = AuthManager.activityList.map((row) => ({ ...row, isActive }));
  }
  setAllVisibility(isActive: boolean): void {
    this.visibilities = AuthManager.visibilityList.map((row) => ({ ...row, isActive }));
  }
  /**
   * Changes one row and keeps the others as they are. While the list is empty, or if no row has
   * this key, nothing visible changes.
   */
  private setActivity(isActive: boolean, activity: string): void {
    this.activities = this.activities.map((row) => (row.activity === activity ? { ...row, isActive } : row));
  }
  setVisibility(isActive: boolean, visibility: string): void {
    this.visibilities = this.visibilities.map((row) => (row.visibility === visibility ? { ...row, isActive } : row));
  }

  /**
   * Switching on ends once the flag is stored or has failed. Switching off ends as soon as the
   * question is raised, so a caller that awaits it does not learn the answer.
   */
  async changeActivity(isActive: boolean, { activity, name }: SecurityActivity): Promise<void> {
    const show = () => this.setActivity(isActive, activity);
    // `show` runs only if storing succeeded; after a failure the row simply stays off.
    if (isActive) await AuthManager.setActivity(activity).then(show, ignore);
    else this.askToTurnOff('alert.security.activity.turn.off.header', name, activity, show);
  }
  /**
   * Same course as `changeActivity`, with the key of the mask as the flag and an icon in the
   * dialog.
   */
  async changeVisibility(isActive: boolean, { visibility, name }: SecurityVisibility): Promise<void> {
    const show = () => this.setVisibility(isActive, visibility);
    if (isActive) await AuthManager.setActivity(visibility).then(show, ignore);
    else this.askToTurnOff('alert.security.visibility.turn.off.header', name, visibility, show, 'Password_32px');
  }
  /**
   * `flag` is the key under which the lock or mask is stored, and `show` turns off the matching
   * row.
   */
  private askToTurnOff(header: string, name: string, flag: string, show: () => void, icon?: AlertIcon): void {
    const question = 'alert.security.turn.off.title';
    // The order matters: remove the flag, change the row, close the question. A failed removal
    // skips both later steps and ends in `ignore`, so the row stays on and the dialog stays open
    // for another try.
    const turnOff = () => AuthManager.removeActivity(flag).then(show).then(this.rootStore.AlertStore.close, ignore);
    // The title names the row in quotation marks. `staysOpen` leaves the closing to `turnOff`,
    // which does it only after success.
    askFirst([header, question], turnOff, { title: `${t(question)} “${t(name)}”?`, icon, staysOpen: true });
  }

  // Biometrics and pincode

  async switchBiometric(isOn: boolean): Promise<void> {
    // A failure to switch on is swallowed here, so callers need no catch of their own for it.
    if (isOn) await securitySwitches.switchBiometric(true).catch(ignore);
    else this.turnOffBiometric();
  }
  /** Only the finger or the face itself turns them off. */
  turnOffBiometric(): void {
    const turnOff = async () => {
      const { success } = await AuthManager.useBiometric();
      // Without success neither the switch nor the dialog changes, and the member can try again.
      if (success) await securitySwitches.switchBiometric(false).then(this.rootStore.AlertStore.close, ignore);
    };
    askFirst(['alert.security.fingerprint.turn.off.header', 'alert.security.fingerprint.turn.off.title'], turnOff, {
      icon: 'Password_32px',
      staysOpen: true,
    });
  }
  switchPincode(): void {
    // Used without its object, so this function must not depend on `this`.
    const { switchPincode } = securitySwitches;
    // Only removing a pincode needs a question; creating one starts right away. The same function
    // serves both ways.
    if (this.pincodeActive) askFirst(['alert.pincode.turn.off.header', 'alert.pincode.turn.off.title'], switchPincode);
    else switchPincode();
  }

  // Two-factor sign-in

  get buttonTurnOff(): boolean {
    // False as long as the methods have not been loaded, since the list is then empty.
    return this.getSecurityMethodActive.length > 0;
  }
  get getSecurityMethodActive(): readonly SecurityMethod[] {
    return this.list2FAMethod.filter(({ isActive }) => isActive);
  }
  /**
   * The complement of the active ones, in the same order, so each method appears in exactly one of
   * the two lists.
   */
  get getSecurityMethodInActive(): readonly SecurityMethod[] {
    return this.list2FAMethod.filter(({ isActive }) => !isActive);
  }

  /**
   * Joins the methods with the masked contacts of the member. The profile is read after the wait,
   * so the contacts are those present when the methods arrive.
   */
  async get2FAMethod(): Promise<void> {
    const methods = await AuthManager.getListSecurityMethod();
    const { profileInfo } = this.rootStore.ProfileStore;
    // Keyed by the `type` of a method. The contacts are masked before they enter the rows, so the
    // full address or number is not kept in them.
    const values: Record<string, string> = {
      email: TextFormatUtil.FormatSensorEmail(defaultEmail(profileInfo)?.address),
      mobile: TextFormatUtil.FormatSensorPhone(defaultMobile(profileInfo)?.cnumber),
    };
    // The looked-up value replaces any that the method brought along; a type other than `email`
    // and `mobile` gets undefined.
    this.list2FAMethod = methods.map((method) => ({ ...method, value: values[method.type] }));
  }
  clearStore2FA(): void {
    this.list2FAMethod = [];
  }
  /**
   * Puts in a fresh empty number, whereas `forget` goes back to the default one.
   */
  clearStorePhone(): void {
    this.mobileNumber = emptyPhoneNumber();
  }
  async generateSecretCode(): Promise<void> {
    const secret = await this.rootStore.AccountProfileStore.SecurityMainStore.generateSecretCode();
    // Without a secret both fields stay as they are.
    if (!secret) return;
    this.qrCode = secret.qrCode;
    this.secretCode = secret.secretCode;
  }
  clearSecretCode(): void {
    this.qrCode = '';
    this.secretCode = '';
  }

  /** The set-up ends at its first step: no service sends or checks the codes of a second factor. */
  request2FAEmail(): void {}
  request2FAMobile(): void {}
}
