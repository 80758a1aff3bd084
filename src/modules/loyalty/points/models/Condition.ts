import { Fields } from '@/core/network/Fields';

/** A rule of the points programme, in one language. */
export class Condition {
  readonly original_key: string;
  readonly locale: string;
  readonly title: string;
  readonly detail: string;
  readonly url: string;
  /** Published. */
  readonly serve: boolean;
  /** 0 keeps it off the list. */
  readonly order: number;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.original_key = fields.text('key');
    this.locale = fields.text('locale');
    this.title = fields.text('title');
    this.detail = fields.text('detail');
    this.url = fields.text('url');
    this.serve = fields.flag('serve');
    this.order = fields.number('order', 100);
  }
}
