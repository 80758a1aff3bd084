/** The products, as the list of bookings names them. */
export const productItems = ['Flight', 'Hotel', 'Car_Rental', 'Tour', 'Activities'] as const;
export type ProductType = (typeof productItems)[number];
