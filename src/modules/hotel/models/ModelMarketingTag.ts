/*
 * Reads a marketing tag's code and value from a reply; a missing one becomes blank text.
 */
import { Fields } from '@/core/network/Fields';

export class ModelMarketingTag {
  /** A label key. */
  readonly tagCode: string;
  readonly tagValue: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.tagCode = fields.text('tagCode');
    this.tagValue = fields.text('tagValue');
  }
}
