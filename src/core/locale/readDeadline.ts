import { readDate } from './readDate';

/** The moment at which a deadline passes. A day without a time lasts until it ends. */
export function readDeadline(value: string): Date | undefined {
  const date = readDate(value);
  if (!date || value.includes(':')) return date;
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + 1);
}
