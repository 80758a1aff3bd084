/*
 * Looks up provinces, districts, sub-districts and postal codes, and keeps the answers for the
 * whole app in one shared object. Each fetch replaces the current list and adds its places to an
 * index by id, from which the getters answer without a request. The index only grows: clearing
 * empties the lists but not the maps. A place can therefore be found by id only after a fetch has
 * listed it.
 */
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields, type Id } from '@/core/network/Fields';
import { requiredList } from '@/core/network/required';
import {
  GetDistrictsAPIRequest,
  GetProvincesAPIRequest,
  GetSubDistrictsAPIRequest,
  GetZipCodeAPIRequest,
} from '../api/addressRequests';
import { Province, ThaiDistrict, ThaiSubDistrict, ZipCode } from '../models/thaiPlaces';

/**
 * Fetches a table and builds a model from the `attributes` of each entry in `data`. One entry that
 * cannot be read fails the whole lookup.
 */
async function fetchTable<Entry>(request: APIRequest, Model: new (attributes: unknown) => Entry): Promise<Entry[]> {
  const reply = await APIManager.fetch(request);
  return requiredList(reply, 'data').map((entry) => new Model(new Fields(entry).value('attributes')));
}

/**
 * Returns the same array it was given, so it can wrap a fetch. A place listed again replaces the
 * older one under its id.
 */
function indexed<Place extends { readonly id: string }>(places: Place[], index: Map<string, Place>): Place[] {
  for (const place of places) index.set(place.id, place);
  return places;
}

/** The places of Thai addresses. A lookup fails as its request does, and changes nothing then. */
class Addresses {
  // The last answers, whichever form asked: each form keeps its own lists.
  provinces: readonly Province[] = [];
  district: readonly ThaiDistrict[] = [];
  subDistrict: readonly ThaiSubDistrict[] = [];
  zipcode: ZipCode | null = null;
  // All that were ever listed, by id.
  private readonly provincesMap = new Map<string, Province>();
  private readonly districtMap = new Map<string, ThaiDistrict>();
  private readonly subDistrictMap = new Map<string, ThaiSubDistrict>();

  async fetchProvince(): Promise<readonly Province[]> {
    this.provinces = indexed(await fetchTable(new GetProvincesAPIRequest(), Province), this.provincesMap);
    return this.provinces;
  }
  /**
   * The assignment waits for the reply, so a failed request leaves the earlier list in place. If
   * two calls overlap, the reply that comes last decides `district`, while each caller still gets
   * its own list as the result.
   */
  async fetchDistrict(provinceId: Id): Promise<readonly ThaiDistrict[]> {
    this.district = indexed(await fetchTable(new GetDistrictsAPIRequest(provinceId), ThaiDistrict), this.districtMap);
    return this.district;
  }
  async fetchSubDistrict(amphurId: Id): Promise<readonly ThaiSubDistrict[]> {
    const places = await fetchTable(new GetSubDistrictsAPIRequest(amphurId), ThaiSubDistrict);
    this.subDistrict = indexed(places, this.subDistrictMap);
    return this.subDistrict;
  }
  /**
   * Takes the code of a sub-district, where the other lookups take the id of the parent place.
   */
  async fetchZipCode(districtCode: string): Promise<ZipCode | null> {
    // The default turns an empty table into `null`, which is stored too and so replaces an earlier
    // postal code.
    const [first = null] = await fetchTable(new GetZipCodeAPIRequest(districtCode), ZipCode);
    this.zipcode = first;
    return first;
  }

  /**
   * The maps have string keys, so the id is converted first: 12 and "12" find the same province. A
   * missing id is looked up as an empty string.
   */
  getProvinceFromId(id: Id = ''): Province | undefined {
    return this.provincesMap.get(String(id));
  }
  getDistrictFromId(id: Id = ''): ThaiDistrict | undefined {
    return this.districtMap.get(String(id));
  }
  getSubDistrictFromId(id: Id = ''): ThaiSubDistrict | undefined {
    return this.subDistrictMap.get(String(id));
  }

  clearProvinces(): void {
    this.provinces = [];
  }
  clearDistricts(): void {
    this.district = [];
  }
  clearSubDistricts(): void {
    this.subDistrict = [];
  }
  clearZipcode(): void {
    this.zipcode = null;
  }
  /**
   * Resets the four current answers. Places already indexed can still be found by id.
   */
  clearAll(): void {
    this.clearProvinces();
    this.clearDistricts();
    this.clearSubDistricts();
    this.clearZipcode();
  }
}

export const AddressManager = new Addresses();
