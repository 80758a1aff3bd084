/** What a flight can have on board. */
export const FacilityEnum = {
  BAGGAGE: 'BAGGAGE',
  ENTERAINMENT: 'entertainment',
  MEAL: 'meal',
  WIFI: 'wifi',
  POWER: 'power',
} as const;
export type FacilityEnum = (typeof FacilityEnum)[keyof typeof FacilityEnum];
