import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_OPEN_APP } from '@/core/constants';
import { RootStack } from '@/core/navigation/RootStack';
import { ConsentManager } from '../consent/managers/ConsentManager';
import { TermPolicyManager } from '../consent/managers/TermPolicyManager';
import type { RootStore } from '../RootStore';

export type FirstRoute = Exclude<keyof typeof RootStack, 'ConfirmOTP'>;

async function choose(): Promise<FirstRoute> {
  if (!TermPolicyManager.acceptedPolicy || !ConsentManager.acceptedConsent) return RootStack.ConsentMain;
  const isLocked = AuthManager.token && AuthManager.pincode && (await AuthManager.checkActivity(ACTIVITY_OPEN_APP));
  return isLocked ? RootStack.ConfirmPincode : RootStack.HomeNav;
}

/** The first route of the root stack: the gates that the traveller still has to pass come before the app. */
export async function getInitialScreen(store: RootStore): Promise<FirstRoute> {
  const route = await choose();
  store.AppStore.route = route;
  return route;
}
