import { memo } from 'react';
import { Platform, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** A dashed line as wide as its box. Lists draw many: unlike `DashLine` it need not be measured before it is drawn. */
export const Dashes = memo(function Dashes({ isFine }: { isFine?: boolean }) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  if (Platform.OS === 'web') return <View style={styles.border} />;
  const [length, gap, thickness] = isFine ? [3, 2, 0.5] : [4, 4, 1];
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

const useStyles = themedStyles(({ icon }) => ({
  // Phones cannot dash a single edge.
  border: { flexGrow: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: icon.secondary },
}));
