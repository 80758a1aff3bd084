/*
 * Normalises and translates the names of visitor types. Keys and rules use the untranslated text,
 * and labels use the traveller's language.
 */
import { capitalized } from '@/core/locale/capitalized';
import { t } from '@/core/locale/Translations';
import { localePerson } from '../../locale/stores';
import type { PaxAmount } from '../PaxAmount';

/** "SENIOR_CITIZEN" as "senior citizen". */
export const getPaxTypeKey = (text: string): string =>
  text
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/\d+/g, ' $& ')
    .replace(/[^a-z\d\u0080-\uffff]+/gi, ' ')
    .trim()
    .toLowerCase();

/**
 * Adult is tested first, so a text with both words is an adult. Seniors come out as 'anonymous',
 * which keeps them outside the rule that links children to adults.
 */
export function name_match_type(text: string): 'adult' | 'child' | 'anonymous' {
  if (/adult/i.test(text)) return 'adult';
  return /child/i.test(text) ? 'child' : 'anonymous';
}

/** A kind of visitor in the traveller's language, as far as the app knows it. */
export function getPaxTypeLabel(paxType: string, count = 1): string {
  const words = paxType.replace(/[_-]/g, ' ');
  // Just the matched word is translated and the words around it stay, while a senior's label
  // replaces the whole text.
  if (/adult/i.test(words)) return capitalized(words.replace(/adult/i, t(localePerson.adults, { count })));
  if (/child/i.test(words)) return capitalized(words.replace(/child(ren)?/i, t(localePerson.children, { count })));
  if (/senior/i.test(words)) return capitalized(t(localePerson.seniorCitizen));
  return capitalized(/^infant$/i.test(words) ? t('activities.person.infant.text') : words);
}

/** "Adult", or with its market "Adult (Thai nationals)". */
export const visitor_name_label = ({ paxType, requiredTarget }: PaxAmount, count = 1): string =>
  getPaxTypeLabel(paxType, count) + (requiredTarget?.name ? ` (${capitalized(requiredTarget.name)})` : '');
