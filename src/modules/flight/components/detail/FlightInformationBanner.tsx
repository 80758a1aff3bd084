/*
 * Draws a coloured bar with the two ends of a journey on the left and, on the right, either the
 * airline or the duration and stops. It holds no state and formats nothing but the joining of
 * place and date; the other texts arrive ready to print.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Dot } from '@/common/components/Base/Dot';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  from: string;
  /**
   * Each date is optional on its own and follows its place after a space; without one the place
   * stands alone.
   */
  fromDate?: string;
  to: string;
  toDate?: string;
  /** Shown in place of the duration and the stops. */
  airline?: string;
  /**
   * Used when no airline is given, an empty airline name included. The dot between the two is
   * drawn in any case, so pass both or neither of them matters.
   */
  tripDuration?: string;
  numberOfStop?: string;
  style?: StyleProp<ViewStyle>;
};

/** The coloured bar over a journey. */
export function FlightInformationBanner(props: Props) {
  const { from, fromDate, to, toDate, airline, tripDuration, numberOfStop, style } = props;
  const styles = useStyles();
  const { icon } = useTheme().color;
  // The caller's style comes last in the array and so wins over the bar's own values, for instance
  // to change its margins or corners.
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.group}>
        <Text weight="bold" style={styles.end}>
          {fromDate ? `${from} ${fromDate}` : from}
        </Text>
        <SVGBase xml={ImageManager.v2.icon16.Airplane_16px} width={16} height={16} color={icon.strokeWhite} />
        <Text weight="bold" style={styles.end}>
          {toDate ? `${to} ${toDate}` : to}
        </Text>
      </View>
      {airline ? (
        <Text numberOfLines={1} style={styles.fact}>
          {airline}
        </Text>
      ) : (
        <View style={[styles.group, styles.facts]}>
          <Text style={styles.fact}>{tripDuration}</Text>
          <Dot color={icon.strokeWhite} />
          <Text style={styles.fact}>{numberOfStop}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * React Native doesn't shrink items by default. The facts are allowed to, so on a narrow screen
 * the right side gives way while the places keep their width.
 */
const useStyles = themedStyles(({ typography }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 36,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: typography.textButton,
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  facts: { flexShrink: 1 },
  end: { fontSize: FontManager.small, color: typography.textWhite },
  fact: { flexShrink: 1, fontSize: FontManager.extraSmall, color: typography.textWhite },
}));
