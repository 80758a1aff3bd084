import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

let known: boolean | undefined;

/** Whether the phone is set to move as little as possible; `undefined` until it has answered for the first time. */
export function useReducedMotion(): boolean | undefined {
  const [isReduced, setReduced] = useState(known);
  useEffect(() => {
    let isDrawn = true;
    const learn = (answer: boolean) => {
      known = answer;
      if (isDrawn) setReduced(answer);
    };
    AccessibilityInfo.isReduceMotionEnabled().then(learn, () => learn(false));
    const listener = AccessibilityInfo.addEventListener('reduceMotionChanged', learn);
    return () => {
      isDrawn = false;
      listener?.remove();
    };
  }, []);
  return isReduced;
}
