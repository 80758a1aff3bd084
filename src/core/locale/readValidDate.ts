import { readDate } from './readDate';

/** A reply's date; none for one that cannot be read, which could not be drawn either. */
export function readValidDate(text: string): Date | undefined {
  const date = readDate(text);
  return date && !Number.isNaN(date.getTime()) ? date : undefined;
}
