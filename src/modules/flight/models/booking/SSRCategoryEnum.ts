/** The kinds of extra service. */
export const SSRCategoryEnum = {
  UNKNOWN: 'UNKNOWN',
  BAGGAGE: 'BAGGAGE',
  BAGGAGE_SPECIAL: 'BAGGAGE_SPECIAL',
  MEAL: 'MEAL',
  SEAT: 'SEAT',
  INSURANCE: 'INSURANCE',
  PRIORITY_BOARDING: 'PRIORITY_BOARDING',
  FLEXIBLE: 'FLEXIBLE',
  REFUND: 'REFUND',
  INFANT: 'INFANT',
} as const;
/**
 * Shares its name with the object above and is derived from its values, so a new entry there
 * widens this type too.
 */
export type SSRCategoryEnum = (typeof SSRCategoryEnum)[keyof typeof SSRCategoryEnum];
