import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';

/** A fixed list of the member service, fetched at the start and again in another language. */
export class MemberTypeList<Entry> {
  protected entries: readonly Entry[] = [];
  protected readonly entryMap = new Map<number, Entry>();

  constructor(
    private readonly request: new () => APIRequest,
    private readonly entry: new (reply?: unknown) => Entry,
    private readonly idOf: (entry: Entry) => number,
  ) {}

  async fetch(): Promise<'success'> {
    const reply = await APIManager.fetch(new this.request());
    const entries = new Fields(reply.data).list('data').map((entry) => new this.entry(entry));
    if (entries.length > 0) this.entries = entries; // nobody can book without a title: the held ones stay
    for (const entry of entries) this.entryMap.set(this.idOf(entry), entry);
    return 'success';
  }

  protected find(id?: number): Entry {
    return this.entryMap.get(id || -1) ?? new this.entry();
  }
}
