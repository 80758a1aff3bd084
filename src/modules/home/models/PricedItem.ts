import { Fields } from '@/core/network/Fields';
import { PictureItem } from './PictureItem';

/** An item that is for sale. */
export class PricedItem extends PictureItem {
  readonly title: string;
  readonly subTitle: string;
  /** Stars; a half one counts 0.5. */
  readonly rate?: number;
  readonly startPrice?: number;
  /** A code such as "THB". */
  readonly currency: string;

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.title = fields.text('title');
    this.subTitle = fields.text('sub_title');
    this.rate = fields.optionalNumber('rate');
    this.startPrice = fields.optionalNumber('start_price');
    this.currency = fields.text('currency');
  }
}
