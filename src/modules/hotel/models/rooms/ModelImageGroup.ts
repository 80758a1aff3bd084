/*
 * Reads one labelled group of pictures from a reply, turning each entry of its `imageUrl` list
 * into a ModelImage and keeping the order of the list.
 */
import { Fields } from '@/core/network/Fields';
import { ModelImage } from '../ModelImage';

export class ModelImageGroup {
  /** The key is also the label of its tab. */
  readonly key: string;
  readonly text: string;
  readonly imageUrl: readonly ModelImage[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.text = fields.text('text');
    this.imageUrl = fields.list('imageUrl').map((address) => new ModelImage(address));
  }
}
