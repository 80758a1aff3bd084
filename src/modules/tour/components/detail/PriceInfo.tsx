/*
 * Shows a tour's departures by month: a strip of month chips over a calendar, with a colour legend
 * beneath. The shown month lives with the caller, for whom useShownMonth makes the state; chips
 * and calendar both report a new month through onMonth and are drawn from the month that comes
 * back. A pressed day is looked up among the departures, and its periodID goes out through
 * onPeriod.
 */
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { CalendarDatePicker } from '@/common/components/UI/calendar/CalendarDatePicker';
import { dayKey } from '@/common/components/UI/calendar/days';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { scrollByMouse } from '@/platform/screen/mouseScroll';
import { departureDays } from '../../models/detail/departureDays';
import type { TourPackage } from '../../models/detail/TourPackage';
import { firstDay, isSameMonth, monthOf, shortName, type TravelMonth } from '../../models/TravelMonth';

type Props = {
  tour: TourPackage;
  month: TravelMonth;
  onMonth: (month: TravelMonth) => void;
  /** A day with free seats was pressed. */
  onPeriod: (periodID: string) => void;
};

/** The month that a tour's calendar shows: at first that of its first departure. */
export const useShownMonth = ({ months }: TourPackage) => useState<TravelMonth>(months[0] ?? monthOf(new Date()));

/** The departures of a tour on a calendar, each with its price. */
export function PriceInfo({ tour, month, onMonth, onPeriod }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { textComplete, textError } = useTheme().color.typography;
  const { locale } = LocaleManager;
  // Rebuilt only when tour or t is a new reference, so a change made inside the same tour object
  // wouldn't show. The calendar's descriptions and the lookup in choose share this one record.
  const days = useMemo(() => departureDays(tour.periods, t('tour.detail.full.text')), [tour, t]);
  // A day without a departure has no entry, so its press does nothing. With March shown, a press
  // on 1 April is dropped too, even if that day has seats.
  const choose = (date: Date) => {
    const day = days[dayKey(date)];
    // The empty cells around a month stand for days of its neighbours.
    if (day?.available && isSameMonth(monthOf(date), month)) onPeriod(day.periodID);
  };
  // The calendar gets its month counted from 0, so March goes in as 3 - 1 = 2. With the locale as
  // key, a change of language mounts the calendar anew. A tour without months shows the title
  // alone.
  return (
    <View>
      <Title type="normal" text={t('tour.detail.price.information.select.period.title')} style={styles.padded} />
      {tour.months.length > 0 && (
        <>
          <MonthChips tour={tour} month={month} onMonth={onMonth} />
          <View style={styles.padded}>
            <CalendarDatePicker
              key={locale}
              month={month.month - 1}
              year={month.year}
              dateManual={firstDay(month)}
              lang={locale}
              locale="th"
              dataDescription={days}
              onChangeDateManually={(date) => onMonth(monthOf(date))}
              onPressDay={choose}
            />
          </View>
          <View style={styles.legend}>
            <Legend color={textComplete} text={t('tour.period.available.text')} />
            <Legend color={textError} text={t('tour.period.unavailable.text')} />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Draws a chip for each month that the tour lists, with its number of departures in brackets. The
 * year is part of the key, which keeps March of two years apart. When the calendar moves to a
 * month without a chip, none is marked.
 */
function MonthChips({ tour, month, onMonth }: Omit<Props, 'onPeriod'>) {
  const { TourDetail } = useStores().TourRootStore;
  const styles = useStyles();
  // Bound to the end of both touch and drag, because a scroll view that takes over a touch may
  // leave onTouchEnd uncalled. Setting true twice changes nothing, but a missed release would
  // leave swiping off.
  const release = () => TourDetail.setSwipeEnabled(true);
  // The empty list runs this on mounting and not on later renders; a function returned by
  // scrollByMouse would be React's cleanup on unmount.
  useEffect(scrollByMouse, []);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
      // A drag along the chips must not turn the tabs.
      onTouchStart={() => TourDetail.setSwipeEnabled(false)}
      onTouchEnd={release}
      onScrollEndDrag={release}
    >
      {tour.months.map((group) => (
        <Toggle
          key={`${group.year}-${group.month}`}
          text={`${shortName(group, LocaleManager.locale)} (${group.periodData.length})`}
          value={isSameMonth(group, month)}
          onPress={() => onMonth(group)}
          style={styles.chip}
        />
      ))}
    </ScrollView>
  );
}

function Legend({ color, text }: { color: string; text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.meaning}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={styles.meaningText}>{text}</Text>
    </View>
  );
}

/**
 * The side padding sits on the title, the calendar and the chips' content, not on the outer view,
 * so the chips can scroll across its full width. The dot's radius is half its side of 10, which
 * makes it round.
 */
const useStyles = themedStyles(({ typography }) => ({
  padded: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  chips: { gap: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 12, paddingBottom: 8 },
  chip: { minWidth: 80, height: 28, paddingHorizontal: 12 },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 24, paddingBottom: 16 },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  meaningText: { fontSize: FontManager.bage, color: typography.textBody },
}));
