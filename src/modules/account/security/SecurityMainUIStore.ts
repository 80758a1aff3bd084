import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';

/** What the security settings show. */
export class SecurityMainUIStore {
  pincodeActive = false;
  biometricActive = false;
  /** Biometrics are confirmed and wait for the pincode that is being created. */
  shouldBiometricActive = false;
  /** The phone can check a finger or a face. */
  compatible = false;
  /** The phone knows no finger and no face yet. */
  disableBiometric = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  async getVisibility(): Promise<void> {
    for (const row of AuthManager.visibilityList) row.isActive = await AuthManager.checkActivity(row.visibility);
  }
  setVisibility(isActive: boolean, visibility: string): void {
    for (const row of AuthManager.visibilityList) if (row.visibility === visibility) row.isActive = isActive;
  }
  setAllActivity(isActive: boolean): void {
    for (const row of AuthManager.activityList) row.isActive = isActive;
  }
  setAllVisibility(isActive: boolean): void {
    for (const row of AuthManager.visibilityList) row.isActive = isActive;
  }
}
