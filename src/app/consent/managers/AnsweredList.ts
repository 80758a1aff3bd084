import { StorageManager } from '@/core/device/StorageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';

/** What the content service publishes for the traveller to read and answer. */
export class PublishedText {
  /** Names the answer in phone storage. A text published under a new key is asked anew. */
  readonly key: string;
  readonly type: string;
  readonly name: string;
  /** HTML. */
  readonly detail: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    this.type = fields.text('type');
    this.name = fields.text('name');
    this.detail = fields.text('detail');
  }
}

export interface Answer extends Pick<PublishedText, 'key' | 'type'> {
  readonly value: boolean;
}

const storage = StorageManager.default;

/** A list of such texts, with the answers that the phone keeps. */
export class AnsweredList<Entry extends PublishedText> {
  initialized = false;
  locale = '';
  protected entries: readonly Entry[] = [];
  /** The answers by the type of the text. */
  protected readonly answers = new Map<string, string | undefined>();

  constructor(
    private readonly request: new (language: string) => APIRequest,
    private readonly entry: new (attributes?: unknown) => Entry,
  ) {}

  /** Loads the list and the answers given on earlier starts. Never fails: what cannot be read is not answered. */
  async init(): Promise<void> {
    const entries = await this.fetch().catch(() => []);
    await Promise.all(
      entries.map(async ({ key, type }) => {
        const answer = await storage.getData(key).catch(() => undefined);
        this.answers.set(type, answer);
      }),
    );
  }

  /** Completes with the list in a language. It is asked for again only in another one. */
  async fetch(locale: string = LocaleManager.locale): Promise<readonly Entry[]> {
    if (this.initialized && this.locale === locale) return this.entries;
    const records = contentRecords(await APIManager.fetch(new this.request(locale)));
    this.entries = records.map((attributes) => new this.entry(attributes));
    this.locale = locale;
    this.initialized = true;
    return this.entries;
  }

  protected async keep(given: readonly Answer[]): Promise<void> {
    await Promise.all(
      given.map(async ({ type, key, value }) => {
        await storage.setData([[key, String(value)]]);
        this.answers.set(type, String(value));
      }),
    );
  }

  protected forget(): Promise<void> {
    return storage.removeData(this.entries.map(({ key }) => key));
  }

  protected isYes(type: string): boolean {
    return this.answers.get(type) === 'true';
  }
}
