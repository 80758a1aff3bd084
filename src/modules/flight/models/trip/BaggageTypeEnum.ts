/** The kinds of free baggage. */
export const BaggageTypeEnum = {
  CARRYON_BAGGAGE: 'CARRYON_BAGGAGE',
  PERSONAL_BAGGAGE: 'PERSONAL_BAGGAGE',
  LOAD_BAGGAGE: 'LOAD_BAGGAGE',
} as const;
export type BaggageTypeEnum = (typeof BaggageTypeEnum)[keyof typeof BaggageTypeEnum];
