/*
 * Describes the calls of the search form: places that match a text, the id that a search runs
 * under, and the destinations and pictures from the content service. The last two ask in the
 * session's locale as it stands, not in the `TH` or `EN` of `languageCode`.
 */
import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';
import type { HotelSearchCriteria } from '../models/search/HotelSearchCriteria';
import { HotelAPIRequest } from './HotelAPIRequest';

export class Autocomplete extends HotelAPIRequest {
  override readonly method = HTTPMethod.GET;
  readonly url = `${ServiceURLs.hotelSearch}/autocomplete`;
  /**
   * The same for all instances, so `getAutocomplete` can cancel earlier calls by it before it
   * sends a new one.
   */
  readonly tag = 'hotel-AutoComplete';

  constructor(private readonly searchText: string) {
    super();
  }

  override makeQuery() {
    return { searchText: this.searchText };
  }
}

export class CreateSearchId extends HotelAPIRequest {
  readonly url = `${ServiceURLs.hotelSearch}/createSearchId`;

  constructor(private readonly criteria: HotelSearchCriteria) {
    super();
  }

  override makeBody() {
    return { criteria: this.criteria };
  }
}

/** The popular destinations. */
export class GetSuggest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/hotel-suggestions`;

  override makeQuery() {
    // Adds to the query of the base; the gallery below replaces it instead.
    return { ...super.makeQuery(), populate: 'img', locale: session.locale };
  }
}

/** The pictures over the search form. */
export class HotelAdsGalleryAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/hotel-ads-galleries`;

  override makeQuery() {
    return { populate: 'pic', locale: session.locale };
  }
}
