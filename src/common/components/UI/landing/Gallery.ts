import { Fields } from '@/core/network/Fields';

/** A banner of a product's first screen, from a record of the content service. */
export class Gallery {
  readonly title: string;
  readonly description: string;
  readonly pic: { readonly url: string; readonly hash: string };

  constructor(record?: unknown) {
    const fields = new Fields(record).record('attributes');
    this.title = fields.text('title');
    this.description = fields.text('description');
    this.pic = { url: fields.text('pic.data.attributes.url'), hash: fields.text('pic.data.attributes.hash') };
  }
}
