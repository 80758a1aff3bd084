import type { RootStore } from '@/app/RootStore';
import { updates } from '@/platform/device/updates';
import { secure } from '@/platform/storage/secure';
import { AppMenuConfigManager } from '../config/AppMenuConfigManager';
import {
  ACTIVITY_SIGN_IN,
  SECURITY_2FA_AUTHENTICATOR,
  SECURITY_2FA_EMAIL,
  SECURITY_2FA_MOBILE,
  STORAGE_BIOMETRIC,
  STORAGE_PINCODE,
} from '../constants';
import { DeviceManager } from '../device/DeviceManager';
import { StorageManager } from '../device/StorageManager';
import { APIManager } from '../network/APIManager';
import type { APIRequest } from '../network/APIRequest';
import type { APIResponse } from '../network/APIResponse';
import { Response } from '../network/Response';
import { StatusCode } from '../network/StatusCode';
import { session } from '../session';
import { InTurn } from '../state/InTurn';
import { GetProfileAccountAPIRequest } from './GetProfileAccountAPIRequest';
import { LocalAuthenManager } from './LocalAuthenManager';
import {
  AuthPincodeAPIRequest,
  ChangePincodeAPIRequest,
  CreatePincodeAPIRequest,
  DeletePincodeAPIRequest,
  PincodeResponse,
} from './pincodeRequests';
import { type SecurityMethod, securityActivities, securityMethods, securityVisibilities } from './securityRows';

const TOKEN_KEY = 'auth_token';
const CUSTOMER_ID_KEY = 'customerId';
const TWO_FACTOR_KEYS = [SECURITY_2FA_EMAIL, SECURITY_2FA_MOBILE, SECURITY_2FA_AUTHENTICATOR];
const storage = StorageManager.default;
const ignore = () => {};
const isShown = (row: { configKey: string }) => AppMenuConfigManager.get(row.configKey).visible;

/** The settings screen that shows the flags kept here. */
interface SecuritySettings {
  setAllActivity(isActive: boolean): unknown;
  setAllVisibility(isActive: boolean): unknown;
}

/** Who is signed in on this phone, and what the member wants asked before the app does it. */
class Auth {
  readonly activityList = securityActivities();
  readonly visibilityList = securityVisibilities();
  store?: RootStore;
  /** Moves what a visitor marked into the member's account; the hotel feature hands it in. */
  favorites?: { moveLocalStoreToDBStore(): Promise<void> };

  private readonly methods = securityMethods();
  private hasPincode = false;
  private readonly twoFactor = new Set<string>();
  /** Changes of the token take turns: encrypting takes longer than removing, and must not end after a sign-out. */
  private readonly tokenTurns = new InTurn();
  /** The member whose typed data the app may still hold: see `onMemberLeave`. */
  private lastMember = '';
  /** Calls that are refused together wait for one answer. */
  private checking?: Promise<void>;

  async init(store: RootStore): Promise<void> {
    this.store = store;
    APIManager.onUnauthorized = () => this.checkSignIn();
    try {
      const [token = '', id = ''] = await Promise.all([
        this.tokenTurns.run(() => secure.get(TOKEN_KEY)),
        storage.getData(CUSTOMER_ID_KEY),
      ]);
      // An iPhone's keychain outlives the app: a token without its member is of one that was deleted.
      const isLeftOver = Boolean(token) && !id && DeviceManager.getPlatform() === 'ios';
      if (isLeftOver) this.writeToken(() => secure.remove(TOKEN_KEY));
      session.token = isLeftOver ? '' : token;
      // The number is kept before the token: the last run may have ended while a sign-in asked for the pincode.
      session.customerId = session.token && id;
      store.AuthStore.keep(session.token);
    } catch {
      // The phone's store cannot be read: the member is a visitor for this run.
    }
  }

