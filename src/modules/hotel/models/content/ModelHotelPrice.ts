/*
 * Reads a hotel's price reply from its `data` record; the amounts are taken over as sent, with no
 * sums or rounding here.
 */
import { Fields } from '@/core/network/Fields';
import { ModelRoomDetailSearch } from '../rooms/ModelRoomDetailSearch';

/** The lowest price of a hotel for a stay. */
export class ModelHotelPrice {
  readonly hotelId: string;
  readonly sellingPrice: number;
  readonly strikethroughPrice: number;
  /**
   * Reads as 0 when the reply has no member price, and `priceToPay` takes 0 for no price, so do
   * not show it as an amount.
   */
  readonly memberPrice: number;
  readonly taxAndFeeIncluded: number;
  readonly discount: number;
  readonly currency: string;
  /** The stay that was priced. */
  readonly criteria: ModelRoomDetailSearch;

  constructor(body?: unknown) {
    const fields = new Fields(body).record('data');
    this.hotelId = fields.text('hotelId');
    this.sellingPrice = fields.number('sellingPrice');
    this.strikethroughPrice = fields.number('strikethroughPrice');
    this.memberPrice = fields.number('memberPrice');
    this.taxAndFeeIncluded = fields.number('taxAndFeeIncluded');
    this.discount = fields.number('discount');
    this.currency = fields.text('currency');
    this.criteria = new ModelRoomDetailSearch(fields.value('criteria'));
  }
}
