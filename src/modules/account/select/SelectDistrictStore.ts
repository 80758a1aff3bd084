/*
 * Offers the districts of one province, in full or narrowed by the search, and leaves loading to
 * `SelectPlaceList`.
 */
import { DistrictManager } from '../lookups/DistrictManager';
import type { District } from '../models/District';
import type { Id } from '../models/readId';
import { SelectPlaceList } from './SelectPlaceList';

/** Districts of a province. */
export class SelectDistrictStore extends SelectPlaceList<District> {
  get districtList(): readonly District[] {
    return this.list;
  }
  get getDistrictList(): readonly District[] {
    return this.found;
  }

  /**
   * `within` is the id of the province; `valueSelected` is the district that comes first.
   */
  getDistrict(within?: Id, valueSelected?: Id): Promise<void> {
    return this.showPlaces(DistrictManager, within, valueSelected);
  }
}
