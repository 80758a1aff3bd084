import { memo } from 'react';
import Svg, { Line } from 'react-native-svg';
import { useTheme } from '@/common/components/Base/ThemeProvider';

type Props = { length?: number; gap?: number; thickness?: number };

/** A dashed line as wide as its box. Unlike `DashLine` it need not be measured, which a list would pay for twice. */
export const Dashes = memo(function Dashes({ length = 4, gap = 4, thickness = 1 }: Props) {
  const { icon } = useTheme().color;
  return (
    <Svg width="100%" height={thickness}>
      <Line
        x1={0}
        x2="100%"
        y1={thickness / 2}
        y2={thickness / 2}
        stroke={icon.secondary}
        strokeWidth={thickness}
        strokeDasharray={[length, gap]}
      />
    </Svg>
  );
});
