/** The routes of the bookings tab. */
export const MyBooking = { MyBookingMain: 'MyBookingMain' } as const;
export type MyBookingParams = { MyBookingMain: undefined };

/** The routes of the find-a-booking stack. */
export const RetrieveBooking = { SearchBooking: 'SearchBooking' } as const;
export type RetrieveBookingParams = { SearchBooking: undefined };
