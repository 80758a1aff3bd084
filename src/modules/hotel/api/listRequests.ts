/*
 * Describes the calls about search results: pages of hotels, the progress of pricing, sorting and
 * filtering, and hotels nearby. The nearby calls take free-form criteria, the others a `searchId`,
 * which `CreateSearchId` obtains. Two abstract bases hold the shared bodies, so their subclasses
 * differ in address alone.
 */
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { BearerHotelAPIRequest, criteriaBody, HotelAPIRequest } from './HotelAPIRequest';

export class GetHotelList extends BearerHotelAPIRequest {
  readonly url = `${ServiceURLs.hotelSearch}/getHotelList`;

  constructor(
    private readonly searchId: string,
    private readonly page: number,
  ) {
    super();
  }

  override makeBody() {
    return criteriaBody({ searchId: this.searchId, page: this.page });
  }
}

/** How far the pricing of a search has come. */
export class GetHotelsStatus extends HotelAPIRequest {
  /**
   * Overrides the POST of the base; the search id therefore travels in the query, not in a body.
   */
  override readonly method = HTTPMethod.GET;
  readonly url = `${ServiceURLs.hotelSearch}/getHotelsStatus`;

  constructor(private readonly searchId: string) {
    super();
  }

  override makeQuery() {
    return { searchId: this.searchId };
  }
}

abstract class ChoicesRequest extends HotelAPIRequest {
  /**
   * The type asks for no more than `searchId`, but the whole object is sent: `setSorterAndFilter`
   * passes its `filter` and `sorter` lists through here.
   */
  constructor(private readonly criteria: { readonly searchId: string }) {
    super();
  }

  override makeBody() {
    // No language is added, unlike in `criteriaBody`.
    return { criteria: this.criteria };
  }
}

export class GetSorterAndFilter extends ChoicesRequest {
  readonly url = `${ServiceURLs.hotelSearch}/getSorterAndFilter`;
}

export class SetSorterAndFilter extends ChoicesRequest {
  readonly url = `${ServiceURLs.hotelSearch}/setSorterAndFilter`;
}

abstract class NearbyRequest extends BearerHotelAPIRequest {
  constructor(private readonly criteria: object) {
    super();
  }

  override makeBody() {
    return criteriaBody(this.criteria);
  }
}

/** The hotels around another one. */
export class GetHotelSuggest extends NearbyRequest {
  readonly url = `${ServiceURLs.hotelSearch}/getHotelSuggest`;
}

/** The hotels in a piece of the map. */
export class GetHotelNearByBoundingBox extends NearbyRequest {
  readonly url = `${ServiceURLs.hotelSearch}/getHotelNearBy/boundingBox`;
}
