/*
 * Describes the calls for the rooms of a hotel and their rates. Those that take the page criteria
 * pass on different parts of them. Where `criteriaBody` is used, the app's language replaces a
 * `languageCode` already in the criteria.
 */
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { HotelPageCriteria } from '../models/content/HotelPageCriteria';
import { BearerHotelAPIRequest, criteriaBody, HotelAPIRequest } from './HotelAPIRequest';

export class GetRoomList extends HotelAPIRequest {
  /**
   * The room list comes from `getRoomRate`, in the singular; the plural address belongs to
   * `GetRoomRates`.
   */
  readonly url = `${ServiceURLs.hotel}/mobile/searching/getRoomRate`;

  constructor(private readonly criteria: HotelPageCriteria) {
    super();
  }

  override makeBody() {
    return criteriaBody(this.criteria);
  }
}

export class GetRoomRates extends BearerHotelAPIRequest {
  readonly url = `${ServiceURLs.hotelSearch}/getRoomRates`;

  constructor(private readonly criteria: HotelPageCriteria) {
    super();
  }

  override makeBody() {
    // Picks out the two ids, so whatever else the page criteria hold stays behind.
    const { searchId, hotelId } = this.criteria;
    return criteriaBody({ searchId, hotelId });
  }
}

export class getRoomRatesByCriteria extends BearerHotelAPIRequest {
  readonly url = `${ServiceURLs.hotelSearch}/getRoomRatesByCriteria`;

  constructor(private readonly criteria: HotelPageCriteria) {
    super();
  }

  override makeBody() {
    return criteriaBody(this.criteria);
  }
}

export class GetRoomDetail extends HotelAPIRequest {
  readonly url = `${ServiceURLs.hotelSearch}/getRoomDetail`;

  constructor(private readonly criteria: object) {
    super();
  }

  override makeBody() {
    return { criteria: this.criteria };
  }
}

export type MappingCriteria = HotelPageCriteria & { readonly lang?: string };

export class GetRoomDetailMapping extends HotelAPIRequest {
  override readonly method = HTTPMethod.GET;
  readonly url = `${ServiceURLs.hotelSearch}/GetRoomDetailMapping`;

  constructor(private readonly criteria: MappingCriteria) {
    super();
  }

  override makeQuery() {
    const { searchId, hotelId, lang, languageCode } = this.criteria;
    // `lang` goes before `languageCode`: `th` with `EN` sends `th`, and `EN` is sent when `lang`
    // is missing. An empty `lang` still counts as given, since `??` passes over null and undefined
    // alone.
    return { searchId, hotelId, lang: lang ?? languageCode };
  }
}
