/*
 * Reads a reply's hotels into flat, read-only items. The list class builds one item per entry of
 * `data`, gives each the same search criteria, and filters by price only after the items are read,
 * when the price is a number.
 */
import { Fields } from '@/core/network/Fields';
import { DataSearchHotel } from './DataSearchHotel';

/** A hotel near another one, or on the map. Its amounts are as quoted: for the whole stay. */
export class ModelItemHotelSuggest {
  readonly searchId: string;
  readonly hotelId: string;
  readonly lat: number;
  readonly long: number;
  readonly imageUrl: string;
  readonly star: number;
  /**
   * Read from `sellingPrice`. To have it shown without tax, pass it to `HotelPriceManager` under
   * that name, since the tax is taken off by name.
   */
  readonly sellingRate: number;
  readonly memberPrice: number;
  readonly discount: number;
  readonly strikethroughPrice: number;
  readonly taxAndFeeIncluded: number;
  readonly currency: string;
  /**
   * Can be undefined, which is not the same as 0.
   */
  readonly allotment?: number;
  readonly hotelName: string;
  readonly hotelDescription: string;
  readonly hotelAddress: string;
  readonly isCancellation: boolean;
  /** The stay that was asked for. */
  readonly dataSearchHotel: DataSearchHotel;

  constructor(reply?: unknown, criteria?: unknown) {
    const fields = new Fields(reply);
    this.searchId = fields.text('searchId');
    this.hotelId = fields.text('hotelId');
    this.lat = fields.number('lat');
    this.long = fields.number('long');
    this.imageUrl = fields.text('imageUrl');
    this.star = fields.number('star');
    this.sellingRate = fields.number('sellingPrice');
    this.memberPrice = fields.number('memberPrice');
    this.discount = fields.number('discount');
    this.strikethroughPrice = fields.number('strikethroughPrice');
    this.taxAndFeeIncluded = fields.number('taxAndFeeIncluded');
    this.currency = fields.text('currency', 'THB');
    this.allotment = fields.optionalNumber('allotment');
    this.hotelName = fields.text('hotelName');
    this.hotelDescription = fields.text('hotelDescription');
    this.hotelAddress = fields.text('hotelAddress');
    this.isCancellation = fields.flag('isCancellation');
    // Comes from the request and not from the reply. Without criteria the stay is blank: "" and 0.
    this.dataSearchHotel = new DataSearchHotel(criteria);
  }
}

export class ModelHotelSuggests {
  /** Only those that have a price. */
  readonly hotelList: readonly ModelItemHotelSuggest[];

  /**
   * `criteria` is what was searched for; it is copied anew into each item.
   */
  constructor(envelope?: unknown, criteria?: unknown) {
    // A hotel whose price is missing reads as 0 and is dropped, just like one quoted at 0.
    this.hotelList = new Fields(envelope)
      .list('data')
      .map((item) => new ModelItemHotelSuggest(item, criteria))
      .filter(({ sellingRate }) => sellingRate > 0);
  }
}
