import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import { FareCategoryEnum } from './FareCategoryEnum';

/** One price line of a quoted fare. */
export class AmountResponse {
  /** None for a kind that the app does not know. */
  readonly category: FareCategoryEnum | undefined;
  readonly sellingPrice: number;
  /** What the signed-in member pays; 0 when that is no other price. */
  readonly customerSellingPrice: number;
  /** What members pay. */
  readonly kudoraPrice: number;
  /** The price before any discount. */
  readonly fullPrice: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.category = enumMember(FareCategoryEnum, fields.text('category'));
    this.sellingPrice = fields.number('sellingPrice');
    this.customerSellingPrice = fields.number('customerSellingPrice');
    this.kudoraPrice = fields.number('kudoraPrice');
    this.fullPrice = fields.number('fullPrice');
  }

  get appliedDiscount(): number {
    return this.customerSellingPrice > 0 ? this.sellingPrice - this.customerSellingPrice : 0;
  }
  get kudoraDiscount(): number {
    return this.kudoraPrice > 0 ? this.sellingPrice - this.kudoraPrice : 0;
  }
}
