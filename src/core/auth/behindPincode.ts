import { DeeplinkManager } from '../navigation/DeeplinkManager';
import { MainStack } from '../navigation/MainStack';
import { AuthManager } from './AuthManager';

/**
 * Does something that a member can lock: at once, or after the pincode where the member asks for it. `activity` is one
 * of the `ACTIVITY_` keys; a lock that cannot be read counts as set. Whoever leaves the check has nothing done.
 */
export async function behindPincode(activity: string, act: () => unknown): Promise<void> {
  const isLocked = AuthManager.isActiveSecurity() && (await AuthManager.checkActivity(activity).catch(() => true));
  if (!isLocked) await act();
  else
    DeeplinkManager.navigation.navigate(MainStack.ConfirmPincode, {
      disableBiometric: true,
      callFunction: () => act(),
    });
}
