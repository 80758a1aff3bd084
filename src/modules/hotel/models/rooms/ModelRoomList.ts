import { Fields } from '@/core/network/Fields';
import { ModelHotelInfo } from './ModelHotelInfo';
import { ModelRoomDetailSearch } from './ModelRoomDetailSearch';
import { ModelRoomOffer } from './ModelRoomOffer';

/** A hotel's rooms for one search. */
export class ModelRoomList {
  /** Counts how often `roomDetails` was arranged. */
  readonly filterId: number = 1;
  readonly hotelInfo: ModelHotelInfo;
  /** Every room that has a rate, cheapest first. */
  readonly _roomDetails: readonly ModelRoomOffer[];
  /** What sorting and filtering have made of them. */
  readonly roomDetails: readonly ModelRoomOffer[];
  readonly searchCriteria: ModelRoomDetailSearch;

  constructor(body?: unknown) {
    const data = new Fields(body).value('data');
    this.hotelInfo = new ModelHotelInfo(data);
    this.searchCriteria = new ModelRoomDetailSearch(data);
    const standIns = this.hotelInfo.popularImages.slice(0, 2);
    this._roomDetails = new Fields(data)
      .list('roomDetail')
      .map((room, position) => new ModelRoomOffer(room, position, standIns))
      .filter(({ ratePlan }) => ratePlan.length > 0)
      .sort((a, b) => a.ratePlanTop.sellingPrice - b.ratePlanTop.sellingPrice);
    this.roomDetails = this._roomDetails;
  }
}
