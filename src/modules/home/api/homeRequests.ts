import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';

/** Asks for the newest record of a table. */
abstract class NewestRecordAPIRequest extends ContentAPIRequest {
  /** The relations, pictures and lists that the service fills in. */
  protected abstract readonly populate: string;
  override makeQuery(): Record<string, unknown> {
    return { populate: this.populate, 'pagination[limit]': 1, sort: 'id:DESC' };
  }
}

/** A block's section, in the language of the moment. */
abstract class SectionAPIRequest extends NewestRecordAPIRequest {
  override makeQuery(): Record<string, unknown> {
    return { ...super.makeQuery(), locale: session.locale };
  }
}

export class GetContentBlogAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-blogs`;
  protected readonly populate = 'icon,Content,Content.image,Content.image_writer';
}
export class GetContentCouponAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-coupons`;
  protected readonly populate = 'icon,Content,Content.image';
}
export class GetContentCouponSpecialAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-coupon-specials`;
  protected readonly populate = 'icon,Content,Content.image';
}
export class GetContentFlashSaleAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-flash-sales`;
  protected readonly populate = 'icon,image_banner,Content,Content.image';
}
export class GetContentHelpAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-helps`;
  protected readonly populate = 'icon,Content,Content.icon';
}
export class GetContentHotelAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-hotels`;
  protected readonly populate = 'icon,Content,Content.image';
}
export class GetContentMemberAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-members`;
  protected readonly populate = 'Content,Content.image_inactive,Content.image_active';
}
export class GetContentPromotionAPIRequest extends SectionAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-promotions`;
  protected readonly populate = 'icon,Content,Content.image';
  override makeQuery() {
    return { ...super.makeQuery(), 'filters[key][key][$eqi]': 'home.content.promotion' };
  }
}

/** The blocks of the home screen. */
export class GetHomeContentControllerAPIRequest extends NewestRecordAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/content-contollers`; // spelt so on the service
  protected readonly populate = 'icon,Content,Content.content_reference';
}

export class GetHomeContentAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/home-contents`;
  override makeQuery() {
    return { populate: 'Content,Content.image' };
  }
}
