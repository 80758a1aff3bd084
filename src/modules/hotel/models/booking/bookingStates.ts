import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import {
  BooingStatusDetail as Detail,
  BooingStatusRoomDetail as Room,
  HotelBookingStatusEnum as Status,
} from './bookingEnums';

/** A confirmed stay is upcoming from so many days before the check-in. */
const SOON = 2;

export const daysUntil = (day: Date): number => differenceInCalendarDays(day, new Date());

/** A stay lasts to the end of its last day. */
export interface StayDays {
  readonly checkInDate?: Date;
  readonly checkOutDate?: Date;
}

/** Where a booking stands, broadly and in detail; nowhere for a status that is not known. */
export function bookingState(status: string, paymentStatus: string, stay: StayDays): readonly [Status?, Detail?] {
  const canceled = [Status.CANCELED, Detail.CANCELEDNOTCOMPLETED] as const;
  switch (status) {
    case 'IDLE':
    case 'WAITING_PAYMENT':
      return [Status.PENDING, Detail.WAITINGFORPAYMENT];
    case 'WAITING_CONFIRM':
    case 'WAITING_CONFIRMED':
      return paymentStatus === 'CANCEL' ? canceled : [Status.COMPLETED, Detail.COMPLETEDWAITINGFORVOUCHER];
    case 'CONFIRMED': {
      const { checkInDate: first, checkOutDate: last = first } = stay;
      if (!first || !last || daysUntil(first) > SOON) return [Status.COMPLETED, Detail.COMPLETEDCOMPLETED];
      return daysUntil(last) < 0 ? [Status.PASSED, Detail.PASSED] : [Status.UPCOMING, Detail.UPCOMING];
    }
    case 'CANCELED':
    case 'CANCELLED':
      return canceled;
    case 'PARTIAL_CANCEL':
      return [Status.PENDING, Detail.COMPLETEDCONFIRMSOMEROOM];
    default:
      return [];
  }
}

const ROOM_STATES = new Map<string, Room>([
  ['IDLE', Room.WAITINGFORPAYMENT],
  ['PENDING', Room.WAITINGFORPAYMENT],
  ['WAITING_PAYMENT', Room.WAITINGFORPAYMENT],
  ['WAITING_CONFIRM', Room.WAITINGFORVOUCHER],
  ['WAITING_CONFIRMED', Room.WAITINGFORVOUCHER],
  ['CONFIRMED', Room.COMPLETED],
  ['CANCELED', Room.CANCELED],
  ['CANCELLED', Room.CANCELED],
]);

export const roomState = (status: string): Room | undefined => ROOM_STATES.get(status);