  get token(): string | undefined {
    return session.token;
  }
  set token(token: string | undefined) {
    this.tryToken(token ?? '');
    this.keepToken();
  }
  /** Signs in for this run only, until `keepToken`: a restart must not lead past a check that is still to come. */
  tryToken(token: string): void {
    session.token = token;
  }
  keepToken(): void {
    const token = session.token ?? '';
    this.writeToken(() => secure.set(TOKEN_KEY, token));
  }

  get customerId(): string | undefined {
    return session.customerId;
  }
  set customerId(id: string | undefined) {
    session.customerId = id ?? '';
    storage.setData([[CUSTOMER_ID_KEY, session.customerId]]).catch(ignore);
    if (!id) return;
    if (this.lastMember && this.lastMember !== id) this.store?.AuthStore.noteDeparture();
    this.lastMember = id;
  }

  get isAuthen(): boolean {
    return Boolean(this.token && this.customerId);
  }

  /** Signs out. */
  clear(): void {
    this.forgetMember();
    this.lastMember = '';
    this.store?.AuthStore.clear();
    this.clearActivity().catch(ignore);
  }
  /**
   * Signs out somebody who did not ask for it: what was typed stays for them, and what the member has locked is still
   * locked at the next sign-in.
   */
  turnAway(): void {
    this.forgetMember();
    this.store?.AuthStore.setAuthenticated(false);
  }
  /** Starts the app again if it shows a member whom the phone no longer keeps. A guest loses nothing. */
  async dropFormerMember(): Promise<void> {
    const { customerId } = session;
    const kept = await storage.getData(CUSTOMER_ID_KEY).catch(() => customerId);
    if (customerId && kept !== customerId) await updates.restart();
  }
  private forgetMember(): void {
    session.token = undefined;
    session.customerId = undefined;
    this.hasPincode = false;
    this.twoFactor.clear();
    void this.store?.ProfileStore.clearProfile();
    this.writeToken(() => secure.remove(TOKEN_KEY));
    storage.removeData([CUSTOMER_ID_KEY, STORAGE_BIOMETRIC, STORAGE_PINCODE, ...TWO_FACTOR_KEYS]).catch(ignore);
    this.clearVisiblility().catch(ignore);
  }

  /**
   * A new password on another phone ends the sign-in on this one, and a refused call brings it to light. The member's own
   * account decides: elsewhere a 401 can also mean a code that is too old, or a price for members.
   */
  private checkSignIn(): Promise<void> {
    this.checking ??= this.endIfRefused().finally(() => {
      this.checking = undefined;
    });
    return this.checking;
  }
  private async endIfRefused(): Promise<void> {
    const { token } = session;
    if (!token) return;
    const { status } = await APIManager.send(new GetProfileAccountAPIRequest()).catch(
      (failure: APIResponse) => failure,
    );
    if (status !== StatusCode.UNAUTHORIZED || session.token !== token) return;
    this.turnAway();
    this.store?.AuthStore.noteEnd();
  }

  get pincode(): boolean {
    return this.hasPincode;
  }
  set enablePincode(isOn: boolean) {
    this.hasPincode = isOn;
  }

  checkPincode(pincode: string): Promise<boolean> {
    return this.provePincode(new AuthPincodeAPIRequest(pincode));
  }
  setPinCode(pincode: string): Promise<boolean> {
    return this.putPincode(new CreatePincodeAPIRequest(pincode), pincode);
  }
  changePincode(oldPincode: string, newPincode: string): Promise<boolean> {
    return this.putPincode(new ChangePincodeAPIRequest(oldPincode, newPincode), newPincode);
  }
  async removePincode(pincode: string): Promise<boolean> {
    const reply = await this.ask(new DeletePincodeAPIRequest(pincode));
    if (reply?.success) this.hasPincode = false;
    return Boolean(reply?.success);
  }

  useBiometric(): Promise<{ success: boolean }> {
    return LocalAuthenManager.useBiometric();
  }

