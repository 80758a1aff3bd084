/*
 * Reads the keyed content lists that `HomeManager.fetchContent` stores. Unlike the sections, a
 * list keeps its key as plain text and its items hold one picture address instead of one for each
 * language.
 */
import { Fields } from '@/core/network/Fields';
import { readEntries } from './readEntries';

export class Content {
  readonly id: number;
  readonly title: string;
  readonly subTitle: string;
  /**
   * Left undefined when there is no rating, which keeps it apart from a rating of 0.
   */
  readonly rate?: number;
  /** The product that it belongs to, such as "flight". */
  readonly type: string;
  readonly deeplink: string;
  readonly image: string;
  readonly refID: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.number('id');
    this.title = fields.text('title');
    this.subTitle = fields.text('sub_title');
    this.rate = fields.optionalNumber('rate');
    this.type = fields.text('type');
    this.deeplink = fields.text('deeplink');
    this.image = fields.text('image.data.attributes.url');
    this.refID = fields.text('refID');
  }
}

/** A list of content that other screens look up by its key, such as "home.content.hot_deals". */
export class HomeContent {
  readonly id: number;
  readonly key: string;
  readonly title: string;
  readonly type: string;
  readonly content: readonly Content[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // The id stands at the top of the record, the other fields under `attributes`.
    this.id = fields.number('id');
    this.key = fields.text('attributes.key');
    this.title = fields.text('attributes.title');
    this.type = fields.text('attributes.type');
    // A missing list becomes an empty one; another value that is no list throws, and the record is
    // not built.
    this.content = readEntries(fields, 'attributes.Content', Content);
  }
}
