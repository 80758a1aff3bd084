import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { DateManager } from '@/core/locale/DateManager';
import { type DateValue, readDate } from '@/core/locale/readDate';

/** The days from the check-in to the check-out. */
export interface StayInterval {
  start?: Date;
  end?: Date;
}

/** A later year does not fit `dayText`: the text could not be read again. */
const isDay = (date?: Date) => date !== undefined && date.getFullYear() <= 9999;

/** Empty unless both days can be read. */
export function stayInterval(checkIn: DateValue, checkOut: DateValue): StayInterval {
  const [start, end] = [readDate(checkIn), readDate(checkOut)];
  return isDay(start) && isDay(end) ? { start, end } : {};
}

/** Counts calendar days, and never fewer than one night: prices are divided by it. */
export function nightsBetween(checkIn: DateValue, checkOut: DateValue): number {
  const { start, end } = stayInterval(checkIn, checkOut);
  return start && end ? Math.max(differenceInCalendarDays(end, start), 1) : 1;
}

/** A day as the services write it. */
export const dayText = (date: DateValue): string => DateManager.format(date, 'yyyy-MM-dd');
