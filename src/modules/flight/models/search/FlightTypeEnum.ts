/** Return trip, one way, several cities. */
export const FlightTypeEnum = {
  RT: 'RT',
  OW: 'OW',
  MW: 'MW',
} as const;
export type FlightTypeEnum = (typeof FlightTypeEnum)[keyof typeof FlightTypeEnum];
