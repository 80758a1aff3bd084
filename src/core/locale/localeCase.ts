import type { Locale } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';
import { hi } from 'date-fns/locale/hi';
import { id } from 'date-fns/locale/id';
import { ja } from 'date-fns/locale/ja';
import { ko } from 'date-fns/locale/ko';
import { th } from 'date-fns/locale/th';
import { zhCN } from 'date-fns/locale/zh-CN';

// Functions, so that the data of a language is evaluated only when it is asked for.
const LOCALES = new Map<string | undefined, () => Locale>([
  ['th', () => th],
  ['ja', () => ja],
  ['id', () => id],
  ['hi', () => hi],
  ['ko', () => ko],
  ['zh', () => zhCN],
]);

/** The month names, weekday names and wordings of a language; those of English for any other code. */
export function localeCase(code?: string): Locale {
  return LOCALES.get(code)?.() ?? enUS;
}