  /** Loads the security flags after the profile. A failure leaves the rest as it was. */
  async initSecurity(): Promise<void> {
    const { store } = this;
    if (!store) return;
    try {
      const settings = store.AccountProfileStore.SecurityMainUIStore;
      this.hasPincode = Boolean(store.ProfileStore.profileInfo?.isPincodeEnabled);
      settings.pincodeActive = this.hasPincode;
      // Only a member's profile can say that there is no pincode.
      if (store.ProfileStore.profileInfo?.memberId && !this.hasPincode) await this.clearActivity(settings);
      await settings.getVisibility();
      for (const key of TWO_FACTOR_KEYS)
        if (await this.checkActivity(key)) this.twoFactor.add(key);
        else this.twoFactor.delete(key);
      await this.favorites?.moveLocalStoreToDBStore();
    } catch {
      // Without its flags the app asks for less; the member can still go on.
    }
  }

  /** Biometrics count only beside a pincode: their stored flag outlives a pincode that was turned off. */
  isActiveSecurity(): boolean {
    return this.hasPincode || this.isActive2FA();
  }
  isActive2FA(): boolean {
    return this.twoFactor.size > 0;
  }

  async checkActivity(key: string): Promise<boolean> {
    return (await storage.getData(key)) === 'true';
  }
  async setActivity(key: string): Promise<void> {
    await storage.setData([[key, 'true']]);
  }
  removeActivity(key: string): Promise<void> {
    return storage.removeData([key]);
  }
  async setAllActivity(settings?: SecuritySettings): Promise<void> {
    await Promise.all(this.activityList.filter(isShown).map((row) => this.setActivity(row.activity)));
    await settings?.setAllActivity(true);
  }
  /** Forgets which activities ask first, once nothing is left to ask for. */
  async clearActivity(settings?: SecuritySettings): Promise<void> {
    if (this.isActiveSecurity()) return;
    const keys = this.activityList.filter(isShown).map((row) => row.activity);
    // The lock of the sign-in is asked for by the next sign-in: it has to outlast the time without a member.
    await storage.removeData(keys.filter((key) => this.token || key !== ACTIVITY_SIGN_IN));
    await settings?.setAllActivity(false);
  }
  async clearVisiblility(settings?: SecuritySettings): Promise<void> {
    await storage.removeData(this.visibilityList.filter(isShown).map((row) => row.visibility));
    await settings?.setAllVisibility(false);
  }
  removeVisiblility(key: string): Promise<void> {
    return storage.removeData([key]);
  }

  async set2FA(key: string): Promise<void> {
    await this.setActivity(key);
    if (TWO_FACTOR_KEYS.includes(key)) this.twoFactor.add(key);
  }
  async remove2FA(key: string): Promise<void> {
    await storage.removeData([key]);
    this.twoFactor.delete(key);
  }
  async turnOffSecurityMethod(): Promise<void> {
    await Promise.all(TWO_FACTOR_KEYS.map((key) => this.remove2FA(key)));
  }
  async getListSecurityMethod(): Promise<readonly SecurityMethod[]> {
    for (const method of this.methods) method.isActive = await this.checkActivity(method.storage);
    return this.methods;
  }

  private writeToken(write: () => Promise<void>): void {
    this.tokenTurns.run(write).catch(ignore);
  }

  /**
   * Of a change that fails, only the answer may be lost, and every later try is refused then: the new pincode holds if it
   * is right.
   */
  private async putPincode(request: APIRequest, pincode: string): Promise<boolean> {
    return (await this.provePincode(request)) || this.checkPincode(pincode);
  }
  /** True when the service answers with a pincode token, which shows that the pincode is right or now set. */
  private async provePincode(request: APIRequest): Promise<boolean> {
    const isProved = Boolean(new PincodeResponse((await this.ask(request))?.data).pincodeToken);
    if (isProved) this.hasPincode = true;
    return isProved;
  }
  private async ask(request: APIRequest): Promise<Response | undefined> {
    try {
      return new Response((await APIManager.fetch(request)).data);
    } catch {
      return undefined;
    }
  }
}

export const AuthManager = new Auth();
