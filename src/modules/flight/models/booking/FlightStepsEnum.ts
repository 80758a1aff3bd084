/** The steps of a booking. */
export const FlightStepsEnum = {
  BOOKING: 'booking',
  ADDON: 'addon',
  CONFIRMATION: 'confirmation',
  PAYMENT: 'payment',
} as const;
export type FlightStepsEnum = (typeof FlightStepsEnum)[keyof typeof FlightStepsEnum];
