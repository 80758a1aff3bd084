/*
 * Words the label of a visitor's slot from the type in their price row, their nationality and
 * their number.
 */
import { capitalized } from '@/core/locale/capitalized';
import { t } from '@/core/locale/Translations';
import { AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import type { BookedVisitor } from '@/modules/activities/models/booking/BookedItem';
import { cartLocalForm } from '../locale/cartLocalForm';

const { adult, child, infant, seniorCitizen } = cartLocalForm.peopleType;
const kinds = [
  [/adult/gi, adult],
  [/child(ren)?/gi, child],
  [/infant/gi, infant],
  [/senior([-_ ]?citizen)?/gi, seniorCitizen],
] as const;

/** "Child 3" is an item's third visitor. Their nationality, or else the market of their price, stands in front. */
export function getPlaceHolder({ row, nationality }: BookedVisitor, number: number): string {
  const { paxType, requiredTarget } = row;
  // The first matching pattern wins. `search` ignores the state that the `g` flag keeps, so the
  // shared patterns can be reused.
  const [word, label] = kinds.find(([each]) => paxType.search(each) >= 0) ?? [];
  // A type without a pattern keeps its own word: "YOUTH" becomes "Youth".
  const kind = capitalized(word && label ? paxType.replace(word, t(label)) : paxType);
  const name = (nationality && AppNationalityManager.getNationalityFromCode(nationality)?.name) || requiredTarget?.name;
  return `${name ? `(${capitalized(name)}) ` : ''}${kind} ${number}`;
}
