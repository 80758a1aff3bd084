/*
 * Describes three reads of the CMS: banners, categories and search lists. They share the locale,
 * which the base class keeps and each query sends along with its own limit and the pictures to
 * fill in.
 */
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';

abstract class CatalogueAPIRequest extends PlainAPIRequest {
  constructor(readonly locale: string) {
    super();
  }
}

export class TourAdsGalleryAPIRequest extends CatalogueAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/product-banners`;
  override makeQuery() {
    // The key needs its quotes because of the brackets, which belong to the parameter's name.
    return { populate: 'pic', locale: this.locale, 'pagination[limit]': 100 };
  }
}

export class TourCategoryListAPIRequest extends CatalogueAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/tour-categories`;
  override makeQuery() {
    return { populate: 'image', locale: this.locale, 'pagination[limit]': 1000, sort: ['order:asc'] };
  }
}

export class TourSearchListAPIRequest extends CatalogueAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/tour-search-lists`;
  override makeQuery() {
    // The second key settles ties: two entries with the same `order` are sorted by `display_name`.
    const sort = ['order:asc', 'display_name:asc'];
    return { populate: 'image,category', locale: this.locale, 'pagination[limit]': 10000, sort };
  }
}
