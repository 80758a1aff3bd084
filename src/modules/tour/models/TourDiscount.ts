import { Fields } from '@/core/network/Fields';

/** A tour's promotion. Where there is none the operator sends a text, or a record of zeros. */
export class TourDiscount {
  readonly normalPrice: number;
  readonly salePrice: number | undefined;
  /** What is taken off. */
  readonly discountPrice: number;
  readonly type: string;
  readonly maxKudoraDiscount: number;
  /** Both prices, their difference and the type were all sent. */
  readonly isWhole: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.normalPrice = fields.number('normalPrice');
    this.salePrice = fields.number('salePrice') || undefined;
    this.discountPrice = fields.number('discountPrice');
    this.type = fields.text('type');
    this.maxKudoraDiscount = fields.number('maxKudoraDiscount');
    this.isWhole = ['normalPrice', 'salePrice', 'discountPrice', 'type'].every((name) => fields.has(name));
  }
}
