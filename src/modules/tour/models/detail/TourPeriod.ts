import { Fields } from '@/core/network/Fields';
import { type OccupancyCode, occupancyCodes, type PriceKey, priceKey, type Variant, variants } from '../occupancy';

/** What one traveller is charged: `price` less `discount`. A price of 0 is not sold. */
export interface LinePrice {
  readonly price: number;
  readonly discount: number;
}

/** One departure of a tour, with its prices. */
export class TourPeriod {
  readonly periodID: string;
  readonly periodCode: string;
  /** Calendar days: read them with `readDate`. */
  readonly dateFrom: string;
  readonly dateTo: string;
  readonly isFull: boolean;
  /** The discount for one traveller. */
  readonly dcUpdatePrice: number;
  readonly dcHotPrice: number;
  readonly product_tag: string;
  private readonly prices: Partial<Record<PriceKey, number>> = {};

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.periodID = fields.text('periodID');
    this.periodCode = fields.text('periodCode');
    this.dateFrom = fields.text('dateFrom');
    this.dateTo = fields.text('dateTo');
    this.isFull = fields.text('full').toLowerCase() !== 'n';
    this.dcUpdatePrice = fields.number('dcUpdatePrice');
    this.dcHotPrice = fields.number('dcHotPrice');
    this.product_tag = fields.text('product_tag');
    for (const code of occupancyCodes)
      for (const key of variants.map((variant) => priceKey(code, variant))) this.prices[key] = fields.number(key);
  }

  /** The one rule for calendar, cart and booking: a discount counts only where it leaves something to pay. */
  line(code: OccupancyCode, variant: Variant): LinePrice {
    const price = this.prices[priceKey(code, variant)] ?? 0;
    return { price, discount: this.dcUpdatePrice < price ? this.dcUpdatePrice : 0 };
  }
}
