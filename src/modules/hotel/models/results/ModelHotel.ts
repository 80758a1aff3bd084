/*
 * Builds one hotel of the results from its record in the reply and from the search that found it.
 * Descriptive fields are copied over, while the review score and the prices are converted first.
 * The raw prices go to `HotelPriceManager.format` with the rooms, nights and tax, and only what
 * comes back is kept. The search must therefore be read before its hotels.
 */
import { Fields } from '@/core/network/Fields';
import { HotelPriceManager } from '../../managers/HotelPriceManager';
import { ModelImage } from '../ModelImage';
import { ModelMarketingTag } from '../ModelMarketingTag';
import type { PricingOptions } from '../PricingOptions';
import { scoreConvert } from '../scoreConvert';
import type { ModelSearch } from './ModelSearch';

/** A hotel of the result list. Its amounts are those to show: see `typePrice`. */
export class ModelHotel {
  readonly orderId: string;
  readonly searchId: string;
  /** The first day of the stay that it is priced for. */
  readonly checkIn: string;
  readonly currency: string;
  readonly hotelId: string;
  readonly supplierCode: string;
  readonly supplierHotelId: string;
  readonly hotelName: string;
  readonly regionName: string;
  readonly images: readonly ModelImage[];
  readonly tags: readonly ModelMarketingTag[];
  readonly ratingStar: number;
  /**
   * Optional like its key, so a view must be ready for a hotel without a score.
   */
  readonly ratingReview?: number;
  readonly ratingReviewKey?: string;
  readonly isAvailability: boolean;
  readonly isCancellation: boolean;
  readonly isRecommend: boolean;
  readonly isPropertySelected: boolean;
  readonly isBreakFast: boolean;
  readonly isRoomStandard: boolean;
  readonly isRoomDouble: boolean;
  readonly isActivity: boolean;
  readonly isService: boolean;
  readonly isSwimmingPool: boolean;
  /** The most that points take off. */
  readonly maxKudoraDiscount: number;
  /**
   * From here to `discountPCT` the values are those that the price manager returned; the reply's
   * own figures are not kept on the hotel.
   */
  readonly net: number;
  readonly sellingRate: number;
  readonly sellingPrice: number;
  readonly strikethroughPrice: number;
  readonly discount: number;
  readonly memberPrice: number;
  readonly discountPCT: number;
  readonly typePrice: PricingOptions;
  /** Whether the amounts hold the taxes and fees. */
  readonly isIncludeTags: boolean;

  constructor(reply: unknown, search: ModelSearch) {
    const fields = new Fields(reply);
    this.orderId = fields.text('orderId');
    this.searchId = fields.text('searchId');
    // Copied from the search and not read from the hotel's record, so the hotel carries the day
    // along when it is used apart from the list.
    this.checkIn = search.checkIn;
    this.currency = fields.text('currency');
    this.hotelId = fields.text('hotelId');
    this.supplierCode = fields.text('supplierCode');
    this.supplierHotelId = fields.text('supplierHotelId');
    this.hotelName = fields.text('hotelName');
    this.regionName = fields.text('regionName');
    this.images = fields.list('images').map((image) => new ModelImage(image, 'imageUrl'));
    this.tags = fields.list('tags').map((tag) => new ModelMarketingTag(tag));
    this.ratingStar = fields.number('ratingStar');
    // Score and key come from one conversion of the same number, which keeps them in step.
    const { score, scoreKey } = scoreConvert(fields.number('ratingReview'));
    this.ratingReview = score;
    this.ratingReviewKey = scoreKey;
    this.isAvailability = fields.flag('isAvailability');
    this.isCancellation = fields.flag('isCancellation');
    this.isRecommend = fields.flag('isRecommend');
    this.isPropertySelected = fields.flag('isPropertySelected');
    this.isBreakFast = fields.flag('isBreakFast');
    this.isRoomStandard = fields.flag('isRoomStandard');
    this.isRoomDouble = fields.flag('isRoomDouble');
    this.isActivity = fields.flag('isActivity');
    this.isService = fields.flag('isService');
    this.isSwimmingPool = fields.flag('isSwimmingPool');
    // The reply names this amount `commissionProtect`; it does not go through the price manager,
    // unlike the amounts below.
    this.maxKudoraDiscount = fields.number('commissionProtect');

    // `numberOfRoom` is renamed to fit the argument of `format`; `ModelSearch` has worked out the
    // nights from the check-in and check-out.
    const { numberOfRoom: numberOfRooms, numberOfNights } = search;
    // All seven amounts go in together, and the type comes back beside them. Taking one of them
    // from `fields` instead would keep a figure that need not match `typePrice` or
    // `isIncludeTags`.
    const { price, type, isIncludeTags } = HotelPriceManager.format(
      { numberOfRooms, numberOfNights, totalTax: fields.number('taxAndFeeIncluded') },
      {
        net: fields.number('net'),
        sellingRate: fields.number('sellingRate'),
        sellingPrice: fields.number('sellingPrice'),
        strikethroughPrice: fields.number('strikethroughPrice'),
        discount: fields.number('discount'),
        memberPrice: fields.number('memberPrice'),
        discountPCT: fields.number('discountPCT'),
      },
    );
    this.net = price.net;
    this.sellingRate = price.sellingRate;
    this.sellingPrice = price.sellingPrice;
    this.strikethroughPrice = price.strikethroughPrice;
    this.discount = price.discount;
    this.memberPrice = price.memberPrice;
    this.discountPCT = price.discountPCT;
    this.typePrice = type;
    this.isIncludeTags = isIncludeTags;
  }
}
