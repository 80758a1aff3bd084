import { Fields } from '@/core/network/Fields';

/** One picture in its several sizes. */
export class ActivityImage {
  readonly imageType: string;
  readonly urls: readonly { readonly imageSize: string; readonly resource: string }[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.imageType = fields.text('imageType');
    this.urls = fields.records('urls').map((url) => ({
      imageSize: url.text('imageSize'),
      resource: url.text('resource'),
    }));
  }

  /** Empty when there is none of that size. */
  url(size: 'SMALL' | 'MEDIUM' | 'LARGE'): string {
    return this.urls.find(({ imageSize }) => imageSize === size)?.resource ?? '';
  }
  /** Cards take the second address, whatever its size. */
  get cardUrl(): string {
    return this.urls[1]?.resource ?? '';
  }
}
