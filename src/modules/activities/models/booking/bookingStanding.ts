/*
 * Derives a booking's status, its payment state and the days left from the raw status texts and
 * dates. Failed bookings are settled first, then the unconfirmed ones by payment, and the
 * confirmed ones by date last.
 */
import { readDate } from '@/core/locale/readDate';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { ActivityBooking } from './ActivityBooking';

const { PENDING, CANCELED, UPCOMING, PASSED, COMPLETED } = BookingStatusEnum;
const FAILED = ['VENDOR_REFUSED', 'PRECONFIRM_FAILED', 'CONFIRM_FAILED', 'EXPIRED', 'CANCELLED'];
const DAY = 86_400_000;

export interface BookingStanding {
  readonly status: BookingStatusEnum;
  readonly payment: 'waitingForPayment' | 'waitingForVoucher' | 'paid' | 'canceled' | 'expired';
  /** Calendar days from today to the first visit. */
  readonly daysLeft: number;
}

/**
 * Puts the local calendar date on the UTC scale, where days have equal length. Differences are
 * thus whole numbers, even across a clock change: 23:00 today to 01:00 tomorrow is 1.
 */
const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY;

/** A date without a time ends with its day. */
function isOver(text: string, now: Date): boolean {
  // A missing or unreadable date counts as not over, so it expires nothing.
  const end = readDate(text);
  if (!end) return false;
  return text.includes(':') ? now > end : dayNumber(now) > dayNumber(end);
}

/** Where a booking stands now. From `daysAhead` days before its first visit, a confirmed one is upcoming. */
export function bookingStanding(booking: ActivityBooking, daysAhead?: number, now = new Date()): BookingStanding {
  const { bookingStatus, paymentStatus, paymentExpired, startDate, endDate } = booking;
  const start = readDate(startDate);
  // NaN fails the comparison with `daysAhead`, so a confirmed booking without a readable start
  // never becomes upcoming.
  const daysLeft = start ? dayNumber(start) - dayNumber(now) : Number.NaN;
  const stands = (status: BookingStatusEnum, payment: BookingStanding['payment']) => ({ status, payment, daysLeft });

  if (FAILED.includes(bookingStatus)) return stands(CANCELED, bookingStatus === 'EXPIRED' ? 'expired' : 'canceled');
  if (bookingStatus !== 'CONFIRMED') {
    const isPaid = paymentStatus === 'PAID' || [paymentStatus, bookingStatus].includes('WAITING_FOR_VOUCHER');
    if (isPaid) return stands(PENDING, 'waitingForVoucher');
    return isOver(paymentExpired, now) ? stands(CANCELED, 'expired') : stands(PENDING, 'waitingForPayment');
  }
  if (isOver(endDate, now)) return stands(PASSED, 'paid');
  return stands(daysAhead !== undefined && daysLeft <= daysAhead ? UPCOMING : COMPLETED, 'paid');
}
