/** A search place: a whole city or one airport. */
export const AirportTypeEnum = {
  city: 'city',
  airport: 'airport',
} as const;
export type AirportTypeEnum = (typeof AirportTypeEnum)[keyof typeof AirportTypeEnum];
