/*
 * Slides its children from left to right at an even speed and starts over, by one animated number
 * that runs from 0 to 1.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { SweepProps } from './Sweep.types';

/** Fills its parent, and passes over it again and again. */
export function Sweep({ reach, ms, isStill, children }: SweepProps) {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isStill) return;
    const pass = Animated.timing(way, { toValue: 1, duration: ms, easing: Easing.linear, useNativeDriver: true });
    const passes = Animated.loop(pass);
    passes.start();
    return () => passes.stop();
  }, [way, ms, isStill]);
  // With a reach of 100, 0 gives -100 and 0.5 gives 0. A new reach takes effect without restarting
  // the loop.
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [-reach, reach] });
  return <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>{children}</Animated.View>;
}
