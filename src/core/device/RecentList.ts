import { InTurn } from '../state/InTurn';
import { StorageManager } from './StorageManager';
import { storedList } from './storedList';

/**
 * What a traveller searched for or chose lately: a list on the phone, newest first. Its changes run one after another,
 * each on the list that the one before it left.
 */
export class RecentList<Entry> {
  private readonly turns = new InTurn();

  constructor(
    private readonly key: string,
    /** Entries that it gives nothing for are forgotten: they are over, or cannot be read. */
    private readonly read: (stored: unknown) => Entry | undefined,
    private readonly limit = Number.POSITIVE_INFINITY,
  ) {}

  get(): Promise<readonly Entry[]> {
    return this.change((list) => list);
  }

  /** An entry that is remembered already comes back to the front as it was. */
  add(entry: Entry, isSame: (known: Entry, entry: Entry) => boolean): Promise<readonly Entry[]> {
    return this.change((list) => {
      const known = list.find((other) => isSame(other, entry));
      return [known ?? entry, ...list.filter((other) => other !== known)].slice(0, this.limit);
    });
  }

  /** Changes entries where they stand. */
  update(make: (entry: Entry) => Entry): Promise<readonly Entry[]> {
    return this.change((list) => list.map(make));
  }

  remove(isGone: (entry: Entry) => boolean): Promise<readonly Entry[]> {
    return this.change((list) => list.filter((entry) => !isGone(entry)));
  }

  clear(): Promise<void> {
    return this.turns.run(() => StorageManager.default.removeData([this.key]));
  }

  /** Gives the new list once it is written. Fails as the phone's store does. */
  private change(make: (list: readonly Entry[]) => readonly Entry[]): Promise<readonly Entry[]> {
    return this.turns.run(async () => {
      const stored = await storedList(this.key);
      const list = make(stored.map(this.read).filter((entry) => entry !== undefined));
      const text = JSON.stringify(list);
      if (text === JSON.stringify(stored)) return list;
      if (list.length) await StorageManager.default.setData([[this.key, text]]);
      else await StorageManager.default.removeData([this.key]);
      return list;
    });
  }
}
