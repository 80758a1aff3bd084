/*
 * Reads dates out of replies and sorts items by date.
 */
import { readValidDate } from '@/core/locale/readValidDate';
import type { Fields } from '@/core/network/Fields';

export const dateOf = (fields: Fields, path: string): Date | undefined => readValidDate(fields.text(path));

/**
 * Sorts a copy; an item without a date counts as time 0 and so comes after present-day ones.
 */
export const newestFirst = <Item>(items: readonly Item[], when: (item: Item) => Date | undefined): Item[] =>
  [...items].sort((one, other) => (when(other)?.getTime() ?? 0) - (when(one)?.getTime() ?? 0));
