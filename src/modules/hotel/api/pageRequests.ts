/*
 * Describes the calls behind a hotel's page: its content, its price and a promotion. Each lays out
 * its input differently, so their bodies cannot be swapped for one another.
 */
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { HotelPageCriteria } from '../models/content/HotelPageCriteria';
import { BearerHotelAPIRequest, HotelAPIRequest, languageCode } from './HotelAPIRequest';

export class GetHotelContent extends BearerHotelAPIRequest {
  readonly url = `${ServiceURLs.hotelContent}/hotel-content/content-hotel_mobile`;

  constructor(private readonly hotelId: string) {
    super();
  }

  override makeBody() {
    return { WNDHotelId: this.hotelId, languageCode: languageCode() };
  }
}

/**
 * Pulls the two ids out to the top level and leaves the rest of the page criteria under
 * `criteria`.
 */
export type HotelPriceQuestion = Pick<HotelPageCriteria, 'hotelId' | 'searchId'> & {
  readonly criteria: Omit<HotelPageCriteria, 'hotelId' | 'searchId'>;
};

export class GetHotelPrice extends BearerHotelAPIRequest {
  readonly url = `${ServiceURLs.hotel}/mobile/searching/getHotelPrice`;

  constructor(private readonly question: HotelPriceQuestion) {
    super();
  }

  override makeBody() {
    // Sent as the caller built it; no language is added here.
    return this.question;
  }
}

export class HotelContentPromotionAPIRequest extends HotelAPIRequest {
  override readonly method = HTTPMethod.GET;
  readonly url = `${ServiceURLs.cmsContent}/content-promotions`;

  override makeQuery() {
    // One entry at most is asked for, as `getContentPromotion` uses the first alone.
    return {
      'filters[key][key][$eqi]': 'hotel.content.detail',
      populate: 'icon,Content,Content.image,key',
      'pagination[limit]': 1,
    };
  }
}
