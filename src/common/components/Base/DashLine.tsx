/*
 * Measures its own box and then draws an SVG line from one end to the other, with the measured
 * length as its end point.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useTheme } from './theme/ThemeProvider';

type Props = {
  dashLength?: number;
  dashThickness?: number;
  dashGap?: number;
  color?: string;
  type?: 'horizontal' | 'vertical';
  style?: StyleProp<ViewStyle>;
};

/** A dashed line over the whole length of its box. 0 counts as not given. */
export function DashLine({ dashLength, dashThickness, dashGap, color, type, style }: Props) {
  const { icon } = useTheme().color;
  // Stays 0 until the first layout, and nothing is drawn until then; a later change of size draws
  // the line anew.
  const [length, setLength] = useState(0);
  const upright = type === 'vertical';
  const thickness = dashThickness || 1;
  // A stroke spreads to both sides of its path: at thickness 2 the path runs at 1 and fills 0 to
  // 2, where one along the edge would lose half.
  const middle = thickness / 2;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setLength(upright ? layout.height : layout.width)}
      style={[upright ? { width: thickness } : { height: thickness }, style]}
    >
      {length > 0 && (
        <Svg width={upright ? thickness : length} height={upright ? length : thickness}>
          <Line
            x1={upright ? middle : 0}
            y1={upright ? 0 : middle}
            x2={upright ? middle : length}
            y2={upright ? length : middle}
            stroke={color || icon.secondary}
            strokeWidth={thickness}
            strokeDasharray={[dashLength || 4, dashGap || 4]}
          />
        </Svg>
      )}
    </View>
  );
}
