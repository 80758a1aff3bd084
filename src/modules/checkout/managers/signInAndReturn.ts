import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Auth } from '@/modules/memberAccount/routes';

/** Lets a guest sign in, and leads back to the open screen or stack of that name. */
export function signInAndReturn(...route: [name: string, params?: object]): void {
  const callback = () => DeeplinkManager.navigation.navigate(...route);
  DeeplinkManager.navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen, params: { callback } });
}
