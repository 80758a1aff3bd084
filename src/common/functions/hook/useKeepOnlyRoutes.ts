import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';

/** Called by a screen that ends a booking: its steps leave the stack, so that no way back leads into them. */
export function useKeepOnlyRoutes(
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState' | 'addListener'>,
  own: string,
  beneath?: string,
): void {
  useEffect(() => {
    const trim = () => {
      const state = navigation.getState();
      const routes = state.routes.filter(({ name }) => name === own || name === beneath);
      if (!routes.some(({ name }) => name === own)) return;
      stopWaiting();
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    };
    // A screen that is opened from outside its stack is drawn before the stack's state names it.
    const stopWaiting = navigation.addListener('state', trim);
    trim();
    return stopWaiting;
  }, [navigation, own, beneath]);
}
