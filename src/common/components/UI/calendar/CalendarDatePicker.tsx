/*
 * Draws one month as a grid of days between two arrows. The month comes from `dateManual` if
 * given, else from the calendar's own state; the grid, the heading and the spoken labels all
 * follow from it. Each day then looks up its description and its holiday by the same key, and
 * these decide its colours and texts. Presses on arrows and days are reported to the caller.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { arrowKeys } from './arrowKeys';
import { type ColorScheme, useColorScheme } from './ColorScheme';
import { Day, EmptyDay } from './Day';
import { type DayDescription, type DayDescriptions, monthMatrix } from './days';
import { Header } from './Header';
import { useCalendar } from './useCalendar';
import { useDayLabel } from './useDayLabel';
import { useHolidays } from './useHolidays';
import { WeekDayHeader } from './WeekDayHeader';

export type CalendarDatePickerProps = {
  /** 0 to 11, with `year` the month shown first. */
  month: number;
  /**
   * The current year when absent.
   */
  year?: number;
  /** Language of the names and the year; of the holidays too, unless `locale` names another. */
  lang?: string;
  locale?: string;
  /** Read once, when the calendar is first drawn. */
  dataDescription: DayDescriptions;
  colorScheme?: ColorScheme;
  /** Its month is shown, whatever the arrows did: the caller answers `onChangeDateManually` with a new one. */
  dateManual?: Date;
  onChangeDateManually?: (date: Date) => void;
  /** Called for every cell, the empty ones of the neighbouring months included. */
  onPressDay?: (day: Date) => void;
};

/** A calendar of one month, whose days show what is free, what is full and what it costs. */
export function CalendarDatePicker(props: CalendarDatePickerProps) {
  const { lang = 'en', locale = lang, dateManual, onChangeDateManually, onPressDay } = props;
  const { t } = useTranslation();
  // `month` and `year` are read for the first draw only; changing them later does not move the
  // calendar. `dateManual` does.
  const [own, setOwn] = useState(() => new Date(props.year ?? new Date().getFullYear(), props.month, 1));
  const [days] = useState(props.dataDescription);
  // Reduced to two numbers, so that a new `Date` object for the same month does not rebuild the
  // grid below.
  const [year, month] = [(dateManual ?? own).getFullYear(), (dateManual ?? own).getMonth()];
  const shown = useMemo(() => new Date(year, month, 1), [year, month]);
  const weeks = useMemo(() => monthMatrix(shown), [shown]);

  const holidays = useHolidays(locale);
  const { isSelectedDay, getTodayText } = useCalendar({ value: shown, localeStr: lang });
  const labelOf = useDayLabel(shown, lang);
  const { typography } = useTheme().color;
  const { dayOffColor } = useColorScheme(props.colorScheme);

  // The own month moves from itself, while the callback gets the neighbour of the month on screen.
  // Without `dateManual` the two agree. With own January and `dateManual` in May, "next" makes the
  // own month February and reports June; the screen stays at May until the caller passes another
  // date.
  const move = (months: number) => {
    setOwn(DateManager.add(own, { months }));
    onChangeDateManually?.(DateManager.add(shown, { months }));
  };
  // A full day is red even if it is also marked available; a day that is neither keeps its text,
  // but transparent. A `color` in the description goes before this one.
  const textColorOf = ({ full, available }: DayDescription) => {
    if (full) return typography.textError;
    return available ? typography.textComplete : 'transparent';
  };
  // The pill behind the number. Undefined means no pill, and the number then takes its weekday
  // colour. A special price changes the pill only while the day is not full: `available` with
  // `isSpecial` gives the link colour, `full` with `isSpecial` the error colour.
  const markOf = (about: DayDescription) => {
    if (!about.full && !about.available) return undefined;
    return about.isSpecial && !about.full ? typography.textTextLink : textColorOf(about);
  };
  const today = new Date();
  // The weeks also hold cells of the neighbouring months, which must not become the entry day.
  const shownDays = weeks.flat().filter((day) => day.isCurrentMonth);
  // The keyboard enters at the first available day, or at the 1st when there is none. The cells
  // below compare with `===`, which works because these are the same objects as in `weeks`.
  const entry = shownDays.find(({ key }) => days[key]?.available) ?? shownDays[0];

  return (
    <View style={styles.calendar}>
      <View style={styles.bar}>
        <Arrow icon={ImageManager.v2.icon16.Left_16px} label={t('calendar.month.previous')} onPress={() => move(-1)} />
        <Header value={shown} localeStr={lang} />
        <Arrow icon={ImageManager.v2.icon16.Right_16px} label={t('calendar.month.next')} onPress={() => move(1)} />
      </View>
      <WeekDayHeader localeStr={lang} />
      <View {...arrowKeys}>
        {weeks.map((week) => (
          <View key={week[0]?.key} style={styles.week}>
            {week.map((day) => {
              if (!day.isCurrentMonth) return <EmptyDay key={day.key} day={day} onPress={onPressDay} />;
              // A day without a description gets an empty one, and so no pill and no text.
              const about = days[day.key] ?? {};
              const holiday = holidays.get(day.key);
              const mark = markOf(about);
              // Tested against undefined, so a holiday with an empty name still counts. This
              // colour is used only without a pill; on a pill the number is white.
              const color = day.isWeekend || holiday !== undefined ? dayOffColor : typography.textPrimary;
              return (
                <Day
                  key={day.key}
                  day={day}
                  label={labelOf(day, holiday, about.text)}
                  color={mark ? typography.textWhite : color}
                  mark={mark}
                  frame={mark && about.isSpecial ? typography.textPending : undefined}
                  text={about.text}
                  textColor={about.color ?? textColorOf(about)}
                  above={isSelectedDay(day.date, today) ? getTodayText() : undefined}
                  isEntry={day === entry}
                  onPress={onPressDay}
                />
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
}

function Arrow({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) {
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.arrow}>
      <SVGBase xml={icon} width={16} height={16} />
    </Touchable>
  );
}

/**
 * Six weeks take 6 × 65 = 390 and the arrows 44, which leaves 46 of the 480 for the names of the
 * weekdays.
 */
const styles = StyleSheet.create({
  calendar: { minHeight: 480 },
  bar: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  week: { flexDirection: 'row', height: 65 },
});
