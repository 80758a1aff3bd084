/** Where a booking of any product stands. */
export const BookingStatusEnum = {
  PENDING: 'Pending',
  COMPLETED: 'Completed',
  UPCOMING: 'Upcoming',
  ONTRIP: 'Ontrip',
  PASSED: 'Passed',
  CANCELED: 'Canceled',
} as const;
export type BookingStatusEnum = (typeof BookingStatusEnum)[keyof typeof BookingStatusEnum];
