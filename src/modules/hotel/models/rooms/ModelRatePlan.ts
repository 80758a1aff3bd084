/*
 * Turns one rate of a reply into a read-only record of prices, guests, notes, included tags and
 * cancellation steps. The constructor does all the work and runs in a fixed order: prices first,
 * because the struck-through price and the cancellation steps are both worked out from
 * `sellPrice`, then the lists, and last the flags derived from them. Those flags are what the
 * filters of `arrangeRooms` test, while `bookingRecord` later takes the ids and price tokens from
 * here.
 */
import { Fields, type Id } from '@/core/network/Fields';
import { ModelMarketingTag } from '../ModelMarketingTag';
import { _ModelcancellationPolicies } from './_ModelcancellationPolicies';
import { isFreeToCancel, type ModelcancellationPolicies } from './ModelcancellationPolicies';
import { ModelFormats } from './ModelFormats';
import { type ModelNotePolicy, readNotes } from './ModelNotePolicy';
import { hasBreakfast, ModelRoomTags } from './ModelRoomTags';
import type { TagsHotel } from './TagsHotel';

/** One way to buy a room. Every amount covers the whole stay and all rooms. */
export class ModelRatePlan {
  readonly itemId: Id;
  readonly ratePlanId: string;
  readonly rateName: string;
  readonly sellingPrice: number;
  readonly memberPrice: number;
  /** What cancellation charges are measured against. */
  readonly sellPrice: number;
  readonly strikethroughPrice: number | null;
  readonly basePrice: number;
  readonly totalPrice: number;
  readonly discount: number;
  readonly taxAndFeeIncluded: number;
  /** Rooms left at this rate. */
  readonly allotment?: number;
  readonly maxPerson?: number;
  readonly rooms?: number;
  readonly adults?: number;
  readonly children?: number;
  readonly itemsBedsOption: readonly unknown[];
  readonly itemsExtra: unknown;
  /**
   * Not read from the reply, so it stays empty for every rate built here.
   */
  readonly itemsAddonOption: readonly unknown[] = [];
  /** The service's own tokens for the prices: a prebooking hands them back. */
  readonly sellingBaseEncode: string;
  readonly sellingEncode: string;
  readonly memberEncode: string;
  readonly maxKudoraDiscount: number;
  readonly isKudora = true;
  readonly tags: readonly ModelMarketingTag[];
  readonly notePolicy: readonly ModelNotePolicy[];
  readonly itemsIncluded: readonly TagsHotel[];
  readonly cancellationPolicies: readonly ModelcancellationPolicies[];
  readonly isBreakfast: boolean;
  readonly isPromotion: boolean;
  readonly isFreeCancellation: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.itemId = fields.id('itemId') ?? '';
    this.ratePlanId = fields.text('ratePlanId');
    this.rateName = fields.text('rateName');
    this.sellingPrice = fields.number('sellingPrice');
    this.memberPrice = fields.number('memberPrice');
    // Measured against nothing, every rate would read as free to cancel.
    this.sellPrice = fields.number('sellPrice', this.sellingPrice);
    const former = fields.number('strikethroughPrice');
    // An old price is kept only if it is higher by whole units, so that a difference in the
    // decimals alone shows no reduction. With a `sellPrice` of 90.2, a former price of 90.9 gives
    // null (90 against 90), while 91 is kept. The price that is kept is the untruncated one.
    this.strikethroughPrice = Math.trunc(former) > Math.trunc(this.sellPrice) ? former : null;
    this.basePrice = fields.number('basePrice');
    this.totalPrice = fields.number('totalPrice');
    this.discount = fields.number('discount');
    this.taxAndFeeIncluded = fields.number('taxAndFeeIncluded');
    this.allotment = fields.optionalNumber('allotment');
    this.maxPerson = fields.optionalNumber('maxPerson');
    this.rooms = fields.optionalNumber('rooms');
    this.adults = fields.optionalNumber('adults');
    this.children = fields.optionalNumber('children');
    this.itemsBedsOption = fields.list('itemsBedsOption');
    this.itemsExtra = fields.value('itemsExtra');
    this.sellingBaseEncode = fields.text('sellingBaseEncode');
    this.sellingEncode = fields.text('sellingEncode');
    this.memberEncode = fields.text('memberEncode');
    // The reply has this value under another name, `commissionProtect`.
    this.maxKudoraDiscount = fields.number('commissionProtect');
    this.tags = fields.list('tags').map((tag) => new ModelMarketingTag(tag));
    this.notePolicy = readNotes(fields.value('note'));
    this.itemsIncluded = new ModelRoomTags(reply, 'itemsIncluded').tags;
    const conditions = fields.list('cancellationPolicies').map((entry) => new _ModelcancellationPolicies(entry));
    // Needs `sellPrice` to be set already, since each charge is compared with it to tell free,
    // partial and full charges apart.
    this.cancellationPolicies = ModelFormats.cancellationPolicies(conditions, this.sellPrice, 'thb');
    // Looks for two exact keys among the tags, so `OTHER.BOARD.BREAKFAST` does not count.
    this.isBreakfast = hasBreakfast(this.itemsIncluded);
    this.isPromotion = this.discount > 0;
    // A rate without any cancellation step counts as not free to cancel.
    this.isFreeCancellation = isFreeToCancel(this.cancellationPolicies);
  }
}
