/**
 * Sort directions, usable both as runtime values and as a type.
 */
export const SortOrderEnum = {
  ASC: 'ASC',
  DESC: 'DESC',
} as const;
export type SortOrderEnum = (typeof SortOrderEnum)[keyof typeof SortOrderEnum];
