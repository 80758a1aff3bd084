import { Datetime } from '@/core/locale/Datetime';

const WRITTEN = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d):(\d\d))?/;

/**
 * The flight service's date-times ("2026-03-05T01:30:00+09:00") as the clock and the calendar of the airport show
 * them, wherever the phone is. A missing or unreadable one gives an empty text.
 */
export const FlightDatetime = {
  /** "01:30" */
  time(text = ''): string {
    const [, , hour, minute] = WRITTEN.exec(text) ?? [];
    return hour ? `${hour}:${minute}` : '';
  },
  /** 0 to 23; 0 when there is none. */
  hour(text = ''): number {
    return Number(WRITTEN.exec(text)?.[2] ?? 0);
  },
  /** "2026-03-05": such texts compare as days do. */
  day(text = ''): string {
    return WRITTEN.exec(text)?.[1] ?? '';
  },
  /** "5 Mar 2026" */
  date(text?: string): string {
    return Datetime.formatParseZone(text, 'D MMM YYYY');
  },
  /** "5 Mar 26" */
  shortDate(text?: string): string {
    return Datetime.formatParseZone(text, 'D MMM YY');
  },
  /** The moment in milliseconds, for sorting; 0 when there is none. */
  moment(text = ''): number {
    return Date.parse(text) || 0;
  },
};
