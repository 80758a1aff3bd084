import { reaction } from 'mobx';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { RootStack } from '@/core/navigation/RootStack';
import { tell } from '@/modules/account/stores/dialogs';
import type { RootStore } from '../RootStore';

/** Time (ms) for an alert of the call that brought it to light: there is room for one, and that one comes first. */
const CALLER_SPEAKS = 1000;

/**
 * Tells a member, once, that the sign-in has ended without their doing. The pincode before the app can no longer be
 * passed then: `leavePincode` goes on without it. Gives the way to stop.
 */
export const tellEndedSignIn = (
  { AppStore, AuthStore, AlertStore }: RootStore,
  leavePincode: () => void,
): (() => void) =>
  reaction(
    () => AuthStore.hasEnded && AppStore.isAppReady && !AppStore.loading && !AlertStore.visible,
    (isDue) => {
      if (!isDue) return;
      AuthStore.hasEnded = false;
      if (DeeplinkManager.navigation.getState()?.routes[0]?.name === RootStack.ConfirmPincode) leavePincode();
      tell(['alert.signin.ended.header', 'alert.signin.ended.title'], 'common.close');
    },
    { delay: CALLER_SPEAKS },
  );
