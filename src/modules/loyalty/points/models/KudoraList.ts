import { Fields, type Id } from '@/core/network/Fields';

/** A way to spend points on an order. */
export class KudoraDiscount {
  /** Goes with the booking; -1 stands for none. */
  readonly id: Id;
  /** The discount in the order's currency. */
  readonly discount: number;
  readonly pointToUse: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.id('id') ?? -1;
    this.discount = fields.number('discount');
    this.pointToUse = fields.number('point_to_use');
  }
}

/** How a member can spend points on one order. */
export class KudoraList {
  readonly discountList: readonly KudoraDiscount[];
  /** What the member has. */
  readonly balance: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.discountList = fields.list('discountList').map((entry) => new KudoraDiscount(entry));
    this.balance = fields.number('balance');
  }
}
