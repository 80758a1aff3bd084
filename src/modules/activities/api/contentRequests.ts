/*
 * Describes the requests for the content records of the activities pages. Each concrete class
 * fixes an address and the name of a picture field, and the shared base combines that field with
 * the locale into the query.
 */
import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';

abstract class ActivitiesContentAPIRequest extends ContentAPIRequest {
  /** The field of the records' picture. */
  protected abstract readonly populate: string;
  constructor(private readonly locale: string) {
    super();
  }
  /**
   * Reads the picture field only when the query is made. In the base constructor it would still be
   * undefined, as a subclass sets its fields after super returns.
   */
  override makeQuery() {
    // Asks for 100 records at most; there is no request for a further page.
    return { populate: this.populate, locale: this.locale, 'pagination[limit]': 100 };
  }
}

export class GalleryAPIRequest extends ActivitiesContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/activities-galleries`;
  protected readonly populate = 'pic';
}

export class CategoryAPIRequest extends ActivitiesContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/activities-categories`;
  protected readonly populate = 'icon';
}

export class PromotionAPIRequest extends ActivitiesContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/activities-promotions`;
  protected readonly populate = 'banner';
}

export class DestinationAPIRequest extends ActivitiesContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/activities-destinations`;
  protected readonly populate = 'pic';
}

export class PopularAPIRequest extends ActivitiesContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/activities-populars`;
  protected readonly populate = 'image';
}
