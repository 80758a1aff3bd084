/*
 * Reads the recalculated price from a raw reply; `sellingPrice` may be undefined, so a caller can
 * tell a missing price from a price of 0.
 */
import { Fields } from '@/core/network/Fields';

/** What a prebooking costs after a discount. */
export class ModelCalculatorPrice {
  readonly sellingPrice?: number;
  readonly discount: number;
  readonly receivedTotalAmount: number;

  constructor(data?: unknown) {
    const fields = new Fields(data);
    this.sellingPrice = fields.optionalNumber('sellingPrice');
    this.discount = fields.number('discount');
    this.receivedTotalAmount = fields.number('receivedTotalAmount');
  }
}
