import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';
import { Questions } from '@/core/state/Questions';
import type { Place } from '../models/Place';
import type { Id } from '../models/readId';

/** One level of a Thai address: the places inside the one that was chosen a level above. */
export class PlaceList<Entry extends Place> {
  protected entries: readonly Entry[] = [];
  /** Every place of the run, by its id as text. */
  protected readonly entryMap = new Map<string, Entry>();
  private readonly questions = new Questions();

  constructor(
    private readonly request: new (within: Id) => APIRequest,
    private readonly entry: new (reply?: unknown) => Entry,
  ) {}

  /** Asks every time. An answer that comes after another choice leaves the list as it is. */
  async fetch(within: Id): Promise<'success'> {
    const counts = this.questions.ask();
    const reply = await APIManager.fetch(new this.request(within));
    const entries = new Fields(reply.data).list('data').map((entry) => new this.entry(entry));
    for (const entry of entries) this.entryMap.set(String(entry.id), entry);
    if (counts()) this.entries = entries;
    return 'success';
  }

  protected find(id: Id = ''): Entry | undefined {
    return this.entryMap.get(String(id || ''));
  }
  protected clear(): void {
    this.questions.drop();
    this.entries = [];
  }
}
