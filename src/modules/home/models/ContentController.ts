/*
 * Reads which blocks the home screen shows, reducing each entry to a key.
 */
import { Fields } from '@/core/network/Fields';
import { readEntries } from './readEntries';

class ContentBlock {
  readonly key: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // The entry's own key wins; `||` passes over an empty text too, and then the referenced
    // content's key counts.
    this.key = fields.text('key') || fields.text('content_reference.data.attributes.key');
  }
}

/** Names the blocks of the home screen in their order. */
export class ContentController {
  readonly content: readonly ContentBlock[];

  constructor(reply?: unknown) {
    this.content = readEntries(new Fields(reply), 'attributes.Content', ContentBlock);
  }
}
