/*
 * Reads the choices for narrowing a search into groups of options, one list of groups for each
 * kind. `readGroups` does the same work for all five kinds, and `readItem` turns an option's inner
 * record into the condition that it stands for.
 */
import { Fields } from '@/core/network/Fields';

/** One condition of a search. */
export interface FilterItem {
  readonly type: string;
  readonly value: string | number;
}

export interface FilterOption {
  readonly title: string;
  readonly value: FilterItem;
  /** The number of activities that a category has. */
  readonly total: number;
}

export interface OptionGroup {
  readonly title: string;
  readonly data: readonly FilterOption[];
}

function readItem(item: Fields): FilterItem {
  // The raw value is looked at first so that a number stays a number: 500 remains 500, while
  // anything else is read as text.
  const value = item.value('value');
  return { type: item.text('type'), value: typeof value === 'number' ? value : item.text('value') };
}

const readGroups = (fields: Fields, path: string): readonly OptionGroup[] =>
  fields.records(path).map((group) => ({
    title: group.text('title'),
    data: group.records('data').map((option) => ({
      title: option.text('title'),
      value: readItem(option.record('value')),
      total: option.number('total'),
    })),
  }));

/** The ways in which the service offers to narrow a search. */
export class FilterOptions {
  readonly categories: readonly OptionGroup[];
  readonly places: readonly OptionGroup[];
  readonly prices: readonly OptionGroup[];
  readonly sorts: readonly OptionGroup[];
  readonly durations: readonly OptionGroup[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.categories = readGroups(fields, 'categories');
    this.places = readGroups(fields, 'places');
    this.prices = readGroups(fields, 'prices');
    this.sorts = readGroups(fields, 'sorts');
    this.durations = readGroups(fields, 'durations');
  }
}
