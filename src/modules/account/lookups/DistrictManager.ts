import { GetDistrictAPIRequest } from '../api/typeRequests';
import { District } from '../models/District';
import type { Id } from '../models/readId';
import { PlaceList } from './PlaceList';

/** The districts of the chosen province. */
class Districts extends PlaceList<District> {
  get district(): readonly District[] {
    return this.entries;
  }
  get districtMap(): ReadonlyMap<string, District> {
    return this.entryMap;
  }
  /** Finds a district, whatever its name says. */
  getCityFromId(id?: Id): District | undefined {
    return this.find(id);
  }
  clearDistrict(): void {
    this.clear();
  }
}

export const DistrictManager = new Districts(GetDistrictAPIRequest, District);
