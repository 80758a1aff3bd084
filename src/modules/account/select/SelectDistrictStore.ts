import { DistrictManager } from '../lookups/DistrictManager';
import type { District } from '../models/District';
import type { Id } from '../models/readId';
import { SelectList } from './SelectList';

/** Districts, as the last choice of a province left them. */
export class SelectDistrictStore extends SelectList<District> {
  get districtList(): readonly District[] {
    return this.list;
  }
  get getDistrictList(): readonly District[] {
    return this.found;
  }

  getDistrict(_within: unknown, valueSelected?: Id): void {
    this.show(DistrictManager.district, valueSelected);
  }
}
