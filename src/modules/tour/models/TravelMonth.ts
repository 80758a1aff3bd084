import { DateManager } from '@/core/locale/DateManager';
import { Fields } from '@/core/network/Fields';

/** `month` is 1 to 12, `year` the Gregorian one. */
export interface TravelMonth {
  readonly year: number;
  readonly month: number;
}

export const monthOf = (date: Date): TravelMonth => ({ year: date.getFullYear(), month: date.getMonth() + 1 });
export const firstDay = ({ year, month }: TravelMonth): Date => new Date(year, month - 1, 1);
export const isSameMonth = (a: TravelMonth, b: TravelMonth): boolean => a.year === b.year && a.month === b.month;
export const isPast = ({ year, month }: TravelMonth): boolean => {
  const now = monthOf(new Date());
  return year * 12 + month < now.year * 12 + now.month;
};
export const isOneYear = (months: readonly TravelMonth[]): boolean =>
  months.every(({ year }) => year === months[0]?.year);

/** None for what is no month. */
export function readMonth(reply: unknown): TravelMonth | undefined {
  const fields = new Fields(reply);
  const [year, month] = [fields.number('year'), fields.number('month')];
  return Number.isInteger(month) && month >= 1 && month <= 12 && year > 0 && year < 9000 ? { year, month } : undefined;
}

export const shortName = (month: TravelMonth, locale: string): string =>
  DateManager.getShortMonth(firstDay(month), locale);

/** The year to show: in Thai, that of the Buddhist era. */
export const shownYear = (year: number, localeStr: string): string =>
  String(DateManager.thaiYearFormat(new Date(year, 0, 1), { localeStr }).getFullYear());

export const shortYear = (year: number, locale: string): string => shownYear(year, locale).slice(-2);

/** "Mar" and "Apr"; over the turn of a year "Dec(26)" and "Jan(27)". */
export function monthLabels(months: readonly TravelMonth[], locale: string): readonly string[] {
  const needsYear = !isOneYear(months);
  return months.map((month) => shortName(month, locale) + (needsYear ? `(${shortYear(month.year, locale)})` : ''));
}
