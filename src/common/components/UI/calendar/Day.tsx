import { memo } from 'react';
import { Platform, Pressable, View, type ViewStyle } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { GridDay } from './days';

/** How high a week is drawn, without and with texts under the days. */
export const WEEK_HEIGHT = { plain: 56, described: 66 };

type DayProps = {
  day: GridDay;
  /** What a screen reader says: the whole date, and all that the cell shows. */
  label: string;
  /** Colour of the number. */
  color: string;
  /** Colour of the pill behind the number, and of a frame around it. */
  mark?: string;
  frame?: string;
  /** The band between the ends of a range: over the whole cell, or over the half that looks to the other end. */
  band?: 'whole' | 'left' | 'right';
  bandColor?: string;
  isSelected?: boolean;
  isDim?: boolean;
  text?: string;
  textColor?: string;
  /** Stands above the number of today. */
  above?: string;
  badge?: string;
  badgeColor?: string;
  /** The day at which the keyboard enters the calendar; arrows lead on from there. */
  isEntry?: boolean;
  onPress?: (day: Date) => void;
};

// Hundreds of these stand ready. In a browser the plain view is a button too, at a fraction of the cost.
const isWeb = Platform.OS === 'web';
const Touch = isWeb ? View : Pressable;
const touchable = isWeb && ({ cursor: 'pointer', touchAction: 'manipulation' } as ViewStyle);

/** A day in the grid of a month. Its props are plain values, so that it is drawn again only when it looks different. */
export const Day = memo(function Day(props: DayProps) {
  const { day, label, color, mark, frame, isSelected, isDim, text, textColor, above, badge, isEntry, onPress } = props;
  const styles = useStyles();
  const press = onPress && (() => onPress(day.date));
  return (
    <Touch
      testID={day.key}
      accessibilityRole="button"
      accessibilityLabel={label}
      {...chosenState(!!isSelected)}
      aria-disabled={!press}
      tabIndex={isWeb && !isEntry ? -1 : 0}
      {...{ [isWeb ? 'onClick' : 'onPress']: press }}
      style={[styles.cell, isDim && styles.dim, press && touchable]}
    >
      <DaySelectedHighlight {...props} />
      <Text
        weight={mark ? 'semibold' : 'regular'}
        style={[styles.number, { color, backgroundColor: mark, borderColor: frame }, !!frame && styles.frame]}
      >
        {day.date.getDate()}
      </Text>
      {!!text && (
        <Text numberOfLines={1} style={[styles.text, { color: textColor }]}>
          {text}
        </Text>
      )}
      {!!above && !badge && (
        <Text numberOfLines={1} style={styles.above}>
          {above}
        </Text>
      )}
      {!!badge && <SameDayView {...props} />}
    </Touch>
  );
});

/** Says that the first day is the last. On a Saturday there is no room for it at the right. */
function SameDayView({ day, badge, badgeColor }: Pick<DayProps, 'day' | 'badge' | 'badgeColor'>) {
  const styles = useStyles();
  const side = day.date.getDay() === 6 ? styles.badgeLeft : styles.badgeRight;
  return (
    <View style={[styles.badge, side, { backgroundColor: badgeColor }]}>
      <Text numberOfLines={1} style={styles.badgeText}>
        {badge}
      </Text>
    </View>
  );
}

type EmptyDayProps = Pick<DayProps, 'day' | 'band' | 'bandColor'> & { onPress?: (day: Date) => void };

/** A cell of a neighbouring month: it shows only that a range goes on. */
export const EmptyDay = memo(function EmptyDay({ onPress, ...props }: EmptyDayProps) {
  const styles = useStyles();
  if (!onPress) return <View style={styles.cell}>{!!props.band && <DaySelectedHighlight {...props} />}</View>;
  return <Pressable accessible={false} tabIndex={-1} style={styles.cell} onPress={() => onPress(props.day.date)} />;
});

/** The band of a range. */
function DaySelectedHighlight({ day, band, bandColor }: Pick<DayProps, 'day' | 'band' | 'bandColor'>) {
  const styles = useStyles();
  const weekday = day.date.getDay();
  // At the edge of the week there is nothing to join.
  if (!band || (band === 'left' && weekday === 0) || (band === 'right' && weekday === 6)) return null;
  return (
    <View
      style={[
        styles.band,
        band === 'left' && styles.leftHalf,
        band === 'right' && styles.rightHalf,
        weekday === 0 && styles.roundLeft,
        weekday === 6 && styles.roundRight,
        { backgroundColor: bandColor },
      ]}
    />
  );
}

const ABOVE = 15;
const NUMBER = 34;
const RADIUS = 10;

const useStyles = themedStyles(({ background, typography }) => ({
  cell: { flex: 1, alignItems: 'center', paddingTop: ABOVE, borderRadius: RADIUS },
  dim: { opacity: 0.5 },
  number: {
    width: 40,
    height: NUMBER,
    lineHeight: NUMBER,
    marginVertical: 0,
    fontSize: FontManager.small,
    textAlign: 'center',
    borderRadius: RADIUS,
    overflow: 'hidden',
  },
  frame: { borderWidth: 1, lineHeight: NUMBER - 2 },
  text: { fontSize: FontManager.bage, lineHeight: 16, marginTop: 2, marginBottom: 0, textAlign: 'center' },
  above: {
    position: 'absolute',
    top: -2,
    fontSize: FontManager.bage,
    lineHeight: 18,
    marginVertical: 0,
    opacity: 0.8,
    color: typography.textPrimary,
  },
  band: { position: 'absolute', top: ABOVE, left: 0, right: 0, height: NUMBER, opacity: 0.1 },
  leftHalf: { right: '50%' },
  rightHalf: { left: '50%' },
  roundLeft: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  roundRight: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  badge: {
    position: 'absolute',
    top: -3,
    paddingHorizontal: 6,
    borderRadius: RADIUS,
    borderWidth: 1,
    borderColor: background.white,
  },
  badgeLeft: { left: -6 },
  badgeRight: { right: -6 },
  badgeText: { fontSize: FontManager.bage, lineHeight: 18, marginVertical: 0, color: typography.textWhite },
}));
