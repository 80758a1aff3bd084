import { Fields } from '@/core/network/Fields';

/** A picture of the content service. What it lacks is an empty text, also a size. */
export class Image {
  readonly key: string;
  /** The extension with its leading dot. */
  readonly ext: string;
  readonly url: string;
  readonly width: number | '';
  readonly height: number | '';

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    const picture = fields.record('image.data.attributes');
    this.key = fields.text('key');
    this.ext = picture.text('ext');
    this.url = picture.text('url');
    this.width = picture.number('width', undefined) ?? '';
    this.height = picture.number('height', undefined) ?? '';
  }
}
