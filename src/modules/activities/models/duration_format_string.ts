/*
 * Spells out a length of time in seconds as words for a locale, with a capital first letter.
 */
import { DateManager } from '@/core/locale/DateManager';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';

/** "1 hour 30 minutes"; empty for no time at all. */
export function duration_format_string(seconds: number, locale: string): string {
  // Put this way round, the test also catches NaN, which `seconds <= 0` would let through.
  if (!(seconds > 0)) return '';
  const words = DateManager.formatDuration(DateManager.intervalToDuration({ start: 0, end: seconds * 1000 }), locale);
  return TextFormatUtil.firstLetterUpperCase(words.toLowerCase());
}
