import { Fields } from '@/core/network/Fields';
import { ImageContent, pictureFor } from './ImageContent';
import { readEntries } from './readEntries';

/** An item of a block: a picture that leads on by its link. */
export class PictureItem {
  readonly deeplink: string;
  readonly image: readonly ImageContent[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.deeplink = fields.text('deeplink');
    this.image = readEntries(fields, 'image.data', ImageContent);
  }

  imageLocale(locale: string): string {
    return pictureFor(locale, this.image);
  }
}
