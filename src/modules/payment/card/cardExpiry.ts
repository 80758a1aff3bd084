import { differenceInYears } from 'date-fns/differenceInYears';

const written = (month: string, year: string) => `${month.padStart(2, '0')} / ${year}`;

/** What the field shows for the text just typed into it; nothing where that text stays as it is. */
export function formatExpiry(typed: string): string | undefined {
  const text = typed.replace(/(\/ )[ /]+/, '$1'); // the separator that stood there already
  const [first = '', second = ''] = text;
  if (!text) return '';
  if (/\D/.test(text)) {
    if (text.length > 4) return text;
    const [, month, year = ''] = /^([1-9]|\d\d)\/(\d*)$/.exec(text) ?? [];
    if (month) return written(month, year);
    return text.replace(/\D/g, '').slice(0, 1); // deleted into the separator
  }
  if (text.length === 1) return first > '1' ? written(first, '') : undefined;
  if (text.length === 2) return first > '0' && second > '2' ? first : written(text, '');
  // Filled in by the phone, or typed faster than the separator came.
  return first > '1' ? written(first, text.slice(1)) : written(text.slice(0, 2), text.slice(2));
}

/** "03 / 27" as month 3 of 2027. */
export function readExpiry(text: string, now = new Date()): { month: number; year: number } | undefined {
  const [, month, year = ''] = /^(\d+)\/(\d+)$/.exec(text.replace(/\s/g, '')) ?? [];
  if (!month) return undefined;
  const century = String(now.getFullYear()).slice(0, 2);
  return { month: Number(month), year: Number(year.length === 2 ? century + year : year) };
}

/** Cards are good to the end of their month, and none is issued for more than `maxYears`. */
export function isExpiryGood(text: string, maxYears: number, now = new Date()): boolean {
  const { month = 0, year = 0 } = readExpiry(text, now) ?? {};
  if (month < 1 || month > 12 || year === 0) return false;
  const end = new Date(year, month, 1);
  return end > now && differenceInYears(end, now) <= maxYears;
}
