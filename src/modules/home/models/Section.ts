import { Fields } from '@/core/network/Fields';
import { ContentReference } from './ContentReference';
import { readEntries } from './readEntries';

/** What the blocks of the home screen have in common: a heading, and items in their order. */
export abstract class Section<Item> {
  readonly key: ContentReference;
  /** A label's key or the text itself. */
  readonly title: string;
  readonly content: readonly Item[];

  constructor(reply: unknown, item: new (reply: unknown) => Item) {
    const fields = new Fields(reply);
    this.key = new ContentReference(fields.value('attributes.key'));
    this.title = fields.text('attributes.title');
    this.content = readEntries(fields, 'attributes.Content', item);
  }
}

/** A section with a picture beside its heading. */
export abstract class SectionWithIcon<Item> extends Section<Item> {
  /** The address of a vector picture. */
  readonly icon: string;
  /** The link of the whole section. */
  readonly deeplink: string;

  constructor(reply: unknown, item: new (reply: unknown) => Item) {
    super(reply, item);
    const fields = new Fields(reply);
    this.icon = fields.text('attributes.icon.data.attributes.url');
    this.deeplink = fields.text('attributes.deeplink');
  }
}
