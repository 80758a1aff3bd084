import { readDate } from '@/core/locale/readDate';
import type { Fields } from '@/core/network/Fields';

/** A reply's date; none for one that cannot be read, which could not be drawn either. */
export function dateOf(fields: Fields, path: string): Date | undefined {
  const date = readDate(fields.text(path));
  return date && !Number.isNaN(date.getTime()) ? date : undefined;
}

export const newestFirst = <Item>(items: readonly Item[], when: (item: Item) => Date | undefined): Item[] =>
  [...items].sort((one, other) => (when(other)?.getTime() ?? 0) - (when(one)?.getTime() ?? 0));
