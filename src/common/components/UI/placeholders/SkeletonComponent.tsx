import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { motion } from '@/common/components/Base/theme/motion';
import { useReducedMotion } from '@/common/functions/hook/useReducedMotion';

type Props = {
  /** The band sweeps from twice this at the left to twice this at the right. */
  width: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const BAND = {
  colors: [0.1, 0.5, 1, 0.5, 0.01].map((opacity) => `rgba(209, 209, 209, ${opacity})`),
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
};

/** A grey box with a band that sweeps across it while something loads. */
export const SkeletonComponent = memo(function SkeletonComponent({ width, style, children }: Props) {
  const [sweep] = useState(() => new Animated.Value(0));
  const isCalm = useReducedMotion();
  useEffect(() => {
    if (isCalm) return;
    const pass = Animated.timing(sweep, { ...motion.fade, toValue: 1, duration: 3000, easing: Easing.linear });
    const passes = Animated.loop(pass);
    passes.start();
    return () => passes.stop();
  }, [sweep, isCalm]);
  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-2 * width, 2 * width] });
  return (
    <View testID="skeleton" style={[styles.box, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <GradientColor gradient={BAND} style={styles.band} />
      </Animated.View>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: ColorManager.skeleton.backgroundColor },
  band: { flex: 1 },
});
