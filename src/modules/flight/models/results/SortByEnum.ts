/** What the live search is asked to order its offers by. */
export const SortByEnum = {
  PRICE: 'PRICE',
  NUMBER_OF_STOP: 'NUMBER_OF_STOP',
  TRIP_DURATION: 'TRIP_DURATION',
  DEPARTURE_DATE: 'DEPARTURE_DATE',
  TRIP_DURATION_LEG_ONE: 'TRIP_DURATION_LEG_ONE',
} as const;
export type SortByEnum = (typeof SortByEnum)[keyof typeof SortByEnum];
