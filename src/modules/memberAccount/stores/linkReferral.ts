import { rootStore } from '@/core/rootStore';
import { ReferrerManager } from '@/modules/promotion/referral/ReferrerManager';

/** Tells the service in the background who invited the member, and shows what that brings. */
export function linkReferral(): void {
  ReferrerManager.initializeLinkFromNewRegister()
    .then(() => rootStore().ProfileStore.setupPersonal())
    .catch(() => {});
}
