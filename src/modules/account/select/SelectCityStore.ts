import { CityManager } from '../lookups/CityManager';
import type { City } from '../models/City';
import type { Id } from '../models/readId';
import { SelectList } from './SelectList';

/** Provinces, as the last choice of a country left them. */
export class SelectCityStore extends SelectList<City> {
  get cityList(): readonly City[] {
    return this.list;
  }
  get getCityList(): readonly City[] {
    return this.found;
  }

  getCity(_within: unknown, valueSelected?: Id): void {
    this.show(CityManager.cities, valueSelected);
  }
}
