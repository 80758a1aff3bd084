import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { session } from '../session';
import { DateChecks } from './DateChecks';
import { DateManager } from './DateManager';
import { loadLocaleCase, localeCase } from './localeCase';
import { NumberFormat } from './NumberFormat';
import { OffsetDate } from './OffsetDate';
import { readByPattern } from './readByPattern';
import { type DateValue, readDate } from './readDate';
import { readTypedDate } from './readTypedDate';

const DAY = 86_400_000;
const UNITS = { seconds: 1000, minutes: 60_000, hours: 3_600_000, day: DAY, days: DAY };

/**
 * Dates that come as texts, from the services or from people. Formats are in the language that `init` last took over,
 * in patterns such as "D MMM YYYY"; a missing or unreadable value gives no date and no text.
 */
class DateTexts extends DateChecks {
  locale = session.locale;
  readonly DDMMM = 'D MMM  ';

  async init(): Promise<void> {
    this.locale = session.locale || 'en';
    await loadLocaleCase(this.locale);
  }

  now(): Date {
    return new Date();
  }
  min(dates: readonly Date[]): Date {
    return new Date(Math.min(...dates.map(Number)));
  }

  /** The value on the phone's clock; the current moment when there is none. */
  newDate(value?: DateValue, pattern?: string): Date | undefined {
    if (!value) return new Date();
    return usable(pattern && typeof value === 'string' ? readByPattern(value, pattern) : readDate(value));
  }

  /** With `keepZone` the hours and the day stay as written, whatever the phone's time zone. */
  createDatetime(value: DateValue, keepZone = true): Date | undefined {
    const date = usable(readDate(value));
    if (!date) return undefined;
    if (!keepZone) return new Date(date);
    return typeof value === 'string' ? OffsetDate.from(value, date) : date;
  }
  createDatetimeFromCustomFormat(value: string, pattern: string, utc = false): Date {
    return readByPattern(value, pattern, utc);
  }
  getDateMoment(value: DateValue, keepZone = true): Date | undefined {
    return value instanceof Date ? value : this.createDatetime(value, keepZone);
  }

  /** "05/03/2025" as the moment at which that day starts on this phone. */
  stringFormatToISO(text: string): string {
    return usable(readTypedDate(text))?.toISOString() ?? '';
  }
  isoToStringFormat(value: string): string {
    const isDateAlone = /^[\d-]+$/.test(value);
    const date = this.createDatetime(isDateAlone ? `${value}Z` : value);
    return date ? [date.getUTCDate(), date.getUTCMonth() + 1, date.getUTCFullYear()].join('/') : '//';
  }

  getDate(date: Date): number {
    return date.getDate();
  }
  getDay(date: Date): number {
    return date.getDay();
  }
  getMonth(date: Date): number {
    return date.getMonth();
  }
  /** The year as people count it: in the Buddhist era in Thai. */
  getYears(date: Date): number {
    return DateManager.thaiYearFormat(date, { localeStr: this.locale }).getFullYear();
  }

  /** Writes a date; without a value, the current moment. */
  format(value: DateValue, pattern: string): string {
    return this.write(readDate(value ?? new Date()), pattern);
  }
  formatParseZone(value: DateValue, pattern: string): string {
    return this.write(this.createDatetime(value), pattern);
  }
  getHHmm(value: DateValue): string {
    return this.formatParseZone(value, 'HH:mm');
  }
  formatToHHMM(value: DateValue): string {
    return this.formatParseZone(value, 'HH:mm');
  }
  formatToH(value: DateValue): string {
    return this.formatParseZone(value, 'H');
  }
  formatToDDMMMYYYYString(value: DateValue): string {
    return this.write(this.getDateMoment(value, false), 'D MMM YYYY');
  }
  formatToDDMMMYYString(value: DateValue): string {
    return this.write(this.getDateMoment(value, false), 'D MMM YY');
  }
  formatToYYYYMMDDString(value: DateValue): string {
    return this.write(this.getDateMoment(value, false), 'YYYY-MM-DD');
  }
  toDDMMMYYYYLocaltime(value: DateValue, withTime = true): string {
    const date = this.createDatetime(value, false);
    if (!date) return '';
    return this.write(date, this.DDMMM) + this.getYears(date) + (withTime ? this.write(date, ' HH:mm') : '');
  }

  /** `a` minus `b`, cut to whole units unless `precise`. "days" counts calendar days, "day" runs of 24 hours. */
  diff(a: DateValue, b: DateValue, unit: keyof typeof UNITS = 'minutes', precise = false): number | undefined {
    const [later, earlier] = [this.newDate(a), this.newDate(b)];
    if (!later || !earlier) return undefined;
    if (unit === 'days') return differenceInCalendarDays(later, earlier);
    const difference = (later.getTime() - earlier.getTime()) / UNITS[unit];
    return precise ? difference : Math.trunc(difference) || 0;
  }

  /** A countdown: "01:02:05", with the days in front from one day on. */
  stopwatchFormat(seconds: number): string {
    const days = Math.floor(seconds / 86_400);
    const groups = [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60];
    if (days > 0) groups.unshift(days);
    return groups.map((group) => NumberFormat.leadingZero(group, 2)).join(':');
  }

  private write(value: Date | undefined, pattern: string): string {
    const date = usable(value);
    if (!date) return '';
    // The library knows the same letters, but writes days and years in lower case.
    const letters = pattern.replace(/[DY]/g, (letter) => letter.toLowerCase());
    return format(date, letters, { locale: localeCase(this.locale) });
  }
}

function usable(date: Date | undefined): Date | undefined {
  return isValid(date) ? date : undefined;
}

export const Datetime = new DateTexts();
