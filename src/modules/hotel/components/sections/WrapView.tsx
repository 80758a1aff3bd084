import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

export const SPRING = { damping: 3000, overshootClamping: false };

/** Follows the height of what is given `measure`, by a spring. `unfolds`: also from nothing to the first height. */
export function useSpringHeight(unfolds = false) {
  const height = useSharedValue(0);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!layout.width) return; // a browser gives no size to what another screen covers
    height.value = unfolds || height.value > 0 ? withSpring(layout.height, SPRING) : layout.height;
  };
  return { height, measure };
}

type FoldProps = ReturnType<typeof useSpringHeight> & {
  /** How much of it is open, from 0 to 1; all when absent. */
  share?: Readonly<SharedValue<number>>;
  children?: ReactNode;
};

/** Clips its content, which keeps its own height. */
export function Fold({ height, measure, share, children }: FoldProps) {
  const size = useAnimatedStyle(() => {
    const open = share ? share.value : 1;
    return { height: Math.ceil(height.value) * open, opacity: open };
  });
  return (
    <Animated.View style={[styles.clip, size]}>
      <View onLayout={measure} style={styles.free}>
        {children}
      </View>
    </Animated.View>
  );
}

/** A box that grows and shrinks smoothly with its content. */
export const WrapView = ({ children }: { children?: ReactNode }) => <Fold {...useSpringHeight(true)}>{children}</Fold>;

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  free: { position: 'absolute', top: 0, left: 0, right: 0 },
});
