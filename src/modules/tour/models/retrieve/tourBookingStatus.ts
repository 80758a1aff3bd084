import { Datetime } from '@/core/locale/Datetime';
import type { DateValue } from '@/core/locale/readDate';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { TourBookingRecord } from '../booking/TourBookingRecord';

/** "Pending" waits for the operator, "PendingResponsed" for the money. */
export type TourBookingStatus = 'Pending' | 'PendingResponsed' | 'Completed' | 'Upcoming' | 'Passed' | 'Canceled';

/** Calendar days from today, on the phone's clock; -1 for no date. */
export const dateDiffFn = (date: DateValue): number =>
  (date ? Datetime.diff(date, new Date(), 'days') : undefined) ?? -1;

/** A paid trip is upcoming from `daysAhead` days before it leaves until its last day. */
export function tourBookingStatus(booking: TourBookingRecord, daysAhead?: number): TourBookingStatus {
  const { state, installment, showcase } = booking;
  if (state === 'CANCEL' || installment.hasOverTime) return 'Canceled';
  if (state !== 'COMPLETE')
    return installment.hasInstallment || state === 'CONFIRM' || state === 'UPDATE' ? 'PendingResponsed' : 'Pending';
  if (dateDiffFn(showcase.periodEnd) < 0) return 'Passed';
  return daysAhead !== undefined && dateDiffFn(showcase.periodStart) <= daysAhead ? 'Upcoming' : 'Completed';
}

/** The status as the strip over a booking knows it, which has nothing to say of a trip that has begun. */
export function stripStatus(status: TourBookingStatus, { showcase }: TourBookingRecord): BookingStatusEnum {
  if (status === 'PendingResponsed') return BookingStatusEnum.PENDING;
  return status === 'Upcoming' && dateDiffFn(showcase.periodStart) < 0 ? BookingStatusEnum.ONTRIP : status;
}
