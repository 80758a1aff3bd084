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

  /** Cards take the second address, whatever its size. */
  get cardUrl(): string {
    return this.urls[1]?.resource ?? '';
  }
}

const firstOf = (type: string) => (images: readonly ActivityImage[]) =>
  images.find(({ imageType }) => imageType === type);
export const find_JPEG_MIME = firstOf('image/jpeg');
export const find_PNG_MIME = firstOf('image/png');

/** Empty when there is none of that size. */
export const find_size_url = ({ urls }: ActivityImage, size: 'SMALL' | 'MEDIUM' | 'LARGE'): string =>
  urls.find(({ imageSize }) => imageSize === size)?.resource ?? '';
