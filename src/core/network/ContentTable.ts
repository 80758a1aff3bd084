import { APIManager } from './APIManager';
import type { APIRequest } from './APIRequest';
import { contentRecords } from './ContentAPIRequest';

/** A table of the content service, fetched once and looked up by key for the rest of the run. */
export class ContentTable<Entry extends { readonly key: string }> {
  protected readonly configurationsMap = new Map<string, Entry>();

  constructor(
    private readonly request: new () => APIRequest,
    private readonly entry: new (attributes?: unknown) => Entry,
  ) {}

  /** Asks again only while the table is empty. Fails as the request does. */
  async fetch(): Promise<'success'> {
    if (this.configurationsMap.size === 0) {
      const reply = await APIManager.fetch(new this.request());
      for (const attributes of contentRecords(reply)) {
        const entry = new this.entry(attributes);
        this.configurationsMap.set(entry.key, entry);
      }
    }
    return 'success';
  }

  find(key: string): Entry | undefined {
    return this.configurationsMap.get(key);
  }
}
