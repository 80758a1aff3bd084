import { useMemo, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';
import { useInsets } from '@/common/functions/hook/useInsets';

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

/** As the page scrolls, its top bar fades in and the buttons over its pictures fade out. `isScrolled`: the bar is there. */
export function useStickyTop() {
  const { top } = useInsets();
  const [y] = useState(() => new Animated.Value(0));
  const [isScrolled, setScrolled] = useState(false);
  const moving = useMemo(() => {
    const listener = ({ nativeEvent }: Scroll) => setScrolled(nativeEvent.contentOffset.y > 0);
    const inBrowser = (event: Scroll) => {
      if (!event.nativeEvent.layoutMeasurement.width) return; // a browser puts what another screen covers back to its start
      y.setValue(event.nativeEvent.contentOffset.y);
      listener(event);
    };
    const fade = (inputRange: number[], outputRange: number[]) => ({
      opacity: y.interpolate({ inputRange, outputRange, extrapolate: 'clamp' }),
    });
    return {
      handleScroll:
        Platform.OS === 'web'
          ? inBrowser
          : Animated.event([{ nativeEvent: { contentOffset: { y } } }], { useNativeDriver: true, listener }),
      styleNavTop: fade([0, top + 30, top + 32, top + 40], [0, 0.7, 0.9, 1]),
      styleNavTopImage: fade([0, 10], [1, 0]),
    };
  }, [y, top]);
  return { ...moving, isScrolled };
}

export type FadeStyle = ReturnType<typeof useStickyTop>['styleNavTop'];
