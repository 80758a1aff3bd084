/*
 * Ties the generic place list to the sub-district lookup, so the inherited code decides when rows
 * are shown and this class supplies the source and the getters.
 */
import { SubDistrictManager } from '../lookups/SubDistrictManager';
import type { Id } from '../models/readId';
import type { SubDistrict } from '../models/SubDistrict';
import { SelectPlaceList } from './SelectPlaceList';

/** Sub-districts of a district. */
export class SelectSubDistrictStore extends SelectPlaceList<SubDistrict> {
  get subDistrictList(): readonly SubDistrict[] {
    return this.list;
  }
  get getSubDistrictList(): readonly SubDistrict[] {
    return this.found;
  }

  /**
   * Resolves once the rows are shown, or once a later request has made this one's answer obsolete.
   */
  getSubDistrict(within?: Id, valueSelected?: Id): Promise<void> {
    return this.showPlaces(SubDistrictManager, within, valueSelected);
  }
}
