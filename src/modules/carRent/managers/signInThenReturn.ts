import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Auth } from '@/modules/memberAccount/routes';

/** Lets a guest sign in for the member prices, and comes back to a car screen that is open. */
export function signInThenReturn(route: 'CarList' | 'CarBooking'): void {
  const callback = () => DeeplinkManager.navigation.navigate(route);
  DeeplinkManager.navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen, params: { callback } });
}
