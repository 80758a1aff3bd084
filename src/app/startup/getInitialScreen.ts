import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_OPEN_APP } from '@/core/constants';
import { MainStack } from '@/core/navigation/MainStack';
import { ConsentManager } from '../consent/ConsentManager';
import { TermPolicyManager } from '../consent/TermPolicyManager';

export type FirstRoute = 'ConsentMain' | 'HomeNav' | typeof MainStack.ConfirmPincode;

async function choose(): Promise<FirstRoute> {
  if (!TermPolicyManager.acceptedPolicy || !ConsentManager.acceptedConsent) return 'ConsentMain';
  const isLocked = AuthManager.token && AuthManager.pincode && (await AuthManager.checkActivity(ACTIVITY_OPEN_APP));
  return isLocked ? MainStack.ConfirmPincode : 'HomeNav';
}

/** The first route of the root stack: the gates that the traveller still has to pass come before the app. */
export async function getInitialScreen(store: RootStore): Promise<FirstRoute> {
  const route = await choose();
  store.AppStore.route = route;
  return route;
}
