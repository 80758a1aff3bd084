/*
 * Reads a fare quotation and derives its totals from the price lines. The constructor stores the
 * lines and two ready-made totals; the getters add up the lines again on each read, filtered by
 * category where needed. Discounts for members come from the FARE lines alone, while the full and
 * selling sums cover every line.
 */
import { Fields } from '@/core/network/Fields';
import { sumOf } from '@/core/sumOf';
import type { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { AmountResponse } from './AmountResponse';
import { FareCategoryEnum } from './FareCategoryEnum';

/** The quoted price of one passenger on one journey. */
export class FareResponse {
  /** Places in the question's lists. */
  readonly passengerIndex: number;
  readonly journeyIndex: number;
  readonly amounts: readonly AmountResponse[];
  readonly refundable: boolean;
  readonly changable: boolean;
  readonly cancellable: boolean;
  /** The reply does not hold it: whoever asked knows the passengers. */
  passengerType: PassengerTypeEnum | undefined;
  private readonly publicSellingPrice: number;
  private readonly customerSellingPrice: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // -1 is no position in a list, so it cannot be mistaken for the first passenger at 0.
    this.passengerIndex = fields.number('passengerIndex', -1);
    this.journeyIndex = fields.number('journeyIndex', -1);
    this.amounts = fields.list('amounts').map((entry) => new AmountResponse(entry));
    this.refundable = fields.flag('refundable');
    this.changable = fields.flag('changable');
    this.cancellable = fields.flag('cancellable');
    this.publicSellingPrice = fields.number('totalSellingPrice');
    this.customerSellingPrice = fields.number('totalCustomerSellingPrice');
  }

  getAmountsFromCategory(category: FareCategoryEnum): readonly AmountResponse[] {
    return this.amounts.filter((amount) => amount.category === category);
  }
  /**
   * Adds the public selling price, not the member's; a category without lines finds nothing to
   * add.
   */
  getAmountFromCategory(category: FareCategoryEnum): number {
    return sumOf(this.getAmountsFromCategory(category), (amount) => amount.sellingPrice);
  }

  /**
   * Comes from the reply's own totals, not from the lines; a member total of 0 means there is
   * none, so the public one counts.
   */
  get totalSellingPrice(): number {
    return this.customerSellingPrice > 0 ? this.customerSellingPrice : this.publicSellingPrice;
  }
  get fare(): number {
    return this.getAmountFromCategory(FareCategoryEnum.FARE);
  }
  /**
   * Lines without such a price add nothing; they do not fall back to their selling price.
   */
  get kudoraFarePrice(): number {
    return sumOf(this.fares, (amount) => Math.max(0, amount.kudoraPrice));
  }
  get appliedKudoraDiscount(): number {
    return sumOf(this.fares, (amount) => amount.appliedDiscount);
  }
  get totalKudoraDiscount(): number {
    return sumOf(this.fares, (amount) => amount.kudoraDiscount);
  }
  get fullFarePrice(): number {
    return sumOf(this.fares, (amount) => amount.fullPrice);
  }
  get fullPrice(): number {
    return sumOf(this.amounts, (amount) => amount.fullPrice);
  }
  get sellingPrice(): number {
    return sumOf(this.amounts, (amount) => amount.sellingPrice);
  }
  get discountedFromFullPrice(): number {
    return this.fullPrice - this.sellingPrice;
  }
  /**
   * Full price 1200, selling price 1000 and a member's fare of 900 give 200 + 100 = 300.
   */
  get totalDiscount(): number {
    return this.discountedFromFullPrice + this.appliedKudoraDiscount;
  }
  /**
   * Joins the TAX and FEE lines; the app's service fee is left out here and added in `taxAndFee`.
   */
  get tax(): number {
    return this.getAmountFromCategory(FareCategoryEnum.TAX) + this.getAmountFromCategory(FareCategoryEnum.FEE);
  }
  get baggageFare(): number {
    return this.getAmountFromCategory(FareCategoryEnum.BAGGAGE);
  }
  get appServiceFee(): number {
    return this.getAmountFromCategory(FareCategoryEnum.APP_SERVICE_FEE);
  }
  get taxAndFee(): number {
    return this.tax + this.appServiceFee;
  }

  private get fares(): readonly AmountResponse[] {
    return this.getAmountsFromCategory(FareCategoryEnum.FARE);
  }
}
