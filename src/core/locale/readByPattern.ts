import { parseISO } from 'date-fns/parseISO';

/**
 * Reads the numbers of a text in the order of the pattern's letters, such as "DD/MM/YYYY"; what parts them does not
 * matter. A text that names no real date gives an invalid one.
 */
export function readByPattern(text: string, pattern: string, utc = false): Date {
  const numbers = text.match(/\d+/g) ?? [];
  const letters = (pattern.match(/([A-Za-z])\1*/g) ?? []).map(([letter]) => letter);
  const part = (letter: string) => (numbers[letters.indexOf(letter)] ?? '').padStart(2, '0');
  return parseISO(`${part('Y')}-${part('M')}-${part('D')}T${part('H')}:${part('m')}:${part('s')}${utc ? 'Z' : ''}`);
}
