import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { CarBookingRecord } from './CarBookingRecord';

type Booking = Pick<CarBookingRecord, 'canceled' | 'start' | 'end' | 'bookingExpiredDate' | 'paymentChannel'>;

export interface CarStanding {
  readonly status: BookingStatusEnum;
  /** Calendar days to the pick-up of an upcoming booking; else -1. */
  readonly diffInDay: number;
}

const { PENDING, COMPLETED, UPCOMING, ONTRIP, PASSED, CANCELED } = BookingStatusEnum;

/** It is paid in the app, and was not yet when it was read. */
export const isUnpaid = ({ paymentChannel: { type, status } }: Pick<Booking, 'paymentChannel'>): boolean =>
  type === 'PAY_NOW' && status !== 'COMPLETED';

/** Where a booking stands. It is upcoming from `upcomingDays` before the pick-up; without that number, never. */
export function carStanding(booking: Booking, upcomingDays: number | undefined, now = new Date()): CarStanding {
  const { canceled, start = now, end = now, bookingExpiredDate } = booking;
  const is = (status: BookingStatusEnum, diffInDay = -1) => ({ status, diffInDay });
  const secondsTo = (instant: Date) => differenceInSeconds(instant, now);

  if (canceled) return is(CANCELED);
  if (isUnpaid(booking)) return is(bookingExpiredDate && secondsTo(bookingExpiredDate) <= 0 ? CANCELED : PENDING);
  if (secondsTo(start) > 0) {
    const days = differenceInCalendarDays(start, now);
    if (upcomingDays !== undefined && days <= upcomingDays) return is(UPCOMING, days);
  } else if (secondsTo(end) >= 0) return is(ONTRIP);
  return is(secondsTo(end) < 0 ? PASSED : COMPLETED);
}
