import { useMemo } from 'react';
import type { GridDay } from './days';
import { useCalendar, useWeekdays } from './useCalendar';

/** Says a day of `month` whole, and what else its cell shows: "Monday 13 April 2026, Songkran Festival". */
export function useDayLabel(month: Date, localeStr: string) {
  const { currentMonth, currentYear } = useCalendar({ value: month, localeStr });
  const weekdays = useWeekdays('EEEE', { localeStr });
  return useMemo(() => {
    const name = `${currentMonth()} ${currentYear()}`;
    return ({ date }: GridDay, ...more: (string | false | undefined)[]) =>
      [`${weekdays[date.getDay()]} ${date.getDate()} ${name}`, ...more].filter(Boolean).join(', ');
  }, [currentMonth, currentYear, weekdays]);
}
