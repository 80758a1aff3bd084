import { Fields } from '@/core/network/Fields';

/** The five prices that the service gives for whatever it sells. */
export class Amounts {
  /** The list price, shown struck through; 0 for none. */
  readonly sellingDashPrice: number;
  /** What a guest pays, and what a member pays. */
  readonly sellingNotLoginPrice: number;
  readonly sellingLoginPrice: number;
  /** The amount on a guest's promotion tag, and on a member's. */
  readonly sellingGetNowPrice: number;
  readonly sellingSavePrice: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.sellingDashPrice = fields.number('sellingDashPrice');
    this.sellingNotLoginPrice = fields.number('sellingNotLoginPrice');
    this.sellingLoginPrice = fields.number('sellingLoginPrice');
    this.sellingGetNowPrice = fields.number('sellingGetNowPrice');
    this.sellingSavePrice = fields.number('sellingSavePrice');
  }

  sellingPrice(isMember: boolean): number {
    return isMember ? this.sellingLoginPrice : this.sellingNotLoginPrice;
  }
  promotionPrice(isMember: boolean): number {
    return isMember ? this.sellingSavePrice : this.sellingGetNowPrice;
  }
}
