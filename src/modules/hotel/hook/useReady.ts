import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import type { HotelNavigation } from '../routes';

/** A browser slides no page in, and the first page of a stack hears of no transition (ms). */
const AT_THE_LATEST = Platform.OS === 'web' ? 0 : 500;

/** `isReady` once the page has slid in: what is costly to draw waits for it. */
export function useReady(enabled = true) {
  const navigation = useNavigation<HotelNavigation>();
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (!enabled) return;
    const timer = setTimeout(() => setIsReady(true), AT_THE_LATEST);
    const stop = navigation.addListener('transitionEnd', () => setIsReady(true));
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [enabled, navigation]);
  return { isReady, setIsReady };
}
