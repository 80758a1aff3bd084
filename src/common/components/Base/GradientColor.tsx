import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Gradient = {
  colors: readonly string[];
  /** Fractions of the box, as are the stops in `locations`. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
  locations?: readonly number[];
};
export type GradientColorProps = { gradient?: Gradient; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A box painted with a gradient. Without one nothing is drawn, children included. */
export function GradientColor({ gradient, style, children }: GradientColorProps) {
  if (!gradient) return null;
  const [first = 'transparent', second = first, ...others] = gradient.colors;
  const { start, end, locations } = gradient;
  return (
    <LinearGradient
      colors={[first, second, ...others]}
      start={start}
      end={end}
      locations={locations && locations.length > 1 ? (locations as [number, number, ...number[]]) : undefined}
      style={style}
    >
      {children}
    </LinearGradient>
  );
}
