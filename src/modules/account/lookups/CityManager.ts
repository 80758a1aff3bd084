/*
 * Gives the list of provinces its own names over the shared place list, as one object for the
 * whole app.
 */
import { GetCityAPIRequest } from '../api/typeRequests';
import { City } from '../models/City';
import type { Id } from '../models/readId';
import { PlaceList } from './PlaceList';

/** The provinces of the chosen country ("TH"). */
class Cities extends PlaceList<City> {
  get cities(): readonly City[] {
    return this.entries;
  }
  get citiesMap(): ReadonlyMap<string, City> {
    return this.entryMap;
  }
  getCityFromId(id?: Id): City | undefined {
    return this.find(id);
  }
  /**
   * Empties only the list; getCityFromId still finds provinces that were loaded earlier.
   */
  clearCities(): void {
    this.clear();
  }
}

export const CityManager = new Cities(GetCityAPIRequest, City);
