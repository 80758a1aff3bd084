/*
 * Lets the user choose one date or a range, with times when `isDiffTime` is set. One `Interval`
 * carries the choice while the picker is mounted: taps in `MonthList` reach it through `look`, and
 * the summary and the time picker work on the same object. `CalendarControl`, taken from context,
 * holds the one-way switch and the notice. `confirm` copies the result to `dataStore` and closes.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { useCalendarControl } from './CalendarControl';
import { type ColorScheme, useColorScheme } from './ColorScheme';
import { WEEK_HEIGHT } from './Day';
import { Dialog } from './Dialog';
import { type DateRange, type DayDescriptions, dayNumber, type GridDay, monthNumber } from './days';
import { Interval } from './Interval';
import { MonthList } from './MonthList';
import { RangeSummary } from './RangeSummary';
import { TimeOffsets } from './TimeOffsets';
import { TimePicker } from './TimePicker';
import { useDayData } from './useDayData';
import { useHolidays } from './useHolidays';

export type DateRangePickerProps = {
  /** Holds the dates shown first, and gets the chosen ones. */
  dataStore: { start?: Date; end?: Date };
  limitMonth: number;
  lang: string;
  colorScheme?: ColorScheme;
  /** A text or the key of one. */
  subtitle?: string;
  subtitleIcon?: string;
  startDayTitle?: string;
  endDayTitle?: string;
  startTimeTitle?: string;
  endTimeTitle?: string;
  /** Yes, unless it is false. */
  canBeSameDay?: boolean;
  /** A time is chosen with each date. */
  isDiffTime?: boolean;
  /** The hour that a tapped day gets then; 10 when absent. */
  timeDefaultSelect?: number;
  dataDescription: DayDescriptions;
  /**
   * Days without an entry in the loaded data cannot be tapped.
   */
  isSelectOnlyDateWithDescription?: boolean;
  activeOnlyDateWithDescription?: boolean;
  module?: 'activity';
  /**
   * Called after the switch has turned, with the new state.
   */
  onChangeType?: (now: { lang: string; isOneWay: boolean; type: string; isDiffTime: boolean }) => void;
  /**
   * Called on confirming, but not when times are chosen too; the dates are then found in
   * `dataStore`.
   */
  onChageInterval?: (chosen: DateRange) => void;
  onClose: () => void;
};

/** The dates chosen so far, the months to choose from, and the button that hands the choice over. */
export const DateRangePicker = observer(function DateRangePicker(props: DateRangePickerProps) {
  const { dataStore, limitMonth, lang, isDiffTime = false, dataDescription, isSelectOnlyDateWithDescription } = props;
  const control = useCalendarControl();
  const { t } = useTranslation();
  const styles = useStyles();
  // Made once, from the props of the first draw. Later props do not replace it, so a choice in
  // progress survives redraws.
  const [interval] = useState(() => new Interval(dataStore, control, props));
  const holiday = useHolidays(lang);
  const { data, share, missingFrom, retry } = useDayData(dataDescription, props.module === 'activity');

  useEffect(() => {
    // Nothing waits for this: the picker is drawn at once with the offsets that the interval
    // already has. `setOffsets` is passed bare, as `tap` is below, so both must work without being
    // called on `interval`.
    if (isDiffTime) void TimeOffsets.fetch().then(interval.setOffsets);
  }, [isDiffTime, interval]);

  // `||` rather than `??`, so an empty title also falls back to the translated one.
  const startTitle = props.startDayTitle || t('calendar.select.depart');
  const endTitle = props.endDayTitle || t('calendar.select.return');
  const colorScheme = useColorScheme(props.colorScheme);
  // `>=` lets today itself pass. The callback depends on `data`, so days become tappable as their
  // descriptions arrive.
  const canTap = useCallback(
    ({ date, key }: GridDay) =>
      dayNumber(date) >= dayNumber(new Date()) && (!isSelectOnlyDateWithDescription || !!data[key]),
    [data, isSelectOnlyDateWithDescription],
  );
  const { activeOnlyDateWithDescription } = props;
  // Everything the months need in one object, which stays the same until one of its parts changes.
  // A redraw for another reason, such as opening the notice, then hands the list nothing new. A
  // value added here must be added to the dependencies too, or the months keep the old one.
  const look = useMemo(
    () => ({
      data,
      holiday,
      localeStr: lang,
      colorScheme,
      startTitle,
      endTitle,
      activeOnlyDateWithDescription,
      canTap,
      onGetDate: interval.tap,
    }),
    [data, holiday, lang, colorScheme, startTitle, endTitle, activeOnlyDateWithDescription, canTap, interval],
  );

  // The control turns first and is read afterwards, so `isOneWay` is the new value. Turning to one
  // way drops the end date before the caller hears of it; turning back drops nothing.
  const toggleWay = () => {
    control.toggleWay();
    const { isOneWay, type } = control;
    if (isOneWay) interval.dropEnd();
    props.onChangeType?.({ lang, isOneWay, type, isDiffTime });
  };
  const confirm = () => {
    const { start, end } = interval.chosen;
    // One action sets both dates, so MobX reactions do not run between them. An undefined `end` is
    // copied as well and clears an earlier one.
    runInAction(() => Object.assign(dataStore, { start, end }));
    if (!isDiffTime) props.onChageInterval?.({ start, end });
    // Closing comes last, when the store already holds the choice.
    props.onClose();
  };

  // How many months have their data. After a gap, the months before it count: missing from two
  // months ahead gives 2, from this month 0. Otherwise it is the loaded share of the limit, but at
  // least 1: 12 months at 0.5 give 6, at 0.05 they give 0 and so 1.
  const loaded = missingFrom
    ? Math.max(0, monthNumber(missingFrom) - monthNumber(new Date()))
    : Math.max(1, Math.floor(limitMonth * share));
  // Judged by the props, not by the loaded `data`, so that weeks do not change their height while
  // descriptions arrive.
  const isDescribed = props.module === 'activity' || Object.keys(dataDescription).length > 0;
  // With times the bottom sheet always stands, since it holds the time picker, and its button
  // waits disabled. Without them it appears once the interval is complete.
  return (
    <View style={styles.screen}>
      <RangeSummary
        interval={interval}
        lang={lang}
        isDiffTime={isDiffTime}
        subtitle={props.subtitle}
        subtitleIcon={props.subtitleIcon}
        startTitle={startTitle}
        endTitle={endTitle}
        onToggleWay={toggleWay}
      />
      <MonthList
        dateRange={interval.range}
        limitMonth={limitMonth}
        loaded={loaded}
        onRetry={missingFrom && retry}
        weekHeight={isDescribed ? WEEK_HEIGHT.described : WEEK_HEIGHT.plain}
        look={look}
      />
      {(isDiffTime || interval.isComplete) && (
        <FixBottomView style={shadows.sheet}>
          {isDiffTime && (
            <TimePicker
              interval={interval}
              titleStart={props.startTimeTitle || t('calendar.car.rental.pickup.time')}
              titleEnd={props.endTimeTitle || t('calendar.car.rental.dropoff.time')}
            />
          )}
          <Button
            type="solid"
            size="large"
            text={t('calendar.button.submit')}
            disabled={!interval.isComplete}
            onPress={confirm}
          />
        </FixBottomView>
      )}
      <Dialog
        visible={control.isOpenDialog}
        onClose={control.closeDialog}
        contentText={t('calendar.booking.advance.dialog', { hours: interval.offsets.hoursAhead })}
        buttonText={t('calendar.booking.advance.dialog.button')}
      />
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
