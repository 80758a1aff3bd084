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
  /** The place that `entries` lie in. */
  private within?: Id;
  private readonly questions = new Questions();

  constructor(
    private readonly request: new (within: Id) => APIRequest,
    private readonly entry: new (reply?: unknown) => Entry,
  ) {}

  /** Asks every time. An answer that comes after another choice leaves the list as it is. */
  async fetch(within: Id): Promise<'success'> {
    await this.load(within);
    return 'success';
  }
  /** Fetches ahead of the picker, which asks again if this fails. */
  prepare(within: Id): void {
    if (within) this.fetch(within).catch(() => {});
  }
  /** The same as `fetch`, and gives the places of this answer. */
  async load(within: Id): Promise<readonly Entry[]> {
    const counts = this.questions.ask();
    const reply = await APIManager.fetch(new this.request(within));
    const entries = new Fields(reply.data).list('data').map((entry) => new this.entry(entry));
    for (const entry of entries) this.entryMap.set(String(entry.id), entry);
    if (counts()) {
      this.entries = entries;
      this.within = within;
    }
    return entries;
  }

  /** The list, if it is that of this place. An empty one is not kept: a page of a Wi-Fi login reads as empty too. */
  heldIn(within: Id): readonly Entry[] | undefined {
    return this.entries.length && String(this.within) === String(within) ? this.entries : undefined;
  }

  protected find(id: Id = ''): Entry | undefined {
    return this.entryMap.get(String(id || ''));
  }
  protected clear(): void {
    this.questions.drop();
    this.entries = [];
  }
}
