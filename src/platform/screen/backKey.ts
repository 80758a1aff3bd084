import { BackHandler } from 'react-native';
import type { Screens } from './backKey.types';

/** The phone's back key. */
export const backKey = {
  afterFrame(): void {},
  /** From now on the key does this alone; whoever asked last goes first. Gives the way to stop. */
  take(onBack: () => void): () => void {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => listener.remove();
  },
  /** What the key does when nobody takes it. The screens see to that by themselves. */
  leadThrough(_screens: Screens): void {},
  /** The screens have gone. */
  rest(): void {},
};
