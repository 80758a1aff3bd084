import type { VisitorItems } from './visitorItems';
import { name_match_type } from './visitorLabels';

/** How many places are counted, and how many may be. */
export interface Allotment {
  readonly qty: number;
  readonly max: number;
}

const CHILDREN_PER_ADULT = 2;

const stemOf = (key: string) => key.replace(/-\[\d+\].*/, '');

/** The children's rows of an adults' row, or the other way round, in whichever market. */
function linkedKeys(items: VisitorItems, key: string, own: RegExp, partner: string): string[] {
  const stem = stemOf(key).replace(own, partner);
  return Object.keys(items).filter((each) => stemOf(each) === stem);
}

const countOf = (items: VisitorItems, keys: readonly string[]) =>
  keys.reduce((sum, key) => sum + (items[key]?.quantity ?? 0), 0);

export function withQuantity(items: VisitorItems, key: string, quantity: number): VisitorItems {
  const item = items[key];
  return item ? { ...items, [key]: { ...item, quantity } } : items;
}

/** A row with a `minPurchaseQty` is sold in exactly that number. Children need an adult for every two of them. */
export function canBeAdd(items: VisitorItems, key: string, { qty, max }: Allotment): boolean {
  const item = items[key];
  if (!item || qty >= max) return false;
  const bound = item.raw.minPurchaseQty;
  if (bound && item.quantity >= bound) return false;
  if (name_match_type(key) !== 'child') return true;
  return item.quantity < CHILDREN_PER_ADULT * countOf(items, linkedKeys(items, key, /child/i, 'adult'));
}

export function canBeSubtract(items: VisitorItems, key: string): boolean {
  const item = items[key];
  return !!item && item.quantity > item.raw.minPurchaseQty;
}

export const add = (items: VisitorItems, key: string, allotment: Allotment): VisitorItems =>
  canBeAdd(items, key, allotment) ? withQuantity(items, key, countOf(items, [key]) + 1) : items;

/** The children go when the adults who stay on this row are too few for them. */
export function subtract(items: VisitorItems, key: string): VisitorItems {
  if (!canBeSubtract(items, key)) return items;
  const quantity = countOf(items, [key]) - 1;
  const fewer = withQuantity(items, key, quantity);
  if (name_match_type(key) !== 'adult') return fewer;
  const children = linkedKeys(items, key, /adult/i, 'child');
  if (countOf(items, children) <= CHILDREN_PER_ADULT * quantity) return fewer;
  return children.reduce((left, child) => withQuantity(left, child, 0), fewer);
}

/** After a market's rows have gone, children may be left without their adults. */
export function withoutLoneChildren(items: VisitorItems): VisitorItems {
  const isLone = (key: string) =>
    name_match_type(key) === 'child' &&
    countOf(items, [key]) > CHILDREN_PER_ADULT * countOf(items, linkedKeys(items, key, /child/i, 'adult'));
  return Object.keys(items)
    .filter(isLone)
    .reduce((left, key) => withQuantity(left, key, 0), items);
}
