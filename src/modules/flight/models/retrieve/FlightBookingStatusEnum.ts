/** Where a booking stands, as the flight service says. */
export const FlightBookingStatusEnum = {
  ALL: 'all',
  ACTIVE: 'active',
  PAID: 'paid',
  VOID: 'void',
  /** The e-tickets are there. */
  TICKETED: 'ticketed',
  DEFAULT: 'default',
} as const;
