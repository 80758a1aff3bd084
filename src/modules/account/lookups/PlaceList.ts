import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';
import type { Place } from '../models/Place';
import type { Id } from '../models/readId';

/** One level of a Thai address: the places inside the one that was chosen a level above. */
export class PlaceList<Entry extends Place> {
  protected entries: readonly Entry[] = [];
  /** Every place of the run, by its id as text. */
  protected readonly entryMap = new Map<string, Entry>();
  private newest?: APIRequest;

  constructor(
    private readonly request: new (within: Id) => APIRequest,
    private readonly entry: new (reply?: unknown) => Entry,
  ) {}

  /** Asks every time. An answer that comes after another choice leaves the list as it is. */
  async fetch(within: Id): Promise<'success'> {
    const request = new this.request(within);
    this.newest = request;
    const reply = await APIManager.fetch(request);
    const entries = new Fields(reply.data).list('data').map((entry) => new this.entry(entry));
    for (const entry of entries) this.entryMap.set(String(entry.id), entry);
    if (this.newest === request) this.entries = entries;
    return 'success';
  }

  protected find(id: Id = ''): Entry | undefined {
    return this.entryMap.get(String(id || ''));
  }
  protected clear(): void {
    this.newest = undefined;
    this.entries = [];
  }
}
