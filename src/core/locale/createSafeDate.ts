import { readDate } from './readDate';

/** The date that a text names. Whatever names none is given back as it is. */
export function createSafeDate<Value>(value: Value): Date | Value {
  const date = typeof value === 'string' ? readDate(value) : undefined;
  return date && !Number.isNaN(date.getTime()) ? date : value;
}
