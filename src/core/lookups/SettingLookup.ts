import { observable } from 'mobx';
import { StorageManager } from '../device/StorageManager';
import { APIManager } from '../network/APIManager';
import type { APIRequest } from '../network/APIRequest';
import { contentRecords } from '../network/ContentAPIRequest';

interface SettingTable<Entry> {
  readonly request: new () => APIRequest;
  readonly entry: new (attributes?: unknown) => Entry;
  readonly keyOf: (entry: Entry) => string;
  /** Where the phone keeps the choice. */
  readonly storageKey: string;
  /** The choice of who has made none, or one that is no longer offered. */
  readonly otherwise: string;
  /** Codes are held in capitals, however they were kept. */
  readonly isCode: boolean;
}

/** An app-wide setting: the values that the content service offers, and the one that the member chose on this phone. */
export class SettingLookup<Entry> {
  protected entries: readonly Entry[] = [];
  /** Observed: after a change of language the names arrive later than the labels. */
  protected readonly entryMap: Map<string, Entry> = observable.map<string, Entry>(undefined, { deep: false });
  /** What was offered when the app started. */
  protected available: readonly Entry[] = [];
  protected chosen: string;

  constructor(private readonly table: SettingTable<Entry>) {
    this.chosen = table.otherwise;
  }

  /** Asks every time: names follow the language. */
  async fetch(): Promise<'success'> {
    const { request, entry, keyOf } = this.table;
    this.entries = contentRecords(await APIManager.fetch(new request())).map((attributes) => new entry(attributes));
    for (const each of this.entries) this.entryMap.set(keyOf(each), each);
    return 'success';
  }

  protected async load(): Promise<string> {
    await this.fetch();
    this.available = this.entries;
    const kept = this.held((await StorageManager.default.getData(this.table.storageKey)) ?? '');
    const isOffered = kept !== '' && this.available.some((entry) => this.table.keyOf(entry) === kept);
    this.chosen = isOffered ? kept : this.table.otherwise;
    return this.chosen;
  }

  protected async choose(key: string): Promise<void> {
    await StorageManager.default.setData([[this.table.storageKey, key]]);
    this.chosen = this.held(key);
  }

  private held(key: string): string {
    return this.table.isCode ? key.toUpperCase() : key;
  }
}
