/*
 * Reads the part of a room that is the same whether it is offered or booked. Replies differ in
 * what they call the lists, so the caller passes those names in `RoomFields`, together with the
 * price and currency for the cancellation steps. The constructor reads the plain texts and
 * pictures, then builds the cancellation steps, and finally joins what is included, the guests and
 * the beds into one list of tags.
 */
import { Fields } from '@/core/network/Fields';
import { ModelImage } from '../ModelImage';
import { _ModelcancellationPolicies, type CancellationFields } from './_ModelcancellationPolicies';
import { isFreeToCancel, type ModelcancellationPolicies } from './ModelcancellationPolicies';
import { ModelFacilityActivityRoom } from './ModelFacilityActivityRoom';
import { ModelFormats } from './ModelFormats';
import { hasBreakfast, itemTags, ModelRoomTags, maxPersonTag } from './ModelRoomTags';
import type { TagsHotel } from './TagsHotel';

/** What a reply calls the lists of a room. */
export type RoomFields = {
  readonly image: string;
  readonly cancellationPolicies: string;
  readonly itemsIncluded: string;
  /**
   * Names inside each cancellation condition, unlike the three above, which name lists of the room
   * itself.
   */
  readonly cancellation: CancellationFields;
};

/** What an offered room and a booked one have in common. */
export class ModelRoomBase {
  readonly hotelRoomId: string;
  readonly roomIdRef: string;
  readonly key: string;
  readonly name: string;
  readonly roomImage: string;
  readonly roomImages: readonly ModelImage[];
  readonly cancellationPolicies: readonly ModelcancellationPolicies[];
  readonly isFreeCancellation: boolean;
  readonly roomFacilities: readonly ModelFacilityActivityRoom[];
  readonly isBreakfast: boolean;
  readonly bedType: readonly TagsHotel[];
  readonly tags: readonly TagsHotel[];

  /** Cancellation charges are measured against `price`; `tryImage` stands in for a picture that fails. */
  constructor(
    reply: unknown,
    price: number,
    names: RoomFields,
    readonly tryImage: readonly string[] = [],
    currency = '',
  ) {
    const fields = new Fields(reply);
    this.hotelRoomId = fields.text('hotelRoomId');
    this.roomIdRef = fields.text('roomIdRef');
    this.key = fields.text('key');
    this.name = fields.text('roomName');
    this.roomImages = fields.list(names.image).map((address) => new ModelImage(address));
    // The first picture serves as the main one; a room without pictures gets an empty text.
    this.roomImage = this.roomImages[0]?.imageUrl ?? '';
    this.roomFacilities = fields.list('facilityActivityRoom').map((group) => new ModelFacilityActivityRoom(group));

    const conditions = fields
      .list(names.cancellationPolicies)
      .map((condition) => new _ModelcancellationPolicies(condition, names.cancellation));
    this.cancellationPolicies = ModelFormats.cancellationPolicies(conditions, price, currency);
    // Judged by the first step alone, so a room without steps is not free to cancel.
    this.isFreeCancellation = isFreeToCancel(this.cancellationPolicies);

    const included = new ModelRoomTags(reply, names.itemsIncluded).tags;
    // A `maxPerson` that reads as 0 gives no tag, which keeps a label for zero guests out of the
    // list.
    const guests = fields.number('maxPerson') ? [maxPersonTag(fields.text('maxPerson'))] : [];
    this.isBreakfast = hasBreakfast(included);
    this.bedType = itemTags(fields.list('bedType'));
    // Only the included tags were sorted by their `order`. Guests and beds are appended after them
    // and the result is not sorted again, so beds come last whatever their `order` is.
    this.tags = [...included, ...guests, ...this.bedType];
  }
}
