/*
 * Gathers date arithmetic, bounds, parts and comparisons behind one object, largely by handing
 * date-fns functions on under narrower types. The function fields and `setTimeOver` use no `this`,
 * so they work when passed around on their own. No state is kept between calls, and the steps and
 * bounds return new dates instead of changing their arguments. `DateForms` extends the class, so
 * formatting and calendar work are reached through one object.
 */
import type { DateValues, Duration, FormatISOOptions, StepOptions, WeekOptions } from 'date-fns';
import { add } from 'date-fns/add';
import { addDays } from 'date-fns/addDays';
import { addYears } from 'date-fns/addYears';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { eachMonthOfInterval } from 'date-fns/eachMonthOfInterval';
import { eachYearOfInterval } from 'date-fns/eachYearOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { formatISO } from 'date-fns/formatISO';
import { getWeekOfMonth } from 'date-fns/getWeekOfMonth';
import { intervalToDuration } from 'date-fns/intervalToDuration';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameMinute } from 'date-fns/isSameMinute';
import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameYear } from 'date-fns/isSameYear';
import { isThisWeek } from 'date-fns/isThisWeek';
import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { isValid } from 'date-fns/isValid';
import { isWeekend } from 'date-fns/isWeekend';
import { set } from 'date-fns/set';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { sub } from 'date-fns/sub';
import { subDays } from 'date-fns/subDays';

/**
 * The amount is a count for days and years, a `Duration` for mixed steps and, for `set`, the
 * fields to replace.
 */
type Move<Amount> = (date: Date, amount: Amount) => Date;
type Bound = (date: Date) => Date;
type WeekBound = (date: Date, options?: WeekOptions) => Date;
type Part = (date: Date) => number;
type Test = (date: Date) => boolean;
type Comparison = (a: Date, b: Date) => boolean;
type Interval = { start: Date | number; end: Date | number };

/**
 * Calendar work in the phone's time zone. The types keep texts out: the library takes a day such as "2025-03-05" for
 * midnight in London, so texts are read by `Datetime`.
 */
export class DateCalculations {
  readonly now = (): Date => new Date();
  /**
   * Accepts anything, so a value can be tested before it is treated as a date. A text fails even
   * when it spells a real day, because the library takes dates and numbers here.
   */
  readonly isValid: (date: unknown) => boolean = isValid;

  readonly add: Move<Duration> = add;
  readonly sub: Move<Duration> = sub;
  readonly addDays: Move<number> = addDays;
  readonly subDays: Move<number> = subDays;
  /**
   * A day that the target year lacks is pulled back: 29 February 2024 plus one year is 28 February
   * 2025.
   */
  readonly addYears: Move<number> = addYears;
  readonly set: Move<DateValues> = set;

  readonly startOfDay: Bound = startOfDay;
  readonly startOfMonth: Bound = startOfMonth;
  readonly endOfMonth: Bound = endOfMonth;
  /**
   * Weeks start on Sunday unless the options or the library's defaults say otherwise.
   */
  readonly startOfWeek: WeekBound = startOfWeek;
  readonly endOfWeek: WeekBound = endOfWeek;
  readonly eachDayOfInterval: (interval: Interval, options?: StepOptions) => Date[] = eachDayOfInterval;
  readonly eachMonthOfInterval: (interval: Interval) => Date[] = eachMonthOfInterval;
  readonly eachYearOfInterval: (interval: Interval) => Date[] = eachYearOfInterval;

  readonly getDate: Part = (date) => date.getDate();
  readonly getDay: Part = (date) => date.getDay();
  readonly getHours: Part = (date) => date.getHours();
  readonly getMinutes: Part = (date) => date.getMinutes();
  /**
   * Counts from 0, so March is 2.
   */
  readonly getMonth: Part = (date) => date.getMonth();
  readonly getYear: Part = (date) => date.getFullYear();
  readonly getTime: Part = (date) => date.getTime();
  readonly getWeekOfMonth: (date: Date, options?: WeekOptions) => number = getWeekOfMonth;

  readonly hoursToMinutes = (hours: number): number => Math.floor(hours * 60);
  /**
   * Drops the rest: 119 minutes are 1 hour.
   */
  readonly minutesToHours = (minutes: number): number => Math.floor(minutes / 60);
  readonly intervalToDuration: (interval: Interval) => Duration = intervalToDuration;
  /**
   * A missing date gives 0, the same answer as two equal moments, so callers who must tell these
   * apart have to look at the dates first.
   */
  readonly differenceInSeconds = (a?: Date, b?: Date): number => (a && b ? differenceInSeconds(a, b) : 0);
  readonly formatISO: (date: Date, options?: FormatISOOptions) => string = formatISO;

  /**
   * Compares milliseconds: equal moments are neither after nor before each other, and an invalid
   * date fails both tests.
   */
  readonly isAfter: Comparison = (a, b) => a > b;
  readonly isBefore: Comparison = (a, b) => a < b;
  readonly isSameDay: Comparison = isSameDay;
  readonly isSameMinute: Comparison = isSameMinute;
  readonly isSameMonth: Comparison = isSameMonth;
  readonly isSameYear: Comparison = isSameYear;
  readonly isToday: Test = isToday;
  readonly isTomorrow: Test = isTomorrow;
  readonly isThisWeek: Test = isThisWeek;
  readonly isWeekend: Test = isWeekend;

  /** A time of day at which a car can be taken or brought back: from 6:00 to 21:45, on the quarter hour. */
  setTimeOver(date: Date): Date {
    const hours = Math.min(Math.max(date.getHours(), 6), 21);
    // The minutes count only while the hour was left alone: 13:52 becomes 13:45, but 05:40 becomes
    // 06:00 and 22:10 becomes 21:00.
    const minutes = hours === date.getHours() ? Math.floor(date.getMinutes() / 15) * 15 : 0;
    return set(date, { hours, minutes, seconds: 0, milliseconds: 0 });
  }
}
