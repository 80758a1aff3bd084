import type { RootStore } from '../../RootStore';
import { type Consent, ConsentManager } from '../managers/ConsentManager';
import { type Policy, TermPolicyManager } from '../managers/TermPolicyManager';

/** The published lists for screens. Where one cannot be loaded, that of the last language stays: it is to be answered. */
export class ConsentStore {
  constructor(readonly rootStore: RootStore) {}

  getConsentList(): Promise<readonly Consent[]> {
    return ConsentManager.fetch().catch(() => ConsentManager.consent);
  }
  getPolicyList(locale?: string): Promise<readonly Policy[]> {
    return TermPolicyManager.fetch(locale).catch(() => TermPolicyManager.policy);
  }
}
