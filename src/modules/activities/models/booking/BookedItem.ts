import { type ActivityImage, find_JPEG_MIME, find_PNG_MIME, find_size_url } from '../ActivityImage';
import type { ExtraData } from '../ActivityPackage';
import type { PaxAmount } from '../PaxAmount';

export interface BookedVisitor {
  readonly row: PaxAmount;
  /** The codes of the nationalities that may have this price; empty for all. */
  readonly nationable: readonly string[];
  /** The code that the cart holds for this visitor from an earlier checkout. */
  readonly nationality?: string;
}

/** What a card says of a package, be it chosen, in the cart or booked. */
export interface ShownItem {
  readonly activityId: string;
  readonly packageId: string;
  readonly activityName: string;
  readonly packageName: string;
  readonly thumbnail: string;
  /** "yyyy-MM-dd" */
  readonly serviceDate: string;
  /** Empty for the whole day. */
  readonly showTime: string;
  readonly cancellationType: string;
  readonly visitors: readonly Pick<BookedVisitor, 'row'>[];
}

/** One choice as a plain copy: nothing that the traveller opens afterwards changes it. */
export interface BookedItem extends ShownItem {
  /** Tells it from the other items of one booking. */
  readonly key: string;
  /** An item of the cart gets it from the cart's checkout. */
  readonly rateKey: string;
  /** Seconds. */
  readonly duration: number;
  readonly questions: readonly ExtraData[];
  readonly visitors: readonly BookedVisitor[];
  readonly totals: { readonly list: number; readonly guest: number; readonly member: number };
}

export function totalsOf(visitors: ShownItem['visitors']): BookedItem['totals'] {
  const sum = (price: (row: PaxAmount) => number) => visitors.reduce((total, { row }) => total + price(row), 0);
  return {
    list: sum(listPrice),
    guest: sum((row) => row.sellingNotLoginPrice),
    member: sum((row) => row.sellingLoginPrice),
  };
}

/** A row that is not reduced has no list price of its own. */
export const listPrice = (row: PaxAmount): number => row.sellingDashPrice || row.sellingNotLoginPrice;

export const rowKey = ({ paxType, requiredTarget, amountDetails }: PaxAmount): string =>
  [paxType, requiredTarget?.code, amountDetails.paxId].join('|');

/** The visitors by their price rows, in the order of the first of each. */
export function visitorGroups({ visitors }: Pick<ShownItem, 'visitors'>) {
  const groups = new Map<string, { key: string; row: PaxAmount; count: number }>();
  for (const { row } of visitors) {
    const key = rowKey(row);
    groups.set(key, { key, row, count: (groups.get(key)?.count ?? 0) + 1 });
  }
  return [...groups.values()];
}

/** The first JPEG, or else the first PNG, in the largest size that it has. */
export function thumbnailOf(images: readonly ActivityImage[]): string {
  const image = find_JPEG_MIME(images) ?? find_PNG_MIME(images);
  return image ? find_size_url(image, 'LARGE') || find_size_url(image, 'MEDIUM') || find_size_url(image, 'SMALL') : '';
}
