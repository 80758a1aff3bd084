import { Fields } from '@/core/network/Fields';

export class Points {
  readonly balance: number;
  /** The most that the member may hand on. */
  readonly max_transfer: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.balance = fields.number('balance');
    this.max_transfer = fields.number('max_transfer');
  }
}
