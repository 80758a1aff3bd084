import { OffsetDate } from './OffsetDate';
import { plainDay } from './plainDay';
import { readPlaceDate } from './readPlaceDate';

/** A day at a place, where `readPlaceDate` reads a time. Midnight in UTC is that day too, wherever the phone is. */
export function readPlaceDay(text: string): Date | undefined {
  const date = readPlaceDate(text);
  return date instanceof OffsetDate ? date : readPlaceDate(plainDay(text));
}
