import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

type Pace = Omit<Animated.TimingAnimationConfig, 'toValue'>;

/** Runs to 1 when something opens and back to 0 when it closes. It is to be drawn until it is back. */
export function useProgress(isOpen: boolean, pace: Pace): { isDrawn: boolean; progress: Animated.Value } {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the pace does not change
  useEffect(() => {
    const run = Animated.timing(progress, { ...pace, toValue: isOpen ? 1 : 0 });
    run.start(({ finished }) => finished && !isOpen && setDrawn(false));
    return () => run.stop();
  }, [isOpen, progress]);
  return { isDrawn, progress };
}
