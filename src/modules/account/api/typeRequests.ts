import type { APIRequest } from '@/core/network/APIRequest';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';
import type { Id } from '../models/readId';

// The member service's lists that forms choose from.

/** The call for the places of a level ("district") inside one of the level above. */
const placesRequest = (level: string): (new (within: Id) => APIRequest) =>
  class extends PlainAPIRequest {
    readonly url: string;
    constructor(within: Id) {
      super();
      this.url = `${ServiceURLs.authen}/type/${level}/${encodeURIComponent(within)}`;
    }
  };

export const GetCityAPIRequest = placesRequest('state');
export const GetDistrictAPIRequest = placesRequest('district');
export const GetSubDistrictAPIRequest = placesRequest('subdistrict');

/** The call for a fixed list, in the language of the moment. */
const typesRequest = (name: string): (new () => APIRequest) =>
  class extends PlainAPIRequest {
    readonly url = `${ServiceURLs.authen}/type/${name}`;
    makeHeader() {
      return { 'x-language': session.locale };
    }
  };

export const GetGenderAPIRequest = typesRequest('Gender');
export const GetTitleNameAPIRequest = typesRequest('titleName');
