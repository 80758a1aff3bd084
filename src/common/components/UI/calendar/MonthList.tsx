import { type ComponentRef, useEffect, useMemo, useRef } from 'react';
import { FlatList, type LayoutChangeEvent, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { useTranslation } from '@/core/locale/useTranslation';
import { arrowKeys } from './arrowKeys';
import { type DateRange, dayKey, monthMatrix, monthNumber } from './days';
import { HEADER_HEIGHT, Header } from './Header';
import { Month, type MonthLook } from './Month';

type Props = {
  dateRange: DateRange;
  /** How many months there are, the current one first. */
  limitMonth: number;
  /** How many of them can be drawn yet; the next one shows that it is being loaded, or that it did not load. */
  loaded: number;
  /** Asks again for the month that did not load. */
  onRetry?: () => void;
  weekHeight: number;
  look: MonthLook;
};

const NO_RANGE: DateRange = {};

/** The months from which the dates are chosen. A tap draws only those anew that the old or the new range touches. */
export function MonthList({ dateRange, limitMonth, loaded, onRetry, weekHeight, look }: Props) {
  const { t } = useTranslation();
  const { background } = useTheme().color;
  const months = useMemo(() => {
    const now = new Date();
    let end = 0;
    return Array.from({ length: limitMonth }, (_, index) => {
      const value = new Date(now.getFullYear(), now.getMonth() + index, 1);
      const weeks = monthMatrix(value);
      const length = HEADER_HEIGHT + weeks.length * weekHeight;
      end += length;
      return { value, weeks, place: { index, length, offset: end - length } };
    });
  }, [limitMonth, weekHeight]);

  // A month's name is a row of its own, which stays in sight while the weeks pass below it.
  const rows = useMemo(
    () =>
      months.slice(0, loaded + 1).flatMap((month) => {
        const { index, offset, length } = month.place;
        if (index === loaded) return { month, isName: false, offset, length };
        return [
          { month, isName: true, offset, length: HEADER_HEIGHT },
          { month, isName: false, offset: offset + HEADER_HEIGHT, length: length - HEADER_HEIGHT },
        ];
      }),
    [months, loaded],
  );

  // The keyboard enters the calendar at the chosen day, else at the first that can be chosen.
  const entry = useMemo(() => {
    const chosen = dateRange.end ?? dateRange.start;
    const days = months.flatMap(({ weeks }) => weeks.flat()).filter((day) => day.isCurrentMonth && look.canTap(day));
    return (chosen && days.find(({ key }) => key === dayKey(chosen))) ?? days[0];
  }, [months, dateRange, look]);

  const { start, end = start } = dateRange;
  const isTouched = (month: number) => !!start && !!end && monthNumber(start) <= month && month <= monthNumber(end);

  const list = useRef<ComponentRef<typeof FlatList<(typeof rows)[number]>>>(null);
  const view = useRef({ top: 0, height: 0 });
  /** Where the week of the entry ends; nowhere while its month is being loaded. */
  const entryBottom = () => {
    const month = entry && months.find(({ weeks }) => weeks.some((week) => week.includes(entry)));
    if (!month || month.place.index >= loaded) return undefined;
    const week = month.weeks.findIndex((days) => days.includes(entry));
    return month.place.offset + HEADER_HEIGHT + (week + 1) * weekHeight;
  };
  const isOpened = useRef(false);
  /** On a small phone the weeks that are past would fill the screen. */
  const openAtEntry = () => {
    const { top, height } = view.current;
    const bottom = entryBottom();
    if (isOpened.current || !height || bottom === undefined) return;
    isOpened.current = true;
    if (top === 0 && bottom > height)
      list.current?.scrollToOffset({ offset: bottom + weekHeight - height, animated: false });
  };
  useEffect(openAtEntry);
  /** The button that confirms a whole range takes room from the list: the day just tapped must not vanish below it. */
  const keepInView = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { top, height } = view.current;
    view.current.height = layout.height;
    openAtEntry();
    const bottom = entryBottom() ?? 0;
    const isCovered = bottom > top + layout.height && bottom - weekHeight < top + height;
    if (isCovered) list.current?.scrollToOffset({ offset: bottom - layout.height });
  };

  return (
    <View {...arrowKeys} style={styles.list}>
      <FlatList
        ref={list}
        style={belowName}
        onLayout={keepInView}
        onScroll={({ nativeEvent }) => {
          view.current.top = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={100}
        data={rows}
        keyExtractor={({ month, isName }) => `${monthNumber(month.value)} ${isName}`}
        getItemLayout={(_, index) => ({ index, offset: 0, length: 0, ...rows[index] })}
        stickyHeaderIndices={rows.flatMap(({ isName }, index) => (isName ? index : []))}
        renderItem={({ item: { month, isName, length } }) => {
          const { value, weeks, place } = month;
          if (isName)
            return (
              <View style={[styles.name, { backgroundColor: background.white }]}>
                <Header value={value} localeStr={look.localeStr} />
              </View>
            );
          if (place.index < loaded)
            return (
              <Month
                value={value}
                weeks={weeks}
                weekHeight={weekHeight}
                dateRange={isTouched(monthNumber(value)) ? dateRange : NO_RANGE}
                entry={entry && monthNumber(entry.date) === monthNumber(value) ? entry.key : undefined}
                look={look}
              />
            );
          return (
            <View style={{ height: length }}>
              {onRetry ? <LoadFailed title={t('calendar.days.failed.title')} onRetry={onRetry} /> : <Loading />}
            </View>
          );
        }}
        // The first screen at once, then month by month between the frames, until the whole list stands ready.
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        windowSize={100}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/** What stands over a day reaches up to so far above the first week: the month's name does not cover it. */
const OVER_DAY = 6;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 150 },
  name: { height: HEADER_HEIGHT - OVER_DAY, marginBottom: OVER_DAY },
});
/** A browser brings the day that gets the focus into sight, and not beneath the month's name. */
const belowName = Platform.OS === 'web' && ({ scrollPaddingTop: HEADER_HEIGHT } as ViewStyle);
