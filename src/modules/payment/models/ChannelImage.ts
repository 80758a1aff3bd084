import { Fields } from '@/core/network/Fields';

/** A picture that the content service keeps; both texts are empty when there is none. */
export class ChannelImage {
  readonly url: string;
  /** ".svg", ".png" */
  readonly ext: string;

  constructor(media?: unknown) {
    const fields = new Fields(media);
    this.url = fields.text('data.attributes.url');
    this.ext = fields.text('data.attributes.ext');
  }
}
