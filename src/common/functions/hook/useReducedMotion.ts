import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the phone is set to move as little as possible; `undefined` until it has answered. */
export function useReducedMotion(): boolean | undefined {
  const [isReduced, setReduced] = useState<boolean>();
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => setReduced(false));
    const listener = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => listener?.remove();
  }, []);
  return isReduced;
}
