import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

type Props = {
  /** 0 to 5, in steps of one half. */
  reting?: number;
  /** The size of a star; 11 when absent. */
  size?: number;
  /** The colour of the stars that the rating does not reach. */
  emptyColor?: string;
  style?: StyleProp<ViewStyle>;
  styleItem?: StyleProp<ViewStyle>;
};

const GOLD = '#F8D628';
const GREY = '#dbd8d2';

/** How much of a star is gold. A rating between two halves fills the whole star. */
export function starFill(reting: number, index: number): 0 | 0.5 | 1 {
  if (reting <= index) return 0;
  return index === reting - 0.5 ? 0.5 : 1;
}

/** Five small stars. */
export const CompactStarRating = memo(function CompactStarRating({
  reting = 0,
  size = 11,
  emptyColor = GREY,
  style,
  styleItem,
}: Props) {
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={`${reting}/5`} style={[styles.row, style]}>
      {[0, 1, 2, 3, 4].map((index) => {
        const fill = starFill(reting, index);
        return (
          <View key={index} style={styleItem}>
            <Svg width={size} height={size} viewBox="0 0 24 24">
              <Path d="M12 1.5v17.1L5.2 22.7 7 14.9 1 9.7l7.9-.7z" fill={fill > 0 ? GOLD : emptyColor} />
              <Path
                d="M12 1.5v17.1l6.8 4.1L17 14.9l6-5.2-7.9-.7z"
                fill={fill === 1 ? GOLD : fill ? GREY : emptyColor}
              />
            </Svg>
          </View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
