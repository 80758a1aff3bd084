/*
 * Reads one banner into flat values, lifting the picture's address out of the nested `image`
 * record, as `CarContentSuggest` does.
 */
import { Fields } from '@/core/network/Fields';

/** A banner under the search form. */
export class PromotionResponse {
  readonly key: string;
  readonly type: string;
  readonly deeplink: string;
  readonly image: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.type = fields.text('type');
    this.deeplink = fields.text('deeplink');
    this.image = fields.text('image.data.attributes.url');
  }
}
