/** The leg of a result list, of a chosen offer and of a card. */
export const JourneyDirectionEnum = {
  DEPARTURE: 'departure',
  RETURN: 'return',
} as const;
export type JourneyDirectionEnum = (typeof JourneyDirectionEnum)[keyof typeof JourneyDirectionEnum];
