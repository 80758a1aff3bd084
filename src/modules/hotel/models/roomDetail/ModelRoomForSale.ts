/*
 * Combines a room with one of its rates into an offer ready to show and to book. The base class
 * takes the shared room fields by the names in NAMES; the constructor then adds the rate's prices,
 * the discount, the tags and the id made from them, and finally the choices of beds and extras.
 * The two subclasses differ only in how the offer is sold.
 */
import { Fields } from '@/core/network/Fields';
import { ModelRoomBase, type RoomFields } from '../rooms/ModelRoomBase';
import type { ModelRoomDetailSearch } from '../rooms/ModelRoomDetailSearch';
import { inOrder, ModelRoomTags, maxPersonTag } from '../rooms/ModelRoomTags';
import type { TagsHotel } from '../rooms/TagsHotel';
import { RoomTypeBooking } from './RoomTypeBooking';
import { SelectExtra } from './SelectExtra';
import type { SelectExtraItems } from './SelectExtraItems';

/**
 * Tells the base class where each value lies in an offer, in which the rate is nested under
 * "ratePlan".
 */
const NAMES: RoomFields = {
  image: 'roomImage',
  cancellationPolicies: 'ratePlan.cancellationPolicies',
  itemsIncluded: 'itemsIncluded',
  cancellation: { amount: 'amount', from: 'from' },
};

/** A room at one of its rates. */
export abstract class ModelRoomForSale extends ModelRoomBase {
  /**
   * Set by the subclass after this constructor has run, so the constructor cannot rely on it.
   */
  abstract readonly roomTypeBooking: RoomTypeBooking;
  override readonly tags: readonly TagsHotel[];
  readonly id: string;
  readonly isAvailability = true;
  /** The rate's selling price, not what its cancellation charges are measured against. */
  readonly sellPrice: number;
  readonly itemId: string;
  readonly ratePlanId: string;
  readonly basePrice: number;
  readonly memberPrice: number;
  readonly strikethroughPrice: number;
  readonly allotment?: number;
  readonly numberOfRoom: number;
  readonly numberOfAdults: number;
  readonly numberOfChildren: number;
  readonly sellingEncode: string;
  readonly memberEncode: string;
  readonly sellingBaseEncode: string;
  readonly discount: number;
  /** The rate in whole per cent. */
  readonly presentDiscountRate: string;
  readonly isRecommend: boolean;
  readonly isPromotion: boolean;
  readonly itemsBedsOption: readonly (readonly SelectExtraItems[])[];
  readonly itemsAddonOption: readonly (readonly SelectExtraItems[])[];
  readonly isItemsBedsOption: boolean;
  readonly isItemsAddonOption: boolean;
  readonly isOption: boolean;

  constructor(offer: unknown, search: ModelRoomDetailSearch, tryImage: readonly string[]) {
    // Read before super because the base class needs a price from it; this is allowed as long as
    // "this" is not touched.
    const rate = new Fields(offer).record('ratePlan');
    super(offer, rate.number('sellPrice'), NAMES, tryImage, search.currency);
    this.sellPrice = rate.number('sellingPrice');
    this.itemId = rate.text('itemId');
    this.ratePlanId = rate.text('ratePlanId');
    this.basePrice = rate.number('basePrice');
    this.memberPrice = rate.number('memberPrice');
    this.strikethroughPrice = rate.number('strikethroughPrice');
    this.allotment = rate.optionalNumber('allotment');
    this.numberOfRoom = rate.number('rooms');
    this.numberOfAdults = rate.number('adults');
    this.numberOfChildren = rate.number('children');
    this.sellingEncode = rate.text('sellingEncode');
    this.memberEncode = rate.text('memberEncode');
    this.sellingBaseEncode = rate.text('sellingBaseEncode');
    this.isRecommend = new Fields(offer).flag('isRecommend');

    // A missing member price falls back to the selling price and so saves nothing; read as 0, it
    // would make the whole price a saving. A member price above the selling price also gives 0.
    const memberSaving = Math.max(this.sellPrice - rate.number('memberPrice', this.sellPrice), 0);
    // The price that the percentage refers to: the struck-through one if it is above 0, else the
    // selling price.
    const former = this.strikethroughPrice > 0 ? this.strikethroughPrice : this.sellPrice;
    // A discount stated by the rate wins over the computed saving: 150 stated beside a saving of
    // 200 gives 150.
    this.discount = rate.number('discount') > 0 ? rate.number('discount') : memberSaving;
    // A saving of 200 on a former price of 1500 gives "13". Without a price above 0 the result is
    // "0" instead of a division by zero.
    this.presentDiscountRate = String(former > 0 ? Math.round((this.discount * 100) / former) : 0);
    this.isPromotion = this.discount > 0;

    // The person tag is added before the sorting, so it takes its place among the others instead
    // of standing last.
    this.tags = inOrder([...new ModelRoomTags(offer, NAMES.itemsIncluded).tags, maxPersonTag(rate.text('maxPerson'))]);
    // Needs the sorted tags, so it must follow them; a change in the tags or their order changes
    // the id.
    this.id = `${this.hotelRoomId}-${this.tags.map(({ key }) => key).join('')}`;

    const options = SelectExtra(offer);
    this.itemsBedsOption = options.itemsBedsOption;
    this.itemsAddonOption = options.itemsAddonOption;
    this.isItemsBedsOption = options.isItemsBedsOption;
    this.isItemsAddonOption = options.isItemsAddonOption;
    // True as soon as one group of either kind has an item, so groups with empty lists do not
    // count.
    this.isOption = options.isItemsBedsOption || options.isItemsAddonOption;
  }
}

/** Several rooms, sold as one. */
export class ModelRoomPackage extends ModelRoomForSale {
  readonly roomTypeBooking = RoomTypeBooking.PACKAGE;
}

export class ModelRoomSplit extends ModelRoomForSale {
  readonly roomTypeBooking = RoomTypeBooking.SPLIT;
}
