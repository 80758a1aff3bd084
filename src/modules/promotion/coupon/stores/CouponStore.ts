import type { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { Response } from '@/core/network/Response';
import { DiscountAPIRequest } from '../api/DiscountAPIRequest';
import { CouponDiscountResponse } from '../models/CouponDiscountResponse';

/** The calls about coupons. */
export class CouponStore {
  constructor(readonly rootStore: RootStore) {}

  /** Fails when a code does not fit the product, and as the request does. */
  async getDiscount(
    codes: string | readonly string[],
    productId: number,
    totalAmount: number,
    productTag = '',
  ): Promise<CouponDiscountResponse> {
    const { isAuthenticated } = this.rootStore.AuthStore;
    const request = new DiscountAPIRequest(isAuthenticated, codes, productId, totalAmount, productTag);
    return new CouponDiscountResponse(new Response((await APIManager.fetch(request)).data).data);
  }
}
