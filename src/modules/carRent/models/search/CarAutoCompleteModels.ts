import { Fields } from '@/core/network/Fields';

/** A place where cars are handed out. */
export class CarAutoCompleteModels {
  readonly key: string;
  readonly title: string;
  /** "city", "airport" or "location". */
  readonly type: string;
  readonly address: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.title = fields.text('title');
    this.type = fields.text('type');
    this.address = fields.text('address');
  }
}
