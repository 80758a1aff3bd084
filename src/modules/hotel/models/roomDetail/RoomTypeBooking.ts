/** How a room offer is sold. */
export const RoomTypeBooking = { PACKAGE: 'PACKAGE', SPLIT: 'SPLIT' } as const;
export type RoomTypeBooking = keyof typeof RoomTypeBooking;
