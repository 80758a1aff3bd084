import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { ChargeCategoryEnum } from './ChargeCategoryEnum';

/** One price line of a passenger on a journey. */
export class Charge {
  /** None for a kind that the app does not know. */
  readonly category: ChargeCategoryEnum | undefined;
  readonly sellingPrice: number;
  /** What the signed-in member pays; 0 when that is no other price. */
  readonly customerSellingPrice: number;
  /** What members pay. */
  readonly kudoraPrice: number;
  /** The price before any discount. */
  readonly fullPrice: number;
  readonly markupPrice: number;
  readonly basePrice: number;
  readonly netPrice: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.category = enumMember(ChargeCategoryEnum, fields.text('category'));
    this.sellingPrice = fields.number('sellingPrice');
    this.customerSellingPrice = fields.number('customerSellingPrice');
    this.kudoraPrice = fields.number('kudoraPrice');
    this.fullPrice = fields.number('fullPrice');
    this.markupPrice = fields.number('markupPrice');
    this.basePrice = fields.number('basePrice');
    this.netPrice = fields.number('netPrice');
  }
}
