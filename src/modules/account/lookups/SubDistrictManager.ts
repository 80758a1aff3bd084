/*
 * Gives the lowest level of the address its own names over the shared place list.
 */
import { GetSubDistrictAPIRequest } from '../api/typeRequests';
import type { Id } from '../models/readId';
import { SubDistrict } from '../models/SubDistrict';
import { PlaceList } from './PlaceList';

/** The sub-districts of the chosen district, with their post codes. */
class SubDistricts extends PlaceList<SubDistrict> {
  get subDistrict(): readonly SubDistrict[] {
    return this.entries;
  }
  get subDistrictMap(): ReadonlyMap<string, SubDistrict> {
    return this.entryMap;
  }
  /**
   * Ids are compared as text, so 7 and "7" find the same entry. A missing or unknown id gives
   * undefined, unlike the member lists, which give an empty record.
   */
  getSubDistrictFromId(id?: Id): SubDistrict | undefined {
    return this.find(id);
  }
  clearSubDistrict(): void {
    this.clear();
  }
}

export const SubDistrictManager = new SubDistricts(GetSubDistrictAPIRequest, SubDistrict);
