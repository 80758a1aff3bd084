import { useState } from 'react';
import { Animated, Platform } from 'react-native';
import { NAVBAR_HEIGHT } from '@/core/constants';

/** The bars have changed places when the page is scrolled so far. */
const DISTANCE = NAVBAR_HEIGHT + 72;

/**
 * The clear bar over the pictures gives way to a filled one. They go by the page's place and not by the last drag: the
 * clear one would come back over the page's texts.
 */
export function useFadingBars() {
  const [bars] = useState(() => {
    const y = new Animated.Value(0);
    const between = (from: number, to: number) =>
      y.interpolate({ inputRange: [DISTANCE / 2, DISTANCE], outputRange: [from, to], extrapolate: 'clamp' });
    return {
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y } } }], { useNativeDriver: Platform.OS !== 'web' }),
      clear: { opacity: between(1, 0), transform: [{ translateY: between(0, -NAVBAR_HEIGHT) }] },
      filled: { opacity: between(0, 1) },
    };
  });
  return bars;
}
