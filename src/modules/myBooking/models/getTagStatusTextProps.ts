/*
 * Chooses the line below a card's status tag from the booking's status, product and dates. Pending
 * bookings go through `pendingLine`, which compares the deadline with `now`; upcoming ones count
 * the days to their start. Other statuses give no line, except a completed car rental.
 */
import { Datetime } from '@/core/locale/Datetime';
import { t } from '@/core/locale/Translations';
import { upcomingText } from '@/modules/checkout/models/upcomingText';
import { BookingStatusEnum } from './BookingStatusEnum';
import type { MyBookingModel } from './MyBookingModel';

export interface StatusLine {
  readonly text: string;
  readonly isUnderWay?: boolean;
  /** The deadline to count down to, below the text. */
  readonly countsTo?: string;
}

const AT_THE_COUNTER = 'mybooking.status.pending.car.rental';

function waitsFor(model: MyBookingModel): string {
  if (model.type === 'Car_Rental') return AT_THE_COUNTER;
  if (model.type !== 'Tour') return 'mybooking.status.pending.timeleft';
  return model.alreadyResponse ? 'mybooking.status.pending.inprogress' : 'mybooking.status.pending.tour';
}

/**
 * A deadline equal to `now`, one that is no valid date and a missing one all read as expired.
 */
function pendingLine(model: MyBookingModel, now: Date): StatusLine {
  const { type, expiredDate } = model;
  const isDate = expiredDate instanceof Date;
  const text = t(isDate && expiredDate > now ? waitsFor(model) : 'mybooking.status.pending.expired');
  // These two products leave here without `countsTo`, so they never get a countdown.
  if (type === 'Car_Rental' || type === 'Tour') return { text };
  return { text, countsTo: isDate ? expiredDate.toISOString() : expiredDate };
}

/** What a card says below its tag, now. */
export function getTagStatusTextProps(model: MyBookingModel, now = new Date()): StatusLine | undefined {
  const { status, type, dateStartDate: start } = model;
  if (status === BookingStatusEnum.PENDING) return pendingLine(model, now);
  if (status === BookingStatusEnum.COMPLETED && type === 'Car_Rental') return { text: t(AT_THE_COUNTER) };
  if (status !== BookingStatusEnum.UPCOMING) return undefined;
  // A start that is not a date falls back to -1 and so counts as under way, while a difference of
  // 0 does not.
  const dateDiff = (start instanceof Date ? Datetime.diff(start, now, 'days') : undefined) ?? -1;
  return { text: upcomingText(dateDiff), isUnderWay: dateDiff < 0 };
}
