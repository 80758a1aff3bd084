/** An offer for all its journeys, or one part of a return trip that is priced as two offers. */
export const SearchResponseTypeEnum = {
  NORMAL: 'NORMAL',
  SPLIT_DEPARTURE: 'SPLIT_DEPARTURE',
  SPLIT_RETURN: 'SPLIT_RETURN',
} as const;
export type SearchResponseTypeEnum = (typeof SearchResponseTypeEnum)[keyof typeof SearchResponseTypeEnum];
