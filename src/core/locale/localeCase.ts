import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { th } from 'date-fns/locale/th';
import { loadKits, otherDateLocales } from '@/platform/kits';

const OTHERS = ['ja', 'id', 'hi', 'ko', 'zh'] as const;
const otherOf = (code?: string) => OTHERS.find((other) => other === code);

/** The month names, weekday names and wordings of a language; those of English for any other code. */
export function localeCase(code?: string): Locale {
  if (code === 'th') return th;
  const other = otherOf(code);
  return (other && otherDateLocales()?.[other]) ?? enUS;
}

/** A browser starts with English and Thai alone, and has to fetch the words of any other language. */
export async function loadLocaleCase(code?: string): Promise<void> {
  if (otherOf(code)) await loadKits();
}
