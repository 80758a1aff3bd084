/*
 * Sets the `isActive` flags in place on the rows of AuthManager's two lists; the store keeps no
 * copy of them.
 */
import { makeAutoObservable } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';

/** What the security settings show. */
export class SecurityMainUIStore {
  pincodeActive = false;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false });
  }

  async getVisibility(): Promise<void> {
    // Each check is awaited before the next one starts, so a check that throws leaves the later
    // rows as they were.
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
