import type { RootStore } from '../../RootStore';
import { type Consent, ConsentManager } from '../managers/ConsentManager';
import { type Policy, TermPolicyManager } from '../managers/TermPolicyManager';

/** The published lists for screens: one that cannot be loaded is empty. */
export class ConsentStore {
  constructor(readonly rootStore: RootStore) {}

  getConsentList(): Promise<readonly Consent[]> {
    return ConsentManager.fetch().catch(() => []);
  }
  getPolicyList(locale?: string): Promise<readonly Policy[]> {
    return TermPolicyManager.fetch(locale).catch(() => []);
  }
}
