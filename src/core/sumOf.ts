/** The sum of a value over all entries. */
export const sumOf = <T>(entries: Iterable<T>, value: (entry: T) => number): number =>
  [...entries].reduce((sum, entry) => sum + value(entry), 0);
