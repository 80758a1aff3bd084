import { Fields } from '@/core/network/Fields';

/** The price of an offer for one adult, tax included. */
export class RouteFare {
  readonly basePrice: number;
  readonly tax: number;
  /** What everyone pays. */
  readonly sellingPriceWithoutCustomer: number;
  /** What the signed-in member pays; 0 when that is no other price. */
  private readonly customerSellingPrice: number;
  /** The price before any discount; what everyone pays when the service names no other price. */
  readonly fullPrice: number;
  /** What members pay; -1 when there is no member price. */
  readonly kudoraPrice: number;
  /** What points can take off. */
  readonly availableKudoraDiscount: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.basePrice = fields.number('basePrice');
    this.tax = fields.number('tax');
    this.sellingPriceWithoutCustomer = fields.number('sellingPrice');
    this.customerSellingPrice = fields.number('customerSellingPrice');
    this.fullPrice = fields.number('fullPrice') || this.sellingPriceWithoutCustomer;
    this.kudoraPrice = fields.number('kudoraPrice') || -1;
    this.availableKudoraDiscount = fields.number('availableKudoraDiscount');
  }

  get sellingPrice(): number {
    return this.customerSellingPrice > 0 ? this.customerSellingPrice : this.sellingPriceWithoutCustomer;
  }
  get sellingPriceWithoutTax(): number {
    return this.sellingPrice - this.tax;
  }
  get fullPriceWithoutTax(): number {
    return this.fullPrice - this.tax;
  }
  get savedPrice(): number {
    return this.fullPrice - this.sellingPriceWithoutCustomer;
  }
  get appliedDiscount(): number {
    return this.sellingPriceWithoutCustomer - this.sellingPrice;
  }
  get discountIfLogin(): number {
    return this.kudoraPrice > 0 ? this.sellingPriceWithoutCustomer - this.kudoraPrice : 0;
  }
  get hasKudoraDiscount(): boolean {
    return this.kudoraPrice > 0 && this.kudoraPrice < this.sellingPriceWithoutCustomer;
  }
}
