import { DateManager } from '@/core/locale/DateManager';
import { type DateValue, readDate } from '@/core/locale/readDate';

/** The first and the last moment that may be chosen. */
export type DateBounds = { min?: Date; max?: Date };

/** The date of a record, or none when it cannot be read. */
export function validDate(value: DateValue): Date | undefined {
  const date = readDate(value);
  return date && DateManager.isValid(date) ? date : undefined;
}

/** From the day of `minDate` on, and days that begin before `maxDate`: not the day of a `maxDate` at midnight. */
export function dateBounds(minDate: DateValue, maxDate: DateValue): DateBounds {
  const [min, max] = [validDate(minDate), validDate(maxDate)];
  return { min: min && DateManager.startOfDay(min), max: max && new Date(max.getTime() - 1) };
}

export const isWithin = (day: Date, { min, max }: DateBounds): boolean => (!min || day >= min) && (!max || day <= max);

/** Where a picker opens: on the date of the field, else on the last day that may be chosen, else today. */
export function openingDate(date: Date | undefined, { min, max }: DateBounds): Date {
  const wanted = date ?? max ?? new Date();
  if (max && wanted > max) return max;
  return min && wanted < min ? min : wanted;
}

/** "05/03/2025", as dates are typed. */
export const typedForm = (date?: Date) => DateManager.format(date, 'dd/MM/yyyy');

/** Sets the slashes of a date while it is typed. */
export function maskDate(text: string): string {
  const digits = text.replace(/\D/g, '');
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/');
}
