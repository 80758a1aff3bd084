/*
 * Draws the weeks of one month as rows of days and works out for each day its colours, band, notes
 * and spoken label from the range and the shared look. The result is memoized on its props, so a
 * tap redraws a month only if one of them is a new object; `MonthList` therefore hands the same
 * empty range to the months that the choice does not touch.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import type { ColorScheme } from './ColorScheme';
import { Day, EmptyDay } from './Day';
import type { DateRange, DayDescriptions, GridDay } from './days';
import { useCalendar } from './useCalendar';
import { useDayLabel } from './useDayLabel';

/** What all months of the list have in common. */
export type MonthLook = {
  data: DayDescriptions;
  /**
   * Names of holidays by day key; a day found here is coloured like a weekend, and its name goes
   * into the spoken label.
   */
  holiday: ReadonlyMap<string, string>;
  localeStr: string;
  colorScheme: ColorScheme;
  /** What a screen reader calls the two ends. */
  startTitle: string;
  endTitle: string;
  activeOnlyDateWithDescription?: boolean;
  canTap: (day: GridDay) => boolean;
  onGetDate: (day: Date) => void;
};
type MonthProps = {
  /** A date of the month. */
  value: Date;
  /**
   * The rows also hold days of the neighbouring months, marked by `isCurrentMonth` being false.
   */
  weeks: readonly (readonly GridDay[])[];
  /** The range, if it touches the month. */
  dateRange: DateRange;
  /**
   * `MonthList` computes its scroll offsets from the same height, so a row must not grow beyond
   * it.
   */
  weekHeight: number;
  /** The day at which the keyboard enters the calendar, if it is in this month. */
  entry?: string;
  look: MonthLook;
};

/** The weeks of a month, with what is chosen in them. */
export const Month = memo(function Month({ value, weeks, dateRange, weekHeight, entry, look }: MonthProps) {
  const { data, holiday, localeStr, colorScheme, canTap } = look;
  const { selectColor, dayOffColor } = colorScheme;
  const { typography } = useTheme().color;
  const calendar = useCalendar({ value, localeStr });
  const labelOf = useDayLabel(value, localeStr);
  const today = new Date();

  const bandOf = ({ date }: GridDay) => (calendar.isHightlightedDay(date, dateRange) ? 'whole' : undefined);
  const drawDay = (day: GridDay) => {
    // A day of another month shows no choice of its own but still carries the band, so that the
    // band runs on to the edge of the week.
    if (!day.isCurrentMonth) return <EmptyDay key={day.key} day={day} band={bandOf(day)} bandColor={selectColor} />;
    const { date, key } = day;
    const { start, end } = dateRange;
    const isSelectStart = !!start && calendar.isSelectedDay(date, start);
    const isSelectEnd = !!end && calendar.isSelectedDay(date, end);
    const isSelectSameDay = calendar.isSelectSameDay(date, dateRange);
    // This only dims the day; whether it can be pressed is up to `canTap`.
    const isActive = look.activeOnlyDateWithDescription ? !!data[key] : calendar.isActiveDay(date);
    const isDayOff = day.isWeekend || holiday.has(key);
    const number = isDayOff ? dayOffColor : typography.textPrimary;
    // For 10 to 12, day 10 gets 'right' and day 12 'left', so the band joins them from the inside.
    // The same-day case has to come first, because that day is both start and end.
    const band = isSelectSameDay || !end ? undefined : isSelectStart ? 'right' : isSelectEnd ? 'left' : bandOf(day);
    const above = calendar.isSelectedDay(date, today) ? calendar.getTodayText() : undefined;
    const badge = isSelectSameDay ? calendar.getSameDayText(localeStr) : undefined;
    const notes = [holiday.get(key), data[key]?.text, badge ?? above];
    return (
      <Day
        key={key}
        day={day}
        label={labelOf(day, isSelectStart && look.startTitle, isSelectEnd && look.endTitle, ...notes)}
        color={isSelectStart || isSelectEnd ? typography.textWhite : number}
        mark={isSelectStart || isSelectEnd ? selectColor : undefined}
        band={band}
        bandColor={selectColor}
        isSelected={isSelectStart || isSelectEnd}
        isDim={!isActive}
        text={data[key]?.text}
        textColor={data[key]?.color}
        above={above}
        badge={badge}
        badgeColor={dayOffColor}
        isEntry={entry === key}
        onPress={canTap(day) ? look.onGetDate : undefined}
      />
    );
  };

  return (
    <View>
      {weeks.map((week) => (
        <View key={week[0]?.key} style={[styles.week, { height: weekHeight }]}>
          {week.map(drawDay)}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ week: { flexDirection: 'row', paddingHorizontal: 16 } });
