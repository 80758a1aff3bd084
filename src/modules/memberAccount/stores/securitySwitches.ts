import { AuthManager } from '@/core/auth/AuthManager';
import { LocalAuthenManager } from '@/core/auth/LocalAuthenManager';
import { STORAGE_BIOMETRIC } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { rootStore } from '@/core/rootStore';
import { ProfileManager } from '@/modules/account/managers/ProfileManager';

const storage = StorageManager.default;
const settings = () => rootStore().AccountProfileStore.SecurityMainUIStore;

/** The switches of biometrics and pincode: in the security settings, and for a new member. */
export const securitySwitches = {
  async load(): Promise<void> {
    const store = settings();
    store.pincodeActive = AuthManager.pincode;
    const { visible, disable } = await LocalAuthenManager.checkBiometric();
    store.compatible = visible;
    store.disableBiometric = disable;
    store.biometricActive = !disable && AuthManager.pincode && (await AuthManager.checkActivity(STORAGE_BIOMETRIC));
  },

  /** Back from a pincode that was not created, biometrics have nothing to stand in for. */
  forgetUnprotected(): void {
    if (AuthManager.pincode) return;
    const store = settings();
    store.biometricActive = false;
    store.shouldBiometricActive = false;
  },

  async switchBiometric(isOn: boolean): Promise<void> {
    const store = settings();
    if (!isOn) {
      await storage.removeData([STORAGE_BIOMETRIC]);
      store.biometricActive = false;
      return;
    }
    store.shouldBiometricActive = false;
    // biome-ignore lint/correctness/useHookAtTopLevel: not a hook, for all its name
    if (!(await AuthManager.useBiometric()).success) return;
    if (store.pincodeActive) await storage.setData([[STORAGE_BIOMETRIC, 'true']]);
    else {
      // The pincode that follows turns them on.
      store.shouldBiometricActive = true;
      DeeplinkManager.navigation.navigate(MainStack.CreatePincode);
    }
    store.biometricActive = true;
  },

  switchPincode(): void {
    const { navigation } = DeeplinkManager;
    if (settings().pincodeActive)
      navigation.navigate(MainStack.ConfirmPincode, { disableBiometric: true, callFunction: removePincode });
    else navigation.navigate(MainStack.CreatePincode);
  },
};

/** Of a removal that fails, only the answer may be lost: the profile tells. */
const isPincodeGone = async () => (await ProfileManager.setupPersonal())?.profileInfo.isPincodeEnabled === false;

async function removePincode(pincode: string): Promise<true> {
  const store = settings();
  if (!(await AuthManager.removePincode(pincode)) && !(await isPincodeGone())) return true;
  await AuthManager.clearActivity(store);
  store.pincodeActive = false;
  // Biometrics go off even if shown as off: a later pincode must not accept a finger that was allowed for this one.
  await securitySwitches.switchBiometric(false);
  return true;
}
