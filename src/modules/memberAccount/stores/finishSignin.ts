import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_SIGN_IN, STORAGE_BIOMETRIC } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { MemberAccountManager, type SigninResult } from '../managers/MemberAccountManager';
import { showRefusal } from './showRefusal';

/** Goes on with what the member wanted to do before signing in, else to the home screen. */
export function checkCallBack(): void {
  // biome-ignore lint/correctness/useHookAtTopLevel: not a hook, for all its name
  if (MemberAccountManager.hasCallBack()) MemberAccountManager.useCallBack();
  else DeeplinkManager.navigation.reset(0, [{ name: MainStack.Home }]);
}

/** Every new sign-in forgets the fingerprint or face. The member may have asked for the pincode at each one. */
async function mustAskPincode(): Promise<boolean> {
  try {
    await StorageManager.default.removeData([STORAGE_BIOMETRIC]);
    return AuthManager.pincode && (await AuthManager.checkActivity(ACTIVITY_SIGN_IN));
  } catch {
    return AuthManager.pincode;
  }
}

/** Leads a member who signed in on, or says with the texts of `refusal` that it failed. */
export async function finishSignin(result: SigninResult, refusal: string): Promise<void> {
  const { navigation } = DeeplinkManager;
  const asksPincode = result.success && (await mustAskPincode()) && result.accountUpdated;
  if (result.success && !asksPincode) AuthManager.keepToken();
  if (!result.success) showRefusal(t(`${refusal}.header`), t(`${refusal}.title`), 'alert.button.close');
  else if (!result.accountUpdated) navigation.navigate(MainStack.UpdateAccountStack);
  else if (asksPincode)
    navigation.navigate(MainStack.ConfirmPincode, {
      callFunction() {
        AuthManager.keepToken();
        checkCallBack();
      },
      // Whoever leaves the check is not let in.
      onLeave: () => AuthManager.turnAway(),
    });
  else checkCallBack();
}
