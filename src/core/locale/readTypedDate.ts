import { readByPattern } from './readByPattern';

/** The midnight of a date typed exactly as "05/03/2025"; an invalid date for any other text. */
export function readTypedDate(text: string): Date {
  return readByPattern(/^\d\d\/\d\d\/\d{4}$/.test(text) ? text : '', 'DD/MM/YYYY');
}
