/** Both ends are days of the phone's calendar; in a search for cars they also carry a time. */
export type DateRange = { readonly start?: Date; readonly end?: Date };

/** What a caller says about a day: a price, a free place. */
export type DayDescription = {
  readonly text?: string;
  readonly color?: string;
  readonly available?: boolean;
  readonly full?: boolean;
  readonly isSpecial?: boolean;
};
/** The descriptions by day: "03-05-2025" for 5 March. */
export type DayDescriptions = Readonly<Record<string, DayDescription>>;

export type GridDay = {
  /** The day's first moment on this phone. */
  readonly date: Date;
  readonly key: string;
  /** The day is of the month that the grid is of, not of a neighbouring one. */
  readonly isCurrentMonth: boolean;
  readonly isWeekend: boolean;
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const dayKey = (date: Date): string =>
  `${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}-${date.getFullYear()}`;

/** Numbers that compare as the days and months do, whatever the time of day. */
export const dayNumber = (date: Date): number => monthNumber(date) * 31 + date.getDate();
export const monthNumber = (date: Date): number => date.getFullYear() * 12 + date.getMonth();

/** The weeks that hold the days of a month, Sunday first, with the neighbouring months' days at both ends. */
export function monthMatrix(month: Date): readonly (readonly GridDay[])[] {
  const [year, index] = [month.getFullYear(), month.getMonth()];
  const before = new Date(year, index, 1).getDay();
  const length = new Date(year, index + 1, 0).getDate();
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const date = new Date(year, index, 1 - before + 7 * week + weekday);
      return { date, key: dayKey(date), isCurrentMonth: date.getMonth() === index, isWeekend: weekday % 6 === 0 };
    }),
  );
}

/**
 * Whether the band between the ends of a range covers a cell in the grid of `month`. The empty cells at the edges have it
 * when the range goes on in the month beyond, so that it is seen to go on.
 */
export function isInBand(day: Date, { start, end }: DateRange, month: Date): boolean {
  if (!start || !end) return false;
  const [first, last, drawn, own] = [monthNumber(start), monthNumber(end), monthNumber(month), monthNumber(day)];
  if (own < drawn) return first < drawn && drawn <= last;
  if (own > drawn) return first <= drawn && drawn < last;
  return dayNumber(start) < dayNumber(day) && dayNumber(day) < dayNumber(end);
}
