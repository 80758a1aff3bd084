import { type ReactNode, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Inert } from '@/common/components/Base/layout/Inert';

type Props = {
  open?: boolean;
  /** The content is as wide as the container. */
  isFull?: boolean;
  /** The content is the paler the less of it shows. */
  fades?: boolean;
  /** The style of the content, which is only as wide as it must be unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const SPRING = { mass: 1.2, damping: 80, velocity: 0.01, overshootClamping: true };

/** Springs open to the height of its content, and closed to nothing. */
export function AnimatedDropdown({ open = false, isFull, fades, style, children }: Props) {
  const measured = useRef(0);
  const height = useSharedValue(0);
  const whole = useSharedValue(0);
  useEffect(() => {
    height.value = withSpring(open ? measured.current : 0, SPRING);
  }, [open, height]);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!layout.width) return; // a browser gives no size to what another screen covers
    measured.current = layout.height;
    whole.value = measured.current;
    if (open) height.value = measured.current;
  };
  const clip = useAnimatedStyle(() => ({
    height: height.value,
    opacity: fades && whole.value ? height.value / whole.value : 1,
  }));
  return (
    <Animated.View style={[styles.clip, clip]}>
      <Inert inert={!open} style={[styles.free, isFull && styles.full]}>
        <View onLayout={measure} style={style}>
          {children}
        </View>
      </Inert>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  free: { position: 'absolute' },
  full: { left: 0, right: 0 },
});
