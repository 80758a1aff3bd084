import { Fields } from '@/core/network/Fields';

/** A tax or a fee in the price of a booked room. */
export class ModelTaxesAndFeesincluded {
  readonly text: string;
  readonly amount: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.text = fields.text('text');
    this.amount = fields.number('amount');
  }
}
