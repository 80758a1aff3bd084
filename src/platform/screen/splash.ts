import * as SplashScreen from 'expo-splash-screen';
import { done } from '../settle';

/** The picture that the system shows while the program loads. */
export const splash = {
  hold: () => done(() => SplashScreen.preventAutoHideAsync(), 3000),
  hide: () => done(() => SplashScreen.hideAsync(), 3000),
};
