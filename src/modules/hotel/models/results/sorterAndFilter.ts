import { Fields, type Id } from '@/core/network/Fields';

/** One direction of a criterion that the hotels can be sorted by. */
export interface SortEntry {
  readonly sorterKey: Id;
  readonly orderBy: 'DESC' | 'ASC';
  /** `orderBy`, until the choices are cleared. */
  readonly value: string | null;
  readonly isChecked: boolean;
  readonly text: string;
  readonly textKey: string;
}

export type FilterGroup = 'Facility' | 'Price' | 'StarRating' | 'Property';

/** It goes back to the service with every field that it came with, also those that are not named here. */
export interface FilterEntry {
  readonly filterKey: Id;
  readonly filterGroups: string;
  readonly isChecked: boolean;
  readonly text?: string;
  /** Whether `text` is its label; else that of `textKey` is. */
  readonly isTranslation?: boolean;
  readonly textKey: string;
}

/** A range from `value1` to `value2`, between two bounds. */
export interface PriceEntry extends FilterEntry {
  readonly minPrice: number;
  readonly maxPrice: number;
  readonly value1: number;
  readonly value2: number;
}

export const isPriceEntry = (entry: FilterEntry): entry is PriceEntry => entry.filterGroups === 'Price';

const labelKey = (name: string) => `hotel.filter.${name}`.toLowerCase();

export function readSortPair(reply: unknown): SortEntry[] {
  const fields = new Fields(reply);
  const sorterKey = fields.id('sorterKey') ?? '';
  const inForce = fields.flag('isChecked') ? fields.text('value') : '';
  const entry = (orderBy: SortEntry['orderBy'], isChecked: boolean, end: string) => {
    const textKey = labelKey(`${sorterKey}.${end}`);
    return { sorterKey, orderBy, value: orderBy, isChecked, text: fields.text('text'), textKey };
  };
  return [entry('DESC', inForce === 'DESC', 'highest'), entry('ASC', !!inForce && inForce !== 'DESC', 'lowest')];
}

/** The bounds of a price are widened a little, so that the cheapest and the dearest hotel lie inside them. */
export function readFilterEntry(reply: unknown): FilterEntry | PriceEntry {
  const fields = new Fields(reply);
  const entry = {
    ...(reply as object),
    filterKey: fields.id('filterKey') ?? '',
    filterGroups: fields.text('filterGroups'),
    isChecked: fields.flag('isChecked'),
    text: fields.optionalText('text'),
    textKey: labelKey(fields.text('filterKey')),
  };
  if (entry.filterGroups !== 'Price') return entry;
  const minPrice = Math.max(Math.floor(fields.number('minPrice')) - 5, 0);
  const maxPrice = Math.ceil(fields.number('maxPrice')) + 5;
  const value1 = Math.max(fields.number('value1'), minPrice);
  const value2 = entry.isChecked ? Math.min(fields.number('value2', maxPrice), maxPrice) : maxPrice;
  return { ...entry, minPrice, maxPrice, value1, value2 };
}
