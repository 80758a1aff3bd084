import { t } from '@/core/locale/Translations';
import type { ModelTimeOfStay } from './ModelTimeOfStay';

export const CHECK_IN_TIMES = 'hotel.booking.hotel.checkIns';
export const CHECK_OUT_TIMES = 'hotel.booking.hotel.checkOuts';

/** "14:00 - 22:00", "From 14:00" or "Until 12:00"; no text without a time. */
export function timeRangeText(label: string, value1: string, value2: string): string {
  if (!value1 && !value2) return '';
  return t(label, { value1, value2, context: value1 && value2 ? 'fromTo' : value1 ? 'from' : 'to' });
}

/** "14.00" for "14:00:00". */
const clock = (time: string) => time.split(':').slice(0, 2).join('.');

/** The same with points. A second time counts only when it differs. */
export const dottedRangeText = (label: string, from: string, to: string): string =>
  timeRangeText(label, clock(from), to === from ? '' : clock(to));

/** A single time is the earliest for a check-in, and the latest for a check-out. */
export const stayTimes = ({ checkInFrom, checkInTo, checkOutFrom, checkOutTo }: ModelTimeOfStay) => ({
  checkIn: timeRangeText(CHECK_IN_TIMES, checkInFrom, checkInTo === checkInFrom ? '' : checkInTo),
  checkOut: timeRangeText(CHECK_OUT_TIMES, checkOutFrom === checkOutTo ? '' : checkOutFrom, checkOutTo),
});
