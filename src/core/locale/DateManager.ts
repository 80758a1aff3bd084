/*
 * Writes dates as text in the language of a code, with the Buddhist year where a form calls for
 * it. A value is read by `readDate` and written by `format`, which the fixed forms call with their
 * pattern and the locale from `localeCase`. Forms that show the year of the era go through
 * `withYearOfEra`, and a stay is put together from two of those. The one exported instance stores
 * nothing between calls, though `daysFormat` looks up the session's language each time.
 */
import type {
  Duration,
  FormatDistanceOptions,
  FormatDistanceStrictOptions,
  FormatDurationOptions,
  FormatOptions,
  Locale,
} from 'date-fns';
import { format } from 'date-fns/format';
import { formatDistance } from 'date-fns/formatDistance';
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { formatDuration } from 'date-fns/formatDuration';
import { session } from '../session';
import { DateCalculations } from './DateCalculations';
import { localeCase } from './localeCase';
import { type DateValue, readDate } from './readDate';

/**
 * A language given as a library locale, as a code, or both.
 */
type LocaleChoice = { locale?: Locale; localeStr?: string };

/** Years that the Buddhist era is ahead. */
const BUDDHIST_ERA = 543;

/** Dates as people read them, in the language of a code such as "th". No date gives no text; an invalid one throws. */
class DateForms extends DateCalculations {
  readonly localeCase = localeCase;

  getLocale({ locale, localeStr }: LocaleChoice): Locale {
    // The locale object wins over the code when both are given.
    return locale ?? localeCase(localeStr);
  }
  isThaiLocale({ locale, localeStr }: LocaleChoice): boolean {
    // Either sign is enough, and the code must match exactly: "TH" does not count as Thai.
    return localeStr === 'th' || locale?.code === 'th';
  }
  /** Only the year of the result means something: 29 February has no counterpart in the other era. */
  thaiYearFormat(date: Date, choice: LocaleChoice): Date {
    // 29 February 2024 would come out as 28 February 2567, which is why callers take the day and
    // month from the original date.
    return this.isThaiLocale(choice) ? this.addYears(date, BUDDHIST_ERA) : date;
  }

  /**
   * Patterns use the library's own letters, such as "dd/MM/yyyy", where `Datetime` takes
   * "DD/MM/YYYY". An invalid date is still an object, so it passes the test for a missing one and
   * makes the library throw a RangeError.
   */
  format(date: DateValue, pattern: string, options?: FormatOptions): string {
    const read = readDate(date);
    return read ? format(read, pattern, options) : '';
  }

  dayFormat(date: DateValue, code?: string): string {
    return this.format(date, 'EEE', { locale: localeCase(code) });
  }
  daysFormat(date: DateValue): string {
    return this.dayFormat(date, session.locale);
  }
  monthFormat(date: DateValue, code?: string): string {
    return this.format(date, 'MMM', { locale: localeCase(code) });
  }
  getShortMonth(date: DateValue, code?: string): string {
    return this.monthFormat(date, code);
  }
  monthLongFormat(date: DateValue, code?: string): string {
    return this.format(date, 'MMMM', { locale: localeCase(code) });
  }
  getFullMonth(date: DateValue, code?: string): string {
    return this.monthLongFormat(date, code);
  }
  getTimeFormat(date: DateValue): string {
    return this.format(date, 'HH:mm');
  }
  /**
   * Stays in the common era in Thai too: 2025, not 2568.
   */
  yearFormat(date: DateValue): string {
    return this.format(date, 'yyyy');
  }

  fullDateFormat(date: DateValue, code?: string): string {
    return this.withYearOfEra(date, 'd MMM', code);
  }
  fullDateLongFormat(date: DateValue, code?: string): string {
    return this.withYearOfEra(date, 'd MMMM', code);
  }
  /**
   * The remainder is taken after the change of era: 2568 gives 68 in Thai, 2025 gives 25 in
   * English.
   */
  fullDateShortYearFormat(date: DateValue, code?: string): string {
    return this.withYearOfEra(date, 'd MMM', code, 100);
  }
  fullDateWithTimeFormat(date: DateValue, code?: string): string {
    return this.format(date, 'dd MMMM yyyy HH:mm', { locale: localeCase(code) });
  }
  /**
   * The quotes make T a plain letter; unquoted it would be read as a pattern token.
   */
  fullDateShortTimeFormat(date: DateValue): string {
    return this.format(date, "dd/MM/yyyy'T'HH:mm");
  }
  fullDateSeperateDashedFormat(date: DateValue): string {
    return this.format(date, 'dd-MM-yyyy');
  }
  /**
   * Differs from `fullDateFormat` in Thai alone, where this one keeps the year 2025.
   */
  fullDatePickerFormat(date: DateValue, code?: string): string {
    return this.format(date, 'd MMM yyyy', { locale: localeCase(code) });
  }

  /** A stay: "5-8 Mar 2025", or both dates in full when they lie in different months. */
  fullDateFormatInclude(start: DateValue, end: DateValue, code?: string): string {
    const [from, to] = [readDate(start), readDate(end)];
    // Without an end the start stands alone; without a start the result is empty, even when there
    // is an end.
    if (!from || !to) return this.fullDateFormat(from, code);
    // The same month means the same year as well, so March 2024 to March 2025 is written in full.
    const first = this.isSameMonth(from, to) ? `${from.getDate()}-` : `${this.fullDateFormat(from, code)} - `;
    return first + this.fullDateFormat(to, code);
  }

  formatDuration(duration: Duration, code?: string, options?: FormatDurationOptions): string {
    // The locale comes after the spread, so one inside the options cannot override the code.
    return formatDuration(duration, { ...options, locale: localeCase(code) });
  }
  formatDistance(a: Date, b: Date, code?: string, options?: FormatDistanceOptions): string {
    return formatDistance(a, b, { ...options, locale: localeCase(code) });
  }
  formatDistanceStrict(a: Date, b: Date, code?: string, options?: FormatDistanceStrictOptions): string {
    return formatDistanceStrict(a, b, { ...options, locale: localeCase(code) });
  }

  private withYearOfEra(date: DateValue, pattern: string, code?: string, modulo?: number): string {
    const read = readDate(date);
    if (!read) return '';
    const year = this.thaiYearFormat(read, { localeStr: code }).getFullYear();
    // Day and month come from the date as read and the year is appended as a number, so the shift
    // of era cannot change the day.
    return `${this.format(read, pattern, { locale: localeCase(code) })} ${modulo ? year % modulo : year}`;
  }
}

export const DateManager = new DateForms();
