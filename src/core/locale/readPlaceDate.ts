import { OffsetDate } from './OffsetDate';
import { readValidDate } from './readValidDate';

const IN_UTC = /(?:Z|[+-]00(?::?00)?)$/;

/**
 * A time or a day at a place. Where the text ends in an offset, its hours and its day are those written there, wherever
 * the phone is; UTC is no place's clock, and stays on the phone's as a text without an offset does.
 */
export function readPlaceDate(text: string): Date | undefined {
  const date = readValidDate(text);
  return date && !IN_UTC.test(text) ? OffsetDate.from(text, date) : date;
}
