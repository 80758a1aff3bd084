import { DateManager } from '@/core/locale/DateManager';
import { Datetime } from '@/core/locale/Datetime';
import { PassengerTypeEnum } from './PassengerTypeEnum';

/** The first and the last day that a form accepts, as ISO date-times. */
export interface DateRange {
  readonly min: string;
  readonly max: string;
}
type Move = Parameters<typeof DateManager.add>[1];

const now = () => new Date();
const dayOf = (day?: string): Date => Datetime.newDate(day) ?? now();
const endOf = (day: Date): Date => DateManager.set(day, { hours: 23, minutes: 59, seconds: 59, milliseconds: 999 });
const range = (min: Date, max: Date): DateRange => ({ min: min.toISOString(), max: endOf(max).toISOString() });

/** The birth dates of travellers who still are of their kind on the trip's last day, a calendar day. */
export function birthDateRange(type: PassengerTypeEnum | undefined, lastDay?: string): DateRange {
  const day = dayOf(lastDay);
  const from = (move: Move) => DateManager.add(day, move);
  if (type === PassengerTypeEnum.INFANT)
    return range(DateManager.addDays(from({ years: -2 }), 1), Datetime.min([day, now()]));
  if (type === PassengerTypeEnum.CHILD) return range(DateManager.addDays(from({ years: -12 }), 1), from({ years: -2 }));
  return range(from({ years: -200 }), from({ years: -12 }));
}

/** Many countries want a passport that outlasts the trip by half a year. */
export function passportExpiryRange(lastDay?: string): DateRange {
  const day = dayOf(lastDay);
  return range(DateManager.add(day, { months: 6 }), DateManager.add(day, { years: 20 }));
}
