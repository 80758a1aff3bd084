import type { Fields } from '@/core/network/Fields';
import { readAmount } from '../readAmount';

/** Amounts for the whole rental. */
export class CarPrice {
  /** The price before any discount. */
  readonly normal: number;
  /** What a member pays, and a guest. */
  readonly getNow: number;
  readonly priceNonMember: number;
  readonly savedMember: number;
  /** The most that points can take off; 0 for none. */
  readonly kudora: number;
  /** What is paid at the counter. */
  readonly price: number;

  constructor(fields: Fields) {
    this.normal = readAmount(fields, 'normal');
    this.getNow = readAmount(fields, 'getNow');
    this.priceNonMember = readAmount(fields, 'priceNonMember');
    this.savedMember = readAmount(fields, 'savedMember');
    this.kudora = readAmount(fields, 'kudora');
    this.price = readAmount(fields, 'price');
  }

  sellingPrice(isMember: boolean): number {
    return isMember ? this.getNow : this.priceNonMember;
  }
}
