import { parseISO } from 'date-fns/parseISO';

/** A date as records hold it: a date, a time in milliseconds, an ISO 8601 text, or none. */
export type DateValue = Date | number | string | null | undefined;

/** Full date-times on a day that every month has: the engine would turn 31 February into 3 March. */
const PLAIN = /^\d{4}-\d\d-(?:[01]\d|2[0-8])T\d\d:\d\d:\d\d(?:\.\d{3})?(?:Z|[+-]\d\d:\d\d)?$/;

/**
 * No value gives none, an unreadable text an invalid date. A text without an offset is on the phone's clock; a date
 * alone is the start of that day there.
 */
export function readDate(value: DateValue): Date | undefined {
  if (value instanceof Date) return value;
  if (typeof value === 'number') return new Date(value);
  if (!value) return undefined;
  return PLAIN.test(value) ? new Date(value) : parseISO(value); // the engine reads ten times faster
}
