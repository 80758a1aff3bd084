/*
 * Describes the calls that read the home screen's content from the CMS. One call gives the blocks,
 * and a factory makes a request class for each kind of section, differing in table, related fields
 * and filters. The base class is given a url and a query by each of them.
 */
import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';

/**
 * Highest id first and one record at most, so the latest entry is the one returned.
 */
const newest = { 'pagination[limit]': 1, sort: 'id:DESC' };

/** A kind of call for a block's section, in the language of the moment. */
const sectionRequest = (table: string, populate: string, filters: object = {}): (new () => ContentAPIRequest) =>
  class extends ContentAPIRequest {
    readonly url = `${ServiceURLs.cmsContent}/${table}`;
    override makeQuery() {
      // The language is read whenever the query is made, so a class defined at load follows a
      // later change. Filters come last and would win over a key of the same name.
      return { populate, ...newest, locale: session.locale, ...filters };
    }
  };

export const GetContentBlogAPIRequest = sectionRequest(
  'content-blogs',
  'icon,Content,Content.image,Content.image_writer',
);
export const GetContentCouponAPIRequest = sectionRequest('content-coupons', 'icon,Content,Content.image');
export const GetContentCouponSpecialAPIRequest = sectionRequest(
  'content-coupon-specials',
  'icon,Content,Content.image',
);
export const GetContentFlashSaleAPIRequest = sectionRequest(
  'content-flash-sales',
  'icon,image_banner,Content,Content.image',
);
export const GetContentHelpAPIRequest = sectionRequest('content-helps', 'icon,Content,Content.icon');
export const GetContentHotelAPIRequest = sectionRequest('content-hotels', 'icon,Content,Content.image');
export const GetContentMemberAPIRequest = sectionRequest(
  'content-members',
  'Content,Content.image_inactive,Content.image_active',
);
/**
 * Without this filter the newest promotion of another key could be returned; $eqi ignores case.
 */
export const GetContentPromotionAPIRequest = sectionRequest('content-promotions', 'icon,Content,Content.image', {
  'filters[key][key][$eqi]': 'home.content.promotion',
});

/** The blocks of the home screen. */
export class GetHomeContentControllerAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-contollers`; // spelt so on the service
  override makeQuery() {
    return { populate: 'icon,Content,Content.content_reference', ...newest };
  }
}

export class GetHomeContentAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/home-contents`;
  /**
   * Sets neither a limit nor an order, unlike the other queries here.
   */
  override makeQuery() {
    return { populate: 'Content,Content.image' };
  }
}
