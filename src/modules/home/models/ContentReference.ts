import { Fields } from '@/core/network/Fields';

/** The key by which the service files a section. */
export class ContentReference {
  readonly key: string;

  constructor(reply?: unknown) {
    this.key = new Fields(reply).text('data.attributes.key');
  }
}
