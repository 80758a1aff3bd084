import { DateManager } from '@/core/locale/DateManager';
import { type DateValue, readDate } from '@/core/locale/readDate';
import { readTypedDate } from '@/core/locale/readTypedDate';

/** The first and the last moment that may be chosen. */
export type DateBounds = { min?: Date; max?: Date };

/** The date of a record, or none when it cannot be read. */
export function validDate(value: DateValue): Date | undefined {
  const date = readDate(value);
  return date && DateManager.isValid(date) ? date : undefined;
}

/** Allows the days from that of `minDate` on that begin before `maxDate`: not the day of a `maxDate` at midnight. */
export function dateBounds(minDate: DateValue, maxDate: DateValue): DateBounds {
  const [min, max] = [validDate(minDate), validDate(maxDate)];
  return { min: min && DateManager.startOfDay(min), max: max && new Date(max.getTime() - 1) };
}

export const isWithin = (day: Date, { min, max }: DateBounds): boolean => (!min || day >= min) && (!max || day <= max);

const USUAL_AGE = 30;

/**
 * Where a picker opens: on the date of the field, else on the last day that may be chosen, else today. From the last
 * possible birth date it would be a long way to that of a grown-up.
 */
export function openingDate(date: Date | undefined, bounds: DateBounds, isBirthDate = false): Date {
  const { min, max } = bounds;
  const usual = isBirthDate ? DateManager.addYears(new Date(), -USUAL_AGE) : undefined;
  const wanted = date ?? (usual && isWithin(usual, bounds) ? usual : max) ?? new Date();
  if (max && wanted > max) return max;
  return min && wanted < min ? min : wanted;
}

/** "05/03/2025", as dates are typed. */
export const typedForm = (date?: Date) => DateManager.format(date, 'dd/MM/yyyy');

/** What a field hands over of a date that it does not accept: the text as it was typed, "31/02/2025". */
export const isRefusedDate = (date: DateValue): date is string => typeof date === 'string' && /^\d\d?(\/|$)/.test(date);

/** Thais count the years from here on. */
const BUDDHIST_ERA = 543;

/** What is wrong with a text that was not accepted: a label and its values. Only the form knows of other limits. */
export function refusalOf(
  text: string,
  bounds: DateBounds,
): [label: string, values: Record<string, unknown>] | undefined {
  const year = Number(text.slice(6)) - BUDDHIST_ERA;
  const meant = validDate(readTypedDate(text.slice(0, 6) + year));
  if (meant && year > 1800 && isWithin(meant, bounds)) return ['calendar.date.error.year', { year }];
  if (validDate(readTypedDate(text))) return undefined;
  const [, month, full] = text.split('/');
  const lastOfMonth = validDate(readTypedDate(`01/${month}/${full}`)) && new Date(Number(full), Number(month), 0);
  const example = lastOfMonth && isWithin(lastOfMonth, bounds) ? lastOfMonth : openingDate(new Date(), bounds);
  return ['calendar.date.error.day', { example: typedForm(example) }];
}

/** Sets the slashes of a date while it is typed. */
export function maskDate(text: string): string {
  const digits = text.replace(/\D/g, '');
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/');
}
