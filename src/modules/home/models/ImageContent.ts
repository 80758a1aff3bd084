import { Fields } from '@/core/network/Fields';

/** One picture of a list that may hold one for each language. */
export class ImageContent {
  /** The name of the uploaded file. */
  readonly name: string;
  readonly url: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.name = fields.text('attributes.name');
    this.url = fields.text('attributes.url');
  }
}

const withoutExtension = (name: string) => name.replace(/\.[^./]+$/, '');

/** The address of the picture whose name ends in the language ("banner_th.png"), or else of the first. */
export function pictureFor(locale: string, pictures: readonly ImageContent[]): string {
  const own = pictures.find(({ name }) => withoutExtension(name).endsWith(locale));
  return (own ?? pictures[0])?.url ?? '';
}
