import type { Locale } from 'date-fns';
import { useMemo } from 'react';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { type DateRange, dayNumber, isInBand } from './days';

type Options = {
  /** A date of the month that is drawn. */
  value: Date;
  locale?: Locale;
  localeStr?: string;
};

const isSelectedDay = (a: Date, b: Date): boolean => dayNumber(a) === dayNumber(b);

/** What a calendar says of the month it draws, and of a day in it. */
export function useCalendar({ value, locale, localeStr }: Options) {
  const { t } = useTranslation();
  return useMemo(() => {
    const language = DateManager.getLocale({ locale, localeStr });
    return {
      currentMonth: () => DateManager.format(value, 'MMMM', { locale: language }),
      currentYear: () => DateManager.yearFormat(DateManager.thaiYearFormat(value, { locale, localeStr })),
      isActiveDay: (day: Date) => dayNumber(day) >= dayNumber(new Date()),
      isSelectedDay,
      isSelectSameDay: (day: Date, { start, end }: DateRange) =>
        !!start && !!end && isSelectedDay(start, end) && isSelectedDay(start, day),
      isHightlightedDay: (day: Date, range: DateRange) => isInBand(day, range, value),
      getTodayText: () => t('calendar.text.today'),
      getSameDayText: (lang?: string) => t('calendar.text.oneday') || (lang === 'th' ? 'วันเดียว' : '1 day'),
    };
  }, [value, locale, localeStr, t]);
}

/** The weekdays' names, Sunday first: "EEE" for short ones, "EEEE" for whole ones. */
export function useWeekdays(pattern: 'EEE' | 'EEEE', { locale, localeStr }: Omit<Options, 'value'>): readonly string[] {
  return useMemo(() => {
    const language = DateManager.getLocale({ locale, localeStr });
    const sunday = new Date(2023, 0, 1);
    return Array.from({ length: 7 }, (_, day) =>
      DateManager.format(DateManager.addDays(sunday, day), pattern, { locale: language }),
    );
  }, [pattern, locale, localeStr]);
}
