import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls when the screen comes back to the front: not when it opens. */
export function useBackInFront(listener: () => unknown): void {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  const comeBack = useEffectEvent(() => void listener());
  useEffect(() => {
    if (isFocused && wasCovered.current) comeBack();
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
