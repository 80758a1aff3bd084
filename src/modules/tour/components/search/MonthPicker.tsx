/*
 * Draws a grid of twelve month cells for one year and reports a new list when one is pressed. It
 * keeps no choice of its own: `months` comes from the caller, and the caller has to pass the
 * changed list back for the cell to look chosen. Months of other years stay in the list, so a
 * choice can span several years.
 */
import { Pressable, View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { monthChoice, type TourMonthChoice } from '../../models/search/TourMonthChoice';
import { isPast } from '../../models/TravelMonth';

type Props = {
  year: number;
  months: readonly TourMonthChoice[];
  /**
   * Gets the complete new list, not just the month pressed. The old list is not altered.
   */
  onMonthChange: (months: readonly TourMonthChoice[]) => void;
};

/** The twelve months of a year, of which any can be chosen that is not over. */
export function MonthPicker({ year, months, onMonthChange }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.grid}>
      {Array.from({ length: 12 }, (_, n) => {
        // `n` counts from 0 and months from 1, so the first cell is month 1 and the last month 12.
        const cell = monthChoice({ year, month: n + 1 }, LocaleManager.locale);
        // A month is left out only if key and year both match this cell, so the same month of
        // another year is kept.
        const others = months.filter((month) => month.key !== cell.key || month.year !== year);
        // Chosen means that the filter removed something. With March and April chosen, the March
        // cell has one other, and 1 < 2: pressing it hands over April alone. The May cell has two
        // others, so it is not chosen, and pressing adds it at the end. The list is thus in the
        // order of pressing, not of the calendar.
        const isChosen = others.length < months.length;
        // A month that is over is greyed and cannot be pressed.
        const isOver = isPast({ year, month: n + 1 });
        return (
          <Pressable
            key={cell.key}
            accessibilityRole="button"
            {...chosenState(isChosen)}
            disabled={isOver}
            onPress={() => onMonthChange(isChosen ? others : [...months, cell])}
            style={styles.cell}
          >
            <View style={[styles.pill, isChosen && styles.chosen]}>
              <Text numberOfLines={1} style={[styles.name, isOver && styles.past]}>
                {cell.month}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The negative margin of the grid cancels the cells' side padding, so the outer pills line up with
 * the edges. `chosen` comes after `pill` in the style list, which lets it take the shadow away.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, marginBottom: 12 },
  cell: { width: '33.33%', paddingHorizontal: 4, paddingVertical: 7 },
  pill: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: background.white,
    ...shadows.card,
  },
  chosen: { borderWidth: 2, borderColor: dividers.complete, boxShadow: 'none' },
  name: { fontSize: FontManager.textSmall },
  past: { color: typography.textDisable },
}));
