/*
 * Holds the fixed texts that the booking models share: states, price bases, discount codes with
 * their labels, and refusals of a save. `bookingStates` translates the service's statuses into the
 * state tables, and views and records compare with these values. Three tables also give their name
 * to a type, the union of their values.
 */
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';

/**
 * The union of a table's values. It needs `as const` on the table; without it the values widen to
 * `string` and any text would pass.
 */
type ValueOf<Table> = Table[keyof Table];

const { PENDING, COMPLETED, UPCOMING, PASSED, CANCELED } = BookingStatusEnum;

/** A stay is never "on its way". */
export const HotelBookingStatusEnum = { PENDING, COMPLETED, UPCOMING, PASSED, CANCELED } as const;
export type HotelBookingStatusEnum = ValueOf<typeof HotelBookingStatusEnum>;

/**
 * The start of a key does not tell the broad status: `bookingState` pairs
 * `COMPLETEDCONFIRMSOMEROOM` with `PENDING`, for a booking that is cancelled in part.
 */
export const BooingStatusDetail = {
  WAITINGFORPAYMENT: 'WaitingforPayment',
  COMPLETEDCOMPLETED: 'Confirm',
  COMPLETEDWAITINGFORVOUCHER: 'WaitingforVoucher',
  COMPLETEDCONFIRMSOMEROOM: 'ConfirmSomeRoom',
  UPCOMING: 'Upcoming',
  PASSED: 'Passed',
  /** The time to pay ran out. */
  CANCELED: 'CanceledPaymentExpire',
  CANCELEDNOTCOMPLETED: 'Canceled',
  CANCELEDREFUND: 'CanceledRefund',
} as const;
export type BooingStatusDetail = ValueOf<typeof BooingStatusDetail>;

export const BooingStatusRoomDetail = {
  WAITINGFORPAYMENT: 'WaitingforPayment',
  WAITINGFORVOUCHER: 'WaitingforVoucher',
  COMPLETED: 'Completed',
  CANCELED: 'Canceled',
  WAITINGFOREFUND: 'WaitingforRefund',
  REFUND: 'Refund',
} as const;
export type BooingStatusRoomDetail = ValueOf<typeof BooingStatusRoomDetail>;

/** The basis of a price that is shown. */
export const PriceFormat = { AVERRAGEPERNIGHT: 'PerNight', TOTALPRICE: 'totalPrice' } as const;

/**
 * `discountRecords` sends these as `DiscountTypeCode`.
 */
export const enumDiscount = { KUDORA: 'KUDORA', COUPON: 'COUPON', MEMBER: 'MEMBER' } as const;

/**
 * The endings are the discount codes in lower case, since `ModelDiscounts` builds the same keys
 * from the reply. `detailsTotalAmount` finds the order of a row by comparing them.
 */
export const enumKeyLabelDiscount = {
  KUDORA: 'hotel.booking.discount.kudora',
  COUPON: 'hotel.booking.discount.coupon',
  MEMBER: 'hotel.booking.discount.member',
} as const;

/** Why the booking service refuses a save. */
export const enumERRORSaveContactInfo = {
  NOTSAVE: 'NOTSAVE',
  USE_COUPUN_SUCCESS: 'USE_COUPON_SUCCESS',
  USE_COUPUN_ERROR: 'USE_COUPON_ERROR',
  CHECK_COUPUN_ERROR: 'CHECK_COUPON_ERROR',
  NOTLOGIN: 'NOTLOGIN',
  USE_KUDORA_ERROR: 'USE_KUDORA_ERROR',
  CHECK_KUDORA_ERROR: 'CHECK_KUDORA_ERROR',
  BOOKING_EXPIRED: 'BOOKING_EXPIRED',
} as const;
