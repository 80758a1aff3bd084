/*
 * Offers the provinces of one country, in full or narrowed by the search, and leaves loading to
 * `SelectPlaceList`.
 */
import { CityManager } from '../lookups/CityManager';
import type { City } from '../models/City';
import type { Id } from '../models/readId';
import { SelectPlaceList } from './SelectPlaceList';

/** Provinces of a country. */
export class SelectCityStore extends SelectPlaceList<City> {
  get cityList(): readonly City[] {
    return this.list;
  }
  get getCityList(): readonly City[] {
    return this.found;
  }

  /**
   * `within` is the country, such as 'TH'.
   */
  getCity(within?: Id, valueSelected?: Id): Promise<void> {
    return this.showPlaces(CityManager, within, valueSelected);
  }
}
