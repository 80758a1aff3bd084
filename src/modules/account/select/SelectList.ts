/*
 * Holds a list of entries with a search text over it. A subclass fills the list through `show`,
 * and readers take `found`, which MobX derives again when the list or the text changes. The two
 * are independent: filling the list keeps the text, and clearing the text brings the whole list
 * back in its shown order.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx';

interface Named {
  readonly id?: unknown;
  readonly name?: string | undefined;
}

/** The list behind a searchable picker: the current choice first, the others in their order. */
export abstract class SelectList<Entry extends Named> {
  search = '';
  protected list: readonly Entry[] = [];

  constructor() {
    makeObservable<this, 'list' | 'found' | 'show'>(this, {
      search: observable,
      list: observableRef,
      found: computed,
      show: action,
      clearSearch: action,
    });
  }

  clearSearch(): void {
    this.search = '';
  }

  /** What the search text leaves of the list. */
  protected get found(): readonly Entry[] {
    const search = this.search.toLowerCase();
    if (!search) return this.list;
    return this.list.filter((entry) => this.namesOf(entry).some((name = '') => name.toLowerCase().includes(search)));
  }
  protected namesOf({ name }: Entry): readonly (string | undefined)[] {
    return [name];
  }

  protected show(
    entries: readonly Entry[],
    valueSelected?: unknown,
    keysOf = ({ id }: Entry): readonly unknown[] => [id],
  ): void {
    // A falsy selection such as '' or 0 matches nothing. The match is strict, so '1' does not find
    // the id 1.
    const chosen = valueSelected ? entries.find((entry) => keysOf(entry).includes(valueSelected)) : undefined;
    // With ids 1, 2, 3 and 2 selected, the list becomes 2, 1, 3. The incoming array is left as it
    // was, which matters when it belongs to a manager.
    this.list = chosen ? [chosen, ...entries.filter((entry) => entry !== chosen)] : entries;
  }
}
