import { APIManager } from '../network/APIManager';
import type { APIRequest } from '../network/APIRequest';
import { requiredList } from '../network/required';
import { session } from '../session';

/** A list of the flight service with names in the app's language: fetched once for each language. */
export class LocaleList<Entry> {
  initialized = false;
  /** The language of the held list. */
  locale = '';
  protected entries: readonly Entry[] = [];

  constructor(
    private readonly request: new () => APIRequest,
    private readonly entry: new (entry?: unknown) => Entry,
  ) {}

  private get isCurrent(): boolean {
    return this.initialized && this.locale === session.locale;
  }

  async init(): Promise<void> {
    if (this.isCurrent) return;
    const { locale } = session; // it may change before the answer comes
    const reply = await APIManager.fetch(new this.request());
    if (this.isCurrent) return;
    this.entries = requiredList(reply, 'data_list').map((entry) => new this.entry(entry));
    this.initialized = true;
    this.locale = locale;
  }
}
