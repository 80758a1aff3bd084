import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';

/** A fixed list of the member service, fetched once a run in the language of the start. */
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
    this.entries = new Fields(reply.data).list('data').map((entry) => new this.entry(entry));
    for (const entry of this.entries) this.entryMap.set(this.idOf(entry), entry);
    return 'success';
  }

  protected find(id?: number): Entry {
    return this.entryMap.get(id || -1) ?? new this.entry();
  }
}
