/*
 * Builds the whole room page model from one reply. Each room is first spread into one record a
 * rate, which then becomes a package or a split offer; hotel info and search must be built before
 * that, since the offers take their images, currency and room count from them. Places and policies
 * are grouped by type, and the certificates are picked from the facility groups already built.
 */
import { Fields } from '@/core/network/Fields';
import { ModelFacilityActivityRoom } from '../rooms/ModelFacilityActivityRoom';
import { ModelHotelInfo } from '../rooms/ModelHotelInfo';
import { ModelRoomDetailSearch } from '../rooms/ModelRoomDetailSearch';
import { ModelHotelNearByLocations } from './ModelHotelNearByLocations';
import { ModelPolicy } from './ModelPolicy';
import { type ModelRoomForSale, ModelRoomPackage, ModelRoomSplit } from './ModelRoomForSale';

export type ModelItemLanguageSpoken = { readonly code: string; readonly name: string };
export type ModelHotelCleanliness = { readonly key: string; readonly iconKey: string };

const GENERAL = 'PROPERTY.FACILITY.GENERAL';

/** The entries of each type, the types in the order in which they first occur. */
function byType(entries: readonly unknown[]): [type: string, entries: unknown[]][] {
  // A Map keeps its keys in the order of insertion, which gives the groups their order: B, A, B
  // becomes B with two entries, then A with one.
  const groups = new Map<string, unknown[]>();
  for (const entry of entries) {
    const type = new Fields(entry).text('type');
    groups.set(type, [...(groups.get(type) ?? []), entry]);
  }
  return [...groups];
}

/** The room once for each of its rates, with what the rate includes beside its own. */
function offersOf(room: unknown) {
  const included = (record: unknown) => new Fields(record).list('itemsIncluded');
  // A room without rates gives an empty list and so vanishes from the offers. The spread copies
  // the room, so the rates do not share their merged itemsIncluded.
  return new Fields(room).list('ratePlan').map((ratePlan) => ({
    ...(room as object),
    ratePlan,
    itemsIncluded: [...included(room), ...included(ratePlan)],
  }));
}

/** A hotel's rooms as one offer a rate, with its rules and its surroundings. */
export class ModelRoomDetail {
  readonly hotelInfo: ModelHotelInfo;
  readonly search: ModelRoomDetailSearch;
  readonly roomDetail: readonly ModelRoomForSale[];
  readonly countRoom: number;
  readonly languages: readonly ModelItemLanguageSpoken[];
  readonly facilityActivity: readonly ModelFacilityActivityRoom[];
  readonly cleanliness: readonly ModelHotelCleanliness[];
  readonly hotelNearByLocation: readonly ModelHotelNearByLocations[];
  readonly policy: readonly ModelPolicy[];

  constructor(body?: unknown) {
    const data = new Fields(body).value('data');
    const fields = new Fields(data);
    this.hotelInfo = new ModelHotelInfo(data);
    this.search = new ModelRoomDetailSearch(data);

    // At most two of the hotel's popular images are handed to every offer as its images to try.
    const standIns = this.hotelInfo.popularImages.slice(0, 2).map(({ imageUrl }) => imageUrl);
    this.roomDetail = fields
      .list('roomDetail')
      .flatMap(offersOf)
      .map((offer) => {
        // The raw value is read because only a real number counts here: 2 makes a package, "2"
        // does not.
        const rooms = new Fields(offer.ratePlan).value('rooms');
        // A search for more than one room makes every offer a package, whatever its rate says.
        const isPackage = (typeof rooms === 'number' && rooms > 1) || this.search.numberOfRoom > 1;
        return new (isPackage ? ModelRoomPackage : ModelRoomSplit)(offer, this.search, standIns);
      });
    // Counts offers, not rooms: one room with two rates counts as 2.
    this.countRoom = this.roomDetail.length;

    this.languages = fields
      .records('languageSpoken')
      .map((language) => ({ code: language.text('countryCode'), name: language.text('countryName') }));
    this.facilityActivity = fields.list('facilityActivity').map((group) => new ModelFacilityActivityRoom(group));
    // Without a general group the list is empty. Duplicates are already gone, because the facility
    // group keeps each key once.
    this.cleanliness = (this.facilityActivity.find(({ headerKey }) => headerKey === GENERAL)?.items ?? [])
      .filter(({ key }) => key.startsWith(`${GENERAL}.SHA`))
      .map(({ key, keyIcon }) => ({ key, iconKey: keyIcon }));
    this.hotelNearByLocation = byType(fields.list('hotelNearByLocation')).map(
      (group) => new ModelHotelNearByLocations(...group),
    );
    this.policy = byType(fields.list('policy')).map((group) => new ModelPolicy(...group));
  }
}
