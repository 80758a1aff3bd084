import { APIManager } from '@/core/network/APIManager';
import type { APIResponse } from '@/core/network/APIResponse';
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { ContentAPIRequest, contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { Response } from '@/core/network/Response';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';
import { CRMPromotion } from './CRMPromotion';
import { CustomerPromotion } from './CustomerPromotion';

export class CustomerPromotionAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/customer-promotions`;
  override makeQuery() {
    return { 'pagination[limit]': 10000, populate: 'banner, cover, popup', locale: session.locale };
  }
}

export class CRMCustomerPromotionAPIRequest extends CMSAPIRequest {
  readonly method = HTTPMethod.GET;
  readonly url = `${ServiceURLs.authen}/promotion`;
}

const UNAUTHORIZED = 401;

/** The promotions that are offered, and what the signed-in member has of them. */
class CustomerPromotions {
  private promotionMap: ReadonlyMap<string, CustomerPromotion> = new Map();
  private crmPromotionMap: ReadonlyMap<string, CRMPromotion> = new Map();

  async init(token?: string): Promise<'success'> {
    await Promise.all([this.fetchCMSPromotions(), this.fetchCRMPromotions(token)]);
    return 'success';
  }

  get(key: string): CustomerPromotion | undefined {
    return this.promotionMap.get(key);
  }
  getCustomerPromotion(code: string): CRMPromotion {
    return this.crmPromotionMap.get(code) ?? new CRMPromotion();
  }

  // Lists look promotions up while they load again: the old ones stay until the new ones are there.
  async fetchCMSPromotions(): Promise<'success'> {
    const reply = await APIManager.fetch(new CustomerPromotionAPIRequest());
    const promotions = contentRecords(reply).map((record) => new CustomerPromotion(record));
    this.promotionMap = new Map(promotions.map((promotion) => [promotion.key, promotion]));
    return 'success';
  }

  async fetchCRMPromotions(token?: string): Promise<'success' | 'Unauthorized'> {
    const reply = token ? await this.askForMember() : undefined;
    const promotions = new Fields(reply).list('data').map((entry) => new CRMPromotion(entry));
    this.crmPromotionMap = new Map(promotions.map((promotion) => [promotion.code, promotion]));
    return reply ? 'success' : 'Unauthorized';
  }

  /** No reply for a token that has run out: the start waits for this call, and only a later step signs the member out. */
  private async askForMember(): Promise<unknown> {
    try {
      return (await APIManager.fetch(new CRMCustomerPromotionAPIRequest())).data;
    } catch (failure) {
      if (new Response((failure as APIResponse).data).status === UNAUTHORIZED) return undefined;
      throw failure;
    }
  }
}

export const CustomerPromotionManager = new CustomerPromotions();
