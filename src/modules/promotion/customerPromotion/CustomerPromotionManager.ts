import { makeObservable, observableRef, runInAction } from 'mobx';
import { StorageManager } from '@/core/device/StorageManager';
import { storedList } from '@/core/device/storedList';
import { APIManager } from '@/core/network/APIManager';
import type { APIResponse } from '@/core/network/APIResponse';
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { ContentAPIRequest, contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { Response } from '@/core/network/Response';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { StatusCode } from '@/core/network/StatusCode';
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

/** The key of the promotion for new members. */
export const FIRST_SIGN_UP = 'first.sign.up.promotion';

/** Under this the phone keeps which promotions it has shown. */
const SEEN = 'customer|promotion|manager';

/** The promotions that are offered, and what the signed-in member has of them. */
class CustomerPromotions {
  private promotionMap: ReadonlyMap<string, CustomerPromotion> = new Map();
  private crmPromotionMap: ReadonlyMap<string, CRMPromotion> = new Map();
  /** The token that the member's promotions came for: they are nobody else's. */
  private owner?: string;
  private storesData: readonly unknown[] = [];

  constructor() {
    makeObservable<this, 'promotionMap'>(this, { promotionMap: observableRef }); // the pictures follow the language
  }

  async init(token?: string): Promise<'success'> {
    await Promise.all([this.fetchCMSPromotions(), this.fetchCRMPromotions(token)]);
    this.storesData = await storedList(SEEN).catch(() => this.storesData); // the app's start goes on without them
    return 'success';
  }

  get(key: string): CustomerPromotion | undefined {
    return this.promotionMap.get(key);
  }
  getCustomerPromotion(code: string): CRMPromotion {
    return (this.owner === session.token && this.crmPromotionMap.get(code)) || new CRMPromotion();
  }
  promotionActive(code: string): boolean {
    return this.getCustomerPromotion(code).active;
  }

  /** One that is not active counts as seen: it is never shown. */
  haveSeen(code: string): boolean {
    return !this.promotionActive(code) || this.storesData.some((entry) => new Fields(entry).text('key') === code);
  }
  async setSawPromotion(key: string, type: 'POPUP'): Promise<void> {
    this.storesData = [...this.storesData, { key, type }]; // stored at once: its link may make the home screen anew
    await StorageManager.default.setData([[SEEN, JSON.stringify([...(await storedList(SEEN)), { key, type }])]]);
  }

  /** Called at a sign-out. What is on offer stays. */
  async clear(): Promise<void> {
    this.crmPromotionMap = new Map();
    this.storesData = [];
    await StorageManager.default.removeData([SEEN]);
  }

  // Lists look promotions up while they load again: the old ones stay until the new ones are there.
  async fetchCMSPromotions(): Promise<'success'> {
    const { locale } = session;
    const reply = await APIManager.fetch(new CustomerPromotionAPIRequest());
    const promotions = contentRecords(reply).map((record) => new CustomerPromotion(record));
    const isStale = locale !== session.locale && this.promotionMap.size > 0;
    runInAction(() => {
      if (!isStale) this.promotionMap = new Map(promotions.map((promotion) => [promotion.key, promotion]));
    });
    return 'success';
  }

  async fetchCRMPromotions(token?: string): Promise<'success' | 'Unauthorized'> {
    const owner = session.token;
    const reply = token ? await this.askForMember() : undefined;
    const promotions = new Fields(reply).list('data').map((entry) => new CRMPromotion(entry));
    if (owner === session.token) {
      this.owner = owner;
      this.crmPromotionMap = new Map(promotions.map((promotion) => [promotion.code, promotion]));
    }
    return reply ? 'success' : 'Unauthorized';
  }

  /** No reply for a token that has run out: the start waits for this call, and must go on without the member. */
  private async askForMember(): Promise<unknown> {
    try {
      return (await APIManager.fetch(new CRMCustomerPromotionAPIRequest())).data;
    } catch (failure) {
      const { status, data } = failure as APIResponse;
      if ([status, new Response(data).status].includes(StatusCode.UNAUTHORIZED)) return undefined;
      throw failure;
    }
  }
}

export const CustomerPromotionManager = new CustomerPromotions();
