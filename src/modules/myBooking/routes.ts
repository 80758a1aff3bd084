/** The routes of the find-a-booking stack. */
export const RetrieveBooking = { SearchBooking: 'SearchBooking' } as const;
export type RetrieveBookingParams = { SearchBooking: undefined };
