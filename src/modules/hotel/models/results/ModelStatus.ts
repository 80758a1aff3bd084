import { Fields } from '@/core/network/Fields';

/** How far the pricing of a search has come. */
export class ModelStatus {
  readonly searchId: string;
  readonly totals: number;
  /** "COMPLETED" at the end. */
  readonly status: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.searchId = fields.text('searchId');
    this.totals = fields.number('totals');
    this.status = fields.text('status');
  }
}
