/*
 * Describes the reads of car content: promotion banners, suggestions and the ads gallery.
 */
import { ContentAPIRequest, WHOLE_TABLE } from '@/core/network/ContentAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';

export class GetPromotion extends ContentAPIRequest {
  /**
   * The filter is part of the address itself; makeQuery adds only the image relation.
   */
  readonly url = `${ServiceURLs.cmsContent}/promotion-banners?filters[type]=car`;

  override makeQuery() {
    return { populate: 'image' };
  }
}

export class GetCarContentSuggest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/car-rental-suggestions`;

  override makeQuery() {
    // The spread comes first, so the keys after it win. The locale is read when the query is made.
    return { ...WHOLE_TABLE, populate: 'image', locale: session.locale };
  }
}

export class CarAdsGalleryAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/car-ads-galleries`;

  override makeQuery() {
    return { populate: 'pic', locale: session.locale };
  }
}
