/*
 * Reads an offered room with its rates, and prepares what its card shows: the first few tags,
 * flags for whether there are more, and the cheapest and dearest rate. `ModelRoomList` creates one
 * for each room of the answer, drops those without rates and sorts the rest by `ratePlanTop`.
 * `arrangeRooms` later makes copies with other rates and another leading rate, using `dearest`
 * from here as well.
 */
import { Fields } from '@/core/network/Fields';
import { ModelImage } from '../ModelImage';
import { ModelRatePlan } from './ModelRatePlan';
import { bedTags, facilityTags, ModelRoomTags } from './ModelRoomTags';
import type { TagsHotel } from './TagsHotel';

/** The number of tags on a room's card. */
const POPULAR = 5;

/** A room with its rates, of which it has at least one. */
export class ModelRoomOffer {
  readonly hotelRoomId: string;
  /** Its place in the answer: the same wherever sorting puts it. */
  readonly roomIdRef: string;
  readonly roomName: string;
  readonly key: string;
  readonly supplierCode: string;
  readonly text: string;
  readonly isRecommend: boolean;
  readonly roomImage: readonly ModelImage[];
  readonly itemsExtra: unknown;
  readonly itemsIncluded: readonly TagsHotel[];
  readonly popularItemsIncluded: readonly TagsHotel[];
  readonly isSeeMoreAmenity: boolean;
  readonly facilityActivityRoom: readonly TagsHotel[];
  readonly popularFacilityActivityRoom: readonly TagsHotel[];
  readonly isSeeMoreFacilityActivityRoom: boolean;
  readonly beds: readonly TagsHotel[];
  /** Cheapest first. */
  readonly ratePlan: readonly ModelRatePlan[];
  /** The rate that the card leads with, and the dearest one. */
  readonly ratePlanTop: ModelRatePlan;
  readonly ratePlanMaxTop: ModelRatePlan;

  constructor(
    reply: unknown,
    position: number,
    readonly hotelPopularImages: readonly ModelImage[] = [],
  ) {
    const fields = new Fields(reply);
    this.hotelRoomId = fields.text('hotelRoomId');
    // The position is taken before rooms are dropped or sorted, so the ids can have gaps: if room
    // 1 has no rate, 0 and 2 remain.
    this.roomIdRef = String(position);
    this.roomName = fields.text('roomName');
    this.key = fields.text('key');
    this.supplierCode = fields.text('supplierCode');
    this.text = fields.text('text');
    this.isRecommend = fields.flag('isRecommend');
    this.roomImage = fields.list('roomImage').map((address) => new ModelImage(address));
    this.itemsExtra = fields.value('itemsExtra') ?? {};
    this.itemsIncluded = new ModelRoomTags(reply, 'itemsIncluded').tags;
    this.popularItemsIncluded = this.itemsIncluded.slice(0, POPULAR);
    // Five tags all fit on the card and leave this false; a sixth sets it.
    this.isSeeMoreAmenity = this.itemsIncluded.length > POPULAR;
    // Facilities without a key or a text are left out first, so they take no place on the card and
    // do not count towards the flag below.
    this.facilityActivityRoom = facilityTags(fields.list('facilityActivityRoom'));
    this.popularFacilityActivityRoom = this.facilityActivityRoom.slice(0, POPULAR);
    this.isSeeMoreFacilityActivityRoom = this.facilityActivityRoom.length > POPULAR;
    this.beds = bedTags(fields.list('beds'));
    // Sorts by the selling price, with equal prices staying in the order of the reply.
    // `ratePlanTop` relies on this, as it simply takes the first.
    this.ratePlan = fields
      .list('ratePlan')
      .map((rate) => new ModelRatePlan(rate))
      .sort((a, b) => a.sellingPrice - b.sellingPrice);
    // The empty rate only keeps the field defined when there are no rates; `ModelRoomList` removes
    // such a room right after building it.
    this.ratePlanTop = this.ratePlan[0] ?? new ModelRatePlan();
    this.ratePlanMaxTop = dearest(this.ratePlan, this.ratePlanTop);
  }
}

/** The dearest rate; of equal ones the first. */
export const dearest = (rates: readonly ModelRatePlan[], first: ModelRatePlan): ModelRatePlan =>
  rates.reduce((most, rate) => (rate.sellingPrice > most.sellingPrice ? rate : most), first);
