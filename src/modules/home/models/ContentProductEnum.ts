/** The products of flash-sale items. */
export const ContentProductEnum = { flight: 'flight', hotel: 'hotel', tour: 'tour', car_rental: 'car_rental' } as const;
