import { type DayDescription, dayKey } from '@/common/components/UI/calendar/days';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { readDate } from '@/core/locale/readDate';
import { ExCludeTicket, InCludeTicket, TwoAdult } from '../occupancy';
import type { TourPeriod } from './TourPeriod';

export type DepartureDays = Readonly<Record<string, DayDescription & { readonly periodID: string }>>;

/** What an adult in a twin room pays: with the flight, or without where that is all there is. */
function dayPrice(period: TourPeriod): string {
  const withTicket = period.line(TwoAdult, InCludeTicket);
  const { price, discount } = withTicket.price > 0 ? withTicket : period.line(TwoAdult, ExCludeTicket);
  return price > 0 ? NumberFormat.numberWithCommas(price - discount, false) : '';
}

/** The calendar's entries. If two periods leave on one day, the first owns it. */
export function departureDays(periods: readonly TourPeriod[], fullText: string): DepartureDays {
  const days: Record<string, DepartureDays[string]> = {};
  for (const period of periods) {
    const { periodID, isFull, dcUpdatePrice } = period;
    const day = readDate(period.dateFrom);
    if (!day) continue;
    const text = isFull ? fullText : dayPrice(period);
    days[dayKey(day)] ??= { periodID, text, full: isFull, available: !isFull, isSpecial: dcUpdatePrice > 0 };
  }
  return days;
}
