import { SubDistrictManager } from '../lookups/SubDistrictManager';
import type { Id } from '../models/readId';
import type { SubDistrict } from '../models/SubDistrict';
import { SelectList } from './SelectList';

/** Sub-districts, as the last choice of a district left them. */
export class SelectSubDistrictStore extends SelectList<SubDistrict> {
  get subDistrictList(): readonly SubDistrict[] {
    return this.list;
  }
  get getSubDistrictList(): readonly SubDistrict[] {
    return this.found;
  }

  getSubDistrict(_within: unknown, valueSelected?: Id): void {
    this.show(SubDistrictManager.subDistrict, valueSelected);
  }
}
