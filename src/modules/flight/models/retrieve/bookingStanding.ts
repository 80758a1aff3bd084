import { Datetime } from '@/core/locale/Datetime';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { FlightBooking } from './FlightBooking';
import { FlightBookingStatusEnum } from './FlightBookingStatusEnum';

const { PENDING, CANCELED, UPCOMING, ONTRIP, PASSED, COMPLETED } = BookingStatusEnum;

export interface BookingStanding {
  readonly status?: BookingStatusEnum;
  /** Days from today to the first departure, once that is near; -1 otherwise. */
  readonly diffInDay: number;
}

/** Where a booking stands today. From `daysAhead` days before it departs, a ticketed one is upcoming. */
export function bookingStanding(booking: FlightBooking | undefined, daysAhead: number): BookingStanding {
  const later = (status?: BookingStatusEnum): BookingStanding => ({ status, diffInDay: -1 });
  const { reserved, paid, firstFlyDate, lastFlyDate } = booking?.reservation ?? {};
  if (!booking || !reserved) return later();
  if (!paid) return later(booking.isExpired ? CANCELED : PENDING);
  const now = new Date();
  // Days are counted on the clock of the airport, as its dates are shown.
  const until = (flight: string | undefined, unit: 'days' | 'seconds') =>
    Datetime.diff(Datetime.createDatetime(flight), now, unit) ?? 0;
  const [days, lastDays] = [until(firstFlyDate, 'days'), until(lastFlyDate, 'days')];
  const [seconds, lastSeconds] = [until(firstFlyDate, 'seconds'), until(lastFlyDate, 'seconds')];
  const isNear = days >= 0 && days <= daysAhead && booking.bookingStatus === FlightBookingStatusEnum.TICKETED;
  const diffInDay = isNear ? days : -1;
  if (isNear && seconds > 0) return { status: UPCOMING, diffInDay };
  if (days <= 0 && lastDays >= 0 && seconds <= 0 && lastSeconds >= 0) return { status: ONTRIP, diffInDay };
  return { status: lastDays < 0 ? PASSED : COMPLETED, diffInDay };
}
