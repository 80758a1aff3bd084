import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useReducedMotion } from '@/common/functions/hook/useReducedMotion';
import { Sweep } from '@/platform/views/Sweep';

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
  const isCalm = useReducedMotion();
  return (
    <View testID="skeleton" style={[styles.box, style]}>
      <Sweep reach={2 * width} ms={3000} isStill={isCalm}>
        <GradientColor gradient={BAND} style={styles.band} />
      </Sweep>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: ColorManager.skeleton.backgroundColor },
  band: { flex: 1 },
});
