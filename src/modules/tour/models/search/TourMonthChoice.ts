import { DateManager } from '@/core/locale/DateManager';
import { NumberFormat } from '@/core/locale/NumberFormat';
import {
  firstDay,
  isOneYear,
  isPast,
  readMonth,
  shortName,
  shortYear,
  shownYear,
  type TravelMonth,
} from '../TravelMonth';

export interface TourMonthChoice {
  /** "01" to "12" */
  readonly key: string;
  /** Its full name, in the language in which it was chosen. */
  readonly month: string;
  readonly year: number;
}

/** The months in the order of choosing, each also as "March(27)" and as "Mar(27)". */
export interface ChosenMonths {
  readonly months: readonly TourMonthChoice[];
  readonly monthGroups: readonly string[];
  readonly subMonthYearTH: readonly string[];
}

const travelMonth = ({ key, year }: TourMonthChoice): TravelMonth => ({ year, month: Number(key) });

export const monthChoice = (month: TravelMonth, locale: string): TourMonthChoice => ({
  key: NumberFormat.leadingZero(month.month, 2),
  month: DateManager.monthLongFormat(firstDay(month), locale),
  year: month.year,
});

export const chosenMonths = (months: readonly TourMonthChoice[], locale: string): ChosenMonths => ({
  months,
  monthGroups: months.map(({ month, year }) => `${month}(${shortYear(year, locale)})`),
  subMonthYearTH: months.map(
    (choice) => `${shortName(travelMonth(choice), locale)}(${shortYear(choice.year, locale)})`,
  ),
});

/** The months that are not over: past ones find nothing, and the picker cannot take them out. */
export const monthsAhead = (months: readonly TourMonthChoice[]): readonly TourMonthChoice[] =>
  months.filter((month) => !isPast(travelMonth(month)));

/** "2027-03,2027-04" */
export const monthPeriod = (months: readonly TourMonthChoice[]): string =>
  months.map(({ year, key }) => `${year}-${key}`).join(',');

/** The months of such a text; what is no month is left out. */
export const readMonthPeriod = (text: string, locale: string): readonly TourMonthChoice[] =>
  text.split(',').flatMap((part) => {
    const [year, month] = part.split('-');
    const read = readMonth({ year, month });
    return read ? monthChoice(read, locale) : [];
  });

/** "Mar, Apr (2027)", or over the turn of a year "Dec (26), Jan (27)"; no text without a month. */
export function genSearchMonth(choices: readonly TourMonthChoice[], locale: string): string {
  const months = choices.map(travelMonth);
  const [first] = months;
  if (first && isOneYear(months))
    return `${months.map((month) => shortName(month, locale)).join(', ')} (${shownYear(first.year, locale)})`;
  return months.map((month) => `${shortName(month, locale)} (${shortYear(month.year, locale)})`).join(', ');
}
